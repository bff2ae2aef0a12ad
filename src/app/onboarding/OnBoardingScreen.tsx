/*
 * Shows the pictures from the route's params side by side in a paging ScrollView, with buttons and
 * dots laid over them. The scroll position alone decides the current page: swiping and NEXT both
 * move the ScrollView, and its onScroll updates the dots and the last button. SKIP, DONE and an
 * empty list all end in finish.
 */
import { useRoute } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { resetToHome } from '@/base/navigation';
import { asList, asRecord, asText } from '@/base/records';
import { TouchableOpacityAMC } from '@/components/buttons/TouchableOpacityAMC';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { centred, row, rowApart, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

/**
 * The pictures are as wide as the number that offsets are multiplied and divided by; if the two
 * differed, dots and buttons would drift from the picture on show.
 */
const { DEVICE_WIDTH, DEVICE_HEIGHT } = AppConstant;

/**
 * The write is not awaited, so the home page opens without waiting for storage.
 */
const finish = (): void => {
  Preferences.setItem(Preferences.ONBOARD_SCREEN_SHOW, 'true');
  resetToHome();
};

const Control = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <TouchableOpacityAMC onPress={onPress} style={styles.control}>
    <Text style={textStyle.lBlack}>{title}</Text>
  </TouchableOpacityAMC>
);

/** Introduces the app with pictures, one to a page. */
export const OnBoardingScreen = () => {
  // Missing params or images give an empty list. The keys are positions, so the same address may
  // occur twice.
  const slides = asList(asRecord(useRoute().params).images).map((uri, index) => ({
    key: `${index}`,
    uri: asText(uri),
  }));
  // Rounded from the offset, so it changes halfway through a swipe: with a width of 400, an offset
  // of 230 gives 0.575 and already counts as page 1.
  const [current, setCurrent] = useState(0);
  const slider = useRef<ScrollView>(null);
  const isEmpty = slides.length === 0;

  // Leaving has to wait for an effect, as navigating during a render is not allowed. It depends on
  // the boolean because slides is a new array in each render.
  useEffect(() => {
    if (isEmpty) finish();
  }, [isEmpty]);

  // Only scrolls and leaves current to onScroll. With a width of 400 and current at 1 it goes to
  // 800, which onScroll turns into 2. NEXT is shown only before the last picture, so there is a
  // page to go to.
  const showNext = () => slider.current?.scrollTo({ x: (current + 1) * DEVICE_WIDTH });
  return (
    <View style={styles.page}>
      <ScrollView
        ref={slider}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / DEVICE_WIDTH))}
      >
        {slides.map(({ key, uri }, index) => (
          <Image
            key={key}
            source={uri}
            accessibilityLabel={`Picture ${index + 1} of ${slides.length}`}
            contentFit="cover"
            transition={200}
            style={{ width: DEVICE_WIDTH, height: DEVICE_HEIGHT }}
          />
        ))}
      </ScrollView>
      <LinearGradient colors={['#FFFFFF00', Color.WHITE]} locations={[0, 0.6]} style={styles.controls}>
        <Control title="SKIP" onPress={finish} />
        <View style={styles.dots}>
          {slides.map(({ key }, index) => (
            <View key={key} style={[styles.dot, index === current && styles.currentDot]} />
          ))}
        </View>
        {current < slides.length - 1 ? (
          <Control title="NEXT" onPress={showNext} />
        ) : (
          <Control title="DONE" onPress={finish} />
        )}
      </LinearGradient>
    </View>
  );
};

/**
 * The controls lie over the lower edge of the pictures; their top padding gives the gradient room
 * to fade from clear to white above the buttons.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  controls: {
    ...rowApart,
    position: 'absolute',
    bottom: 0,
    width: '100%',
    paddingTop: 72,
    paddingBottom: 16,
    paddingHorizontal: 8,
  },
  control: { ...centred, minWidth: 80, minHeight: 44, marginTop: 12 },
  dots: { ...row, gap: 8, marginTop: 12 },
  dot: { ...square(8), borderRadius: 4, backgroundColor: Color.GREY_3 },
  currentDot: { width: 24, backgroundColor: Color.VLR_GREEN_NEW },
});
