/*
 * Shows a titled bottom sheet whose body is either a web page or formatted text. The parent owns
 * whether it is open: the X and the sheet's own closing both just call `onTouchOutside`, and the
 * parent then has to turn `visible` off.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';
import { dialogStyle } from '@/theme/dialogStyle';
import { centred, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { BottomDialog } from './BottomDialog';
import { HtmlText } from './HtmlText';
import { useHiddenKeyboard } from './useHiddenKeyboard';
import { WebPage } from './WebPage';

interface TermsDialogProps {
  visible: boolean;
  title?: string;
  /** An address, or the text itself with `isHTML`. */
  url: string;
  /**
   * Decides how `url` is read: true draws the string as markup in a scroll view, false loads it as
   * an address in `WebPage`.
   */
  isHTML?: boolean;
  onTouchOutside: () => void;
}

/** Terms or a policy to read, from an address or as HTML text. */
const TermsDialog = ({ visible, title, url, isHTML = false, onTouchOutside }: TermsDialogProps) => {
  useHiddenKeyboard(visible);
  return (
    <BottomDialog
      isVisible={visible}
      onClose={onTouchOutside}
      label={title}
      duration={100}
      style={styles.box}
    >
      <View style={dialogStyle.sortHeaderContainer}>
        <Text role="heading" style={[textStyle.xlBlackMedium, dialogStyle.sortHeaderTitle]}>
          {title}
        </Text>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          onPress={onTouchOutside}
          style={({ pressed }) => [styles.close, pressed && styles.pressed]}
        >
          <Text style={textStyle.xxlBlack}>X</Text>
        </Pressable>
      </View>
      <View style={styles.page}>
        {isHTML ? (
          <ScrollView contentContainerStyle={styles.text}>
            <HtmlText html={url} />
          </ScrollView>
        ) : (
          <WebPage source={{ uri: url }} />
        )}
      </View>
    </BottomDialog>
  );
};

export default TermsDialog;

/**
 * The height is worked out once, when the module loads: a window 800 high gives a box of 640, and
 * `page` fills what the header leaves. The negative margins let the 44-point close button add only
 * 28 to the header's height, while its touch area stays whole.
 */
const styles = StyleSheet.create({
  box: { height: appWindow.height * 0.8 },
  close: { ...square(44), ...centred, marginVertical: -8 },
  pressed: { opacity: 0.4 },
  page: { flex: 1, backgroundColor: Color.WHITE },
  text: { padding: 16 },
});
