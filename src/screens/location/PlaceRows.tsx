/*
 * Lists places as pressable rows with a divider between neighbours, and reports a press with the
 * place itself. The type of a place is left open: `textOf` is all that is needed to draw one, and
 * an empty list leaves an empty view.
 */
import { Fragment } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { Divider } from '@/components/texts/Divider';
import { Image } from '@/platform/image';
import { keepFocus } from '@/platform/keepFocus';
import { Color } from '@/theme/color';
import { row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface PlaceRowsProps<Place> {
  places: readonly Place[];
  /**
   * Its result is both the text shown and the React key, so two places in one list must not give
   * the same text.
   */
  textOf: (place: Place) => string;
  onChoose: (place: Place) => void;
}

/** Places to choose from, below the field that finds them, which keeps the focus. */
export const PlaceRows = <Place,>({ places, textOf, onChoose }: PlaceRowsProps<Place>) => (
  <View {...keepFocus}>
    {places.map((place, position) => (
      <Fragment key={textOf(place)}>
        {position > 0 && <Divider />}
        <Pressable
          role="button"
          onPress={() => onChoose(place)}
          style={({ pressed }) => [styles.place, pressed && styles.pressed]}
        >
          <Image source={icons.location} style={square(18)} />
          <Text numberOfLines={2} style={[textStyle.mPrimaryBlack, styles.text]}>
            {textOf(place)}
          </Text>
        </Pressable>
      </Fragment>
    ))}
  </View>
);

/**
 * `flex: 1` gives the text the width beside the icon, so that a long name wraps to its two lines
 * there.
 */
const styles = StyleSheet.create({
  place: { ...row, columnGap: 12, minHeight: 48, paddingHorizontal: 4 },
  pressed: { backgroundColor: Color.VLR_LIGHT_GREEN },
  text: { flex: 1 },
});
