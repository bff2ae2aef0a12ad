/*
 * Draws what stands above a gift list and sends its taps through one handler. A strip object
 * becomes a row of capsules that scrolls sideways. An array becomes a carousel if it holds one
 * with slides, and otherwise a wrapping grid of pictures and pills. Whichever is drawn, a tap ends
 * in press, which notes the place for analytics and then hands the item to onClickItem. Three
 * columns switch the pills to smaller text and narrower margins.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { FirebaseAnalyticsTracker, FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { asText, type LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import { CustumCarousel } from '@/components/carousel/CustumCarousel';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { Image } from '@/platform/image';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';
import { giftStyle } from '@/theme/giftStyle';
import { scaled } from '@/theme/scaling';
import { textStyle } from '@/theme/textStyle';
import type { TopBanner } from '@/utils/listingBanners';
import type { CapsuleStrip } from '../records';

interface TopBannerData {
  /**
   * The shape decides the layout: an array holds banners for the carousel or the grid, an object
   * is a single strip. Left out, it counts as an empty array and nothing is drawn.
   */
  plpTopBanner?: TopBanner[] | CapsuleStrip;
  noOfColumnsTopBanners?: number;
  categoryName: string;
  /** The list's name for analytics. */
  catName: string;
}

interface TopBannerProps {
  data: TopBannerData;
  onClickItem: (item: LooseRecord) => void;
}

/**
 * Distance from the screen's edge to the outermost pill. The grid takes off the pill's own margin
 * first: 12 - 5 = 7 outside plus 5 around the pill, or 10 plus 2 with three columns.
 */
const MARGIN = 12;
const GAP = 5;
const NARROW_GAP = 2;

/** Called with what was tapped and its place among the banners, from 0. */
type Press = (item: LooseRecord, index: number) => void;

type Carousel = Extract<TopBanner, { type: 'caurosel' }>;
/**
 * A type guard, so that find yields a Carousel with its list, and the grid's negated check leaves
 * the types that GridCell accepts.
 */
const isCarousel = (banner: TopBanner): banner is Carousel => banner.type === 'caurosel';

type Capsule = NonNullable<CapsuleStrip['data']>[number];

const PictureCapsule = ({ capsule, onPress }: { capsule: Capsule; onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={[giftStyle.capsuleImageView, styles.pictureCapsule]}>
    <Image source={capsule.imageUrl} style={[giftStyle.capsuleImage, styles.picture]} />
    <Text numberOfLines={2} style={[textStyle.sGrey6Medium, giftStyle.capsuleImageText]}>
      {capsule.categoryName}
    </Text>
  </Pressable>
);

interface PillProps {
  name?: string;
  background?: string;
  color?: string;
  isSmall: boolean;
  onPress: () => void;
}

/**
 * Shared by the strip and the grid. Without a colour of its own the text is grey; a background
 * left undefined paints nothing.
 */
const Pill = ({ name, background, color = Color.GREY_6, isSmall, onPress }: PillProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [
      styles.pill,
      { margin: isSmall ? NARROW_GAP : GAP, backgroundColor: background },
      pressed && styles.pressed,
    ]}
  >
    <Text numberOfLines={1} style={[isSmall ? textStyle.sGrey6Medium : textStyle.mGrey6Medium, { color }]}>
      {name}
    </Text>
  </Pressable>
);

const Strip = ({ strip, isSmall, press }: { strip: CapsuleStrip; isSmall: boolean; press: Press }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
    {strip.data?.map((capsule, index) => {
      // Name and link together, so that capsules of the same name with different links keep
      // separate keys.
      const key = `${capsule.categoryName} ${capsule.redirectionUrl}`;
      const open = () =>
        press({ category_link: capsule.redirectionUrl, categoryName: capsule.categoryName }, index);
      if (strip.capsuleType === 'image') return <PictureCapsule key={key} capsule={capsule} onPress={open} />;
      // A strip whose type is neither "image" nor "text" shows no capsules.
      if (strip.capsuleType !== 'text') return null;
      const { backGroundColor } = capsule.backGroundDetail ?? {};
      return (
        <Pill
          key={key}
          name={capsule.categoryName}
          background={backGroundColor}
          isSmall={isSmall}
          onPress={open}
        />
      );
    })}
  </ScrollView>
);

