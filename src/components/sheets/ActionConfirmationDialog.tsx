/*
 * Shows a question with two answers in a layer over the screen. It holds no state: a tap only
 * calls back, and the dialog goes when the caller sets `isVisible` to false. Closing the layer
 * counts as the left answer, so `onPressCancel` covers both.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { Color } from '@/theme/color';
import { commonComponentStyle } from '@/theme/commonComponentStyle';
import { textStyle } from '@/theme/textStyle';
import { Layer } from './Layer';

interface ActionConfirmationDialogProps {
  isVisible: boolean;
  /**
   * Also the label of the layer.
   */
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  description?: string;
  /**
   * A missing or empty text becomes "Cancel" here, and "Yes" for the other button.
   */
  cancelButtonText?: string;
  okayButtonText?: string;
  /** The left button, the back key and a tap beside the dialog. */
  onPressCancel?: () => void;
  /**
   * The right button only. It does not close the dialog, so the caller has to do that here as
   * well.
   */
  onPressOK?: () => void;
}

/**
 * Both answers look alike; neither stands out as the suggested one.
 */
const Answer = ({ title, onPress }: { title: string; onPress?: () => void }) => (
  <ButtonVLR
    title={title}
    onPress={onPress}
    capitalize
    fontSize={16}
    fontFamily="Roboto-Regular"
    color={Color.BLACK}
    style={commonComponentStyle.actionConfirmButton}
  />
);

/** A question with two answers. It stays until the caller hides it. */
export const ActionConfirmationDialog = ({
  isVisible,
  title,
  titleStyle,
  description,
  cancelButtonText,
  okayButtonText,
  onPressCancel,
  onPressOK,
}: ActionConfirmationDialogProps) => (
  <Layer isVisible={isVisible} onClose={onPressCancel} position="centre" label={title}>
    <View style={[commonComponentStyle.actionConfirmDialogSubContainer, styles.box]}>
      <Text style={[textStyle.lBlack, styles.title, titleStyle]}>{title}</Text>
      {Boolean(description) && <Text style={[textStyle.lBlack, styles.description]}>{description}</Text>}
      <View style={[commonComponentStyle.actionConfirmButtonContainer, styles.answers]}>
        <Answer title={cancelButtonText || 'Cancel'} onPress={onPressCancel} />
        <Answer title={okayButtonText || 'Yes'} onPress={onPressOK} />
      </View>
    </View>
  </Layer>
);

/**
 * `titleStyle` comes after `title` and can override it; the description has no such way in.
 */
const styles = StyleSheet.create({
  box: { alignSelf: 'center', margin: 0, paddingHorizontal: 24, paddingBottom: 30, maxWidth: '92%' },
  title: { marginTop: 30, textAlign: 'center' },
  description: { marginTop: 8, textAlign: 'center' },
  answers: { marginTop: 24 },
});
