import { asRecord } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { getSystemProperty } from '@/network/operations/content';

/** Whether the server wants to be asked for methods and slots together with the delivery days. */
export const getSystemPropertyValue = async (): Promise<boolean> => {
  const reply = await getSystemProperty({ resource: 'vlr', name: 'includeShippingDetails' });
  return isSuccess(reply) && asRecord(reply.data).value === 'Y';
};
