import { FeatureControl } from '@/config/featureControl';
import { checkforLp } from '@/network/forms/listing';
import type { GiftListState } from './giftListState';

/**
 * Whether the content platform has what stands around the gifts: banners, badges and the strip with the place of
 * delivery. The gifts themselves always come from the listing service.
 */
export const isOnPlatform = ({
  searchString,
  categoryId,
  isPlpListR2,
}: Pick<GiftListState, 'searchString' | 'categoryId' | 'isPlpListR2'>): boolean => {
  const { allPlpToR2, isSearchPageR2Enable, categoriesLiveR2 } = FeatureControl;
  if (allPlpToR2) return true;
  if (searchString) return isSearchPageR2Enable;
  return isPlpListR2 && (!categoriesLiveR2.length || categoriesLiveR2.includes(checkforLp(categoryId)));
};
