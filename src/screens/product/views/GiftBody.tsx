/*
 * Lays out the page below name and price: variants, delivery, description, offers, reviews,
 * related gifts and the trust strip, in that order. Small local components read the store or the
 * page state and leave out their whole block, bands included, when there is nothing to show. Most
 * blocks have an error boundary of their own, so one that fails to draw does not take its
 * neighbours along; the sections within `DeliveryArea` bring theirs.
 */
import { StyleSheet, Text, View } from 'react-native';
import { asList } from '@/base/records';
import { ErrorBoundary } from '@/components/waiting/ErrorBoundary';
import { useAppSelector } from '@/store/store';
import { textStyle } from '@/theme/textStyle';
import { ReviewRating } from '../../catalogue/giftList/views/ReviewRating';
import { TrustBuilder } from '../../home/widgets/TrustBuilder';
import { usePdp, usePdpState } from '../pdpContext';
import { Band } from './Band';
import { DeliveryArea } from './DeliveryArea';
import { FirstLevelVariant } from './FirstLevelVariant';
import { OffersModule } from './OffersModule';
import { PageBlock } from './PageBlock';
import { ProductContentInfo } from './ProductContentInfo';
import { RelatedGifts } from './RelatedGifts';
import { SecondLevelVariant } from './SecondLevelVariant';
import { ThirdLevelVariant } from './ThirdLevelVariant';

const Variants = () => {
  // The limits differ. A single option of the second level is shown, while the first level and the
  // flavours need two, since one leaves nothing to choose. With counts of 1, 0 and 1 nothing is
  // drawn at all.
  const first = useAppSelector(({ pdp }) => pdp.productVariants.length);
  const second = useAppSelector(({ pdp }) => pdp.productSubVariants.length);
  const flavours = useAppSelector(({ pdp }) => pdp.productFlavourVariants.length);
  return (
    <>
      {(second > 0 || flavours > 1) && (
        <View style={styles.sideBySide}>
          {second > 0 && <SecondLevelVariant />}
          {flavours > 1 && <ThirdLevelVariant />}
        </View>
      )}
      {first > 1 && (
        <>
          <Band />
          <FirstLevelVariant />
        </>
      )}
    </>
  );
};

const Description = () => {
  // Without a text the heading goes too, so no title stands over an empty block.
  const hasContent = useAppSelector(({ pdp }) => Boolean(pdp.productDetails?.productContent));
  if (!hasContent) return null;
  return (
    <PageBlock name="details">
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.title]}>
        About the product
      </Text>
      <ProductContentInfo />
    </PageBlock>
  );
};

const Offers = () => {
  // Asks for undefined, not for length: an empty list would still draw the band and the title.
  // Whoever fills `offersAvailable` has to leave it undefined while there is nothing to offer.
  const hasOffers = usePdpState((state) => state.offersAvailable !== undefined);
  if (!hasOffers) return null;
  return (
    <>
      <Band />
      <PageBlock name="offers">
        <OffersModule />
      </PageBlock>
    </>
  );
};

const Reviews = () => {
  const { handOffs } = usePdp();
  const reviews = useAppSelector(({ pdp }) => pdp.reviewsAndRating);
  // The band is inside this component, so a gift without reviews does not get two bands in a row
  // before the related gifts.
  if (!reviews) return null;
  return (
    <>
      <Band />
      <PageBlock name="reviews" style={styles.reviews}>
        <ReviewRating data={asList(reviews) as typeof reviews} onClickViewReviews={handOffs.openReviews} />
      </PageBlock>
    </>
  );
};

/** Everything below name and price. It is drawn for a gift that has come. */
export const GiftBody = () => (
  <>
    <ErrorBoundary name="product variants">
      <Variants />
    </ErrorBoundary>
    <Band />
    <DeliveryArea />
    <ErrorBoundary name="product description">
      <Description />
    </ErrorBoundary>
    <ErrorBoundary name="product offers">
      <Offers />
    </ErrorBoundary>
    <ErrorBoundary name="product reviews">
      <Reviews />
    </ErrorBoundary>
    <Band />
    <PageBlock name="more" style={styles.more}>
      <ErrorBoundary name="related gifts">
        <RelatedGifts />
      </ErrorBoundary>
    </PageBlock>
    <TrustBuilder />
  </>
);

/**
 * `flexWrap` lets the flavours move to a second line where both choices do not fit beside each
 * other.
 */
const styles = StyleSheet.create({
  // In line with the rest of the page; strips that also stand elsewhere bring room of their own.
  reviews: { marginTop: -10, marginBottom: -12, marginLeft: 4 },
  more: { marginTop: -16 },
  sideBySide: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    marginTop: 12,
    paddingHorizontal: 16,
  },
  title: { paddingHorizontal: 16, paddingBottom: 12 },
});
