import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { FormField } from '@/components/form/FormField';
import type { Form, TextNameIn } from '@/components/form/form';
import { keepFocus } from '@/platform/keepFocus';
import { Color } from '@/theme/color';
import { tapRoom } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface CvvFieldProps<Values extends { cvv: string }> {
  form: Form<Values>;
  onPressHelp: () => void;
  onBlur?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The help stands inside the field, and a tap on it leaves the focus alone: what is wrong with a field shows when it is
 * left, and would push the help from under the finger.
 */
export const CvvField = <Values extends { cvv: string }>({
  form,
  onPressHelp,
  onBlur,
  style,
}: CvvFieldProps<Values>) => (
  <FormField
    form={form}
    name={'cvv' as TextNameIn<Values>}
    label="CVV"
    onBlur={onBlur}
    style={style}
    end={
      <View {...keepFocus}>
        <Pressable role="button" onPress={onPressHelp} style={tapRoom}>
          <Text style={[textStyle.sBlackMedium, styles.help]}>What’s CVV?</Text>
        </Pressable>
      </View>
    }
  />
);

const styles = StyleSheet.create({ help: { color: Color.VLR_GREEN_NEW } });
