import { useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, type KeyboardEvent, StyleSheet, View, type ViewProps } from 'react-native';

export interface AboveKeyboardProps extends ViewProps {
  enabled?: boolean;
  /** Not where opening it puts the keyboard away: room for one that is about to go would make it jump. */
  keyboardStays?: boolean;
}

/** The first two come before the keyboard moves, on iPhones only. */
const MOVES = ['keyboardWillShow', 'keyboardWillHide', 'keyboardDidShow', 'keyboardDidHide'] as const;

/**
 * Keeps its content above the keyboard, wherever it stands in the window, and also when the keyboard was there first.
 * React Native's own `KeyboardAvoidingView` does neither. The keyboard takes the place of a padding at the foot.
 */
export const AboveKeyboard = ({
  enabled = true,
  keyboardStays = true,
  style,
  ...others
}: AboveKeyboardProps) => {
  const view = useRef<View>(null);
  const [covered, setCovered] = useState(0);

  const [makeRoom] = useState(() => {
    let keyboard = keyboardStays ? Keyboard.metrics() : undefined;
    let last = 0;
    return (move?: KeyboardEvent) => {
      keyboard = move?.endCoordinates ?? keyboard;
      view.current?.measureInWindow((_left, top, _width, height) => {
        // One that fades out, or floats over the page, has no height.
        const room = keyboard && keyboard.height > 0 ? Math.max(0, top + height - keyboard.screenY) : 0;
        if (room === last) return;
        last = room;
        if (move) Keyboard.scheduleLayoutAnimation(move);
        setCovered(room);
      });
    };
  });
  useLayoutEffect(() => {
    if (!enabled) return;
    makeRoom();
    const listeners = MOVES.map((name) => Keyboard.addListener(name, makeRoom));
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [enabled, makeRoom]);

  const ownRoom = StyleSheet.flatten(style)?.paddingBottom ?? 0;
  return (
    <View
      {...others}
      ref={view}
      onLayout={enabled ? () => makeRoom() : undefined}
      style={[style, enabled && { paddingBottom: covered || ownRoom }]}
    />
  );
};
