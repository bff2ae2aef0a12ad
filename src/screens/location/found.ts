/** What a search for places has come to; nothing before it begins. */
export type Found<Place> = readonly Place[] | 'searching' | 'failed' | undefined;

export const isList = <Place>(found: Found<Place>): found is readonly Place[] => Array.isArray(found);

export const isNothingFound = (found: Found<unknown>): boolean => isList(found) && !found.length;
