import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { ErrorMsgStrip } from '@/components/texts/ErrorMsgStrip';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { outline, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface DApageSelectDeliveryDateProps {
  cartIndex: number;
  /** Opens the way to a day; true says that it is the first one. */
  moveToCalendar: (cartIndex: number, isFirstDate: boolean) => void;
  /** The shopper wanted to go on without a day. */
  isDateNotAdded: boolean;
}

/** For a gift that has no day yet. */
export const DApageSelectDeliveryDate = ({
  cartIndex,
  moveToCalendar,
  isDateNotAdded,
}: DApageSelectDeliveryDateProps) => (
  <View style={styles.whole}>
    <Pressable
      role="button"
      onPress={() => moveToCalendar(cartIndex, true)}
      style={[styles.box, isDateNotAdded && styles.missing]}
    >
      <Image source={icons.calendarDelivery} style={square(22)} />
      <Text style={[textStyle.mPrimaryBlackMedium, styles.text]}>{String.SelectDateAndTimeOfDelivery}</Text>
      <MaterialIcons name="chevron-right" size={22} color={Color.PRIMARY_GREEN} />
    </Pressable>
    {isDateNotAdded && <ErrorMsgStrip type="info" msg={String.fieldMandatory} />}
  </View>
);

const styles = StyleSheet.create({
  whole: { rowGap: 8 },
  box: { ...outline(Color.DIVIDER), ...row, columnGap: 12, minHeight: 48, padding: 12, borderRadius: 8 },
  missing: { borderColor: Color.NEW_BLUE },
  text: { flex: 1 },
});
