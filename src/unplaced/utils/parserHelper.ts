import { Services } from '@/network/services';
import { parseCartAddressList, parseSalutaionId } from '@/utils/addressLists';
import { parseHtmlData, parsePLPBanner } from '@/utils/listingBanners';
import { parseAddressList } from './lists';

/** Turns replies about lists and addresses into what screens show. */
export const ParserHelper = {
  parsePLPBanner,
  parseHtmlData,
  parseCartAddressList,
  parseAddressList,
  parseSalutaionId,
  /** A page of the mobile site. */
  getMobileLink: (path: string): string => `${Services.mSiteDomain}${path}`,
};
