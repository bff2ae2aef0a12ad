import { logError } from '@/base/errorLog';
import { readJson } from '@/base/json';
import type { LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import type { ServerResponse } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { fetchWithin, TOO_LATE } from '@/platform/fetchWithin';
import { type Download, downloadFile, identityHeaders } from '@/platform/http';
import { monitoring } from '@/platform/monitoring';
import { system } from '@/platform/system';
import { ServiceApi } from './serviceApi';
import { Services } from './services';
import { isPlatformUrl } from './urls';

type Headers = Readonly<Record<string, string>>;

const JSON_HEADERS: Headers = {
  Accept: 'application/json',
  'Content-Type': 'application/json',
  'x-app': system,
};
const PLATFORM_HEADERS: Headers = { ...JSON_HEADERS, 'Accept-Language': 'en' };
const FORM_HEADERS: Headers = {
  accept: 'application/json',
  'Content-Type': 'application/x-www-form-urlencoded',
  'x-app': system,
};
const LOGIN_HEADERS: Headers = {
  Accept: 'application/json',
  'Content-Type': 'application/json',
  'Accept-Language': 'en-US,en;q=0.5',
};

/** Names a request to the classic back end, whose answers have it, too, when it knows what that is for. */
const ID_HEADER = 'idempotency-key';

/** Stands in for a reply when there is no network, and nothing was sent. */
export const OFFLINE: ServerResponse = Object.freeze({});

/** Stands in for the reply of a server that did not answer in time, and may yet have done what it was asked. */
export const TIMED_OUT: ServerResponse = Object.freeze({ error: TOO_LATE.message });

const readReply = (text: string): ServerResponse => {
  let reply: unknown;
  try {
    reply = readJson(text);
  } catch {
    // The parser's own message would quote the reply.
  }
  if (typeof reply !== 'object' || reply === null) throw new SyntaxError('the reply is no JSON');
  return reply as ServerResponse;
};

/** Sends once and reads the reply. What goes wrong is logged and gives a reply without a status. */
const exchange = async (
  url: string,
  request: { method: 'GET' | 'POST'; headers: Headers; body?: string },
): Promise<ServerResponse> => {
  try {
    if (url.startsWith('/')) throw new TypeError('the host is not known yet');
    monitoring.requestSent(url, request.body ?? '');
    // The session travels in a header of ours: cookies that the system has kept would contradict it.
    const read = (response: Response) => {
      if (url.startsWith(Services.domain) && response.headers.has(ID_HEADER))
        runValues.areRequestIdsKnown = true;
      return response.text();
    };
    return readReply(await fetchWithin(Api.timeout, url, request, read));
  } catch (error) {
    const reply = error === TOO_LATE ? TIMED_OUT : { error: `${error}` };
    logError('API_RESPONSE_ISSUE', { url, ...request, ...reply });
    return reply;
  }
};

export const storedSession = async (): Promise<string> =>
  (await Preferences.getItem(Preferences.SESSION_TOKEN)) ?? '';

/** Read for every send, so that each carries the newest session, unless the sender has just read it. */
const getSessionToken = async (given?: string, id?: string): Promise<Headers> => {
  const [session, userAgent] = await Promise.all([
    given ?? storedSession(),
    Preferences.getItem(Preferences.USER_AGENT),
  ]);
  return { ...identityHeaders(`JSESSIONID=${session}`, userAgent ?? ''), ...(id && { [ID_HEADER]: id }) };
};

/** The one way to the shop's own servers. Nothing here throws or sends again. */
export const Api = {
  /** Milliseconds that a server may take. */
  timeout: 30_000,

  getRequest: async (url: string, session?: string, id?: string): Promise<ServerResponse> => {
    const headers = isPlatformUrl(url) ? PLATFORM_HEADERS : JSON_HEADERS;
    return exchange(url, {
      method: 'GET',
      headers: { ...headers, 'Cache-Control': 'no-cache', ...(await getSessionToken(session, id)) },
    });
  },

  postRequest: async (url: string, body: string, session?: string, id?: string): Promise<ServerResponse> =>
    exchange(url, {
      method: 'POST',
      headers: { ...FORM_HEADERS, ...(await getSessionToken(session, id)) },
      body,
    }),

  /** The server reads the login fields from the headers. */
  getLoginRequest: async (url: string, fields: Record<string, string>): Promise<ServerResponse> =>
    exchange(url, { method: 'POST', headers: { ...LOGIN_HEADERS, ...fields, ...(await getSessionToken()) } }),

  /** Asks the address service of another company, which must not learn the session. */
  getAddressRequest: (url: string, AuthenticationKey: string): Promise<ServerResponse> =>
    exchange(url, { method: 'GET', headers: { ...JSON_HEADERS, AuthenticationKey } }),

  /** Stores an invoice in a file, however long that takes. */
  requestServerForInvoice: async (url: string, path: string): Promise<Download | ServerResponse> => {
    try {
      return await downloadFile(url, await getSessionToken(), path);
    } catch (error) {
      logError(AppConstant.DOWNLOAD_INVOICE_ERROR, error);
      return { error: `${error}` };
    }
  },

  /** Tells the engagement service about a shopper or an order; its reply is of no use to anybody. */
  CTApiCall: async (record: LooseRecord): Promise<void> => {
    try {
      await fetch(ServiceApi.userRegistrationForCTURL, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        credentials: 'omit',
        body: JSON.stringify(record),
      });
    } catch (error) {
      logError('CTApiCall', error);
    }
  },
};
