import { type NavigationProp, type ParamListBase, StackActions } from '@react-navigation/native';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { LooseRecord } from '@/base/records';
import { askForCamera } from '@/platform/camera';
import { type PageRequest, type PageSource, WebFrame } from '@/platform/webFrame';
import { Color } from '@/theme/color';
import type { DeepLinkTarget } from '@/utils/deepLinks';
import { LoaderCenter } from './LoaderCenter';
import { LoadFailed } from './LoadFailed';
import { handleUrlNavigation, mayLoad } from './pageLinks';
import { pageScript } from './pageScript';

interface CustomWebViewProps {
  source: PageSource;
  /** Given each link that has a screen in the app, and what it leads to. */
  onShouldStartLoadWithRequest: (link: string, target: DeepLinkTarget) => void;
  onLoad?: () => void;
  /** What the page is told about the shopper. */
  cookies?: LooseRecord;
  /** The page stands in the place of a product list or of the home page. */
  isFromPLP?: boolean;
  navigation: Pick<NavigationProp<ParamListBase>, 'dispatch' | 'isFocused'>;
  /** For links to the site's front page, which otherwise lead to the first screen. */
  onClickIndia?: () => void;
  style?: StyleProp<ViewStyle>;
  showsVerticalScrollIndicator?: boolean;
  /** Shows a busy circle until the page has loaded. */
  startInLoadingState?: boolean;
}

const HEAD = `<!doctype html><html lang="en"><head><meta charset="utf-8">
  <meta name="viewport" content="width=device-width, initial-scale=1"></head>`;

/** The content platform gives the inside of a page; without a head a phone would draw it tiny. */
const withHead = (source: PageSource): PageSource =>
  'uri' in source || /<head[\s>]/i.test(source.html) ? source : { ...source, html: HEAD + source.html };

/** A page of the shop's site inside the app. Its links open the app's screens, or leave for the system. */
export const CustomWebView = ({
  source,
  onShouldStartLoadWithRequest,
  onLoad,
  cookies = {},
  isFromPLP = false,
  navigation,
  onClickIndia = () => navigation.dispatch(StackActions.popToTop()),
  style,
  showsVerticalScrollIndicator,
  startInLoadingState = false,
}: CustomWebViewProps) => {
  const [isLoading, setLoading] = useState(startInLoadingState);
  const [hasFailed, setFailed] = useState(false);

  const followLink = async (link: string): Promise<void> => {
    setLoading(true);
    await handleUrlNavigation(link, {
      isStillWanted: () => navigation.isFocused(),
      openScreen: onShouldStartLoadWithRequest,
      goHome: onClickIndia,
    });
    setLoading(false);
  };

  const decide = (request: PageRequest): boolean => {
    const isLeft = mayLoad(request, isFromPLP);
    if (!isLeft) followLink(request.url);
    return isLeft;
  };

  if (hasFailed) {
    const retry = () => {
      setFailed(false);
      setLoading(startInLoadingState);
    };
    return <LoadFailed onRetry={retry} />;
  }
  return (
    <View style={[styles.page, style]}>
      <WebFrame
        source={withHead(source)}
        script={pageScript(cookies)}
        showsVerticalScrollIndicator={showsVerticalScrollIndicator}
        mayLoad={decide}
        onMessage={(message) => message === 'camera' && askForCamera()}
        onLoad={() => {
          setLoading(false);
          onLoad?.();
        }}
        onFail={() => setFailed(true)}
      />
      {isLoading && (
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <LoaderCenter />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Color.WHITE } });
