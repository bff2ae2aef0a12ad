/*
 * Frames an address form: a header, the caller's fields in a scrolling part, and a footer with the
 * button that saves. The sheet of titles and the loader are drawn once here, beside the fields.
 * Form, save and state come from the receiver context, so a provider has to stand above this page.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { TitleSheet } from '@/components/choices/TitleSheet';
import { FormScroll } from '@/components/form/FormScroll';
import { useFormState } from '@/components/form/useFormField';
import { Header } from '@/components/header/Header';
import { ProgressLoader } from '@/components/waiting/ProgressLoader';
import { String as Texts } from '@/config/texts';
import { Color } from '@/theme/color';
import { aboveBottomBar } from '@/theme/layout';
import { useReceiver, useReceiverState } from '../receiverContext';

/**
 * No prop opens this sheet: it listens to the page's sheets under the name "salutations". The mark
 * follows the title in the form, and a choice goes to updateSalutation.
 */
const Titles = () => {
  const { form, sheets, updateSalutation } = useReceiver();
  const titles = useReceiverState((state) => state.salutationObj);
  const chosen = useFormState(form, ({ values }) => values.sInfo.salutationValue);
  return (
    <TitleSheet
      sheets={sheets}
      name="salutations"
      titles={titles}
      chosen={chosen}
      onChoose={updateSalutation}
    />
  );
};

interface ReceiverFormProps {
  title: string;
  onPressBack: () => void;
  children: ReactNode;
}

/** The page of an address form, with all that stands around its fields. */
export const ReceiverForm = ({ title, onPressBack, children }: ReceiverFormProps) => {
  const { form, save } = useReceiver();
  const isSaving = useFormState(form, ({ isBusy }) => isBusy);
  // pending is a count, not a flag: when one of two waits ends it falls from 2 to 1 and the loader
  // stays. It goes at 0, provided the form is not busy either.
  const isWaiting = useReceiverState(({ pending }) => pending > 0);
  return (
    <View style={styles.page}>
      <Header leftIcon="back" headerTitle={title} onPressBack={onPressBack} />
      <FormScroll
        footer={
          <View style={styles.footer}>
            <ButtonVLR look="main" title={Texts.Save_and_Continue} onPress={save} />
          </View>
        }
      >
        {children}
      </FormScroll>
      <Titles />
      <ProgressLoader isVisible={isSaving || isWaiting} />
    </View>
  );
};

/** Between two parts of the form. */
export const PartDivider = () => <View style={styles.divider} />;

/**
 * The side margins of -16 let the divider reach 16 beyond the fields on both sides.
 */
const styles = StyleSheet.create({
  page: { ...aboveBottomBar, flex: 1, backgroundColor: Color.WHITE },
  footer: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: Color.GREY_2,
    backgroundColor: Color.WHITE,
  },
  divider: { height: 5, marginHorizontal: -16, backgroundColor: Color.GREY_2 },
});
