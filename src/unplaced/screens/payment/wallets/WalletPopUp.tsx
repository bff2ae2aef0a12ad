/*
 * Shows the known number of a wallet, lets it be changed on request, and reports cancel or
 * proceed. The number, the right to edit it and the error flag all belong to the caller. While the
 * number is locked, "Change" stands beside it; a press asks the caller to unlock it, the next
 * render opens the field and takes the button away, and the caret follows.
 */
import { useRef } from 'react';
import { Pressable, StyleSheet, Text, type TextInput, View } from 'react-native';
import type { PaymentOptionRow } from '@/base/routes/payment';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { CustomFloatingInput } from '@/components/fields/CustomFloatingInput';
import { FieldError } from '@/components/fields/FieldError';
import { String } from '@/config/texts';
import { WalletLogo } from '@/screens/payment/wallets/WalletLogo';
import { Color } from '@/theme/color';
import { row, tapRoom } from '@/theme/layout';
import { topCorners } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import { typedPhone } from '@/utils/phoneNumbers';

interface WalletPopUpProps {
  item: PaymentOptionRow;
  phoneNum: string;
  isEditableWalletNumber: boolean;
  /**
   * Brings up a fixed message under the field; whether the number is valid is not checked here.
   */
  errorMsgWalletmobile: boolean;
  /** "Change": the number may be typed from now on. */
  focusedPopUpText: () => void;
  handleChangeText: (text: string) => void;
  handleonCancel: () => void;
  /**
   * Carries no number, since the caller holds the current one in `phoneNum`.
   */
  handleonOk: () => void;
}

/** Asks inside a sheet whether a wallet is linked by the number that is known. */
export const WalletPopUp = ({
  item: { paymentOption },
  phoneNum,
  isEditableWalletNumber,
  errorMsgWalletmobile,
  focusedPopUpText,
  handleChangeText,
  handleonCancel,
  handleonOk,
}: WalletPopUpProps) => {
  // Empty until the field is mounted, hence the `?.` below.
  const box = useRef<TextInput>(null);
  const change = () => {
    // Has to come before the focus: it lets the caller render the field with `editable` set, and
    // waiting for the next frame leaves time for that.
    focusedPopUpText();
    // The field takes the caret once it can be typed into.
    requestAnimationFrame(() => box.current?.focus());
  };
  return (
    <View style={styles.whole}>
      <WalletLogo wallet={paymentOption} />
      <Text style={textStyle.lPrimaryBlack}>{`Proceed to link ${paymentOption} with this number`}</Text>
      <View style={styles.line}>
        <CustomFloatingInput
          name="phoneNum"
          label={String.Mobile_Number}
          inputRef={box}
          value={phoneNum}
          handleChangeText={(_, text) => handleChangeText(typedPhone(text, '91', phoneNum))}
          editable={isEditableWalletNumber}
          keyboardType="number-pad"
          mainViewstyle={styles.part}
        />
        {!isEditableWalletNumber && (
          <Pressable role="button" onPress={change} style={tapRoom}>
            <Text style={textStyle.mPrimaryGreenBold}>Change</Text>
          </Pressable>
        )}
      </View>
      <FieldError>{errorMsgWalletmobile ? 'Please enter valid phone number' : undefined}</FieldError>
      <View style={styles.line}>
        <ButtonVLR look="second" title="CANCEL" onPress={handleonCancel} style={styles.part} />
        <ButtonVLR look="main" title="PROCEED" onPress={handleonOk} style={styles.part} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  whole: { ...topCorners(16), gap: 16, padding: 16, backgroundColor: Color.WHITE },
  line: { ...row, gap: 12 },
  part: { flex: 1 },
});
