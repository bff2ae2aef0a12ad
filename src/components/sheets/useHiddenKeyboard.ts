import { useEffect } from 'react';
import { Keyboard } from 'react-native';

/** Puts the keyboard away when a dialog opens; not at each redraw, which would close it under a typing finger. */
export const useHiddenKeyboard = (isOpen: boolean): void =>
  useEffect(() => {
    if (isOpen) Keyboard.dismiss();
  }, [isOpen]);
