import type { ServerResponse } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { ServerRequestHelper } from '../pipeline';
import { findPlatform } from '../platformHost';
import { Services } from '../services';
import { type RequestParams, UrlBuilder } from '../urls';

/** The fields that an operation reads, by their names on the wire. */
type Fields<Name extends string> = Partial<Record<Name, unknown>>;
type Operation<Name extends string> = (fields?: Fields<Name>) => Promise<ServerResponse>;

/** Asks a finished address. */
export const get = (url: string): Promise<ServerResponse> => ServerRequestHelper.getRequest(url, 'Get');

/** An operation of the classic back end that takes its fields in a query. */
export const query =
  <Name extends string = never>(operation: string): Operation<Name> =>
  (fields) =>
    get(UrlBuilder.getRequestUrl(operation, fields));

/** Posts a form text that stands already. */
export const postText = (operation: string, body: string): Promise<ServerResponse> =>
  ServerRequestHelper.getRequest(UrlBuilder.getUrl(operation), 'Post', body);

/** An operation of the classic back end that takes its fields in a form. */
export const form =
  <Name extends string = never>(operation: string): Operation<Name> =>
  (fields) =>
    postText(operation, UrlBuilder.getPostRequestBody(fields));

/** Asks the content platform. Where it is may have to be found out first, also after that has failed before. */
const getFromPlatform = async (address: () => string): Promise<ServerResponse> => {
  if (!Services.getTalvo2Domain()) await findPlatform();
  return get(address());
};

/** A document of the content platform; the word names the service that keeps it. */
export const platformDocument = (path: string, word: string = AppConstant.LANTERN): Promise<ServerResponse> =>
  getFromPlatform(() => UrlBuilder.getTalvo2Url(path, Services.getServiceName(word)));

/** Asks the search service. The path may carry a query that stands already. */
export const search = (path: string, fields?: RequestParams): Promise<ServerResponse> =>
  getFromPlatform(() => UrlBuilder.getRequestUrlTalvo2(UrlBuilder.getTalvo2UrlForVantor(path), fields));

/** An operation of the reviews service. */
export const reviews =
  <Name extends string>(path: string): Operation<Name> =>
  (fields) =>
    getFromPlatform(() => UrlBuilder.getRequestUrlTalvo2(`${Services.getTalvo2Domain()}/${path}`, fields));
