import { showAlert } from './alert';
import { canOpenOutside, openOutside } from './links';
import type { PageRequest } from './webFrame';

/** Schemes of apps that pay. */
const PAYMENT_APPS = ['upi', 'phonepe', 'tez', 'gpay', 'paytmmp', 'credpay', 'bhim', 'amazonpay'];
const PAGES = ['http', 'https', 'about', 'data', 'blob'];

const schemeOf = (url: string): string => url.slice(0, url.indexOf(':')).toLowerCase();

/**
 * The plain link by which a page has an app pay. Of "intent://pay?pa=x#Intent;scheme=upi;package=y;end" only address and
 * scheme count: the page may not choose a part of an app, nor tell it more.
 */
const appLink = (url: string): string | undefined => {
  const [, address, scheme] = /^intent:(\/\/[^#]*)#Intent;(?:.*;)?scheme=([^;]*);/i.exec(url) ?? [];
  const link = scheme ? `${scheme}:${address}` : url;
  return PAYMENT_APPS.includes(schemeOf(link)) ? link : undefined;
};

const openApp = (link: string): Promise<void> =>
  // Not asked about first: a phone knows only of those apps that its project names.
  openOutside(link).catch(() =>
    showAlert(
      'The app did not open',
      'It may not be on this phone. You can choose another way to pay on this page.',
    ),
  );

const openCallOrMail = async (link: string): Promise<void> => {
  if (await canOpenOutside(link)) await openOutside(link);
};

/** Whether a payment page may go there. Apps that pay are opened, calls and mails too; all else is ignored. */
export const mayPaymentLoad = ({ url }: PageRequest): boolean => {
  const scheme = schemeOf(url);
  const app = appLink(url);
  if (app) void openApp(app);
  else if (scheme === 'tel' || scheme === 'mailto') openCallOrMail(url).catch(() => undefined);
  return PAGES.includes(scheme);
};
