import { journal } from './journal';

export interface MonitoringOptions {
  analyticsEvents: boolean;
  crashReporting: boolean;
  interactionTracing: boolean;
  networkRequests: boolean;
  networkErrors: boolean;
  webViews: boolean;
  logLevel: 'info' | 'off';
  /** What may be kept of a request's body; nothing when the body must not be captured at all. */
  captureBody: (url: string, body: string) => string | undefined;
}

let options: MonitoringOptions | undefined;

/** The application-monitoring service; it records nothing before it is started. */
export const monitoring = {
  start(token: string, given: MonitoringOptions): void {
    options = given;
    journal.write('monitoring', 'start', { hasToken: token !== '' });
  },
  setAppVersion: (version: string): void => journal.write('monitoring', 'appVersion', version),
  requestSent(url: string, body: string): void {
    if (options?.networkRequests) journal.write('monitoring', 'request', options.captureBody(url, body));
  },
};
