import { showToast, type ToastKind } from '@/components/toasts/toasts';

/** Says something in a line above the pay button, which goes by itself. */
export const say = (type: ToastKind, text1: string, text2?: string): void =>
  showToast({
    type,
    text1,
    text2,
    bottomOffset: 100,
    visibilityTime: text2 ? 5000 : 2000,
  });
