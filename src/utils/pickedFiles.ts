import type { PersonalizedEntry, PersonalizedOption, PlacedPhotos } from '@/base/product';
import { asList, asText } from '@/base/records';

const KILOBYTE = 1000;
const GIGABYTE = 2 ** 30;
const BYTES_IN: Record<string, number | undefined> = { KB: KILOBYTE, MB: 1_000_000, GB: GIGABYTE };

/** The smallest and largest size of a file that a gift takes, in bytes. */
export const convertSizeToBytes = (
  smallest = 0,
  largest = Number.POSITIVE_INFINITY,
  smallestUnit = '',
  largestUnit = '',
): [smallest: number, largest: number] => [
  Math.round(smallest * (BYTES_IN[smallestUnit] ?? KILOBYTE)),
  Math.round(largest * (BYTES_IN[largestUnit] ?? GIGABYTE)),
];

/** Whether the file is a photo that can be printed. */
export const isValidImgExtension = (fileName: string): boolean => /\.(jpe?g|png)$/i.test(fileName);

/** What the shopper has entered into a field of the gift: a text, the address of a file, or photos by their places. */
export const setPersonalizedOption = (
  { fieldName = '', label, contentType = 'TEXT' }: PersonalizedOption,
  value: string | PlacedPhotos,
  fileName?: string,
): PersonalizedEntry => ({ fieldName, label, contentType, value: [value], fileName });

/** What a field holds, without what was emptied again. Several photos may stand in a list of their own. */
export const filledValues = (entry: { value: unknown } | undefined): string[] =>
  asList(entry?.value)
    .flat()
    .map(asText)
    .filter((value) => value.trim() !== '');
