/*
 * Asks a question on a layer and offers two answers. Whether it shows is up to the caller: a press
 * only calls `onClickYes` or `onClickNo`, so each of them has to turn `isVisible` off for the
 * alert to go away. The title is also the label of the layer.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { Layer } from '@/components/sheets/Layer';
import { Color } from '@/theme/color';
import { commonComponentStyle } from '@/theme/commonComponentStyle';
import { textStyle } from '@/theme/textStyle';

interface CustomAlertProps {
  isVisible: boolean;
  title?: string;
  message?: string;
  yesButtonName?: string;
  noButtonName?: string;
  /**
   * Reached by its button alone, so leaving the alert in another way never counts as consent.
   */
  onClickYes: () => void;
  /** Also for the back key and a tap beside the alert. */
  onClickNo: () => void;
}

/**
 * Shared by both answers, which therefore differ in nothing but their text and handler.
 */
const Answer = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <ButtonVLR
    title={text}
    onPress={onPress}
    capitalize
    fontSize={16}
    fontFamily="Roboto-Medium"
    color={Color.BLACK}
    style={commonComponentStyle.actionButton}
  />
);

/** A question in two lines, such as whether to leave the checkout. */
export const CustomAlert = ({
  isVisible,
  title,
  message,
  yesButtonName = 'Yes',
  noButtonName = 'No',
  onClickYes,
  onClickNo,
}: CustomAlertProps) => (
  <Layer isVisible={isVisible} onClose={onClickNo} position="centre" label={title}>
    <View style={[commonComponentStyle.actionConfirmDialogSubContainer, styles.box]}>
      <Text style={[textStyle.xxxlBlackMedium, styles.line]}>{title}</Text>
      <Text style={[textStyle.lBlack, styles.line]}>{message}</Text>
      <View style={[commonComponentStyle.actionConfirmButtonContainer, styles.answers]}>
        <Answer text={yesButtonName} onPress={onClickYes} />
        <Answer text={noButtonName} onPress={onClickNo} />
      </View>
    </View>
  </Layer>
);

const styles = StyleSheet.create({
  box: { padding: 20 },
  line: { marginBottom: 8, textAlign: 'center' },
  answers: { marginTop: 16 },
});
