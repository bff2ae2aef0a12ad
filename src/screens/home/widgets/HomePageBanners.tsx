import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, memo, startTransition, useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ErrorBoundary } from '@/components/waiting/ErrorBoundary';
import { VLRConstants } from '@/config/widgetKeys';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import { useHome, useHomeState } from '../homeContext';
import { HomeAbroadBanner } from './HomeAbroadBanner';
import { HomeGiftOfTheDayBanner } from './HomeGiftOfTheDayBanner';
import { HomeGridBanner } from './HomeGridBanner';
import { HomeOcasionBanner } from './HomeOcasionBanner';
import { HomeOfferBanner } from './HomeOfferBanner';
import { HomeOfferBannerLarge } from './HomeOfferBannerLarge';
import { HomePageTimer } from './HomePageTimer';
import { HomeHorizonatalCategory, HomeHorizonatalGrid } from './HomePictureRows';
import { HomeQuickSearch } from './HomeQuickSearch';
import { HomeSgpBanner } from './HomeSgpBanner';
import { HomeSingleBanner } from './HomeSingleBanner';
import { HomeThreeBanners } from './HomeThreeBanners';
import { HomeTopBanners } from './HomeTopBanners';
import type { WidgetProps } from './widgetTaps';

/** The layout of a plain banner widget depends on how many pictures it has. */
const NewBanner = (props: WidgetProps) => {
  const count = props.widget.list?.length;
  if (count === 3) return <HomeThreeBanners {...props} />;
  if (count === 1) return <HomeSingleBanner {...props} />;
  return <HomeGridBanner {...props} />;
};

/** What draws each type of widget. Any other type draws nothing. */
const components: Record<string, ComponentType<WidgetProps> | undefined> = {
  [VLRConstants.CATEGORY_DOUBLE_DECKER]: HomeTopBanners,
  [VLRConstants.K_BANNER]: NewBanner,
  [VLRConstants.K_GIFT_FINDER]: HomeQuickSearch,
  [VLRConstants.SAME_DAY_DELIVERY_BANNER]: HomePageTimer,
  [VLRConstants.K_HORIZONTAL_CATEGORY]: HomeHorizonatalGrid,
  [VLRConstants.K_OFFER_BANNER_SMALL]: HomeOfferBannerLarge,
  [VLRConstants.HERO_BANNER_CAROUSEL_DYNAMIC]: HomeOfferBannerLarge,
  [VLRConstants.K_OFFER]: HomeOfferBanner,
  [VLRConstants.K_INTERNATIONAL]: HomeAbroadBanner,
  [VLRConstants.SQUARE_CAROUSEL_BANNER]: HomeGiftOfTheDayBanner,
  [VLRConstants.K_SGP]: HomeSgpBanner,
  [VLRConstants.K_HORIZONTAL_CATEGORY_SMALL]: HomeHorizonatalCategory,
  [VLRConstants.TAILORED_FOR_YOUR_OCCASIONS]: HomeOcasionBanner,
};

/** As many as a phone shows at once. */
const FIRST_WIDGETS = 3;
const NEXT_WIDGETS = 2;

/** How many widgets are drawn: the first at once, the rest bit by bit while the page is in front, so that it answers. */
const useDrawnCount = (total: number): number => {
  const isInFront = useIsFocused();
  const [count, setCount] = useState(FIRST_WIDGETS);
  useEffect(() => {
    if (isInFront && count < total) startTransition(() => setCount(count + NEXT_WIDGETS));
  }, [isInFront, count, total]);
  return count;
};

/** Those above stay as they are when further ones come below. */
const PlacedWidget = memo(({ widget, widgetPosition }: WidgetProps) => {
  const { layout } = useHome();
  const Widget = components[widget.type];
  return (
    <View onLayout={({ nativeEvent }) => layout.place(widget.type, widgetPosition, nativeEvent.layout)}>
      {Widget && (
        <ErrorBoundary name={widget.type}>
          <Widget widget={widget} widgetPosition={widgetPosition} />
        </ErrorBoundary>
      )}
    </View>
  );
});

/** The widgets of the home page, in the order in which the server lays them out. */
export const HomePageBanners = () => {
  const { layout } = useHome();
  const widgets = useHomeState((state) => state.widgets);
  const drawnCount = useDrawnCount(widgets.length);
  return (
    <View onLayout={({ nativeEvent }) => layout.begin(nativeEvent.layout.y)}>
      {widgets.slice(0, drawnCount).map((widget, widgetPosition) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: widgets keep their places, and ids may be missing
        <PlacedWidget key={widgetPosition} widget={widget} widgetPosition={widgetPosition} />
      ))}
      <View style={styles.end}>
        <Text style={[textStyle.xxxlBlackBold, styles.endText]}>India’s #1</Text>
        <Text style={[textStyle.xxxlBlackBold, styles.endText]}>Gifting Platform</Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  end: { marginTop: 40, paddingHorizontal: 16, paddingVertical: 32 },
  endText: { color: Color.VLR_GREEN_NEW },
});
