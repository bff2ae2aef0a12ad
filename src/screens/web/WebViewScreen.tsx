import { View } from 'react-native';
import { asText, type LooseRecord } from '@/base/records';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { CustomWebView } from '@/components/web/CustomWebView';
import { AppConstant } from '@/config/constants';
import { Services } from '@/network/services';
import { categoryStyle } from '@/theme/categoryStyle';
import { useModelState, useScreenModel } from '../screenModel';
import { SitePage } from './sitePage';

/** Some openers name the page; others leave that to its own heading. */
const titleOf = ({ fromScreen, title, headerTitle }: LooseRecord): string => {
  switch (fromScreen) {
    case 'Wallet':
    case AppConstant.Screen_Raise_Query:
      return asText(title);
    case AppConstant.MYACCOUNT:
      return asText(headerTitle);
    default:
      return '';
  }
};

const sourceOf = ({ isHtmlView, htmlString, urlEndPoint }: LooseRecord) =>
  isHtmlView
    ? { html: asText(htmlString), baseUrl: Services.mSiteDomain }
    : { uri: Services.mSiteDomain + asText(urlEndPoint).replace(/^\//, '') };

export const WebViewScreen = () => {
  const { navigation, params } = useScreen();
  const page = useScreenModel(() => new SitePage(navigation, params.fromScreen));
  const cookies = useModelState(page, (state) => state.cookies);
  return (
    <View style={categoryStyle.categoryRootContainer}>
      <Header leftIcon="back" headerTitle={titleOf(params)} onPressBack={navigation.goBack} />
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
