/*
 * Shows the card in a sheet from the bottom, under a heading. The caller owns both the card and
 * the visibility: the sheet asks to be closed through `onTouchOutside` and stays until `visible`
 * turns false.
 */
import { StyleSheet, Text, View } from 'react-native';
import BottomPopUp from '@/components/sheets/BottomPopUp';
import { Color } from '@/theme/color';
import { topCorners } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import { CardFace, type CardFaceProps } from './CardFace';

interface CardTemplateProps extends CardFaceProps {
  visible: boolean;
  /**
   * Handed on as `onClosing`. The other callback of the sheet, `closeModal`, is given a function
   * that does nothing.
   */
  onTouchOutside: () => void;
}

/** The card in a sheet of its own. */
export const CardTemplate = ({ visible, onTouchOutside, ...card }: CardTemplateProps) => (
  <BottomPopUp isVisible={visible} label="Preview" onClosing={onTouchOutside} closeModal={() => undefined}>
    <View style={styles.sheet}>
      <Text role="heading" style={textStyle.lPrimaryBlackBold}>
        Preview
      </Text>
      <CardFace {...card} />
    </View>
  </BottomPopUp>
);

const styles = StyleSheet.create({
  sheet: { ...topCorners(16), rowGap: 16, padding: 16, paddingBottom: 24, backgroundColor: Color.WHITE },
});
