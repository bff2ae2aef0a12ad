import { logError } from '@/base/errorLog';
import { readJson } from '@/base/json';
import { asText } from '@/base/records';

/** Decodes a JSON text of the product page; an unreadable one is logged and gives an empty record. */
export const parseJSON = (text: unknown, tag: string): unknown => {
  try {
    return readJson(asText(text));
  } catch (error) {
    logError(`PDP-${tag}`, error);
    return {};
  }
};

/** 1500 as "1.5K" */
export const formatRatingCount = (count: number): number | string =>
  count < 1000 ? count : `${Math.round(count / 100) / 10}K`;
