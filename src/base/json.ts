import { logError } from './errorLog';

/**
 * The one decoder for texts that servers and stored values hold. An empty text, one that is no JSON and anything
 * but a text give the fallback; the last two are logged under the tag.
 */
export const parseJson = (text: unknown, tag = '', fallback: unknown = {}): unknown => {
  if (text === undefined || text === null || text === '') return fallback;
  try {
    if (typeof text !== 'string') throw new TypeError('not a text');
    return JSON.parse(text);
  } catch (error) {
    logError(`VLRUtils-${tag}`, error);
    return fallback;
  }
};
