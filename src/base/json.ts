import { logError } from './errorLog';

const dropNulls = (value: object): void => {
  for (const [name, held] of Object.entries(value)) {
    if (held === null) delete value[name as keyof typeof value];
    else if (typeof held === 'object') dropNulls(held);
  }
};

/**
 * Decodes what a server has sent. Some write null for what others leave out: it is taken out, so that defaults stand in for
 * both. A list keeps its length; `map` and `filter` pass over the gap.
 */
export const readJson = (text: string): unknown => {
  const value = JSON.parse(text);
  if (typeof value === 'object' && value !== null) dropNulls(value);
  return value;
};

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
