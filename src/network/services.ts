import { asRecord, asText } from '@/base/records';
import { runValues } from '@/base/runValues';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { settings } from '@/config/settings';

const hostName = (address: string): string => new URL(address).hostname;

/** Where the shop's servers and sites are. Everything follows the settings at the moment of use. */
export const Services = {
  get domain() {
    return settings.apiDomain;
  },
  /** Version of the classic back end. */
  defaultVersion: 'v1.3/',
  /** Version of the content platform. */
  defaultVersion_2_0: 'v1',

  get mSiteDomain() {
    return `${settings.mobileSiteDomain}/`;
  },
  get mSiteDomainInfo() {
    return `${settings.mobileSiteDomain}/appinfo/`;
  },
  /** The store's name for the search and review services. */
  get domainId() {
    return hostName(settings.webDomain).replace(/^www\./, '');
  },

  // Payment gateways
  get PaymentUrl() {
    return `${settings.webDomain}/control/storePayUResponse/`;
  },
  get RedirectUrl() {
    return `${settings.webDomain}/control/storePaymentGatewayResponse`;
  },
  /** Keys of the gateways; the payment page fills them in. */
  RAY_MID: '',
  PAYU_MID: '',
  PAYU_MODE: 0,
  setMIDValues: (keys: unknown): void => {
    const { payuKey, rpayKey } = asRecord(keys);
    Services.PAYU_MID = asText(payuKey);
    Services.RAY_MID = asText(rpayKey);
  },

  /** The link that opened the app last. */
  NOTIFICATIONLINK: '',
  setDeeplink: (link?: string | null): void => {
    Services.NOTIFICATIONLINK = link || '';
  },

  WEBSITE: 'Ruradu',
  firebaseSocialLoginData: 'appconfiguration/enableSocialLogin',

  /** Part of a content platform address that stands for one of its services. */
  getServiceName: (word: string): string => (word === AppConstant.HARBOR ? '/harbor/' : '/lantern/'),
  /** Host of the content platform; "" until the start-up documents name it. */
  getTalvo2Domain: (): string => runValues.host,
  getDomain: (): string => hostName(settings.apiDomain),
  getWebDomain: (): string => hostName(settings.webDomain),
  getMSiteDomain: (): string => FeatureControl.webDomain || hostName(settings.webDomain),
  /** Whether pages of this host are the store's own. */
  validateDomain: (host: string): boolean => host === Services.getMSiteDomain(),
  /** The script that the customer-data platform adds to pages of the mobile site. */
  getCDPDomain: (): string => `${settings.customerDataHost}/page.js`,
};
