/*
 * Asks for a mobile number in a dialog that opens a second after the page wants it. The typed
 * text, the country code and the error mark are local state, while the two records that come in as
 * props are changed in place as the shopper types or picks. Saving a fitting number reports both
 * records to the page and then closes; touching outside empties the number and closes without that
 * report. Both ways end in the same cancel callback.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { SenderDetails, SenderInfo } from '@/base/routes/deliveryDetails';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { CustomFloatingInput } from '@/components/fields/CustomFloatingInput';
import { PickerPhoneApi } from '@/components/fields/PickerPhoneApi';
import DialogPopUp from '@/components/sheets/DialogPopUp';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import { typedPhone } from '@/utils/phoneNumbers';
import { isValidPhoneNumber } from '@/utils/validation';

interface SenderMobilePromptProps {
  visible: boolean;
  /** Called when the dialog has left the screen. */
  onDismiss?: () => void;
  /** The page's own records: the dialog writes into them. */
  senderDetails: SenderDetails;
  senderInfo: SenderInfo;
  updateSenderDetails: (senderInfo: SenderInfo, senderDetails: SenderDetails, fromMobilePrompt: true) => void;
  onPressCancel: () => void;
}

/** The page is to settle before it asks for something. */
const DELAY = 1000;

/** Writes what was changed into a record that somebody else holds. */
const write = <Target extends object>(record: Target, changes: Partial<Target>): void => {
  // Changes the object itself, so its identity stays the same and the effect below, which depends
  // on the record, is not started again by typing.
  Object.assign(record, changes);
};

/**
 * The full label wins over the bare code: "65 Singapore" is shown even if "65" is stored, too.
 * With both empty it is "91 India".
 */
const shownCode = (sender: SenderDetails): string =>
  `${sender.primaryCountryCodeValue || sender.primaryCountryCode || '91 India'}`;

/** Asks for the sender's number when the shop has none. */
export const SendersMobileNumberDailogBox = ({
  visible,
  onDismiss,
  senderDetails,
  senderInfo,
  updateSenderDetails,
  onPressCancel,
}: SenderMobilePromptProps) => {
  const [isOpen, setOpen] = useState(false);
  const [number, setNumber] = useState('');
  const [code, setCode] = useState('');
  const [hasError, setError] = useState(false);

  // Closing by the prop waits for the same delay as opening. A change of either dependency, or
  // unmounting, cancels the pending timer, so an outdated value cannot open the dialog.
  useEffect(() => {
    const timer = setTimeout(() => {
      setCode(shownCode(senderDetails));
      setOpen(visible);
    }, DELAY);
    return () => clearTimeout(timer);
  }, [visible, senderDetails]);

  const isValid = isValidPhoneNumber(code, number);

  const typeNumber = (typed: string) => {
    const text = typedPhone(typed, code, number);
    setNumber(text);
    // Typing can take the error mark away but does not set it; that is left to saving.
    if (isValidPhoneNumber(code, text)) setError(false);
    write(senderInfo, { invalidSenderNumber: false });
    write(senderDetails, {
      primaryContactNumber: text,
      primaryCountryCode: senderDetails.primaryCountryCode || '+91',
    });
  };

  const chooseCode = (value: string) => {
    setCode(value);
    // The digits are fitted to the new code with no earlier number to compare with. The new value
    // is passed on directly, because the state still holds the old code during this call.
    setNumber(typedPhone(number, value, ''));
    write(senderDetails, { primaryCountryCodeValue: value });
  };

  const close = () => {
    setOpen(false);
    onPressCancel();
  };

  const save = () => {
    if (!isValid) {
      setError(true);
      return;
    }
    write(senderInfo, { invalidSenderNumber: 'check-circle' });
    // Choosing a country may have reshaped the number in the state alone, so the record gets it
    // once more before it is handed over.
    write(senderDetails, { primaryContactNumber: number });
    updateSenderDetails(senderInfo, senderDetails, true);
    close();
  };

  const leave = () => {
    // Each keystroke has gone into the page's record, so leaving must empty it, or a half-typed
    // number would stay there.
    write(senderDetails, { primaryContactNumber: '' });
    close();
  };

  return (
    <DialogPopUp visible={isOpen} onTouchOutside={leave} onDismiss={onDismiss}>
      <View style={styles.box}>
        <Text style={[textStyle.mPrimaryBlack, styles.text]}>
          We could not fetch your mobile number, please add it to get order related communication.
        </Text>
        <View style={styles.row}>
          <PickerPhoneApi
            PickerValueHolder={code}
            onSelectOption={chooseCode}
            onSelectOptionpickerCode={(primaryCountryCode) => {
              write(senderDetails, { primaryCountryCode });
              write(senderInfo, { invalidSenderNumber: false });
            }}
            style={styles.code}
          />
          <CustomFloatingInput
            name="primaryContactNumber"
            placeholder="*Enter Mobile Number"
            disableAnimation
            value={number}
            handleChangeText={(_, text) => typeNumber(text)}
            keyboardType="number-pad"
            autoComplete="tel-national"
            returnKeyType="done"
            onSubmitEditing={save}
            aria-invalid={hasError}
            rightIcon={hasError ? 'error' : isValid ? 'check-circle' : null}
            rightIconColor={hasError ? Color.ERROR_RED : Color.P_GREEN}
            viewstyle={styles.field}
            mainViewstyle={styles.filling}
          />
        </View>
        <ButtonVLR look="main" title="SAVE" onPress={save} />
      </View>
    </DialogPopUp>
  );
};

const styles = StyleSheet.create({
  box: { rowGap: 16, padding: 20 },
  text: { lineHeight: 20 },
  row: { flexDirection: 'row', columnGap: 8 },
  code: { width: 110 },
  filling: { flex: 1 },
  field: { margin: 0 },
});
