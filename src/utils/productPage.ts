import { logError } from '@/base/errorLog';
import { asText } from '@/base/records';
import { AppConstant } from '@/config/constants';

/** Decodes a JSON text of the product page; an unreadable one is logged and gives an empty record. */
export const parseJSON = (text: unknown, tag: string): unknown => {
  try {
    return JSON.parse(asText(text));
  } catch (error) {
    logError(`PDP-${tag}`, error);
    return {};
  }
};

/** 1500 as "1.5K" */
export const formatRatingCount = (count: number): number | string =>
  count < 1000 ? count : `${Math.round(count / 100) / 10}K`;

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
