/*
 * Offers the look-up of an order and the way to the frequent questions. The look-up's fields
 * appear while `isTrackOrderClicked` is set; their values live in the model's `lookUp` form, and
 * the model checks them, asks for the order and leads on to it. The second button goes through
 * `page.info` and has no open state.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { FormButton } from '@/components/form/FormButton';
import { FormField } from '@/components/form/FormField';
import { row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { faq } from '../../account/infoPages';
import { useModelState } from '../../screenModel';
import type { ContactModel } from './contactModel';
import { SectionButton } from './SectionButton';

/** Finds an order for anybody who knows its number and e-mail address; and answers to frequent questions. */
export const RaiseQueryTrackOrder = ({ page }: { page: ContactModel }) => {
  const isOpen = useModelState(page, (state) => state.isTrackOrderClicked);
  // Compared with `faq` itself, so the button is marked busy for this page alone and not while
  // `page.info` waits for a different one.
  const isFaqAwaited = useStore(page.info.store, ({ awaited }) => awaited === faq);
  return (
    <View style={styles.section}>
      <Text role="heading" style={textStyle.lPrimaryBlackBold}>
        Contact Details
      </Text>
      <View style={styles.buttons}>
        <SectionButton title="TRACK ORDER" isOpen={isOpen} onPress={page.onClickTrackOrder} />
        <SectionButton title="FAQS" isBusy={isFaqAwaited} onPress={() => page.info.open(faq)} />
      </View>
      {isOpen && (
        <View style={styles.fields}>
          <FormField form={page.lookUp} name="orderNo" label="Order No*" />
          <FormField form={page.lookUp} name="email" label="Email Id*" />
          <FormButton form={page.lookUp} title="TRACK ORDER" onPress={page.onTrackOrderPressed} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { gap: 16, padding: 16 },
  buttons: { ...row, gap: 12 },
  fields: { gap: 20, paddingTop: 8 },
});
