/*
 * Draws the place in the header as one button with an icon and two lines. The saved location
 * passes from the home store through describeLocation, and its result decides the icon, the words,
 * the colours and the label for screen readers together. A press leads to the choice of a place in
 * either case.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { icons } from '@/assets/icons';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { row, square } from '@/theme/layout';
import { textStyle, tsParent } from '@/theme/textStyle';
import { Chevron } from '../Chevron';
import { useHome, useHomeState } from '../homeContext';
import { describeLocation } from './describeLocation';
import { GradientText } from './GradientText';

const QUESTION = 'Where to deliver?';

/** Says where gifts go, and leads to the choice of another place. */
export const LocationTitle = () => {
  const { leadTo } = useHome();
  // Undefined while the place is not known. The question and the red warning then take the place
  // of the two lines.
  const described = describeLocation(useHomeState((state) => state.location));
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={described ? `${String.deliver_to} ${described.title}, ${described.details}` : QUESTION}
      onPress={leadTo.location}
      style={styles.button}
    >
      <Image source={described ? icons.location : icons.locationMissing} style={square(25)} />
      <View style={styles.lines}>
        <Text numberOfLines={1} style={textStyle.mPrimaryBlackBold}>
          {described?.title ?? QUESTION}
        </Text>
        <View style={row}>
          {described ? (
            <Text numberOfLines={1} style={[textStyle.sGrey5, styles.details]}>
              {described.details}
            </Text>
          ) : (
            <GradientText text="Location Missing" style={tsParent.sMedium} />
          )}
          <Chevron size={16} color={described ? Color.GREY_5 : Color.RED_GRADIENT2} />
        </View>
      </View>
    </TouchableOpacity>
  );
};

/**
 * The details may shrink, so a long address is cut at the end of its line and the chevron after it
 * stays in view.
 */
const styles = StyleSheet.create({
  button: { ...row, flex: 1, minHeight: 44 },
  lines: { flex: 1, gap: 1, marginLeft: 8 },
  details: { flexShrink: 1 },
});
