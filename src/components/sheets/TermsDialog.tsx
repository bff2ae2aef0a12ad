/*
 * Lets a reader scroll through a long text in a bottom dialog. The one prop `url` feeds either a
 * web page view or a scroll view with drawn HTML, and `isHTML` picks between them. The cross and
 * the dialog's own closing both end in `onTouchOutside`, while `visible` stays in the caller's
 * hands.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { HtmlText } from '@/components/texts/HtmlText';
import { WebPage } from '@/components/web/WebPage';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import { BottomDialog } from './BottomDialog';
import { DialogTitle } from './DialogTitle';
import { useHiddenKeyboard } from './useHiddenKeyboard';

interface TermsDialogProps {
  visible: boolean;
  title?: string;
  /** An address, or the text itself with `isHTML`. */
  url: string;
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
      <DialogTitle title={title} onClose={onTouchOutside} cross={<Text style={textStyle.xxlBlack}>X</Text>} />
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
 * The box has a height of its own because `page` inside it fills its parent by `flex: 1`. It is
 * worked out once, when the module loads.
 */
const styles = StyleSheet.create({
  box: { height: appWindow.height * 0.8 },
  page: { flex: 1, backgroundColor: Color.WHITE },
  text: { padding: 16 },
});
