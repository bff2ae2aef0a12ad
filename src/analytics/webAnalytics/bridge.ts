import { asText } from '@/base/records';
import { webAnalyticsSdk } from '@/platform/webAnalyticsSdk';
import { guarded } from '../guarded';

/**
 * What is told about a page view or a tap. The service tells capitals apart: "app.loginstatus" and
 * "app.loginStatus" are two keys.
 */
export type AdobeContextData = Record<string, string | number>;

export const AdobeAnalyticsAPI = {
  trackState: guarded('trackState', (name: string, data: AdobeContextData) =>
    webAnalyticsSdk.trackState(name, data),
  ),
  trackAction: guarded('trackAction', (name: string, data: AdobeContextData) =>
    webAnalyticsSdk.trackAction(name, data),
  ),
};

/** The campaign that brought the shopper. */
export interface UtmData {
  utm_campaign?: string;
  utm_medium?: string;
  utm_source?: string;
}

let utmData: UtmData | undefined;

export const setUtmData = (campaign: UtmData | undefined): void => {
  utmData = campaign;
};

/** The data with the campaign of this run, when there is one. */
export const addUtmParams = (data: AdobeContextData): AdobeContextData =>
  utmData?.utm_campaign
    ? {
        ...data,
        utm_campaign: utmData.utm_campaign,
        utm_medium: asText(utmData.utm_medium),
        utm_source: asText(utmData.utm_source),
      }
    : data;

export const trackState = (name: string, data: AdobeContextData): void =>
  AdobeAnalyticsAPI.trackState(name.toLowerCase(), addUtmParams(data));

export const trackAction = (name: string, data: AdobeContextData): void =>
  AdobeAnalyticsAPI.trackAction(name.toLowerCase(), addUtmParams(data));
