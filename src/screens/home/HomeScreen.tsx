/*
 * Builds the home page around one HomeModel, which HomeProvider hands to the parts below it. Page
 * then chooses what fills the middle from the model's state: a country's own page, a loader or a
 * failure with a retry, or the widgets with what floats over them. The header, the update prompt
 * and the feedback sheets lie outside that choice and stay through all of it.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { resetToHome } from '@/base/navigation';
import { UnseenHeading } from '@/components/texts/UnseenHeading';
import { useScreen } from '@/components/useScreen';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { CustomWebView } from '@/components/web/CustomWebView';
import { Services } from '@/network/services';
import { Color } from '@/theme/color';
import { LatestTapMark } from '../LatestTapMark';
import { useScreenModel } from '../screenModel';
import { FeedbackPopUps } from './FeedbackPopUps';
import { HomeOrderbanner } from './HomeOrderbanner';
import { BottomHeader } from './header/BottomHeader';
import { TopHeader } from './header/TopHeader';
import { HomeProvider, useHome, useHomeState } from './homeContext';
import { HomeModel } from './homeModel';
import { DeliveryUrgencyToast } from './overlays/DeliveryUrgencyToast';
import { HomeBottomButton } from './overlays/HomeBottomButton';
import { OfferFooterNotification } from './overlays/OfferFooterNotification';
import { UpdatePrompt } from './UpdatePrompt';
import { HomePageBanners } from './widgets/HomePageBanners';

/** A country's own page of the site. */
const CountryPage = ({ html }: { html: string }) => {
  // The baseUrl lets relative addresses in the html resolve against the site. onClickIndia is
  // wrapped so that nothing it passes on reaches resetToHome as parameters of the page.
  const { leadTo } = useHome();
  const { navigation } = useScreen<'Home'>();
  return (
    <CustomWebView
      source={{ html, baseUrl: Services.mSiteDomain }}
      navigation={navigation}
      isFromPLP
      showsVerticalScrollIndicator={false}
      onShouldStartLoadWithRequest={leadTo.pageLink}
      onClickIndia={() => resetToHome()}
    />
  );
};

/**
 * The model gets the scroller itself, its scroll events and its height from here, so it can follow
 * and move the page without a render. A throttle of 16 milliseconds allows about 60 scroll events
 * a second.
 */
const Widgets = () => {
  const home = useHome();
  return (
    <ScrollView
      ref={home.attachScroller}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => home.onScroll(nativeEvent)}
      onLayout={({ nativeEvent }) => home.noteHeight(nativeEvent.layout.height)}
      contentContainerStyle={styles.end}
    >
      <BottomHeader />
      <HomePageBanners />
    </ScrollView>
  );
};

const Page = () => {
  const home = useHome();
  const countryPage = useHomeState((state) => state.countryPage);
  // Selecting a boolean instead of the list spares renders: when the widgets grow from 3 to 5, the
  // value stays true and Page is not drawn again for it.
  const isThere = useHomeState((state) => state.widgets.length > 0);
  const hasFailed = useHomeState((state) => state.hasLayoutFailed);
  const isLocationPromptShown = useHomeState((state) => state.isLocationPromptShown);
  // Comes before the check for widgets, so a country's page shows even if no widgets have arrived.
  // An empty text falls through to the usual page.
  if (countryPage) {
    return (
      <>
        <CountryPage html={countryPage} />
        <HomeOrderbanner />
      </>
    );
  }
  // A failed layout counts only while there are no widgets; content already on show is not
  // replaced by the failure.
  if (!isThere) return hasFailed ? <LoadFailed onRetry={home.load} /> : <LoaderCenter />;
  return (
    <>
      <View style={styles.rest}>
        <Widgets />
        <HomeBottomButton />
        {isLocationPromptShown && <DeliveryUrgencyToast />}
        <LatestTapMark tap={home.leadTo.latestTap} />
      </View>
      <HomeOrderbanner />
      <OfferFooterNotification />
    </>
  );
};

export const HomeScreen = () => {
  const { navigation, params } = useScreen<'Home'>();
  const home = useScreenModel(() => new HomeModel(params, navigation));
  return (
    <HomeProvider value={home}>
      <View style={styles.screen}>
        <UnseenHeading text="Home" />
        <TopHeader />
        <Page />
      </View>
      <UpdatePrompt form="flexible" />
      <FeedbackPopUps />
    </HomeProvider>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.WHITE },
  rest: { flex: 1 },
  /** The way back to the top floats here. */
  end: { paddingBottom: 40 },
});
