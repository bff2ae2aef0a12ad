/*
 * Draws a list of places as rows to tap and hands the tapped one to the caller. It holds no state:
 * the caller passes the list in and decides in `onChoose` what becomes of it. `keepFocus` is
 * spread on the view around the rows, so one set of handlers serves them all. With an empty list
 * the component gives `false`, which React draws as nothing.
 */
import { Fragment } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { keepFocus } from '@/platform/keepFocus';
import { addressStyle } from '@/theme/addressStyle';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import type { PlaceSuggestion } from '@/utils/placesService';

interface PlaceSuggestionsProps {
  /** From `getAutocompletePredictions`. */
  places: readonly PlaceSuggestion[];
  /**
   * Gets the same object that stands in `places`, not only the text that the row shows.
   */
  onChoose: (place: PlaceSuggestion) => void;
  /**
   * Comes last in the list of styles, so it wins over the shared style and the white ground.
   */
  style?: StyleProp<ViewStyle>;
}

/** Places for what stands in the field above, which keeps the focus when one is tapped. Nothing without places. */
export const PlaceSuggestions = ({ places, onChoose, style }: PlaceSuggestionsProps) =>
  places.length > 0 && (
    <View {...keepFocus} style={[addressStyle.placeSuggestList, styles.list, style]}>
      {places.map((place, position) => (
        <Fragment key={place.placePrediction?.placeId}>
          {position > 0 && <View style={addressStyle.placeListSeparator} />}
          <Pressable
            role="button"
            onPress={() => onChoose(place)}
            style={({ pressed }) => [styles.place, pressed && styles.pressed]}
          >
            <Text numberOfLines={1} style={textStyle.mPrimaryBlack}>
              {place.placePrediction?.text?.text}
            </Text>
          </Pressable>
        </Fragment>
      ))}
    </View>
  );

const styles = StyleSheet.create({
  list: { backgroundColor: Color.WHITE },
  place: { justifyContent: 'center', minHeight: 44 },
  pressed: { opacity: 0.5 },
});
