import { logError, trackServerError } from '@/base/errorLog';
import { asRecord, asText } from '@/base/records';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { ServiceApi } from './serviceApi';
import { Api, storedSession } from './transport';
import { UrlBuilder } from './urls';

const TAG = 'Server Request Helper';

export interface ServerRequest {
  url: string;
  method?: 'Get' | 'Post';
  /** The form of a "Post". */
  body?: string;
  /** Without an alert when there is no network. */
  isQuiet?: boolean;
  /** The session that it is about, if that is not the newest. */
  session?: string;
  /** With its id the server does the work once, however often it is sent. */
  wish?: { id: string };
}

/** The code by which the back end says how it went; 0 when it says nothing. */
export const codeOf = ({ status, statusCode, httpCode }: ServerResponse): number =>
  Number(status || statusCode || httpCode || 0);

/** Whether the back end has done or refused what it was asked. After all other replies the same may come again. */
export const isHeard = (reply: ServerResponse): boolean => {
  const code = codeOf(reply);
  return code !== 0 && !AppConstant.STATUS_ERROR.includes(code);
};

/** The code; a reply that says nothing counts as a server error. */
export const statusOf = ({ url, body }: ServerRequest, response: ServerResponse): number => {
  const status = codeOf(response);
  if (status !== 0) return status;
  logError(TAG, { url, params: body, response });
  return 103;
};

/** Logs a request that could not be helped. */
export const logIssue = async (
  { url, body }: ServerRequest,
  response: ServerResponse,
  status: number,
): Promise<void> => {
  if (!AppConstant.STATUS_ERROR.includes(status)) return;
  const who = AppConstant.AUTH_ERROR.includes(status)
    ? { userLoginId: await Preferences.getItem(Preferences.USER_LOGIN_ID) }
    : {};
  logError(TAG, { url, params: body, response, ...who });
};

/** Tells analytics of a failed try, also of one that the next mends. */
export const reportServerError = async (
  { url, body }: ServerRequest,
  response: ServerResponse,
  count: number,
): Promise<void> =>
  trackServerError('server_error', {
    url,
    params: body,
    response,
    count,
    user_login_id: (await Preferences.getItem(Preferences.USER_LOGIN_ID)) ?? '',
    user_id: (await Preferences.getItem(Preferences.USER_ID)) ?? '',
  });

type SessionChange = 'none' | 'taken' | 'refused';

let lastChange: Promise<unknown> = Promise.resolve();

/**
 * Takes over the session that the back end wants to be addressed with, if `mayReplace` agrees to end the stored one.
 * One reply after the other: of several that bring a first session, the second finds that of the first.
 */
export const keepSession = (
  { JSESSIONID, isCached }: ServerResponse,
  mayReplace: (stored: string) => boolean,
): Promise<SessionChange> => {
  const session = asText(JSESSIONID);
  const take = async (): Promise<SessionChange> => {
    if (!session || (asText(isCached) || 'N') !== 'N') return 'none';
    const stored = await storedSession();
    if (session === stored) return 'none';
    if (!mayReplace(stored)) return 'refused';
    await Preferences.setItem(Preferences.SESSION_TOKEN, session);
    return 'taken';
  };
  const change = lastChange.then(take);
  lastChange = change;
  return change;
};

/** Forgets a session unless a newer one has taken its place. */
export const forgetSession = (session: string): Promise<void> => {
  const change = lastChange.then(async () => {
    if ((await storedSession()) === session) await Preferences.removeItem(Preferences.SESSION_TOKEN);
  });
  lastChange = change;
  return change;
};

const refreshVisitorId = async (): Promise<void> => {
  const reply = await Api.getRequest(UrlBuilder.getUrl(ServiceApi.fvId));
  if (isSuccess(reply) && reply.data)
    Preferences.setItem(Preferences.FVID, asText(asRecord(reply.data).fvId));
};

/** Ends a request beside the pipeline: a session that begins there belongs to another visitor. */
export const handBack = async (
  reply: ServerResponse,
  mayReplace: (stored: string) => boolean = () => true,
): Promise<ServerResponse> => {
  if ((await keepSession(reply, mayReplace)) === 'taken') refreshVisitorId();
  return reply;
};

/** The same for a request that nobody sends again: its failure is logged at once. */
export const handBackLogged = async (
  asked: ServerRequest,
  reply: ServerResponse,
  mayReplace: (stored: string) => boolean,
): Promise<ServerResponse> => {
  await logIssue(asked, reply, statusOf(asked, reply));
  return handBack(reply, mayReplace);
};
