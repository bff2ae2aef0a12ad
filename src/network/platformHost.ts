import { parseJson } from '@/base/json';
import { asRecord, asText } from '@/base/records';
import { runValues } from '@/base/runValues';
import { isSuccess } from '@/base/serverResponse';
import { sharedLoad } from '@/base/sharedLoad';
import { waitAtMost } from '@/base/waitAtMost';
import { FeatureControl } from '@/config/featureControl';
import { ServerRequestHelper } from './pipeline';
import { ServiceApi } from './serviceApi';
import { UrlBuilder } from './urls';

const DOCUMENT = 'R2_API_CONFIG';

const loadPlatform = async (): Promise<void> => {
  const address = UrlBuilder.getRequestUrl(ServiceApi.getJsonFromContentId, { ctId: DOCUMENT });
  const reply = await ServerRequestHelper.getRequest(address);
  if (!isSuccess(reply) || !reply.data) return;
  const { app, discoveryConfig } = asRecord(parseJson(reply.data, DOCUMENT));
  if (!app) return;
  FeatureControl.setR2Configuration(app);
  runValues.host = asText(asRecord(discoveryConfig).host) || runValues.host;
};

/**
 * Asks the classic back end where the content platform is, and which screens it serves. An answer that never comes is given
 * up: whoever asks then asks anew.
 */
export const findPlatform = sharedLoad(DOCUMENT, () => waitAtMost(DOCUMENT, loadPlatform()));
