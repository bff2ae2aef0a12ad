import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, View, type ViewStyle } from 'react-native';
import type { SlideStripProps } from './slideStrip';

/** Milliseconds without a movement after which the strip rests. */
const REST = 120;

const SNAPPING = { scrollSnapType: 'x mandatory' } as ViewStyle;
const STOP = { scrollSnapAlign: 'center', scrollSnapStop: 'always' } as ViewStyle;

/** The browser itself turns the strip, by finger, wheel or key; the app follows once it rests. */
export const SlideStrip = ({ children, slideWidth, margin, current, onHold, onRelease }: SlideStripProps) => {
  const strip = useRef<ScrollView>(null);
  const isHeld = useRef(false);
  const isTouched = useRef(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    strip.current?.scrollTo({ x: current * slideWidth });
  }, [current, slideWidth]);
  useEffect(() => () => clearTimeout(rest.current), []);

  const settle = useEffectEvent((offset: number) => {
    const index = Math.round(offset / slideWidth);
    if (isTouched.current || (index === current && !isHeld.current)) return;
    isHeld.current = false;
    onRelease(index);
  });
  const waitForRest = () => {
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      const element = strip.current?.getScrollableNode() as HTMLElement | undefined;
      if (element) settle(element.scrollLeft);
    }, REST);
  };
  const letGo = () => {
    isTouched.current = false;
    waitForRest();
  };

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={waitForRest}
      onTouchStart={() => {
        isTouched.current = true;
        isHeld.current = true;
        onHold();
      }}
      onTouchEnd={letGo}
      onTouchCancel={letGo}
      style={SNAPPING}
      contentContainerStyle={{ paddingHorizontal: margin }}
    >
      {children.map((slide, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a slide is known by its place
        <View key={index} style={STOP}>
          {slide}
        </View>
      ))}
    </ScrollView>
  );
};
