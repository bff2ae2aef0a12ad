import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { asText, type LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import { CustomWebView } from '@/components/CustomWebView';
import { Header } from '@/components/Header';
import { useScreen } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { Services } from '@/network/services';
import { categoryStyle } from '@/theme/categoryStyle';
import { openLink } from './openLink';

const WALLET = 'Wallet';

/** Some openers name the page; others leave that to its own heading. */
const titleOf = ({ fromScreen, title, headerTitle }: LooseRecord): string => {
  if (fromScreen === AppConstant.MYACCOUNT) return asText(headerTitle);
  return fromScreen === WALLET || fromScreen === AppConstant.Screen_Raise_Query ? asText(title) : '';
};

const sourceOf = ({ isHtmlView, htmlString, urlEndPoint }: LooseRecord) =>
  isHtmlView
    ? { html: asText(htmlString), baseUrl: Services.mSiteDomain }
    : { uri: Services.mSiteDomain + asText(urlEndPoint).replace(/^\//, '') };

/** A page of the mobile site. */
export const WebViewScreen = () => {
  const { navigation, params } = useScreen();
  const isFrom = params.fromScreen;
  const [cookies, setCookies] = useState<LooseRecord>({});

  useEffect(() => {
    CDPAnalyticsTracker.getCommonObject(asText(isFrom), 'info', runValues.widgetClicked, '', setCookies);
  }, [isFrom]);

  return (
    <View style={categoryStyle.categoryRootContainer}>
      <Header leftIcon="back" headerTitle={titleOf(params)} onPressBack={navigation.goBack} />
      <CustomWebView
        source={sourceOf(params)}
        cookies={cookies}
        navigation={navigation}
        startInLoadingState
        onShouldStartLoadWithRequest={(link, target) => openLink(navigation, { link, target, isFrom })}
        style={categoryStyle.containerStyle}
      />
    </View>
  );
};
