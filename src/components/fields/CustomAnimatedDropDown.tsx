import EvilIcons from '@expo/vector-icons/EvilIcons';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { checkoutMessageEntries } from '@/theme/checkoutMessageEntries';
import { Color } from '@/theme/color';
import { row } from '@/theme/layout';
import { loginStyles } from '@/theme/loginStyles';
import { scaled } from '@/theme/scaling';
import { textStyle } from '@/theme/textStyle';
import { FieldError } from './FieldError';
import { restingLabel } from './FloatingLabel';

interface CustomAnimatedDropDownProps {
  label: string | null;
  value?: string;
  /** Stands in for a value as the resting label of a text field does. */
  placeholder?: string;
  error?: string | null;
  handlePress?: () => void;
}

/** A field with its label on the top border that opens a list of choices. */
export const CustomAnimatedDropDown = ({
  label,
  value,
  placeholder,
  error,
  handlePress,
}: CustomAnimatedDropDownProps) => (
  <View>
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={[label, value || placeholder].filter(Boolean).join(', ')}
      onPress={handlePress}
      style={[checkoutMessageEntries.accountListStyle, styles.field, error && styles.wrong]}
    >
      {label && (
        <Text style={[textStyle.sLightBlack, checkoutMessageEntries.animatedText, styles.label]}>
          {label}
        </Text>
      )}
      <Text numberOfLines={1} style={[textStyle.lBlack, styles.value, !value && restingLabel]}>
        {value || placeholder}
      </Text>
      <EvilIcons aria-hidden name="chevron-down" size={30} style={loginStyles.RightArrowStyle} />
    </TouchableOpacity>
    <FieldError>{error}</FieldError>
  </View>
);

const styles = StyleSheet.create({
  // On grey it would look locked.
  field: {
    ...row,
    paddingHorizontal: 8,
    borderColor: Color.SIMILAR_DIVIDER_D5,
    backgroundColor: Color.WHITE,
  },
  // As the text fields beside it have theirs.
  label: {
    top: 0,
    left: 4,
    transform: [{ translateY: '-50%' }],
    fontFamily: 'Inter-SemiBold',
    fontSize: scaled(10),
    color: Color.GREY_5,
    backgroundColor: Color.WHITE,
  },
  wrong: { borderColor: Color.ERROR_RED },
  value: { flex: 1 },
});
