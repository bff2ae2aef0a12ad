import { useState } from 'react';
import { type KeyboardTypeOptions, StyleSheet, Text, View } from 'react-native';
import { CustomFloatingInput } from '@/components/fields/CustomFloatingInput';
import { FloatingLabelInput } from '@/components/fields/FloatingLabelInput';
import { PickerPhoneApi } from '@/components/fields/PickerPhoneApi';
import { checkoutPromptEntries } from '@/theme/checkoutPromptEntries';
import { textStyle } from '@/theme/textStyle';
import { COMMENT_LENGTH, type FeedbackTexts } from './feedback';

interface DiallingCode {
  label: string;
  code: string;
}

export const INDIA: DiallingCode = { label: '+91 India', code: '91' };

type ChangeText = (name: keyof FeedbackTexts, text: string) => void;

interface GuestFieldsProps {
  texts: FeedbackTexts;
  onChangeText: ChangeText;
  country: DiallingCode;
  onChangeCountry: (change: (held: DiallingCode) => DiallingCode) => void;
}

interface GuestField {
  name: keyof FeedbackTexts;
  label: string;
  maxLength?: number;
  keyboardType?: KeyboardTypeOptions;
}

const GUEST_FIELDS: GuestField[] = [
  { name: 'name', label: 'Name', maxLength: 100 },
  { name: 'emailID', label: 'Email ID', keyboardType: 'email-address' },
  { name: 'mobileNumber', label: 'Mobile Number', keyboardType: 'numeric' },
];

/** Who a guest is and how to reach them; all of it may be left out. */
export const GuestFields = ({ texts, onChangeText, country, onChangeCountry }: GuestFieldsProps) => {
  const [focused, setFocused] = useState('');
  return GUEST_FIELDS.map(({ name, ...field }) => (
    <View key={name} style={styles.line}>
      {name === 'mobileNumber' && (
        <PickerPhoneApi
          PickerValueHolder={country.label}
          onSelectOption={(label) => onChangeCountry((held) => ({ ...held, label: label || INDIA.label }))}
          onSelectOptionpickerCode={(code) => onChangeCountry((held) => ({ ...held, code }))}
          style={checkoutPromptEntries.countryCodeView}
        />
      )}
      <View
        style={[
          checkoutPromptEntries.textInputFloating,
          styles.field,
          focused === name && checkoutPromptEntries.alignmentTextInput,
        ]}
      >
        <FloatingLabelInput
          {...field}
          name={name}
          isFrom="FeedBackFrom"
          isLeftSpace
          value={texts[name]}
          handleChangeText={onChangeText}
          isFocused={focused === name}
          handleFocus={() => setFocused(name)}
          handleBlur={() => setFocused('')}
          style={textStyle.lLightBlack}
        />
      </View>
    </View>
  ));
};

interface FeedbackCommentProps {
  text: string;
  isMissing: boolean;
  onChangeText: ChangeText;
}

export const FeedbackComment = ({ text, isMissing, onChangeText }: FeedbackCommentProps) => (
  <View>
    <CustomFloatingInput
      label="Comment"
      name="comment"
      value={text}
      handleChangeText={onChangeText}
      multiline
      numberOfLines={4}
      maxLength={COMMENT_LENGTH}
      viewstyle={[
        checkoutPromptEntries.commentBoxView,
        styles.comment,
        isMissing && checkoutPromptEntries.alignmentTextInputErr,
      ]}
      style={textStyle.mGrey5}
    />
    <View style={checkoutPromptEntries.limitRequiredView}>
      <Text role="alert" style={textStyle.sRed}>
        {isMissing ? '*This is required' : ''}
      </Text>
      <Text style={textStyle.sLightBlack}>{`${COMMENT_LENGTH - text.length}/${COMMENT_LENGTH}`}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 12 },
  field: { flex: 1 },
  comment: { margin: 0 },
});
