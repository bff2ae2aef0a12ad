import { parseJson } from '@/base/json';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { ServiceApi, ServiceApiForR2 } from '../serviceApi';
import { UrlBuilder } from '../urls';
import { get, platformDocument, query } from './sending';

/** A content document as a text in `data`: JSON for most ids, HTML for some. */
export const getJsonFromContentId = query<'ctId'>(ServiceApi.getJsonFromContentId);
export const messageTemplate = getJsonFromContentId;

/** A JSON document, decoded; null when it did not come or cannot be read. The latter is logged under the tag. */
export const fetchDocument = async (ctId: string, tag = ctId): Promise<unknown> => {
  const reply = await getJsonFromContentId({ ctId });
  return isSuccess(reply) ? parseJson(reply.data, tag, null) : null;
};

export const fetchHomeData = (): Promise<ServerResponse> => get(UrlBuilder.getHomePageUrl());

/** The resource is always "vlr". */
export const getSystemProperty = query<'resource' | 'name'>(ServiceApi.getSystemProperty);

export const occasion = query<'catalogId'>(ServiceApi.occasionList);
export const getSalutationId = query(ServiceApi.getSalutations);

export const fetchHomePageData = (): Promise<ServerResponse> => platformDocument(`/${ServiceApiForR2.home}`);
/** An information page; "about us" without a path. */
export const fetchInfoPage = (path = ''): Promise<ServerResponse> =>
  platformDocument(path || `/${ServiceApiForR2.infoAboutUs}`);
export const fetchR2StaticDate = platformDocument;
export const fetchSplashConfig = platformDocument;
export const occasionListR2 = (): Promise<ServerResponse> => platformDocument(ServiceApiForR2.occasionlist);
export const relationListR2 = (): Promise<ServerResponse> => platformDocument(ServiceApiForR2.relationlist);
export const occasionTextR2 = (): Promise<ServerResponse> => platformDocument(ServiceApiForR2.occasionText);
export const getVlrWalletsTncData = (): Promise<ServerResponse> =>
  platformDocument(ServiceApiForR2.vlrWalletsTnc);
