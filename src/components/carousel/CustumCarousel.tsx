/*
 * Shows slides in a strip that turns by itself, with marks below that tell the position. The index
 * lives here: the timer, a finished drag and a shrinking list all act on it, and the strip, the
 * marks and the film receive the result. The film reports back when it plays or pauses, which
 * halts or resumes the turning. A tap on a picture is first reported to analytics and then handed
 * to the caller.
 */
import { useIsFocused } from '@react-navigation/native';
import { memo, useEffect, useState } from 'react';
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  TouchableWithoutFeedback,
  View,
  type ViewStyle,
} from 'react-native';
import { home } from '@/analytics/engagement/browsing';
import { onSelectCategory } from '@/analytics/webAnalytics/browsing';
import { asRecord, asText } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { VLRConstants } from '@/config/widgetKeys';
import { Image } from '@/platform/image';
import { useLessMotion } from '@/platform/lessMotion';
import { SlideStrip } from '@/platform/slideStrip';
import { useAppWidth } from '@/platform/window';
import { Color } from '@/theme/color';
import { homeStyles } from '@/theme/homeStyles';
import { CarouselDotIndicator, type DotStyle } from './CarouselDotIndicator';
import { type CarouselSlide, campaignOf, type SlideTap } from './carouselSlide';
import { VideoWv } from './VideoWv';

/** A widget of the home page, or another record that holds slides. */
interface Banners<Slide> {
  /**
   * Without a list the strip stays empty, and there are neither marks nor a timer.
   */
  list?: Slide[];
  /**
   * Chooses the start of the link name, and is reported as the banner's name.
   */
  type?: string;
  id?: string | number;
  /** Each slide is as wide as the window. */
  isFullScreenBanner?: boolean;
}

interface CustumCarouselProps<Slide> {
  banners: Banners<Slide>;
  /**
   * Gets the index counted from 0, while analytics is told the position counted from 1.
   */
  onClick?: SlideTap<Slide>;
  /** Of each slide, with its height. */
  crouselStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  /** The slides are paths of pictures under this address. */
  domain?: string;
  dotStyle?: DotStyle;
  /** With the link, the second slide is a film. */
  isVideo?: boolean | string;
  productVideoLink?: string;
}

/**
 * The tap at index 1 is reported as position 2. Only the gift of the day is reported a second
 * time, to web analytics, under its product id.
 */
const reportTap = (banners: Banners<CarouselSlide>, slide: CarouselSlide, index: number): void => {
  const { banner_image_url, category_Name, productId } = asRecord(slide);
  const campaign = campaignOf(slide);
  home.bannerClicked({
    banner_name: banners.type,
    banner_position: banners.id,
    page_name: AppConstant.CDP_HOME,
    page_type: AppConstant.CDP_HOME,
    is_hype: false,
    is_having_image: true,
    is_having_video: false,
    image_name: banner_image_url,
    image_position: index + 1,
    is_carousel: true,
    image_id: campaign,
  });
  if (category_Name === 'Gift Of Day') onSelectCategory(`app_hp_god_pid_${asText(productId)}`, campaign);
};

/**
 * The next slide comes by itself, unless the shopper holds the strip, watches the film, is on another page or wants less
 * motion.
 */
