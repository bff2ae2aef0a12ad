/*
 * Draws two buttons, one above the other, for getting a photo; each press goes straight to the
 * caller's callback, and nothing is remembered here.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';

export interface PhotoSourceProps {
  /** "Take Photo" */
  isCamera: () => void;
  /** "Choose from Library" */
  gallery: () => void;
}

export const PhotoSourceButtons = ({ isCamera, gallery }: PhotoSourceProps) => (
  <View style={styles.buttons}>
    <ButtonVLR look="second" title="Take Photo" onPress={isCamera} />
    <ButtonVLR look="second" title="Choose from Library" onPress={gallery} />
  </View>
);

const styles = StyleSheet.create({ buttons: { gap: 12, padding: 16 } });
