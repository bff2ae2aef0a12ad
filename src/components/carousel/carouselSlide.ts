import type { LooseRecord } from '@/base/records';
import { getInternalCampaign } from '@/utils/queries';

/** A banner, or the path of a picture. */
export type CarouselSlide = LooseRecord | string;

export type SlideTap<Slide> = (
  slide: Slide,
  campaign: string | undefined,
  linkName: string,
  index: number,
) => void;

/** The campaign that a banner's link names. */
export const campaignOf = (slide: CarouselSlide): string | undefined =>
  typeof slide === 'string' ? undefined : getInternalCampaign(slide.category_link);
