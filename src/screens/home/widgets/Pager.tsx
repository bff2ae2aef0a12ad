import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLessMotion } from '@/platform/lessMotion';
import { SlideStrip } from '@/platform/slideStrip';
import { Color } from '@/theme/color';
import { homeStyles } from '@/theme/homeStyles';
import { centred } from '@/theme/layout';

/** Milliseconds that a page stays. */
const REST = 3000;

interface PagerProps {
  pages: { key: string; content: ReactNode }[];
  /** Width of a page and of the whole pager. */
  width: number;
}

/** Pages that turn by themselves, unless less motion is asked for, begin anew after the last, and wait while held. */
export const Pager = ({ pages, width }: PagerProps) => {
  const count = pages.length;
  const [turned, setTurned] = useState(0);
  const [isHeld, setHeld] = useState(false);
  const isStill = useLessMotion();
  const current = turned < count ? turned : 0;

  // Each page starts its own rest, so the time is full again after a drag.
  useEffect(() => {
    if (isHeld || isStill || count < 2) return;
    const timer = setTimeout(() => setTurned((current + 1) % count), REST);
    return () => clearTimeout(timer);
  }, [current, isHeld, isStill, count]);

  return (
    <View style={{ width }}>
      <SlideStrip
        slideWidth={width}
        margin={0}
        current={current}
        onHold={() => setHeld(true)}
        onRelease={(index) => {
          setHeld(false);
          if (index !== undefined) setTurned(index);
        }}
      >
        {pages.map(({ key, content }) => (
          <View key={key} style={{ width }}>
            {content}
          </View>
        ))}
      </SlideStrip>
      {count > 1 && (
        <View style={styles.dots}>
          {pages.map(({ key }, index) => (
            <View
              key={key}
              style={[homeStyles.dotStyle, index === current ? styles.current : styles.other]}
            />
          ))}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  dots: { ...centred, flexDirection: 'row', paddingTop: 10 },
  current: { backgroundColor: Color.BLACK },
  other: { backgroundColor: Color.GREY_4 },
});
