/*
 * Slides its content to the right without end, using the browser's own animation of the element.
 * The effect starts it once the view is on the page, and anew from zero when distance or duration
 * changes.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { SweepProps } from './sweep';

export const Sweep = ({ distance, duration, style, children }: SweepProps) => {
  const view = useRef<View>(null);

  useEffect(() => {
    // In a browser the ref of a view holds the DOM element.
    const element = view.current as unknown as HTMLElement;
    const passes = element.animate(
      [{ transform: 'translateX(0)' }, { transform: `translateX(${distance}px)` }],
      { duration, easing: 'ease-in-out', iterations: Number.POSITIVE_INFINITY },
    );
    return () => passes.cancel();
  }, [distance, duration]);

  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
};