interface GridCellProps {
  banner: Exclude<TopBanner, Carousel>;
  isSmall: boolean;
  onPress: () => void;
}

const GridCell = ({ banner, isSmall, onPress }: GridCellProps) => {
  // The picture carries no text, so the category's name goes into the label for screen readers.
  // The other types that reach this component become pills.
  if (banner.type === 'banners') {
    return (
      <Pressable
        role="button"
        aria-label={banner.categoryName}
        onPress={onPress}
        style={giftStyle.plpBannerContainer}
      >
        <Image source={banner.backGroundDetail.imageUrl} contentFit="fill" style={StyleSheet.absoluteFill} />
      </Pressable>
    );
  }
  const { backGroundColor, textColor } = banner.backGroundDetail;
  return (
    <Pill
      name={banner.categoryName}
      background={backGroundColor}
      color={textColor}
      isSmall={isSmall}
      onPress={onPress}
    />
  );
};

/** What the shop shows above a list: a carousel, pictures or pills, each of which leads somewhere. */
export const TopBannerPLP = ({
  data: { plpTopBanner = [], noOfColumnsTopBanners: columns = 2, categoryName, catName },
  onClickItem,
}: TopBannerProps) => {
  const isSmall = columns === 3;
  const gap = isSmall ? NARROW_GAP : GAP;

  // The stored category and widgetClicked are set before onClickItem runs, so that whatever it
  // opens can already read them. Places count from 1: index 0 in the category "Cakes" is stored as
  // "PLP_Cakes_P1".
  const press: Press = (item, index) => {
    const place = index + 1;
    Preferences.setItem(Preferences.M_CATEGORY, `PLP_${categoryName}_P${place}`);
    runValues.widgetClicked = 'plp-banner';
    CDPAnalyticsTracker.cdp_plpBanner(
      catName,
      asText(item.imageUrl),
      asText(item.alt),
      place,
      asText(item.categoryId),
      AppConstant.CDP_PLP,
    );
    onClickItem(item);
    if (item.type === 'capsules')
      FirebaseAnalyticsTracker.capsuleClickEvent(FirebaseConstant.EVENT_CAPSULES_CLICKED, {
        categoryId: asText(item.categoryId),
      });
  };

  // Past this branch the value is known to be an array. A strip without capsules takes up no room.
  if (!Array.isArray(plpTopBanner)) {
    return plpTopBanner.data?.length ? <Strip strip={plpTopBanner} isSmall={isSmall} press={press} /> : null;
  }
  if (!plpTopBanner.length) return null;
  const carousel = plpTopBanner.find(isCarousel);
  // A carousel with slides wins over the other banners, which are then not drawn. One without
  // slides falls through to the grid, which leaves it out.
  if (carousel?.list.length) {
    // A slide is passed on with index 0, so its place is recorded as 1. The height is a third of
    // the window's width: 130 for a width of 390.
    return (
      <View style={styles.carousel}>
        <CustumCarousel
          banners={carousel}
          onClick={(slide) => press(slide, 0)}
          crouselStyle={{ height: appWindow.width / 3 }}
        />
      </View>
    );
  }
  // The index counts in the whole array, skipped carousels included: a pill after one empty
  // carousel has index 1 and place 2. Cells share the width evenly, so three columns get 33.33%
  // each and a fourth banner wraps.
  return (
    <View style={[styles.grid, { marginHorizontal: MARGIN - gap }]}>
      {plpTopBanner.map(
        (banner, index) =>
          !isCarousel(banner) && (
            <View key={`${banner.categoryId} ${banner.categoryName}`} style={{ width: `${100 / columns}%` }}>
              <GridCell banner={banner} isSmall={isSmall} onPress={() => press(banner, index)} />
            </View>
          ),
      )}
    </View>
  );
};

/**
 * Built once, when the module loads, so the capsule's width does not follow a later change of the
 * window: 430 / 4.3 = 100. The pill's radius is half its minimum height, which makes its ends
 * round.
 */
const styles = StyleSheet.create({
  strip: { paddingHorizontal: 8, paddingVertical: 4 },
  picture: { backgroundColor: Color.GREY_1 },
  pictureCapsule: { width: appWindow.width / 4.3 },
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: scaled(36),
    paddingHorizontal: 2,
    borderRadius: scaled(18),
  },
  pressed: { opacity: 0.6 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 4 },
  carousel: { paddingVertical: 8 },
});
