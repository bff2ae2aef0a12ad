import { AccessibilityInfo, type StyleProp, type ViewStyle } from 'react-native';
import { createStore } from 'zustand/vanilla';

/** "error" looks like "errorToast"; failed payments ask for it. */
export type ToastKind = 'errorToast' | 'infoToast' | 'sucessToast' | 'warningToast' | 'error';

export interface ToastOptions {
  type: ToastKind;
  text1: string;
  text2?: string;
  props?: { style?: StyleProp<ViewStyle> };
  /** Distance from the bottom edge. */
  bottomOffset?: number;
  /** When false the card stays until `hideToast`. */
  autoHide?: boolean;
  /** Milliseconds until the card goes by itself. */
  visibilityTime?: number;
  /** Called when the card has gone, also when a newer one took its place. */
  onHide?: () => void;
}

const VISIBILITY_TIME = 4000;

interface ToastLayer {
  toast?: ToastOptions;
  /** Those on the screen; the last one draws. */
  hosts: string[];
}

export const toastLayer = createStore<ToastLayer>(() => ({ hosts: [] }));

let timer: ReturnType<typeof setTimeout> | undefined;

/** Hides whatever card is on show. */
export const hideToast = (): void => {
  clearTimeout(timer);
  const { toast } = toastLayer.getState();
  if (!toast) return;
  toastLayer.setState({ toast: undefined });
  toast.onHide?.();
};

/** Shows a short notice in place of the one on show. */
export const showToast = (toast: ToastOptions): void => {
  hideToast();
  toastLayer.setState({ toast });
  if (toast.autoHide !== false) timer = setTimeout(hideToast, toast.visibilityTime ?? VISIBILITY_TIME);
  // A browser reads a new card out by its role.
  AccessibilityInfo.announceForAccessibility([toast.text1, toast.text2].filter(Boolean).join(', '));
};

/** Returns the way to take the host out again. */
export const addToastHost = (host: string): (() => void) => {
  toastLayer.setState(({ hosts }) => ({ hosts: [...hosts, host] }));
  return () => toastLayer.setState(({ hosts }) => ({ hosts: hosts.filter((other) => other !== host) }));
};
