/*
 * Draws the part of a ticket's page where the shopper writes a further message and attaches
 * photos. It holds no state of its own: the message and photos live in the model's form, the
 * upload flags in the model's state, so a tap only calls the model and the change comes back
 * through the subscriptions. A photo takes a detour: the button opens the dialog, a choice there
 * merely closes it, and the model's attach runs from onDismiss.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { FormButton } from '@/components/form/FormButton';
import { FormField } from '@/components/form/FormField';
import { useFormState } from '@/components/form/useFormField';
import { ImageSelectionOptionPopUp } from '@/components/sheets/ImageSelectionOptionPopUp';
import { useAnnouncement } from '@/components/texts/useAnnouncement';
import { Color } from '@/theme/color';
import { row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { useModelState } from '../../screenModel';
import type { TicketModel } from './ticketModel';

interface RaiseQueryUpdateTicketProps {
  page: TicketModel;
  /** What the ticket is about. */
  incidenceType: string;
}

/** Adds a message and photos to a ticket. */
export const RaiseQueryUpdateTicketComponents = ({ page, incidenceType }: RaiseQueryUpdateTicketProps) => {
  const fileCount = useFormState(page.form, ({ values }) => values.attachments.length);
  const isOffline = useModelState(page, (state) => state.isOffline);
  // The waiting text wins over the count, which does not include the waiting photo yet: with one
  // photo attached and a second on its way the count would still be 1.
  const files = isOffline ? 'Waiting for the network…' : `${fileCount} File Chosen`;
  // An untouched form passes an empty text here, although "0 File Chosen" stands on the screen.
  useAnnouncement(isOffline || fileCount > 0 ? files : '');
  // Goes to SUBMIT as well: a photo joins the form only when its upload is complete, so a message
  // sent earlier would go without it.
  const isUploading = useModelState(page, (state) => state.isUploading);
  const isChoosing = useModelState(page, (state) => state.visible);
  return (
    <View style={styles.card}>
      <Text role="heading" style={textStyle.lPrimaryBlackBold}>
        {incidenceType}
      </Text>
      <Text style={textStyle.mGrey6}>Add Additional Information to your Query*</Text>
      <FormField
        form={page.form}
        name="commMsg"
        label="Additional information"
        placeholder="Type Here..."
        disableAnimation
        viewstyle={styles.message}
      />
      <Text style={textStyle.mGrey6}>Attach additional documents to your query.</Text>
      <View style={styles.files}>
        <ButtonVLR
          look="second"
          title="Choose File"
          isBusy={isUploading}
          onPress={page.chooseFile}
          style={styles.choose}
        />
        <Text aria-live="polite" style={textStyle.mGrey5}>
          {files}
        </Text>
        {fileCount > 0 && (
          <Pressable role="button" onPress={page.removeFiles} style={styles.remove}>
            <Text style={[textStyle.mPrimaryBlackMedium, styles.removeText]}>Remove</Text>
          </Pressable>
        )}
      </View>
      <FormButton form={page.form} title="SUBMIT" disable={isUploading} onPress={page.onSubmitPressed} />
      <ImageSelectionOptionPopUp
        visible={isChoosing}
        isCamera={page.isCamera}
        gallery={page.gallery}
        onTouchOutside={page.closeChooser}
        onDismiss={page.attach}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, backgroundColor: Color.WHITE },
  message: { height: 120 },
  files: { ...row, flexWrap: 'wrap', gap: 12 },
  choose: { minWidth: 130 },
  remove: { justifyContent: 'center', minHeight: 44 },
  removeText: { textDecorationLine: 'underline' },
});
