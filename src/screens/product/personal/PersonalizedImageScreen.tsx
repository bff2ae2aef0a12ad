/*
 * Shows a web page on which the shopper designs a gift, under a header of the app. A WebTool made
 * from the route's params and the navigation supplies the address, decides what may load, takes
 * the page's messages and holds whether the question about discarding is open. The header's back
 * button goes to the tool, not straight to the navigation, and both ways of closing the question
 * without a yes lead to keepOn.
 */
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/header/Header';
import { ActionConfirmationPopUp } from '@/components/sheets/ActionConfirmationPopUp';
import BottomPopUp from '@/components/sheets/BottomPopUp';
import { useScreen } from '@/components/useScreen';
import { WebPage } from '@/components/web/WebPage';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { aboveBottomBar } from '@/theme/layout';
import { useModelState, useScreenModel } from '../../screenModel';
import { WebTool } from './webTool';

/**
 * Sets a flag on the window by which scripts of the page can tell that they run inside the app.
 */
const TELL_APP = 'window.isNativeApp = true;';
/**
 * Two seconds after it has run, the page posts the word "camera", which reaches the app through
 * onMessage.
 */
const ASK_FOR_CAMERA = "setTimeout(() => window.ReactNativeWebView.postMessage('camera'), 2000);";

/** Lets the shopper design the gift on a page of the shop's site. */
export const PersonalizedImageScreen = () => {
  const { navigation, params } = useScreen<'PersonalizedImageScreen'>();
  const tool = useScreenModel(() => new WebTool(params, navigation));
  const isDialogVisible = useModelState(tool, (state) => state.isDialogVisible);
  return (
    <View style={styles.page}>
      <Header leftIcon="back" headerTitle="Upload Personalized Image" onPressBack={tool.back} />
      <WebPage
        source={{ uri: tool.address }}
        earlyScript={TELL_APP}
        script={ASK_FOR_CAMERA}
        showsVerticalScrollIndicator={false}
        mayLoad={({ url }) => tool.mayLoad(url)}
        onAddress={tool.mayLoad}
        onMessage={tool.onMessage}
      />
      <BottomPopUp
        isVisible={isDialogVisible}
        label={String.sure_to_discard_changes}
        onClosing={tool.keepOn}
        closeModal={tool.keepOn}
      >
        <ActionConfirmationPopUp
          header={String.sure_to_discard_changes}
          cancelButtonText="Cancel"
          okayButtonText="Yes"
          onPressCancel={tool.keepOn}
          onPressOK={tool.discard}
        />
      </BottomPopUp>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { ...aboveBottomBar, flex: 1, backgroundColor: Color.WHITE },
});
