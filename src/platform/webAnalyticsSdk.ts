import { journal } from './journal';

/** The page-analytics service: it records one page view or one tap a call, with what is told about it. */
export const webAnalyticsSdk = {
  trackState: (name: string, data: Record<string, string | number>): void =>
    journal.write('webAnalytics', 'trackState', name, data),
  trackAction: (name: string, data: Record<string, string | number>): void =>
    journal.write('webAnalytics', 'trackAction', name, data),
};
