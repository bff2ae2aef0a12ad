/*
 * Offers two buttons for the photo of one field, to preview it or to replace it. Both hand the
 * field to the files part of the product page, which comes from usePdp, so the component has to
 * stand where that hook works. It keeps no state and does not itself check that a photo is there.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { PersonalizedOption } from '@/base/product';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { String } from '@/config/texts';
import { pdpPersonalisationEntries as entries } from '@/theme/pdpPersonalisationEntries';
import { textStyle } from '@/theme/textStyle';
import { usePdp } from '../pdpContext';

/** What can be done with a photo that is there, for its sheet. */
export const PreviewImageView = ({ field }: { field: PersonalizedOption }) => {
  const { files } = usePdp();
  return (
    <View style={entries.imageSelectionOptionContainer}>
      <View style={entries.imageSelectionOptionTitle}>
        <Text role="heading" style={textStyle.lPrimaryBlackBold}>
          Edit Photo!
        </Text>
      </View>
      <View style={styles.buttons}>
        <ButtonVLR look="second" title={String.preview_image} onPress={() => files.showImagePreview(field)} />
        <ButtonVLR look="second" title={String.replace_image} onPress={() => files.replace(field)} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({ buttons: { gap: 12, padding: 16 } });
