import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { DaSalutationIdView } from '@/components/choices/DaSalutationIdView';
import { FormScroll } from '@/components/form/FormScroll';
import { useFormState } from '@/components/form/useFormField';
import { Header } from '@/components/header/Header';
import { PageSheet } from '@/components/sheets/PageSheet';
import { ProgressLoader } from '@/components/waiting/ProgressLoader';
import { String as Texts } from '@/config/texts';
import { Color } from '@/theme/color';
import { aboveBottomBar } from '@/theme/layout';
import { topCorners } from '@/theme/shapes';
import { useReceiver, useReceiverState } from '../receiverContext';

const TitleSheet = () => {
  const { form, sheets, updateSalutation } = useReceiver();
  const titles = useReceiverState((state) => state.salutationObj);
  const sInfo = useFormState(form, ({ values }) => values.sInfo);
  return (
    <PageSheet sheets={sheets} name="salutations" label="Title">
      {() => (
        <View style={styles.sheet}>
          <DaSalutationIdView
            salutationIds={titles}
            sInfo={sInfo}
            updateSalutation={updateSalutation}
            showSalutation
            showSalutationMenu={() => sheets.close('salutations')}
          />
        </View>
      )}
    </PageSheet>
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
      <TitleSheet />
      <ProgressLoader isVisible={isSaving || isWaiting} />
    </View>
  );
};

/** Between two parts of the form. */
export const PartDivider = () => <View style={styles.divider} />;

const styles = StyleSheet.create({
  page: { ...aboveBottomBar, flex: 1, backgroundColor: Color.WHITE },
  footer: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: Color.GREY_2,
    backgroundColor: Color.WHITE,
  },
  sheet: { ...topCorners(16), backgroundColor: Color.WHITE },
  divider: { height: 5, marginHorizontal: -16, backgroundColor: Color.GREY_2 },
});
