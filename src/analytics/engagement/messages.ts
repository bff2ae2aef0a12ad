import { logError } from '@/base/errorLog';
import { asText, type LooseRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { attributionSdk } from '@/platform/attributionSdk';
import { engagementSdk } from '@/platform/engagementSdk';
import { debounce } from '../debounce';
import { guarded } from '../guarded';
import { getEngagementId } from './recording';

const { CLEVERTAP } = AppConstant;

const CHANNELS = [
  [CLEVERTAP.Alerts, CLEVERTAP.AlertsDescription],
  [CLEVERTAP.OffersAndPromotions, CLEVERTAP.OffersAndPromotionsDescription],
  [CLEVERTAP.OtherNotifications, CLEVERTAP.OtherNotificationsDescription],
] as const;
/** Android's level for notifications that show up at once and make a sound. */
const HIGHEST_IMPORTANCE = 5;

export const createNotificationChannels = guarded('createNotificationChannels', () => {
  for (const [name, description] of CHANNELS)
    engagementSdk.createNotificationChannel(name, name, description, HIGHEST_IMPORTANCE, true);
});

/** Lets the attribution service report installs under the same id. */
export const connectAppsflyerWithClevertap = guarded('connectAppsflyerWithClevertap', async () =>
  attributionSdk.setCustomerUserId(await getEngagementId(), () => {}),
);

/** Replaces the app's own defaults by what the service has for this shopper. */
export const defineCTVariables = guarded('defineCTVariables', () => {
  engagementSdk.defineVariables(AppConstant.ClevertapVariables);
  engagementSdk.fetchVariables((_error, isFetched) => {
    if (!isFetched) return;
    engagementSdk.getVariables((error, variables) => {
      if (!error && variables) AppConstant.ClevertapVariables = variables;
    });
  });
});

/** The attribution service resolves the link of the message and hands it to its own listener. */
const resolveLink = (tag: string) =>
  guarded(tag, (payload: LooseRecord) =>
    attributionSdk.sendPushNotificationData(payload, (error) => logError(tag, error)),
  );

export const debouncedSendDataToAppsflyer = resolveLink('ClevertapTracker debouncedSendDataToAppsflyer');

const linksOf = (payload: LooseRecord) => ({
  link: asText(payload.dl),
  attributionLink: asText(payload.af_dp),
});

type OpenLink = (link: string) => void;

/** Several pushes tapped in a row open the last one's link. */
const pushListener = (openLink: OpenLink, onOpened: () => void) => {
  const openLastLink = debounce('init', openLink);
  const resolveLastLink = debounce('init', debouncedSendDataToAppsflyer);
  return guarded('init', (payload: LooseRecord) => {
    const { link, attributionLink } = linksOf(payload);
    if (link) {
      openLastLink(link);
      onOpened();
    } else if (attributionLink) resolveLastLink(payload);
  });
};

/** A button tapped twice in a row opens its link once. */
const inAppListener = (openLink: OpenLink, onOpened: () => void) => {
  let openedLink = '';
  const forgetLink = debounce('init', () => {
    openedLink = '';
  });
  const resolve = resolveLink('ClevertapTracker init');
  return guarded('init', (payload: LooseRecord) => {
    const { link, attributionLink } = linksOf(payload);
    if (!link && !attributionLink) return;
    if (!link) resolve(payload);
    else if (link !== openedLink) openLink(link);
    openedLink = link;
    forgetLink();
    onOpened();
  });
};

let endListeners: (() => void)[] = [];

const endOwnListeners = (): void => {
  for (const end of endListeners) end();
  endListeners = [];
};

export const removeClevertapListeners = guarded('removeClevertapListeners', () => {
  endOwnListeners();
  engagementSdk.removeListener();
});

/** Given what opens a link, and what notes that a message of the service has opened the app. */
export const init = guarded('init', (openLink: OpenLink, onOpened: () => void) => {
  createNotificationChannels();
  connectAppsflyerWithClevertap();
  defineCTVariables();
  endOwnListeners();
  endListeners = [
    engagementSdk.addListener('CleverTapPushNotificationClicked', pushListener(openLink, onOpened)),
    engagementSdk.addListener('CleverTapInAppNotificationButtonTapped', inAppListener(openLink, onOpened)),
  ];
  engagementSdk.registerForPush();
});
