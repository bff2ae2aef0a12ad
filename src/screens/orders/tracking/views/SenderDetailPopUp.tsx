/*
 * Shows the bottom sheet for the sender of a placed order. Name and number are edited through
 * `edits.senderForm` and saved by `edits.validateSaveAddress`, while email and city are read from
 * the tracking state and appear as rows without an input.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { FormButton } from '@/components/form/FormButton';
import { Divider } from '@/components/texts/Divider';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { commonStyle } from '@/theme/commonStyle';
import { row, square } from '@/theme/layout';
import { myAccountStyle } from '@/theme/myAccountStyle';
import { textStyle } from '@/theme/textStyle';
import { useTrackOrder, useTrackOrderState } from '../trackOrderContext';
import { ContactFields } from './ContactFields';

interface FixedRowProps {
  icon: number;
  label: string;
  value: string;
  onPress?: () => void;
}

/**
 * A row without `onPress` is disabled: the city ignores taps, while the email answers one with
 * `handleToast`. An empty value shows the label in its place, and `filter(Boolean)` then keeps a
 * stray comma out of the spoken label: "Sender's City, Pune" becomes plain "Sender's City".
 */
const FixedRow = ({ icon, label, value, onPress }: FixedRowProps) => (
  <Pressable
    disabled={!onPress}
    onPress={onPress}
    accessibilityLabel={[label, value].filter(Boolean).join(', ')}
    style={styles.fixed}
  >
    <Image source={icon} style={square(16)} />
    <Text numberOfLines={1} style={[textStyle.mGrey5, styles.value]}>
      {value || label}
    </Text>
  </Pressable>
);

/** Changes who a placed gift is from. */
export const SenderDetailPopUp = () => {
  const { edits } = useTrackOrder();
  const senderEmail = useTrackOrderState((state) => state.senderEmail);
  const senderCity = useTrackOrderState((state) => state.senderCity);
  return (
    <View style={[myAccountStyle.bottomPopUpView, styles.content]}>
      <Text role="heading" style={textStyle.lPrimaryBlackBold}>
        {String.Sender_Details}
      </Text>
      <Divider />
      <ContactFields
        form={edits.senderForm}
        side="sender"
        nameLabel={String.Sender_Name}
        numberLabel={String.Sender_Number}
      />
      <FixedRow icon={icons.email} label="Sender's Email" value={senderEmail} onPress={edits.handleToast} />
      <FixedRow icon={icons.location} label="Sender's City" value={senderCity} />
      <FormButton form={edits.senderForm} title="Update" onPress={edits.validateSaveAddress} />
    </View>
  );
};

/**
 * The order inside `fixed` matters, because later keys win: `margin: 0` and what follows must stay
 * below the spread of `customtextinput` to override it.
 */
const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  fixed: {
    ...commonStyle.customtextinput,
    margin: 0,
    ...row,
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 12,
    backgroundColor: Color.LL_GRAY,
  },
  value: { flex: 1 },
});
