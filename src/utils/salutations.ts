import { parseJson } from '@/base/json';
import type { CommonObject } from '@/base/options';
import { asRecords } from '@/base/records';
import { getSalutationId } from '@/network/operations/content';
import { newOption } from './optionLists';

/** The titles to choose from, such as "Mr."; none when the server does not answer. */
export const getSalutationIds = async (): Promise<CommonObject[]> => {
  const { data } = await getSalutationId();
  return asRecords(parseJson(data, 'getSalutationIds', [])).map(({ key, alt }) => newOption(key, alt));
};
