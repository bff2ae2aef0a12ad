import type { PersonalizedEntry, PersonalizedOption, ProductDetails } from '@/base/product';
import { asList, asText } from '@/base/records';
import { AppConstant } from '@/config/constants';

/** What fits on a gift whose server names no length. */
const USUAL_TEXT_LENGTH = 25;

const optionsOf = (gift: ProductDetails | undefined): PersonalizedOption[] =>
  gift?.personalizedInfo?.personalizedOptions ?? [];

const isText = (field: PersonalizedOption | PersonalizedEntry): boolean => field.contentType === 'TEXT';

/** Whether a value holds more than blanks. Emptied fields are kept as lists of empty texts. */
const isFilled = (value: unknown): boolean => asList(value).some(isFilled) || asText(value).trim() !== '';

const hasEntry = ({ fieldName }: PersonalizedOption, entries: PersonalizedEntry[]): boolean =>
  entries.some((entry) => entry.fieldName === fieldName && isFilled(entry.value));

/** Whether photos or other files that the gift needs are missing. */
export const isPersonalizedImageError = (
  gift: ProductDetails | undefined,
  entries: PersonalizedEntry[] = [],
  /** What was uploaded for a gift with a single photo. */
  photo: unknown = '',
  areOtherDetailsDone = false,
  isUploadDone = false,
): boolean => {
  const options = optionsOf(gift);
  // So many fields are filled in on pages of their own, which say when they are done.
  if (options.length > 2) return !(areOtherDetailsDone && isUploadDone);
  if (options.length === 2)
    return options.some((option) => !isText(option) && option.required === 'Y' && !hasEntry(option, entries));
  const [option] = options;
  if (!option || isText(option)) return false;
  return (option.maxInputRequired ?? 1) > 1 ? !isUploadDone : !isFilled(photo);
};

export const isPersonalizedTextValid = (
  option: PersonalizedOption,
  entries: PersonalizedEntry[] = [],
): boolean =>
  option.required === 'N' || (option.required === 'Y' && hasEntry(option, entries.filter(isText)));

/** Whether a text that the gift needs is missing. */
export const isPersonalizedTextError = (
  gift: ProductDetails | undefined,
  entries: PersonalizedEntry[] = [],
): boolean => optionsOf(gift).some((option) => isText(option) && !isPersonalizedTextValid(option, entries));

export const getMaxTextLength = (gift: ProductDetails | undefined): number =>
  gift?.personalizedDetails?.maxTextLength || USUAL_TEXT_LENGTH;

/** Whether the first of the fields takes pictures. */
export const checkForImageCount = (options: PersonalizedOption[] | undefined): boolean =>
  asText(options?.[0]?.allowedMediaType).toLowerCase().includes(AppConstant.image);
