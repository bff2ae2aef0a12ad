import type { GestureResponderEvent, ViewProps } from 'react-native';
import { forgetTap, isSlip } from './taps';

/** A view as React Native hands it to events. Its types don't tell how to see what was given to it. */
interface TouchedView {
  parentElement: TouchedView | null;
  textContent: string;
  __internalInstanceHandle?: {
    stateNode?: { canonical?: { currentProps?: { onClick?: unknown; accessibilityLabel?: string } } };
  };
}

const propsOf = (view: TouchedView) => view.__internalInstanceHandle?.stateNode?.canonical?.currentProps;

/** Everything that can be pressed can also be clicked, by a screen reader. */
const findPressed = (view: TouchedView | null): TouchedView | null =>
  !view || propsOf(view)?.onClick ? view : findPressed(view.parentElement);

const takeSlip = ({ target, nativeEvent }: GestureResponderEvent): boolean => {
  const { touches, pageX: x, pageY: y, timestamp: time } = nativeEvent;
  if (touches.length > 1) return false;
  const view = findPressed(target as unknown as TouchedView);
  const name = (view && (propsOf(view)?.accessibilityLabel ?? view.textContent)) ?? '';
  return isSlip({ view, name, x, y, time });
};

/** For the view around everything: a quick second tap that hits something else than the first does not count. */
export const oneTap: ViewProps = { onStartShouldSetResponderCapture: takeSlip, onTouchCancel: forgetTap };
