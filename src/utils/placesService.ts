import { logError } from '@/base/errorLog';
import { readJson } from '@/base/json';
import { randomBetween } from '@/base/randomBetween';
import { asList, asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { fetchDocument } from '@/network/operations/content';
import { ServiceApi } from '@/network/serviceApi';
import { Api } from '@/network/transport';
import { fetchWithin } from '@/platform/fetchWithin';
import { choosePlace, type FoundPlace } from '@/platform/placeSearch';
import { perSystem, system } from '@/platform/system';

export interface PlaceSuggestion extends LooseRecord {
  placePrediction?: { placeId?: string; text?: { text?: string } };
}

/** A part of a place's address; the first of its types says which: "locality", "postal_code" and others. */
export interface AddressComponent {
  longText?: string;
  name?: string;
  types?: string[];
}

export interface PlaceDetails extends LooseRecord {
  location?: { latitude: number; longitude: number };
  /** The first one says what the place is. */
  types?: string[];
  addressComponents?: AddressComponent[];
  // Of a place that was chosen in the place search
  placeID?: string;
  name?: string;
  address?: string;
}

const ALL_FIELDS = 'addressComponents,location,types';

/** The key for the suggestions and places that the app's own fields ask for. */
const fieldsKey = perSystem({
  android: AppConstant.GOOGLE_PLACE_API_KEY_ANDROID,
  ios: AppConstant.IOS_GOOGLE_PLACE_API_KEY,
});

const buildKey = perSystem({
  android: AppConstant.ANDROID_GOOGLE_PLACE_API_KEY,
  ios: AppConstant.IOS_GOOGLE_PLACE_API_KEY,
});

/** The key for the place search. */
let searchKey: string = buildKey;

/** Nothing when the service fails, which is logged under the tag. */
const ask = async (
  tag: string,
  url: string,
  key: string,
  request: { method?: 'POST'; body?: string; headers?: Record<string, string> },
): Promise<LooseRecord | undefined> => {
  const headers = { 'Content-Type': 'application/json', 'X-Goog-Api-Key': key, ...request.headers };
  try {
    return await fetchWithin(Api.timeout, url, { ...request, headers }, async (response) => {
      if (!response.ok) throw new Error(`the places service answers ${response.status}`);
      return asRecord(readJson(await response.text()));
    });
  } catch (error) {
    logError(tag, error);
    return undefined;
  }
};

const suggest = async (input: string, key: string): Promise<PlaceSuggestion[] | undefined> => {
  const body = JSON.stringify({ input, includedRegionCodes: ['in'] });
  const reply = await ask('getAutocompletePredictions', ServiceApi.googlePlaceAutoComplete, key, {
    method: 'POST',
    body,
  });
  return reply && asRecords(reply.suggestions);
};

const lookUp = async (id: string, fields: string, key: string): Promise<PlaceDetails> => {
  const url = ServiceApi.placeApiUrl + encodeURIComponent(id);
  return (await ask('lookUpPlaceByID', url, key, { headers: { 'X-Goog-FieldMask': fields } })) ?? {};
};

/** Places in India for what was typed; nothing when the service fails. */
export const suggestPlaces = (text: string): Promise<PlaceSuggestion[] | undefined> =>
  suggest(text, fieldsKey);

/** The same for a field that does well without: none when the service fails. */
export const getAutocompletePredictions = async (text: string): Promise<PlaceSuggestion[]> =>
  (await suggestPlaces(text)) ?? [];

/** A place's position, and its address as well when all is asked for. */
export const lookUpPlaceByID = async (
  placeId: string | undefined,
  isAllWanted = false,
): Promise<PlaceDetails | undefined> =>
  placeId ? lookUp(placeId, isAllWanted ? ALL_FIELDS : 'location', fieldsKey) : undefined;

const findPlaces = async (words: string): Promise<FoundPlace[] | undefined> =>
  (await suggest(words, searchKey))?.map(({ placePrediction }) => ({
    id: asText(placePrediction?.placeId),
    text: asText(placePrediction?.text?.text),
  }));

const describePlace = async ({ id, text }: FoundPlace): Promise<PlaceDetails | null> => {
  const place = await lookUp(id, ALL_FIELDS, searchKey);
  const [name] = text.split(',', 1);
  return place.location ? { ...place, placeID: id, name, address: text } : null;
};

/** The place that the shopper chooses in the place search; null without one. */
export const openSearchModal = (): Promise<PlaceDetails | null> => choosePlace(findPlaces, describePlace);

/** A whole number from 0 to the last index. */
export const getRandomIdexForGooglePlaces = (lastIndex: number): number => randomBetween(0, lastIndex);

/** Takes the key for the place search from the shop's documents; one of the spare keys when there are any. */
export const initialiseGoogleApiKey = async (): Promise<void> => {
  const keys = asRecord(await fetchDocument(AppConstant.GOOGLE_PLACE_KEY, 'initialiseGoogleApiKey'));
  const spares = asList(keys[`${system}_more_key`]);
  const spare = spares[getRandomIdexForGooglePlaces(spares.length - 1)];
  searchKey = asText(spare) || asText(keys[`${system}_place_key`]) || buildKey;
};
