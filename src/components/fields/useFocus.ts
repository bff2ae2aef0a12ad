import { useState } from 'react';
import type { TextInputProps } from 'react-native';

/** Whether a text box has the focus, and the handlers that tell it; the caller's own ones are called as well. */
export const useFocus = ({ onFocus, onBlur }: Pick<TextInputProps, 'onFocus' | 'onBlur'>) => {
  const [hasFocus, setFocus] = useState(false);
  const handlers: Pick<TextInputProps, 'onFocus' | 'onBlur'> = {
    onFocus: (event) => {
      setFocus(true);
      onFocus?.(event);
    },
    onBlur: (event) => {
      setFocus(false);
      onBlur?.(event);
    },
  };
  return [hasFocus, handlers] as const;
};
