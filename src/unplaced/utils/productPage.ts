import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { MainRoutes } from '@/base/navigation';
import type { ProductDetails } from '@/base/product';
import type { ProductPageRequest } from '@/base/productPageRequest';
import { AppConstant } from '@/config/constants';

/** Where the sections of the product page begin, 0 for one that is not there, and how far it is scrolled. */
export interface SectionPositions {
  detailsPos: number;
  reviesPos: number;
  morePos: number;
  moreHeight: number;
  lastPos: number;
}

/** A section without content still has its margins. */
const EMPTY_HEIGHT = 50;
/** The tab bar appears over this distance. */
const FADE_DISTANCE = 50;
/** How far a section has to come up before its tab is marked; the first one does so at once. */
const TAB_DELAY = 100;

/** The sections that have a tab in the product page's sticky bar. */
export const getPDPHeaderTabs = ({
  detailsPos,
  reviesPos,
  morePos,
  moreHeight,
}: Omit<SectionPositions, 'lastPos'>): { tab: string; top: number }[] =>
  [
    { tab: AppConstant.Details, top: detailsPos },
    { tab: AppConstant.Reviews, top: reviesPos },
    { tab: AppConstant.MoreInfo, top: moreHeight > EMPTY_HEIGHT ? morePos : 0 },
  ].filter(({ top }) => top > 0);

/** Which tab of the bar is marked, and how visible the bar is, from 0 to 1. */
export const getPDPHeaderStatus = (positions: SectionPositions): { selectedTab: string; fedIn: number } => {
  const { lastPos } = positions;
  const sections = getPDPHeaderTabs(positions);
  const [first] = sections;
  if (!first) return { selectedTab: '', fedIn: 0 };
  const reached = sections.filter((section) => section.top <= lastPos - (section === first ? 0 : TAB_DELAY));
  return {
    selectedTab: reached.at(-1)?.tab ?? '',
    fedIn: Math.min(Math.max((lastPos - first.top) / FADE_DISTANCE, 0), 1),
  };
};

/** What fits on a gift whose server names no length. */
const USUAL_TEXT_LENGTH = 25;

export const getMaxTextLength = (gift: ProductDetails | undefined): number =>
  gift?.personalizedDetails?.maxTextLength || USUAL_TEXT_LENGTH;

/** How several photos are picked. */
export const imagePickerOption = (maxFiles = 1) => ({
  multiple: true,
  maxFiles,
  mediaType: 'photo' as const,
  quality: 0.9,
  includeBase64: false,
  compress: false,
});

/** Opens a gift that is offered beside another one. */
export const YouMayAlsoLikeTomoveToPDP = (
  { productId, pos = 0 }: { productId: string; pos?: number },
  navigation: Pick<NativeStackNavigationProp<MainRoutes>, 'navigate'>,
  catalogId = '',
  categoryId = '',
): void => {
  const param: ProductPageRequest = {
    productId,
    currencyUomId: 'INR',
    catalogId,
    categoryId,
    fromScreen: AppConstant.PLP,
    pos,
  };
  navigation.navigate('Pdp', { param });
};
