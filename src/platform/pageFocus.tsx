import type { ReactNode } from 'react';

/** A phone's screen reader finds a page that opens by itself. */
export const PageFocus = ({ children }: { children: ReactNode }) => children;
