import { createStore } from 'zustand/vanilla';
import { FreshChat } from '@/analytics/chat';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { logError } from '@/base/errorLog';
import { asRecord, asText, isRecord, type LooseRecord } from '@/base/records';
import { sharedLoad } from '@/base/sharedLoad';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { String } from '@/config/texts';
import { fetchDocument } from '@/network/operations/content';
import { ServiceApi } from '@/network/serviceApi';
import { showAlert } from '@/platform/alert';
import { openOutside } from '@/platform/links';
import { system } from '@/platform/system';

const TEXTS = [
  'support_contact_one',
  'support_contact_two',
  'operation_time',
  'support_email',
  'support_email_pr',
  'support_email_sale',
  'del_office_address',
  'del_map',
  'hyd_office',
  'hyd_map',
] as const;

/** How customer care and the offices are reached; what the shop does not tell is "". */
export interface CustomerCareInfo extends Record<(typeof TEXTS)[number], string> {
  /** Telephone numbers by calling code without "+". */
  countryBasedContacts: Record<string, string>;
}

const readInfo = (info: LooseRecord): CustomerCareInfo => {
  const numbers = Object.entries(asRecord(info.countryBasedContacts));
  return {
    ...(Object.fromEntries(TEXTS.map((name) => [name, asText(info[name])])) as Record<
      (typeof TEXTS)[number],
      string
    >),
    countryBasedContacts: Object.fromEntries(numbers.map(([code, number]) => [code, asText(number)])),
  };
};

/** The ways from a page to customer care. `ContactUs` draws them. */
export class CustomerCare {
  readonly store = createStore<{ info?: CustomerCareInfo }>(() => ({}));

  /** `countryCode` stands without "+"; the number that care has there is the one to call. */
  constructor(private readonly countryCode = '') {}

  /** Asked for when the page opens; a call or a mail asks again if nothing has come. */
  readonly load = sharedLoad('getCustomerCareInfo', async () => {
    const info = await fetchDocument(ServiceApi.getCustomerCareInfo, 'getCustomerCareInfoData');
    if (isRecord(info)) this.store.setState({ info: readInfo(info) });
  });

  readonly callNumber = (): Promise<void> =>
    this.reach(system === 'ios' ? 'telprompt:' : 'tel:', 'support_contact_one');

  readonly eMailRedirection = (): Promise<void> => this.reach('mailto:', 'support_email');

  /** Opens the chat, or a mail while the shop has no chat. */
  readonly composeMail = (): void => {
    if (!FeatureControl.isChatEnabled) {
      this.eMailRedirection();
      return;
    }
    CleverTapTracker.common.pageViewed(AppConstant.CLEVERTAP.ChatWithUs_Page_Viewed, {
      page_type: 'ChatWithUs',
      platform: system,
    });
    FreshChat.open();
  };

  private async reach(scheme: string, name: 'support_contact_one' | 'support_email'): Promise<void> {
    if (!this.store.getState().info) await this.load();
    const { info } = this.store.getState();
    const local = name === 'support_contact_one' && info?.countryBasedContacts[this.countryCode];
    const contact = local || info?.[name];
    if (!contact) {
      showAlert(String.Something_Went_Wrong_Please_try_Again);
      return;
    }
    try {
      await openOutside(`${scheme}${contact}`);
    } catch (error) {
      logError('Linking.canOpenURL', error);
    }
  }
}
