import type { SalutationPair } from '@/base/addresses';
import type { CommonObject } from '@/base/options';
import { parseSalutaionId } from '@/utils/addressLists';

/** How a receiver is addressed until the shopper says otherwise. */
export const MR: SalutationPair = { salutationValue: 'Mr.', salutationKey: 'MR' };

interface Titled {
  sInfo?: SalutationPair;
  salutationId?: string;
}

/** Addresses of the checkout that have no title say "Mr." in the place of its id. */
const NO_TITLE = ['', 'undefined', MR.salutationValue];

/** How a receiver is addressed. Without a text while the titles to choose from have not arrived. */
export const titleOf = ({ sInfo, salutationId }: Titled, titles: CommonObject[]): SalutationPair => {
  if (sInfo?.salutationKey) return sInfo;
  const id = salutationId ?? '';
  return NO_TITLE.includes(id) ? MR : { salutationKey: id, ...parseSalutaionId(id, titles) };
};
