import { parseJson } from '@/base/json';
import { asRecord, asText, type LooseRecord } from '@/base/records';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';

/** What the wallet company says, as a record or as its text; an empty record when the shop could not ask it. */
export const readWalletReply = (reply: ServerResponse): LooseRecord => {
  const { data } = reply;
  return isSuccess(reply) ? asRecord(typeof data === 'string' ? parseJson(data, 'Mobikwik') : data) : {};
};

/** Whether the company has done what it was asked. */
export const isDone = ({ statuscode }: LooseRecord): boolean => asText(statuscode) === '0';
