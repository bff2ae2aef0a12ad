import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView } from 'react-native';

export interface SlideStripProps {
  /** Slides of one width. */
  children: ReactNode[];
  slideWidth: number;
  /** Room before the first slide and behind the last one. */
  margin: number;
  /** The strip turns to this slide. */
  current: number;
  /** A finger lies on the strip, or who uses keys has come to a slide. */
  onHold: () => void;
  /** They have gone; after a drag with the slide that it leads to. */
  onRelease: (index?: number) => void;
}

/** A row of slides that is dragged from one to the next. */
export const SlideStrip = ({ children, slideWidth, margin, current, onHold, onRelease }: SlideStripProps) => {
  const strip = useRef<ScrollView>(null);
  const dragStart = useRef(0);

  useEffect(() => {
    strip.current?.scrollTo({ x: current * slideWidth });
  }, [current, slideWidth]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      snapToInterval={slideWidth}
      disableIntervalMomentum
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ paddingHorizontal: margin }}
      onTouchStart={onHold}
      onTouchEnd={() => onRelease()}
      // Also when the strip, or the page, takes the finger over for scrolling.
      onTouchCancel={() => onRelease()}
      onScrollBeginDrag={({ nativeEvent }) => {
        dragStart.current = nativeEvent.contentOffset.x;
        onHold();
      }}
      onScrollEndDrag={({ nativeEvent }) => {
        const direction = Math.sign(nativeEvent.contentOffset.x - dragStart.current);
        onRelease(Math.min(Math.max(current + direction, 0), children.length - 1));
      }}
    >
      {children}
    </ScrollView>
  );
};
