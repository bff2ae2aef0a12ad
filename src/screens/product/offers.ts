import { asRecord, asRecords, asText } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { getJsonFromContentId } from '@/network/operations/content';
import { perSystem } from '@/platform/system';
import { parseJSON } from '@/utils/productPage';
import type { PdpPage } from './pdpPage';

/** An offer of the shop that holds for every gift. */
export interface Offer {
  /** Address of a picture. */
  logo: string;
  offerInfo: string;
  /** HTML. */
  termsConditions?: string;
}

const readOffers = (data: unknown): Offer[] => {
  const lists = asRecord(parseJSON(data, 'getOffersAvailable'));
  return asRecords(perSystem({ android: lists.Android, ios: lists.iOS }))
    .filter(({ offerInfo }) => offerInfo)
    .map((offer) => ({
      logo: asText(offer.logo),
      offerInfo: asText(offer.offerInfo),
      termsConditions: asText(offer.termsConditions),
    }));
};

/** The offers that stand under the description. */
export class Offers {
  constructor(private readonly page: PdpPage) {}

  /** Runs when the page opens. */
  load = async (): Promise<void> => {
    const { data } = await getJsonFromContentId({ ctId: AppConstant.OFFERS_MODULE_CONTENT_ID });
    if (!data) return;
    const offers = readOffers(data);
    this.page.state.setState({ offersAvailable: offers.length ? offers : undefined });
  };

  showTerms = ({ termsConditions = '' }: Offer): void => this.page.sheets.open('offerTerms', termsConditions);
}