const Carousel = <Slide extends CarouselSlide>({
  banners,
  onClick,
  crouselStyle,
  imageStyle,
  domain = '',
  dotStyle,
  isVideo = false,
  productVideoLink = '',
}: CustumCarouselProps<Slide>) => {
  const { list = [], type, isFullScreenBanner = false } = banners;
  const count = list.length;
  const [turned, setTurned] = useState(0);
  // Kept apart from `isHeld`, so that touching a playing film and letting go does not start the
  // turning again.
  const [isTurning, setTurning] = useState(count > 1);
  const [isHeld, setHeld] = useState(false);
  const isInFront = useIsFocused();
  const isStill = useLessMotion();
  // The list may shrink below the remembered index: with `turned` at 4 and three slides left, the
  // first is shown.
  const current = turned < count ? turned : 0;

  useEffect(() => {
    if (!isTurning || isHeld || !isInFront || isStill) return;
    // Works from the latest index passed in by React, so the effect need not depend on `turned`
    // and the timer runs on from turn to turn.
    const turn = () => setTurned((index) => (index + 1 < count ? index + 1 : 0));
    // An interval of 0 or none falls back to 3000 ms.
    const timer = setInterval(turn, FeatureControl.timerForOfferBanner || 3000);
    // Every change of a dependency drops the timer and the time it had gathered, so after a hold
    // the slide gets its full wait.
    return () => clearInterval(timer);
  }, [isTurning, isHeld, isInFront, isStill, count]);

  const release = (index?: number) => {
    setHeld(false);
    // Without an index no slide was chosen, so the turning stays as it was. With one, it resumes
    // even if a film had halted it.
    if (index === undefined) return;
    setTurned(index);
    setTurning(count > 1);
  };

  const slideStyle = StyleSheet.flatten([
    isFullScreenBanner
      ? homeStyles.crouselImageContainerFullWidth
      : [homeStyles.crouselImageContainer, styles.slide],
    crouselStyle,
  ]);
  // As wide as the app at most, which may have been turned since.
  const appWidth = useAppWidth();
  // The width in the style must be a number, since a text such as "80%" would become NaN. With an
  // app 360 wide, a slide of 400 is cut to 360, and one of 300 leaves a margin of 30 on each side.
  const slideWidth = Math.min(Number(slideStyle.width), appWidth);
  const linkStart =
    type === VLRConstants.HERO_BANNER_CAROUSEL_DYNAMIC ? 'app_top_banner_pos_' : 'app_hp_offer_pos_';
  const hasFilm = Boolean(isVideo && productVideoLink);

  const drawSlide = (slide: Slide, index: number) => {
    const { banner_image_url, category_Name } = asRecord(slide);
    const linkName = linkStart + asText(category_Name);
    // The film takes the place of the second slide's picture, but the slide still goes along for
    // the tap. The message "pause" lets a carousel of several slides turn again; any other message
    // halts it.
    if (hasFilm && index === 1) {
      return (
        <View style={styles.film}>
          <VideoWv
            productVideoLink={productVideoLink}
            item={slide}
            linkName={linkName}
            onClick={onClick}
            index={index}
            currentIndex={current}
            handleMessage={(message) => setTurning(message === 'pause' && count > 1)}
          />
        </View>
      );
    }
    const name = asText(category_Name);
    // The filter finds the slide itself too, so more than one match means a shared name. Two
    // slides named "Cakes" among three then read "Cakes 1 of 3" and so on, and a slide without a
    // name reads "Picture 2 of 3".
    const isNameShared = list.filter((other) => asText(asRecord(other).category_Name) === name).length > 1;
    const press = () => {
      reportTap(banners, slide, index);
      onClick?.(slide, campaignOf(slide), linkName, index);
    };
    // A slide that is a text gets `domain` put in front of it; a record brings its full address,
    // and an empty one becomes null.
    return (
      <TouchableWithoutFeedback onPress={press}>
        <View
          role="button"
          aria-label={name && !isNameShared ? name : `${name || 'Picture'} ${index + 1} of ${count}`}
          style={styles.touchArea}
        >
          <Image
            source={typeof slide === 'string' ? domain + slide : asText(banner_image_url) || null}
            style={[styles.picture, imageStyle]}
          />
        </View>
      </TouchableWithoutFeedback>
    );
  };

  return (
    <View>
      <SlideStrip
        slideWidth={slideWidth}
        margin={(appWidth - slideWidth) / 2}
        current={current}
        onHold={() => setHeld(true)}
        onRelease={release}
      >
        {list.map((slide, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may come twice
          <View key={index} style={[slideStyle, { width: slideWidth }]}>
            {drawSlide(slide, index)}
          </View>
        ))}
      </SlideStrip>
      <CarouselDotIndicator
        banners={list}
        currentIndex={current}
        dotStyle={dotStyle}
        isVideo={Boolean(isVideo)}
      />
    </View>
  );
};

/**
 * `memo` loses the type parameter, and the cast brings it back, so `onClick` gets the caller's own
 * slide type. Props are compared by identity: a list changed in place does not redraw the
 * carousel.
 */
export const CustumCarousel = memo(Carousel) as typeof Carousel;

/**
 * Takes `resizeMode` out, so that only the rest of the shared style reaches the picture.
 */
const { resizeMode: _, ...picture } = homeStyles.rectBannerofferStyleInner;
const styles = StyleSheet.create({
  slide: { paddingHorizontal: 8 },
  touchArea: { flex: 1 },
  film: { flex: 1, borderRadius: 8, overflow: 'hidden' },
  picture: { ...picture, backgroundColor: Color.GREY_1 },
});
