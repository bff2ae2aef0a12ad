import { memo } from 'react';
import type { LooseRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { useAppSelector } from '@/store/store';
import { getTagForPage } from '@/utils/engagementTexts';
import { GiftStrip } from './GiftStrip';

interface RecentlyViewedProps {
  /** Given the tapped gift and its place in the strip, from 1. */
  onClick?: (gift: LooseRecord, position: number) => void;
  /** The page that the strip stands on. */
  from: string;
  /** The gift that the product page shows, which the strip leaves out. */
  productId?: string;
  widgetPosition: number;
  pageName: string;
}

/** The gifts that the shopper looked at lately; nothing when there are none. */
export const RecentlyViewed = memo(({ from, productId, ...strip }: RecentlyViewedProps) => {
  const seen = useAppSelector(({ recentlyViewed }) => recentlyViewed.recentlyViewedList);
  const gifts = from === AppConstant.PdpPage ? seen.filter((gift) => gift.productId !== productId) : seen;
  if (!gifts.length) return null;
  return (
    <GiftStrip
      {...strip}
      title={String.recently_viewed_by_you}
      gifts={gifts}
      from={from}
      tag={`${getTagForPage(from)}_RVBY`}
    />
  );
});
