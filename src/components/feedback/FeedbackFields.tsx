/*
 * Connects the feedback inputs to the shared form. Text fields go through useFormField, which
 * gives them their value, error and change handler, while the country is read with useFormState
 * and written back with form.set. Nothing typed is kept here; the only local state is whether a
 * guest field has the focus.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CustomFloatingInput } from '@/components/fields/CustomFloatingInput';
import { FieldError } from '@/components/fields/FieldError';
import { FloatingLabelInput } from '@/components/fields/FloatingLabelInput';
import { PickerPhoneApi } from '@/components/fields/PickerPhoneApi';
import type { TextNameIn } from '@/components/form/form';
import { useFormField, useFormState } from '@/components/form/useFormField';
import { String } from '@/config/texts';
import { checkoutPromptEntries } from '@/theme/checkoutPromptEntries';
import { textStyle } from '@/theme/textStyle';
import { COMMENT_LENGTH, type FeedbackForm, INDIA } from './feedback';

interface GuestFieldProps {
  form: FeedbackForm;
  /**
   * Names the value in the form that this field edits, and is passed on to the input as its name
   * too.
   */
  name: TextNameIn<FeedbackForm['values']>;
  label: string;
  maxLength?: number;
}

/** A field over a line, without a box. */
const GuestField = ({ form, name, label, maxLength }: GuestFieldProps) => {
  const { box, boxProps, error, errorId, onChangeText } = useFormField(form, name);
  // Changes only the look of the line. The error style comes after the focus style, so it wins
  // where both set the same property.
  const [isFocused, setFocused] = useState(false);
  return (
    <View style={styles.field}>
      <View
        style={[
          checkoutPromptEntries.textInputFloating,
          isFocused && checkoutPromptEntries.alignmentTextInput,
          error && checkoutPromptEntries.alignmentTextInputErr,
        ]}
      >
        <FloatingLabelInput
          {...boxProps}
          name={name}
          label={label}
          maxLength={maxLength}
          isFrom="FeedBackFrom"
          isLeftSpace
          inputRef={box}
          handleChangeText={(_, text) => onChangeText(text)}
          handleFocus={() => setFocused(true)}
          handleBlur={() => setFocused(false)}
          style={textStyle.lLightBlack}
        />
      </View>
      <FieldError id={errorId}>{error}</FieldError>
    </View>
  );
};

/** Who a guest is and how to reach them; all of it may be left out. */
export const GuestFields = ({ form }: { form: FeedbackForm }) => {
  // Redraws follow the country, but the handlers below read form.values when they are called. The
  // picker reports label and code separately, and this way the second report builds on the first
  // instead of undoing it.
  const country = useFormState(form, ({ values }) => values.country);
  return (
    <>
      <GuestField form={form} name="name" label="Name" maxLength={100} />
      <GuestField form={form} name="emailID" label={String.email_id} />
      <View style={styles.line}>
        <PickerPhoneApi
          PickerValueHolder={country.label}
          onSelectOption={(label) =>
            form.set({ country: { ...form.values.country, label: label || INDIA.label } })
          }
          onSelectOptionpickerCode={(code) => {
            // Must come before the number is typed again below.
            form.set({ country: { ...form.values.country, code } });
            // Sends the unchanged number through the form once more, so that it is handled with
            // the new code. In the other order it would still meet the old one.
            form.type('mobileNumber', form.values.mobileNumber);
          }}
          style={[checkoutPromptEntries.countryCodeView, styles.country]}
        />
        <GuestField form={form} name="mobileNumber" label={String.Mobile_Number} />
      </View>
    </>
  );
};

/**
 * The counter shows what is left, not what was typed: after "Hello" it stands five below
 * COMMENT_LENGTH. It counts string length, so many emoji take two or more.
 */
export const FeedbackComment = ({ form }: { form: FeedbackForm }) => {
  const { box, boxProps, error, errorId, onChangeText } = useFormField(form, 'comment');
  return (
    <View>
      <CustomFloatingInput
        {...boxProps}
        label="Comment"
        name="comment"
        inputRef={box}
        handleChangeText={(_, text) => onChangeText(text)}
        numberOfLines={4}
        maxLength={COMMENT_LENGTH}
        viewstyle={[checkoutPromptEntries.commentBoxView, styles.comment]}
        style={textStyle.mGrey5}
      />
      <View style={checkoutPromptEntries.limitRequiredView}>
        <Text id={errorId} role="alert" style={textStyle.sRed}>
          {error}
        </Text>
        <Text style={textStyle.sLightBlack}>
          {`${COMMENT_LENGTH - boxProps.value.length}/${COMMENT_LENGTH}`}
        </Text>
      </View>
    </View>
  );
};

/**
 * Growing and shrinking lets the mobile number take the width that the country picker leaves in
 * their common line.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 12 },
  field: { flexGrow: 1, flexShrink: 1 },
  country: { paddingLeft: 0, borderRadius: 0 },
  comment: { margin: 0 },
});
