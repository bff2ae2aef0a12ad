import { type NavigationProp, type ParamListBase, StackActions } from '@react-navigation/native';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { logError } from '@/base/errorLog';
import type { LooseRecord } from '@/base/records';
import { askForCamera } from '@/platform/camera';
import type { PageRequest, PageSource } from '@/platform/webFrame';
import type { DeepLinkTarget } from '@/utils/deepLinks';
import { handleUrlNavigation, mayLoad } from './pageLinks';
import { heightScript, pageScript, readHeight } from './pageScript';
import { WebPage } from './WebPage';

interface CustomWebViewProps {
  source: PageSource;
  /** Given each link that has a screen in the app, and what it leads to. */
  onShouldStartLoadWithRequest: (link: string, target: DeepLinkTarget) => void;
  onLoad?: () => void;
  /** Hears how high the content is, for a page that stands as a part of another. */
  onHeight?: (height: number) => void;
  /** What the page is told about the shopper. */
  cookies?: LooseRecord;
  /** The page stands in the place of a product list or of the home page. */
  isFromPLP?: boolean;
  navigation: Pick<NavigationProp<ParamListBase>, 'dispatch' | 'isFocused'>;
  /** For links to the site's front page, which otherwise lead to the first screen. */
  onClickIndia?: () => void;
  style?: StyleProp<ViewStyle>;
  showsVerticalScrollIndicator?: boolean;
  /** Shows the busy circle until the page has loaded. */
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
  onHeight,
  cookies = {},
  isFromPLP = false,
  navigation,
  onClickIndia = () => navigation.dispatch(StackActions.popToTop()),
  style,
  showsVerticalScrollIndicator,
  startInLoadingState = false,
}: CustomWebViewProps) => {
  const [isFollowing, setFollowing] = useState(false);

  const followLink = async (link: string): Promise<void> => {
    setFollowing(true);
    await handleUrlNavigation(link, {
      isStillWanted: () => navigation.isFocused(),
      openScreen: onShouldStartLoadWithRequest,
      goHome: onClickIndia,
    });
    setFollowing(false);
  };

  const decide = (request: PageRequest): boolean => {
    const isLoaded = mayLoad(request, isFromPLP);
    if (!isLoaded) followLink(request.url);
    return isLoaded;
  };

  const hear = (message: string): void => {
    if (message === 'camera') askForCamera().catch((error) => logError('askForCamera', error));
    const height = readHeight(message);
    if (height) onHeight?.(height);
  };

  return (
    <WebPage
      source={withHead(source)}
      script={onHeight ? heightScript + pageScript(cookies) : pageScript(cookies)}
      showsVerticalScrollIndicator={showsVerticalScrollIndicator}
      startInLoadingState={startInLoadingState}
      isBusy={isFollowing}
      mayLoad={decide}
      onMessage={hear}
      onLoad={onLoad}
      style={style}
    />
  );
};
