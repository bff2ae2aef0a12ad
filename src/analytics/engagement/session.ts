import { dispatchToStore, readAppState } from '@/base/appState';
import { randomBetween } from '@/base/randomBetween';
import { asText } from '@/base/records';
import { system } from '@/platform/system';
import { type DeepLinkTarget, parseDeepLink } from '@/utils/deepLinks';
import { getPageNameForCT, sessionStartDetails } from '@/utils/engagementTexts';
import { guarded } from '../guarded';
import { userProfile } from './profile';

/** Whole minutes between two checks after which the shopper counts as having come back. */
const LONGEST_PAUSE = 20;

const storeSessionId = (id: string) => dispatchToStore({ type: 'STORE_CTAP_SESSION_ID', payload: id });
const storeCheckTime = (time: string) => dispatchToStore({ type: 'storeCtAppSession', payload: time });

/** Such as "a_1798761600000_42". */
export const generateSessionId = guarded('generateSessionId', () => {
  storeSessionId([system.charAt(0), Date.now(), randomBetween(10, 99)].join('_'));
});

/** A gift is named by its address and a list by its category, anything else by the kind of page. */
export const getPageName = (target?: DeepLinkTarget): string => {
  const page = getPageNameForCT(target?.targetScreen);
  if (page === 'PDP') return (target?.url ?? '').replace(/^\/gifts?\//, '');
  return page === 'PLP' ? (target?.categoryId ?? '') : page;
};

const startSession = async (
  link: string | null | undefined,
  routeName: string | undefined,
): Promise<void> => {
  const target = link ? await parseDeepLink(link) : undefined;
  const pageType = getPageNameForCT(link ? target?.targetScreen : routeName);
  userProfile.SessionStart(
    sessionStartDetails({
      url: link ?? undefined,
      page_name: target ? getPageName(target) : pageType,
      page_type: pageType,
    }),
  );
};

/** For each start and each return to the app. */
export const checkSessionStart = guarded(
  'checkSessionStart',
  async (link?: string | null, routeName?: string): Promise<void> => {
    generateSessionId();
    const lastCheck = Date.parse(asText(readAppState('appConfig', 'ctSessionTimeStamp')));
    storeCheckTime(new Date().toISOString());
    const pause = Math.trunc((Date.now() - lastCheck) / 60_000);
    if (Number.isNaN(pause) || pause > LONGEST_PAUSE) await startSession(link, routeName);
  },
);
