/*
 * Holds the sheets in which the buyer types texts and picks or edits photos, and the dialog that
 * shows a photo large. The sheets open by name through `sheets` and get their field or fields from
 * whoever opens them, while the dialog follows `shownPhoto` in the page state. Typed text stays
 * local to `TextSheet` until the save button hands it to `personal`; photos go through `files`.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { PersonalizedOption } from '@/base/product';
import { ImageSelectionBottomPopUp } from '@/components/sheets/ImageSelectionBottomPopUp';
import { PageSheet } from '@/components/sheets/PageSheet';
import { String } from '@/config/texts';
import store, { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import { usePdp, usePdpState } from '../pdpContext';
import { isPrintable, isTextMissing, savedText } from '../personal';
import { EnterOtherDetailsForDigital } from '../personal/EnterOtherDetailsForDigital';
import { PreviewImageView } from '../personal/PreviewImageView';
import { DigitalProductTextInput } from './DigitalProductTextInput';
import { ImageDialog } from './ImageDialog';

const TextSheet = ({ field }: { field: PersonalizedOption }) => {
  const { personal } = usePdp();
  // The saved text is read once, when the sheet's body mounts, and without subscribing: the draft
  // belongs to the buyer from then on, and later changes in the store do not overwrite it.
  const [text, setText] = useState(() => savedText(store.getState().pdp, field));
  // This one does subscribe, so the error mark follows the store while the sheet is open. It
  // judges the saved text, not the draft.
  const isMissing = useAppSelector(({ pdp }) => isTextMissing(pdp, field));
  // Input that `isPrintable` refuses is dropped as a whole: `text` keeps its last accepted value,
  // and that is what the save button sends.
  return (
    <View style={styles.box}>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.title]}>
        {field.label}
      </Text>
      <DigitalProductTextInput
        personalizedDetails={field}
        screenName="PDP"
        personalisedMessage={text}
        onChangeText={(typed) => isPrintable(typed) && setText(typed)}
        onPressSaveBtn={() => personal.setpersonalisedMessage(field, text)}
        isError={isMissing}
      />
    </View>
  );
};

/** The sheets for texts and photos. */
export const PersonalSheets = () => {
  const { sheets, files } = usePdp();
  // Undefined means that no photo is shown. Visibility hangs on that alone, and the `?? ''` merely
  // gives the closed dialog a string.
  const shownPhoto = usePdpState((state) => state.shownPhoto);
  // The chosen source decides between 'camera' and 'library', but both end in `files.pick` for the
  // same field.
  return (
    <>
      <PageSheet sheets={sheets} name="text" label="Your text">
        {(field) => <TextSheet field={field} />}
      </PageSheet>
      <PageSheet sheets={sheets} name="photoSource" label="Add Photo!">
        {(field) => (
          <ImageSelectionBottomPopUp
            isCamera={() => files.pick(field, 'camera')}
            gallery={() => files.pick(field, 'library')}
          />
        )}
      </PageSheet>
      <PageSheet sheets={sheets} name="photo" label="Edit Photo!">
        {(field) => <PreviewImageView field={field} />}
      </PageSheet>
      <PageSheet sheets={sheets} name="digital" label={String.customized_product}>
        {(fields) => (
          <View style={styles.box}>
            <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.title]}>
              {String.customized_product}
            </Text>
            <EnterOtherDetailsForDigital fields={fields} onDone={files.finishTexts} />
          </View>
        )}
      </PageSheet>
      <ImageDialog
        serverPath={shownPhoto ?? ''}
        isVisible={shownPhoto !== undefined}
        onCancel={files.closeImagePreview}
      />
    </>
  );
};

const styles = StyleSheet.create({
  box: { backgroundColor: Color.WHITE },
  title: { paddingTop: 16, paddingHorizontal: 16 },
});
