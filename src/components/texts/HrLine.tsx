/*
 * Draws `status` with a hairline on either side. The spaces around it in the text keep the word
 * off the lines, and `marginStyle` comes last, so it overrides the row's own style.
 */
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { loginStyles } from '@/theme/loginStyles';
import { textStyle } from '@/theme/textStyle';

interface HrLineProps {
  status: string;
  marginStyle?: StyleProp<ViewStyle>;
}

/** A word between two lines, such as "OR". */
export const HrLine = ({ status, marginStyle }: HrLineProps) => (
  <View style={[loginStyles.textLine, marginStyle]}>
    <View style={loginStyles.hairline} />
    <Text style={textStyle.sGrey4Medium}> {status} </Text>
    <View style={loginStyles.hairline} />
  </View>
);
