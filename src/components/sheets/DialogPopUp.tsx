import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color } from '@/theme/color';
import { Layer } from './Layer';
import { useHiddenKeyboard } from './useHiddenKeyboard';

interface DialogPopUpProps {
  visible: boolean;
  /** Style of the box around the children. */
  DialogContent?: StyleProp<ViewStyle>;
  children: ReactNode;
  onTouchOutside?: () => void;
  /** Called when the dialog has left the screen. */
  onDismiss?: () => void;
  /** Keeps the keyboard open. */
  isFromCVV?: boolean;
}

/** A plain white box over the page, around any content. */
const DialogPopUp = ({
  visible,
  DialogContent,
  children,
  onTouchOutside,
  onDismiss,
  isFromCVV = false,
}: DialogPopUpProps) => {
  useHiddenKeyboard(visible && !isFromCVV);
  return (
    <Layer
      isVisible={visible}
      onClose={onTouchOutside}
      onDismissed={onDismiss}
      position="centre"
      duration={50}
    >
      <View style={styles.box}>
        <View style={[styles.content, DialogContent]}>{children}</View>
      </View>
    </Layer>
  );
};

export default DialogPopUp;

const styles = StyleSheet.create({
  box: {
    flexShrink: 1,
    alignItems: 'center',
    marginHorizontal: 20,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: Color.WHITE,
  },
  content: { flexShrink: 1, width: '100%' },
});
