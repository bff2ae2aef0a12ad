/*
 * Chooses by kind what a row of the grid becomes: a pair of tiles or one of the strips. The row
 * carries only the gifts and banners; badges, cart contents, reviews and recently viewed gifts are
 * read from the stores by the component that shows them. Taps go to the handlers in the list's
 * context. An error boundary around each row keeps one that fails to render from taking the others
 * with it.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { GiftItem } from '@/components/gifts/GiftItem';
import { RecentlyViewed } from '@/components/gifts/RecentlyViewed';
import { ErrorBoundary } from '@/components/waiting/ErrorBoundary';
import { AppConstant } from '@/config/constants';
import { Image } from '@/platform/image';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { giftStyle } from '@/theme/giftStyle';
import { useGiftList, useGiftListState } from '../giftListContext';
import type { GiftListItem, ListRow, ListTile, PromotionalBanner } from '../records';
import { pageTag } from '../reports';
import { ReviewRating } from './ReviewRating';

const GiftTile = ({ gift }: { gift: GiftListItem }) => {
  const { handOffs, quickAdd } = useGiftList();
  // Badges are loaded apart from the gifts and may come later, so they are read from the store
  // here; tiles already drawn can then still get them.
  const productAttrs = useGiftListState((state) => state.productAttrs);
  const isR2 = useGiftListState((state) => state.isPlpListR2);
  const addedProductIds = useAppSelector(({ cartCount }) => cartCount.addedProductIds);
  return (
    <GiftItem
      listItem={gift}
      productAttrs={productAttrs}
      isR2={isR2}
      onClick={handOffs.openGift}
      onClickAddToCart={quickAdd.add}
      addedProductIds={addedProductIds}
      isFrom={AppConstant.PLP}
    />
  );
};

/**
 * The index is that of the gift behind the banner, from 0: a banner before the third gift has 2.
 */
const BannerTile = ({ banner, index }: { banner: PromotionalBanner; index: number }) => {
  const { handOffs } = useGiftList();
  return (
    <Pressable
      role="button"
      aria-label="Offer"
      onPress={() => handOffs.openBanner(banner, index)}
      style={[giftStyle.giftItemContainer, styles.banner]}
    >
      <Image source={banner.productImageTile} style={[giftStyle.promotionalImage, styles.picture]} />
    </Pressable>
  );
};

/**
 * The tile is undefined for the second place of a row that buildRows could not fill, such as the
 * third row of five tiles.
 */
const Tile = ({ tile }: { tile?: ListTile }) => {
  // The last gift may have no neighbour; it is no wider for that.
  if (!tile) return <View style={giftStyle.giftItemContainer} />;
  if (tile.kind === 'banner') return <BannerTile banner={tile.banner} index={tile.index} />;
  return <GiftTile gift={tile.gift} />;
};

/** The first gift that the shopper opens from here must not push the list down under the way back. */
const RecentGifts = () => {
  const { handOffs, params } = useGiftList();
  const categoryId = useGiftListState((state) => state.categoryId);
  const hasGifts = useAppSelector(({ recentlyViewed }) => recentlyViewed.recentlyViewedList.length > 0);
  // useState keeps the answer of the first render. If nothing had been viewed by then, the strip
  // stays away until it is mounted again, even when the viewed list fills meanwhile.
  const [isShown] = useState(hasGifts);
  if (!isShown) return null;
  return (
    <RecentlyViewed
      from={pageTag(categoryId, params.from)}
      widgetPosition={2}
      pageName={AppConstant.CDP_PLP}
      onClick={handOffs.openRecentlyViewed}
    />
  );
};

/**
 * buildRows adds this strip by the number of gifts alone, without knowing whether there are
 * reviews. They load separately, so the strip draws nothing until some arrive.
 */
const Reviews = () => {
  const { handOffs } = useGiftList();
  const reviews = useGiftListState((state) => state.ratingReviews);
  return reviews.length ? <ReviewRating data={reviews} onClickViewReviews={handOffs.openReviews} /> : null;
};

const Row = ({ row }: { row: ListRow }) => {
  if (row.kind === 'recentlyViewed') return <RecentGifts />;
  if (row.kind === 'reviews') return <Reviews />;
  // Both strips must be dealt with above, since only a row of tiles has tiles. The second may be
  // missing, yet it is still passed on so that its half of the row stays filled.
  const [first, second] = row.tiles;
  return (
    <View style={styles.row}>
      <Tile tile={first} />
      <Tile tile={second} />
    </View>
  );
};

/** Two tiles side by side, or a strip as wide as the page. */
export const GridRow = ({ row }: { row: ListRow }) => (
  <ErrorBoundary name="GridRow">
    <Row row={row} />
  </ErrorBoundary>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 8 },
  banner: { minHeight: 240 },
  picture: { backgroundColor: Color.GREY_1 },
});
