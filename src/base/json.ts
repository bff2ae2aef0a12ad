import { logError } from './errorLog';
import { isRecord, type LooseRecord } from './records';

const withoutNulls = (value: unknown): unknown => {
  if (typeof value !== 'object' || value === null) return value;
  const kept = (
    Array.isArray(value) && value.some(isRecord) ? value.filter((entry) => entry !== null) : value
  ) as LooseRecord;
  for (const [name, held] of Object.entries(kept)) {
    if (held === null) delete kept[name];
    else kept[name] = withoutNulls(held);
  }
  return kept;
};

/**
 * Decodes what a server has sent. Some write null for what others leave out: it is taken out, so that defaults stand in for
 * both. Lists of records close the gap; in others, such as lists of texts, each entry keeps its place.
 */
export const readJson = (text: string): unknown => withoutNulls(JSON.parse(text));

/**
 * The one decoder for texts that servers and stored values hold. An empty text, one that is no JSON and anything
 * but a text give the fallback; the last two are logged under the tag.
 */
export const parseJson = (text: unknown, tag = '', fallback: unknown = {}): unknown => {
  if (text === undefined || text === null || text === '') return fallback;
  try {
    if (typeof text !== 'string') throw new TypeError('not a text');
    return readJson(text);
  } catch (error) {
    logError(`VLRUtils-${tag}`, error);
    return fallback;
  }
};
