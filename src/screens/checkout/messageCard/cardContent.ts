import { parseJson } from '@/base/json';
import type { CommonObject } from '@/base/options';
import { asRecord, asRecords, asText } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { messageTemplate, occasion } from '@/network/operations/content';
import { getOccasionsList } from '@/utils/occasions';
import { newOption } from '@/utils/optionLists';

/** Occasions with their key, name and picture; nothing when the list did not arrive. */
export const fetchOccasions = async (): Promise<CommonObject[] | undefined> => {
  const reply = await occasion({ catalogId: 'india' });
  const { occasionList } = asRecord(reply.data);
  if (!isSuccess(reply) || !occasionList) return undefined;
  return asRecords(parseJson(occasionList, 'checkOccasionListWithKey', [])).map(({ value, label, logo }) => ({
    ...newOption(value, label),
    logo: asText(logo),
  }));
};

/** Ready-made texts, each under the key of its occasion; nothing when they did not arrive. */
export const fetchTemplates = async (): Promise<CommonObject[] | undefined> => {
  const reply = await messageTemplate({ ctId: 'message-template-list' });
  return isSuccess(reply) && reply.data ? getOccasionsList(reply.data) : undefined;
};
