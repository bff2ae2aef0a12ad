import { asRecord, asRecords, asText } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { fetchDocument } from '@/network/operations/content';
import { perSystem } from '@/platform/system';
import type { PdpPage } from './pdpPage';

/** An offer of the shop that holds for every gift. */
export interface Offer {
  /** Address of a picture. */
  logo: string;
  offerInfo: string;
  /** HTML. */
  termsConditions?: string;
}

const readOffers = (document: unknown): Offer[] => {
  const lists = asRecord(document);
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

  /** Runs when the page loads. */
  load = async (): Promise<void> => {
    const document = await fetchDocument(AppConstant.OFFERS_MODULE_CONTENT_ID, 'getOffersAvailable');
    const offers = readOffers(document);
    this.page.state.setState({ offersAvailable: offers.length ? offers : undefined });
  };

  showTerms = ({ termsConditions = '' }: Offer): void => this.page.sheets.open('offerTerms', termsConditions);
}
