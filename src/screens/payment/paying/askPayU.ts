import { asRecord, type LooseRecord } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { Preferences } from '@/config/preferences';
import { payUHash } from '@/network/operations/payment';
import { Services } from '@/network/services';
import { payuKey } from './keys';

/**
 * Asks PayU something about the shopper, or about `about`. The shop's server authorises each question by a hash.
 * Nothing when either of them refuses.
 */
export const askPayU = async <Answer extends { status: boolean }>(
  command: string,
  ask: (options: LooseRecord) => Promise<Answer>,
  about = '',
): Promise<Answer | undefined> => {
  const userId = (await Preferences.getItem(Preferences.USER_ID)) ?? '';
  const reply = await payUHash({ command, var1: about || `${payuKey()}:${userId}` });
  if (!isSuccess(reply)) return undefined;
  const { hash } = asRecord(reply.data);
  const answer = await ask({ payUMode: Services.PAYU_MODE, userId, key: payuKey(), hash });
  return answer.status ? answer : undefined;
};
