import { logError } from '@/base/errorLog';
import { parseJson } from '@/base/json';
import type { CommonObject } from '@/base/options';
import { asList, asText, isRecord } from '@/base/records';
import { newOption } from './optionLists';

/** The ready-made texts for message cards, each under its occasion. */
export const getOccasionsList = (document: unknown): CommonObject[] => {
  const templates: CommonObject[] = [];
  for (const entry of asList(parseJson(document, 'getOccasionsList', []))) {
    if (!isRecord(entry)) {
      logError('Message_Card_Data_Parse', 'not a template');
      break;
    }
    // The content platform spells the field so.
    templates.push(newOption(entry.occassionType, entry.message));
  }
  return templates;
};

/** Occasions or relations to choose from; both fields are missing when there is no list that can be read. */
interface OccasionChoice {
  /** The label of the chosen option, or the selection asked for when no option has it. */
  selection?: string;
  occasions?: CommonObject[];
}

/** Marks the options that the selection names by value or label. */
export const getDAOccasionsList = (options: unknown, selection: string): OccasionChoice => {
  if (!options) return {};
  if (!Array.isArray(options) || !options.every(isRecord)) {
    logError('getDAOccasionsList', 'not a list of options');
    return {};
  }
  let selected = selection;
  const occasions = options.map(({ value, label }) => {
    const isSelected = value === selected || label === selected;
    if (isSelected) selected = asText(label);
    return newOption(value, label, isSelected);
  });
  return { selection: selected, occasions };
};
