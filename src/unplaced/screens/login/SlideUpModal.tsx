import type { ReactNode } from 'react';
import { Layer } from '@/components/sheets/Layer';
import { showAlert } from '@/platform/alert';
import { Color } from '@/theme/color';

interface SlideUpModalProps {
  isVisible: boolean;
  closeModal: () => void;
  children?: ReactNode;
}

/** Content that slides up over the login, which stays in sight around it. Only the back key closes it, and says so. */
export const SlideUpModal = ({ isVisible, closeModal, children }: SlideUpModalProps) => {
  const close = () => {
    showAlert('Modal has been closed.');
    closeModal();
  };
  return (
    <Layer
      isVisible={isVisible}
      onClose={close}
      onPressBackdrop={() => undefined}
      backdropColor={Color.TRANSPARENT}
    >
      {children}
    </Layer>
  );
};
