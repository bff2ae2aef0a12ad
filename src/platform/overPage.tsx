import type { ReactNode } from 'react';
import { Modal } from 'react-native';

export interface OverPageProps {
  /** What a screen reader calls it. */
  label?: string;
  /** The back key, Escape in a browser; only the topmost one hears it. */
  onRequestClose: () => void;
  /** It comes from below; on iOS it is there at once. */
  isSliding?: boolean;
  children: ReactNode;
}

/** Draws over everything else on the screen, for as long as it is there; what lies beneath cannot be reached. */
export const OverPage = ({ label, onRequestClose, isSliding, children }: OverPageProps) => (
  <Modal
    transparent
    statusBarTranslucent
    navigationBarTranslucent
    aria-label={label}
    animationType={isSliding ? 'slide' : 'none'}
    onRequestClose={onRequestClose}
  >
    {children}
  </Modal>
);
