import { parseJson } from '@/base/json';
import { asRecords, asText } from '@/base/records';
import { Preferences } from '@/config/preferences';
import type { SearchHistoryEntry } from './searchState';

const LONGEST_HISTORY = 5;

const getRecentlySearchedText = async (): Promise<SearchHistoryEntry[]> => {
  const stored = await Preferences.getItem(Preferences.SEARCH_HISTORY);
  return asRecords(parseJson(stored, Preferences.SEARCH_HISTORY, []))
    .map(({ text, isFromVoice }) => ({ text: asText(text), isFromVoice: isFromVoice === true }))
    .filter(({ text }) => text !== '');
};

let lastChange: Promise<unknown> = Promise.resolve();

/** One change after the other: two at once would start from the same list, and one of them would be lost. */
const change = (
  renew: (history: SearchHistoryEntry[]) => SearchHistoryEntry[],
): Promise<SearchHistoryEntry[]> => {
  const changed = lastChange.then(async () => {
    const history = await getRecentlySearchedText();
    const renewed = renew(history);
    // A history that could not be read is not to be emptied.
    if (history.length || renewed.length)
      await Preferences.setItem(Preferences.SEARCH_HISTORY, JSON.stringify(renewed));
    return renewed;
  });
  lastChange = changed;
  return changed;
};

const without = (history: SearchHistoryEntry[], text: string) =>
  history.filter((entry) => entry.text !== text);

/** What was searched on this phone, the last search first. */
export const SearchUtils = {
  getRecentlySearchedText,

  saveSearchedText: (text: string, isFromVoice: boolean) =>
    change((history) => [{ text, isFromVoice }, ...without(history, text)].slice(0, LONGEST_HISTORY)),

  /** Gives the searches that remain. */
  removeSearchString: ({ text }: SearchHistoryEntry) => change((history) => without(history, text)),
};
