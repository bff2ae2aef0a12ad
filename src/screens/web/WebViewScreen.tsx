/*
 * Shows a page of the shop's site, or HTML that the opener hands over, below a header. The route's
 * parameters decide the heading and the source. The screen's `SitePage` model supplies the
 * cookies, which start empty and arrive later, and decides what happens to the links of the page.
 */
import { View } from 'react-native';
import type { WebViewScreenParams } from '@/base/routes/loginAndPlace';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { CustomWebView } from '@/components/web/CustomWebView';
import { AppConstant } from '@/config/constants';
import { Services } from '@/network/services';
import { categoryStyle } from '@/theme/categoryStyle';
import { useModelState, useScreenModel } from '../screenModel';
import { SitePage } from './sitePage';

/** Some openers name the page; others leave that to its own heading. */
const titleOf = ({ fromScreen, title = '', headerTitle = '' }: WebViewScreenParams): string => {
  switch (fromScreen) {
    case 'Wallet':
    case AppConstant.Screen_Raise_Query:
      return title;
    case AppConstant.MYACCOUNT:
      return headerTitle;
    default:
      return '';
  }
};

/**
 * HTML gets the site's domain as its base, so relative links in it resolve. An address is joined
 * straight to the domain, so one leading slash is cut: '/blog/roses' adds 'blog/roses'. Without an
 * address, the domain itself opens.
 */
const sourceOf = ({ isHtmlView, htmlString = '', urlEndPoint = '' }: WebViewScreenParams) =>
  isHtmlView
    ? { html: htmlString, baseUrl: Services.mSiteDomain }
    : { uri: Services.mSiteDomain + urlEndPoint.replace(/^\//, '') };

export const WebViewScreen = () => {
  const { navigation, params } = useScreen<'WebViewScreen'>();
  const page = useScreenModel(() => new SitePage(navigation, params.fromScreen ?? ''));
  const cookies = useModelState(page, (state) => state.cookies);
  return (
    <View style={categoryStyle.categoryRootContainer}>
      <Header leftIcon="back" headerTitle={titleOf(params)} onPressBack={page.back} />
      <CustomWebView
        source={sourceOf(params)}
        cookies={cookies}
        navigation={navigation}
        startInLoadingState
        onShouldStartLoadWithRequest={page.openLink}
        style={categoryStyle.containerStyle}
      />
    </View>
  );
};
