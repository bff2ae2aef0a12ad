import { logError } from '@/base/errorLog';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { Services } from '@/network/services';
import { canOpenOutside, openOutside } from '@/platform/links';
import { perSystem, system } from '@/platform/system';
import type { PageRequest } from '@/platform/webFrame';
import { type DeepLinkTarget, getCategoryIdForRedirection, parseDeepLink } from '@/utils/deepLinks';

/** Whether an address belongs to the shop. On iOS so does every host that does not carry the shop's short name. */
const isVLRDomain = (address: string): boolean => {
  try {
    const { hostname } = new URL(address);
    return AppConstant.VLR_DOMAIN.includes(hostname) || (system === 'ios' && !hostname.includes('vlr'));
  } catch (error) {
    logError('isVLRDomain', error);
    return system === 'ios';
  }
};

/** Android reports only what leads away from the page; iOS also reports the page itself and what it is made of. */
export const mayLoad = ({ url, navigationType = 'click' }: PageRequest, isFromPLP: boolean): boolean =>
  system === 'ios' && navigationType !== 'click' && !(isFromPLP && url.includes('info/testimonials'));

/** The app has no screen for the site's old pages. */
const isShown = (page = ''): boolean => page !== '' && !page.includes('.html');

/** The end point of a link that does not name its page holds the word "undefined". */
const hasScreen = ({ categoryId, urlIdentifier, urlEndPoint, isHtmlView }: DeepLinkTarget): boolean =>
  isHtmlView === true ||
  Boolean(urlIdentifier) ||
  isShown(categoryId) ||
  (isShown(urlEndPoint) && !urlEndPoint?.includes('undefined'));

const isFrontPage = (link: string): boolean =>
  Services.validateDomain(new URL(link).hostname) && getCategoryIdForRedirection(link) === '';

const openElsewhere = async (address: string, form = address): Promise<void> => {
  if (await canOpenOutside(address)) await openOutside(form);
};

interface LinkWays {
  /** What a link leads to may have to be fetched; by then the shopper can be elsewhere. */
  isStillWanted: () => boolean;
  openScreen: (link: string, target: DeepLinkTarget) => void;
  goHome: () => void;
}

/** Follows a link that was tapped in a page. Never fails; what nobody can open does nothing. */
export const handleUrlNavigation = async (
  link: string,
  { isStillWanted, openScreen, goHome }: LinkWays,
): Promise<void> => {
  const { webviewRedirectUrl, onClickPopForIssue } = FeatureControl;
  try {
    if (webviewRedirectUrl && link.includes(webviewRedirectUrl)) return await openElsewhere(link);
    if (link.startsWith('tel:'))
      return await openElsewhere(link, perSystem({ android: link, ios: link.replace('tel:', 'telprompt:') }));
    if (link.startsWith('mailto:') || !isVLRDomain(link)) return await openElsewhere(link);

    const target = await parseDeepLink(link);
    if (!isStillWanted()) return;
    if (target.urlEndPoint?.includes('testimonials') && target.categoryId === '') return;
    if (hasScreen(target)) openScreen(link, target);
    else if (onClickPopForIssue && !target.targetScreen && isFrontPage(link)) goHome();
  } catch (error) {
    logError('handleUrlNavigation', error);
  }
};
