/*
 * Shows one photo in a layer that fades in over the page. Visibility belongs to the caller: both
 * the cross and the layer itself only call `onCancel`.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { Layer } from '@/components/sheets/Layer';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { centred } from '@/theme/layout';
import { pdpStyles } from '@/theme/pdpStyles';

interface ImageDialogProps {
  /** Address of the picture; "" while there is none. */
  serverPath: string;
  /**
   * May be true before there is an address; the spinner then stands alone.
   */
  isVisible: boolean;
  onCancel: () => void;
}

/** The shopper's own photo, large and over the page. */
export const ImageDialog = ({ serverPath, isVisible, onCancel }: ImageDialogProps) => (
  <Layer isVisible={isVisible} onClose={onCancel} position="centre" motion="fade" label="Your photo">
    <View style={styles.dialog}>
      <Pressable role="button" aria-label="Close" onPress={onCancel} style={pdpStyles.popupCloseButton}>
        <MaterialIcons aria-hidden name="clear" size={40} color={Color.WHITE} />
      </Pressable>
      <View style={[pdpStyles.imagePopup, styles.box]}>
        <ActivityIndicator size={30} color={Color.PRIMARY_GREEN} style={StyleSheet.absoluteFill} />
        {serverPath !== '' && (
          <Image source={serverPath} contentFit="contain" style={StyleSheet.absoluteFill} />
        )}
      </View>
    </View>
  </Layer>
);

/**
 * The spinner and the picture are laid out absolutely and give the box no size, so that has to
 * come from `imagePopup`. The picture is drawn later and so lies over the spinner.
 */
const styles = StyleSheet.create({
  dialog: { alignSelf: 'center' },
  box: { ...centred, overflow: 'hidden' },
});
