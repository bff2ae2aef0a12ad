/*
 * Draws a small icon that opens a bubble with the given message just below it. A press measures
 * the icon in the window, turns that into a place within the app's column and opens the layer. The
 * bubble goes away after a time or when the layer asks to close, whichever is first.
 */
import { useEffect, useRef, useState } from 'react';
import { Dimensions, Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { Layer } from '@/components/sheets/Layer';
import { Image } from '@/platform/image';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';
import { centred, square } from '@/theme/layout';
import { lifted } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';

const WIDTH = 220;
const MARGIN = 16;
/**
 * In milliseconds.
 */
const TIME_TO_READ = 3000;

/** Marks a price that is higher than on other days; a tap says why. */
export const ToolTipForPriceSurge = ({ eventMsg }: { eventMsg: string }) => {
  const icon = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const [place, setPlace] = useState({ left: MARGIN, top: 0 });

  // Closing early runs the cleanup, so an old timer cannot cut short a bubble that is opened again
  // soon after.
  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => setOpen(false), TIME_TO_READ);
    return () => clearTimeout(timer);
  }, [isOpen]);

  const open = () => {
    // The measures come through a callback and setOpen does not wait for them; until they arrive
    // the bubble has its last place.
    icon.current?.measureInWindow((x, y, width, height) => {
      // The app's column stands in the middle of a wide browser window.
      const columnStart = (Dimensions.get('window').width - appWindow.width) / 2;
      // In a window of 1200 with a column of 400 the column starts at 400, so an icon 28 wide at x
      // 600 has its centre at 214.
      const centre = x - columnStart + width / 2;
      // Keeps the bubble 16 from both edges. In an app 390 wide, left lies between 16 and 154: a
      // centre of 100 would give -10 and becomes 16, 200 gives 90, and 350 would give 240 and
      // becomes 154.
      const left = Math.min(Math.max(centre - WIDTH / 2, MARGIN), appWindow.width - WIDTH - MARGIN);
      setPlace({ left, top: y + height });
    });
    setOpen(true);
  };
  return (
    <>
      <Pressable
        ref={icon}
        role="button"
        aria-label="Why is it dearer on this day?"
        hitSlop={8}
        onPress={open}
        style={styles.icon}
      >
        <Image source={icons.surge} style={square(20)} />
      </Pressable>
      <Layer
        isVisible={isOpen}
        onClose={() => setOpen(false)}
        motion="fade"
        duration={300}
        backdropColor="rgba(0, 0, 0, 0.1)"
        label="Price"
      >
        <View style={styles.page}>
          <View style={[styles.bubble, place]}>
            <Text style={textStyle.sPrimaryBlack}>{eventMsg}</Text>
          </View>
        </View>
      </Layer>
    </>
  );
};

/**
 * The page area takes no touches, so a tap on or beside the bubble goes to what lies behind it.
 */
const styles = StyleSheet.create({
  icon: { ...centred, ...square(28) },
  page: { height: appWindow.height, pointerEvents: 'none' },
  bubble: {
    ...lifted(6),
    position: 'absolute',
    width: WIDTH,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Color.WHITE,
  },
});
