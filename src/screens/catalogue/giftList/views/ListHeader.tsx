/*
 * Draws what stands above the gifts and scrolls with them: the banners first, then a line about
 * the search. Both parts read the shared list state by selectors, and a tap on a banner goes out
 * through the hand-offs of the list context. The banners are exported on their own as well, since
 * the loading outlines show them before there is a list to scroll.
 */
import { Text } from 'react-native';
import { Color } from '@/theme/color';
import { giftStyle } from '@/theme/giftStyle';
import { textStyle } from '@/theme/textStyle';
import { useGiftList, useGiftListState } from '../giftListContext';
import { pageTag } from '../reports';
import { TopBannerPLP } from './TopBannerPLP';

/**
 * A search for "rose" with 12 results gives "Search results for rose (12 items)". On a miss the
 * count is left out, because the products shown are others.
 */
const SearchLine = () => {
  const text = useGiftListState((state) => state.searchString);
  const total = useGiftListState((state) => state.totalResults);
  const isMiss = useGiftListState((state) => state.noResultsFound);
  // A list that was not searched for has no line, not even an empty one.
  if (!text) return null;
  return (
    <Text style={[textStyle.mGrey6, giftStyle.giftListHeaderTotalResults]}>
      {isMiss ? 'No results for ' : 'Search results for '}
      <Text style={[textStyle.mBlackBold, { color: Color.PRIMARY_GREEN }]}>{text}</Text>
      {isMiss ? ', showing other products' : ` (${total} items)`}
    </Text>
  );
};

/** What leads from this list to others. */
export const TopBanners = () => {
  const { handOffs, params } = useGiftList();
  const plpTopBanner = useGiftListState((state) => state.topBanners);
  const noOfColumnsTopBanners = useGiftListState((state) => state.noOfColumnsTopBanners);
  const categoryName = useGiftListState((state) => state.categoryName);
  const categoryId = useGiftListState((state) => state.categoryId);
  const catName = pageTag(categoryId, params.from);
  return (
    <TopBannerPLP
      data={{ plpTopBanner, noOfColumnsTopBanners, categoryName, catName }}
      onClickItem={handOffs.openTopBanner}
    />
  );
};

/** Scrolls away with the gifts. */
export const ListHeader = () => (
  <>
    <TopBanners />
    <SearchLine />
  </>
);
