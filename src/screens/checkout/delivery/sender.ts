import { asRecord, asText, type LooseRecord } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { waitAtMost } from '@/base/waitAtMost';
import { Preferences } from '@/config/preferences';
import { getSenderInfo } from '@/network/operations/checkout';
import { getSystemProperty } from '@/network/operations/content';
import { noteShopper } from '@/store/shopper';
import { getSalutationIds } from '@/utils/salutations';
import { fetchPhoneCountries } from '../../login/phoneCountries';
import { unsentSender } from '../sender/unsentSender';
import type { DeliveryPage } from './deliveryPage';
import { NO_SENDER } from './deliveryState';

/** Notes where the payment finds how the sender is reached. */
export const keepContact = (emailAddress: string, primaryContactNumber: string): void => {
  if (emailAddress) Preferences.setItem(Preferences.SENDER_EMAIL, emailAddress);
  if (primaryContactNumber) Preferences.setItem(Preferences.SENDER_PHONE, primaryContactNumber);
};

/** Milliseconds for which the sender waits for where they are taken to live. */
const LONGEST_WAIT = 3000;

/** Who the gifts are from, as the shop knows them. */
export class SenderLoading {
  constructor(private readonly page: DeliveryPage) {}

  load = async (): Promise<void> => {
    const isSameShopper = noteShopper();
    const reply = await getSenderInfo();
    const data = asRecord(reply.data);
    const isRecipientsCity = isSuccess(reply) && !data.senderCity && (await this.takesRecipientsCity());
    if (isSuccess(reply) && isSameShopper()) this.take(data, isRecipientsCity);
    this.loadTitles();
  };

  /** Waits for the sender where nothing goes on without; false when they do not come. */
  wait = async (): Promise<boolean> => {
    const isMissing = () => this.page.read().senderDetails === NO_SENDER;
    if (isMissing()) await this.page.whileLoading(() => waitAtMost('sender', this.load()));
    return !isMissing();
  };

  private take(data: LooseRecord, isRecipientsCity: boolean): void {
    const known = {
      senderName: asText(data.senderName),
      // A code that nobody knew may have been stored as the word.
      primaryCountryCode: asText(data.primaryCountryCode).replace('undefined', ''),
      primaryContactNumber: asText(data.primaryContactNumber),
      emailAddress: asText(data.emailAddress),
      senderCity: asText(data.senderCity),
      sCityBackup: asText(data.senderCity),
    };
    const changed = unsentSender.find(known.emailAddress);
    if (changed) {
      this.page.set(changed);
      return;
    }
    keepContact(known.emailAddress, known.primaryContactNumber);
    const { senderInfo } = this.page.read();
    const salutationKey = asText(data.salutationId) || senderInfo.salutationKey;
    this.page.set({
      senderDetails: { ...data, ...known, salutationKey },
      senderInfo: {
        ...senderInfo,
        salutationKey,
        isCitySelected: known.senderCity !== '',
        defaultValueToShowCity: isRecipientsCity ? 'Y' : 'N',
      },
    });
    this.copyRecipientsCity();
  }

  /** Whether somebody without a city is taken to live where their gift goes. */
  private async takesRecipientsCity(): Promise<boolean> {
    const asking = getSystemProperty({ resource: 'vlr', name: 'sameAsRecipientCity' });
    const reply = await waitAtMost('sameAsRecipientCity', asking, LONGEST_WAIT);
    return asRecord(reply?.data).value === 'Y';
  }

  /** Cart and sender arrive in any order: whichever is second fills the city in. */
  copyRecipientsCity = (): void => {
    const { senderDetails, senderInfo, cart } = this.page.read();
    const place = cart?.productDetails[0]?.addressInfo;
    if (senderInfo.defaultValueToShowCity !== 'Y' || !place) return;
    const senderCity = [place.city, place.countryGeoId].filter(Boolean).join(', ');
    this.page.set({
      senderDetails: { ...senderDetails, senderCity },
      senderInfo: { ...senderInfo, isCitySelected: senderCity !== '' },
    });
  };

  private async loadTitles(): Promise<void> {
    const salutationObj = await getSalutationIds();
    const { senderInfo } = this.page.read();
    const title = salutationObj.find(({ key }) => key === senderInfo.salutationKey);
    this.page.set({
      salutationObj,
      senderInfo: { ...senderInfo, salutationValue: title?.value ?? senderInfo.salutationValue },
    });
  }

  loadCountries = async (): Promise<void> => this.page.set({ countryList: await fetchPhoneCountries() });
}
