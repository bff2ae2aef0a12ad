import { useEffect, useId, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';
import { useStore } from 'zustand';
import { icons } from '@/assets/icons';
import { AboveKeyboard } from '@/platform/aboveKeyboard';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';
import ToastMsgView from './ToastMsgView';
import { addToastHost, type ToastKind, type ToastOptions, toastLayer } from './toasts';

const error = { icon: icons.warning, color: Color.PRIMARY_RED };

const LOOKS: Record<ToastKind, { icon: typeof icons.warning; color: string; backgroundColor?: string }> = {
  errorToast: error,
  error,
  infoToast: { icon: icons.infocircle, color: Color.NEW_BLUE },
  sucessToast: { icon: icons.success, color: Color.LIGHT_GREEN, backgroundColor: 'rgba(52, 168, 60, 0.04)' },
  warningToast: {
    icon: icons.warning2,
    color: Color.ALERT_ORANGE,
    backgroundColor: 'rgba(229, 150, 42, 0.04)',
  },
};

/** Clear of the bottom tabs. */
const BOTTOM_OFFSET = 80;
/** Between the card and the keyboard, which hides the tabs. */
const GAP = 8;
const RISE = 40;

/** The card that has come in last; a host that takes it over from another does not move it again. */
let arrived: ToastOptions | undefined;

/**
 * Where toasts are drawn. The app's root has one and every layer over the page another; the one that came last
 * draws, so a notice is seen over an open sheet, and stays when the sheet closes. Screens need none of their own.
 */
export const CustomToastMSg = () => {
  const host = useId();
  useEffect(() => addToastHost(host), [host]);
  const toast = useStore(toastLayer, (layer) => (layer.hosts.at(-1) === host ? layer.toast : undefined));

  // The card stays until its way out is over.
  const [drawn, setDrawn] = useState<ToastOptions>();
  if (toast && toast !== drawn) setDrawn(toast);

  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (toast) progress.setValue(toast === arrived ? 1 : 0);
    arrived = toast ?? arrived;
    const move = Animated.timing(progress, {
      toValue: toast ? 1 : 0,
      duration: 180,
      useNativeDriver: Platform.OS !== 'web',
    });
    move.start(({ finished }) => {
      if (finished && !toast) setDrawn(undefined);
    });
    return () => move.stop();
  }, [toast, progress]);

  if (!drawn) return null;
  const { type, text1, text2, props, bottomOffset = BOTTOM_OFFSET } = drawn;
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [RISE, 0] });
  return (
    <AboveKeyboard
      style={[
        StyleSheet.absoluteFill,
        styles.host,
        { paddingBottom: bottomOffset + appWindow.bottomBar - GAP },
      ]}
    >
      <Animated.View style={[styles.place, { opacity: progress, transform: [{ translateY }] }]}>
        <ToastMsgView {...LOOKS[type]} text1={text1} text2={text2} props={props} />
      </Animated.View>
    </AboveKeyboard>
  );
};

const styles = StyleSheet.create({
  host: { justifyContent: 'flex-end', alignItems: 'center', pointerEvents: 'none' },
  place: { width: '100%', maxWidth: appWindow.width, marginBottom: GAP, alignItems: 'center' },
});
