/*
 * Draws the picture area of the product page: a carousel once the full gift is known, and the
 * picture from the list until then. Slides, placeholder and early picture take their box from the
 * same hook, so the change from one to the other does not shift the page. The rating and the share
 * button lie over the picture, and sharing waits for both the gift and an address.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { icons } from '@/assets/icons';
import type { ProductDetails } from '@/base/product';
import { CustumCarousel } from '@/components/carousel/CustumCarousel';
import { Picture } from '@/components/gifts/Picture';
import { RatingAndReview } from '@/components/gifts/RatingAndReview';
import { Image } from '@/platform/image';
import { useAppWidth } from '@/platform/window';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { centred, square } from '@/theme/layout';
import { pdpStyles } from '@/theme/pdpStyles';
import { lifted } from '@/theme/shapes';
import { usePdp, usePdpState } from '../pdpContext';
import { slidesOf } from '../pictures';
import { useShownGift } from './useShownGift';

/** As wide as the app, and square. */
const usePlace = () => {
  // The height leaves 32 free below: at an app width of 390 the box is 390 by 358, inside a
  // container that is 390 high.
  const width = useAppWidth();
  return { ...styles.slide, width, height: width - DOTS };
};

const NoPicture = () => (
  <View style={usePlace()}>
    <View style={[styles.picture, styles.empty]}>
      <Image source={icons.productPlaceholder} contentFit="contain" style={square(120)} />
    </View>
  </View>
);

const Slides = ({ gift }: { gift: ProductDetails }) => {
  const { pictures } = usePdp();
  const place = usePlace();
  // The domain from the main details wins; that of the gift steps in only when the first is null
  // or undefined.
  const imageDomain = useAppSelector(({ pdp }) => pdp.productDetailsMain?.imageDomain ?? gift.imageDomain);
  // A gift without content gets an empty list and no video, so the check below needs no case of
  // its own for it.
  const { productImages = [], productVideoLink = '' } = gift.productContent ?? {};
  // It stands after all the hooks, so their order is the same with and without pictures. The
  // images alone decide: a video link without any image still leads to the placeholder.
  if (!productImages.length) return <NoPicture />;
  return (
    <CustumCarousel
      banners={{ list: slidesOf(productImages, productVideoLink) }}
      domain={imageDomain}
      dotStyle="dot"
      crouselStyle={place}
      imageStyle={styles.picture}
      isVideo={productVideoLink !== ''}
      productVideoLink={productVideoLink}
      onClick={(path, _campaign, _link, position) => pictures.open(path, position)}
    />
  );
};

/** The pictures of the gift: at first the one that the list has shown. */
export const ProductImageDetails = () => {
  const { blocks, handOffs } = usePdp();
  const { gift, preview } = useShownGift();
  const place = usePlace();
  // An address of nothing but blanks counts as none and keeps the share button away.
  const hasAddress = usePdpState(({ param }) => Boolean(param.url?.trim()));
  // Both are undefined until the gift has come, while the rating is rendered from the start.
  const { ratingValue, totalReview } = gift?.productReviewsAndRatings ?? {};
  return (
    <View style={[pdpStyles.imagePagerStyle, { height: place.width }]}>
      {gift ? (
        <Slides gift={gift} />
      ) : (
        <View style={place}>
          <Picture uri={preview?.picture ?? ''} style={styles.picture} />
        </View>
      )}
      <View style={styles.rating}>
        <RatingAndReview
          ratingValue={ratingValue}
          reviewCount={totalReview}
          onPress={() => blocks.show('reviews')}
          ratingViewStyle={styles.pill}
        />
      </View>
      {gift && hasAddress && (
        <Pressable
          role="button"
          aria-label="Share"
          hitSlop={8}
          onPress={handOffs.share}
          style={({ pressed }) => [styles.share, pressed && styles.pressed]}
        >
          <Image source={icons.share} style={square(18)} />
        </Pressable>
      )}
    </View>
  );
};

/**
 * The components above read this while they render, after the module has run, but the styles below
 * read it as the module loads, so it must stay above them.
 */
const DOTS = 32;
/** Of the controls that lie on the picture, from its edges. */
const INSET = 12;

/**
 * The controls stand 32 + 12 = 44 from the bottom and 16 + 12 = 28 from the side. That is 12
 * inside a picture which ends 32 above the bottom and begins 16 from the edge.
 */
const styles = StyleSheet.create({
  slide: { paddingTop: 10, paddingHorizontal: 16 },
  picture: { flex: 1, borderRadius: 8, backgroundColor: Color.GREY_1 },
  empty: { ...centred, backgroundColor: Color.PRIMARY_GREY_BG },
  rating: { position: 'absolute', bottom: DOTS + INSET, left: 16 + INSET },
  pill: {
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 16,
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
  share: {
    ...centred,
    ...square(36),
    ...lifted(2),
    position: 'absolute',
    right: 16 + INSET,
    bottom: DOTS + INSET,
    borderRadius: 18,
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
  pressed: { opacity: 0.6 },
});
