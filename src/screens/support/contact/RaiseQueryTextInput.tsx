/*
 * Shows the two ways to ask something and, under them, the form for a general question. Whether it
 * is open is state of the ContactModel, and the texts are held by the model's `question` form, so
 * Fields is mounted only while open and owns no values. Presses go back to the model, which
 * checks, sends and closes.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FormButton } from '@/components/form/FormButton';
import { FormChoice } from '@/components/form/FormChoice';
import { FormField } from '@/components/form/FormField';
import { useFormState } from '@/components/form/useFormField';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { useModelState } from '../../screenModel';
import type { ContactModel } from './contactModel';
import { SectionButton } from './SectionButton';

const Fields = ({ page }: { page: ContactModel }) => {
  const { question } = page;
  // A text that the login supplied locks its field. An empty one is falsy and leaves the field
  // open: with `known.email` as "" the shopper can still type an address.
  const known = useModelState(page, (state) => state.known);
  // Not typed but picked: the field opens the 'types' sheet, and `page.handleSelectedText` puts
  // the choice into the form. It is undefined until then, which is shown as "".
  const type = useFormState(question, ({ values }) => values.type);
  return (
    <View style={styles.fields}>
      <FormField form={question} name="name" label="Name*" editable={!known.name} />
      <FormField form={question} name="email" label="Email*" editable={!known.email} />
      <FormField form={question} name="phone" label="Phone*" editable={!known.phone} />
      <FormChoice
        form={question}
        name="type"
        label="Select Your Query"
        text={type?.value ?? ''}
        onPress={() => page.sheets.open('types')}
      />
      <FormField form={question} name="comment" label="Comment*" viewstyle={styles.comment} />
      <FormButton form={question} title="SUBMIT" onPress={page.raiseQueryFromContactUsPressed} />
    </View>
  );
};

/** A question to customer care. One about an order begins at the order. */
export const RaiseQueryTextInput = ({ page }: { page: ContactModel }) => {
  // Changed by the button here, but also by the model, which closes the form after a question was
  // taken and before it leads to the orders.
  const isOpen = useModelState(page, (state) => state.isGeneralQuriesClicked);
  return (
    <View style={styles.section}>
      <Text role="heading" style={textStyle.lPrimaryBlackBold}>
        {String.haveQuestions}
      </Text>
      <View style={styles.buttons}>
        <SectionButton isYellow title="ORDER RELATED ISSUE?" onPress={page.checkLogin} />
        <SectionButton title="GENERAL QUERY" isOpen={isOpen} onPress={page.onClickGeneralQuries} />
      </View>
      {isOpen && <Fields page={page} />}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { gap: 16, padding: 16, backgroundColor: Color.WHITE },
  buttons: { ...row, gap: 12 },
  fields: { gap: 20, paddingTop: 8 },
  comment: { height: 120 },
});
