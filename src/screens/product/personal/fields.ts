/*
 * Answers questions about a field from its own data: its kind, how many files it takes, and which
 * types and sizes it allows. The functions keep no state and change nothing, and values from the
 * field go through asNumber or asText before they are used.
 */
import type { PersonalizedOption } from '@/base/product';
import { asNumber, asText } from '@/base/records';
import { convertSizeToBytes } from '@/utils/pickedFiles';

export const isText = ({ contentType }: PersonalizedOption): boolean => contentType === 'TEXT';
export const isPhoto = ({ contentType }: PersonalizedOption): boolean => contentType === 'IMAGE';

/** How many files a field takes. */
export const mostOf = (field: PersonalizedOption): number =>
  isPhoto(field) ? Math.max(1, asNumber(field.maxInputRequired)) : 1;

/** With a star before the name when the gift needs it. */
export const nameOfField = ({ label = '', required }: PersonalizedOption): string =>
  `${required === 'N' ? '' : '*'}${label}`;

/** "mp4" for "video/mp4" */
export const getallowedMediaType = ({ allowedMediaType }: PersonalizedOption): string[] =>
  asText(allowedMediaType)
    .split(',')
    .map((type) => type.slice(type.indexOf('/') + 1).trim())
    .filter(Boolean);

/** "100KB-10MB" */
export const sizesOf = ({
  minSize = 100,
  minUnit = 'KB',
  maxSize = 10,
  maxUnit = 'MB',
}: PersonalizedOption): string => `${minSize}${minUnit}-${maxSize}${maxUnit}`;

/**
 * Both limits are included, so a file of exactly the largest size passes.
 */
export const hasRightSize = (
  { minSize, maxSize, minUnit, maxUnit }: PersonalizedOption,
  size: number,
): boolean => {
  // A limit that is not given stays undefined, so that convertSizeToBytes can tell it from a limit
  // of 0.
  const limits = [minSize, maxSize].map((limit) => (limit === undefined ? undefined : asNumber(limit)));
  const [smallest, largest] = convertSizeToBytes(limits[0], limits[1], minUnit, maxUnit);
  return size >= smallest && size <= largest;
};
