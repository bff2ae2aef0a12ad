import type { PersonalizedEntry, PersonalizedOption, ProductDetails } from '@/base/product';
import { asNumber, asText } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { filledValues } from './pickedFiles';

const optionsOf = (gift: ProductDetails | undefined): PersonalizedOption[] =>
  gift?.personalizedInfo?.personalizedOptions ?? [];

const isText = (field: PersonalizedOption | PersonalizedEntry): boolean => field.contentType === 'TEXT';

/** How many photos, texts or other files a field needs; none when it may be left out. */
export const leastOf = ({ contentType, required, minInputRequired }: PersonalizedOption): number => {
  if (required === 'N') return 0;
  return contentType === 'IMAGE' ? Math.max(1, asNumber(minInputRequired)) : 1;
};

/** Whether a field holds all that it needs. */
export const isComplete = (field: PersonalizedOption, entries: readonly PersonalizedEntry[]): boolean => {
  const entry = entries.find(({ fieldName }) => fieldName === field.fieldName);
  return filledValues(entry).length >= leastOf(field);
};

/** Whether photos or other files that the gift needs are missing. */
export const isPersonalizedImageError = (
  gift: ProductDetails | undefined,
  entries: readonly PersonalizedEntry[] = [],
): boolean => optionsOf(gift).some((option) => !isText(option) && !isComplete(option, entries));

export const isPersonalizedTextValid = (
  option: PersonalizedOption,
  entries: readonly PersonalizedEntry[] = [],
): boolean => isComplete(option, entries.filter(isText));

/** Whether a text that the gift needs is missing. */
export const isPersonalizedTextError = (
  gift: ProductDetails | undefined,
  entries: readonly PersonalizedEntry[] = [],
): boolean => optionsOf(gift).some((option) => isText(option) && !isPersonalizedTextValid(option, entries));

/** Whether the first of the fields takes pictures. */
export const checkForImageCount = (options: PersonalizedOption[] | undefined): boolean =>
  asText(options?.[0]?.allowedMediaType).toLowerCase().includes(AppConstant.image);
