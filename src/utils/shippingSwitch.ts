import { asRecord } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { ServerRequestHelper } from '@/network/pipeline';
import { ServiceApi } from '@/network/serviceApi';
import { UrlBuilder } from '@/network/urls';

/** Whether the server wants to be asked for methods and slots together with the delivery days. */
export const getSystemPropertyValue = async (): Promise<boolean> => {
  const property = { resource: 'vlr', name: 'includeShippingDetails' };
  const url = UrlBuilder.getRequestUrl(ServiceApi.getSystemProperty, property);
  const reply = await ServerRequestHelper.getRequest(url);
  return isSuccess(reply) && asRecord(reply.data).value === 'Y';
};
