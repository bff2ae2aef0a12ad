import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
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

/** Pages that turn by themselves, begin anew after the last, and wait while a finger is on them. */
export const Pager = ({ pages, width }: PagerProps) => {
  const [current, setCurrent] = useState(0);
  const [isHeld, setHeld] = useState(false);
  const strip = useRef<ScrollView>(null);

  // Each page starts its own rest, so the time is full again after a drag.
  useEffect(() => {
    if (isHeld || pages.length < 2) return;
    const next = (current + 1) % pages.length;
    const timer = setInterval(() => strip.current?.scrollTo({ x: next * width }), REST);
    return () => clearInterval(timer);
  }, [current, isHeld, pages.length, width]);

  return (
    <View
      onTouchStart={() => setHeld(true)}
      onTouchEnd={() => setHeld(false)}
      onTouchCancel={() => setHeld(false)}
      style={{ width }}
    >
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {pages.map(({ key, content }) => (
          <View key={key} style={{ width }}>
            {content}
          </View>
        ))}
      </ScrollView>
      {pages.length > 1 && (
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
