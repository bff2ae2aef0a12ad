import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { ActivityIndicator, Pressable, StyleSheet, Text } from 'react-native';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { gateStyles } from '@/theme/gateStyles';
import { square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface CustomDownDropDownProps {
  value: string;
  /** The flag: its address, or a picture of the app. */
  src: string | number;
  handlePress: () => void;
  /** What there is for the value is on its way. */
  isBusy?: boolean;
}

/** The country that gifts go to; a tap leads to the others. */
export const CustomDownDropDown = ({ value, src, handlePress, isBusy = false }: CustomDownDropDownProps) => (
  <Pressable
    role="button"
    aria-label={`Country: ${value}`}
    onPress={handlePress}
    style={({ pressed }) => [gateStyles.flagTextView, styles.field, pressed && styles.pressed]}
  >
    {/* A picture stays until the next one has come: the wrong flag, for that long. */}
    <Image key={src} source={src} contentFit="contain" style={square(20)} />
    <Text numberOfLines={1} style={[textStyle.mPrimaryBlackMedium, styles.value]}>
      {value}
    </Text>
    {isBusy ? (
      <ActivityIndicator accessibilityLabel="Loading" color={Color.PRIMARY_GREEN} />
    ) : (
      <MaterialIcons aria-hidden name="keyboard-arrow-down" size={22} color={Color.GREY_5} />
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  field: {
    columnGap: 10,
    marginBottom: 12,
    paddingHorizontal: 12,
    borderColor: Color.SIMILAR_DIVIDER_D5,
    borderRadius: 8,
  },
  pressed: { backgroundColor: Color.VLR_LIGHT_GREEN },
  value: { flex: 1 },
});
