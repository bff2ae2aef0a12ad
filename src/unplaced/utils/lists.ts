import type { SalutationPair, SavedAddress } from '@/base/addresses';
import type { CommonObject, Country } from '@/base/options';
import { asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { parseSalutaionId } from '@/utils/addressLists';
import { marked } from '@/utils/optionLists';

// Rows of pickers

export interface Gender {
  value: 'Male' | 'Female';
  isSelected: boolean;
}

export const getCountries = (names: Record<string, string>, selected: string): Country[] =>
  Object.values(names).map((name) => ({ value: name, isSelected: name === selected }));

export const getObjects = <Option extends { value?: string; isSelected?: boolean }>(
  options: Option[],
  value: string,
): Option[] => marked(options, (option) => option.value === value);

export const getNetbanksList = <Option extends { key?: string; isSelected?: boolean }>(
  options: Option[],
  key: string,
): Option[] => marked(options, (option) => option.key === key);

export const getGenders = (selected: string): Gender[] =>
  (['Male', 'Female'] as const).map((value) => ({ value, isSelected: value === selected }));

/** The addresses of the address book with their salutations. */
export const parseAddressList = (
  addresses: unknown,
  salutations?: CommonObject[],
): (SavedAddress & { sInfo: SalutationPair })[] =>
  asRecords(addresses).map((address) => ({
    ...address,
    sInfo: parseSalutaionId(address.salutationId, salutations),
  }));

// Gifts with the day on which each can arrive first

/** The gifts with the earliest day known for each; `dates` holds the days by product id. */
export const getNormalListWithED = (dates: LooseRecord, gifts: LooseRecord[]): LooseRecord[] =>
  gifts.map((gift) => {
    const earliestDate = dates[asText(gift.productId)];
    return earliestDate === undefined ? gift : { ...gift, earliestDate };
  });

/** The same for a page that lists its gifts in sections. */
export const getMicroListWithED = (dates: LooseRecord, sections: LooseRecord[]): LooseRecord[] =>
  sections.map((section) => ({
    ...section,
    productListing: getNormalListWithED(dates, asRecords(section.productListing)),
  }));

export const updateGiftsEarliestDelivery = (
  reply: LooseRecord,
  pageType: string,
  list: LooseRecord[],
  onList: (list: LooseRecord[]) => void,
): void => {
  const addDates = pageType === AppConstant.MICROSITE ? getMicroListWithED : getNormalListWithED;
  onList(addDates(asRecord(reply.deliveryDates), list));
};
