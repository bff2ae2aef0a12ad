import { parseJson } from '@/base/json';
import type { CommonObject } from '@/base/options';
import { asRecords, asText } from '@/base/records';
import { getSalutationId } from '@/network/operations/content';

/** The titles to choose from, such as "Mr."; none when the server does not answer. */
export const getSalutationIds = async (): Promise<CommonObject[]> => {
  const { data } = await getSalutationId();
  return asRecords(parseJson(data, 'getSalutationIds', [])).map(({ key, alt }) => ({
    key: asText(key),
    value: asText(alt),
    isSelected: false,
    logo: '',
  }));
};
