import { appWindow } from '@/platform/window';

/** Width of the phone that the designs were drawn for. */
const DESIGN_WIDTH = 350;

/** A design size for this window: half of what the window is wider than the design counts. */
export const scaled = (size: number): number => size + ((appWindow.width / DESIGN_WIDTH) * size - size) * 0.5;
