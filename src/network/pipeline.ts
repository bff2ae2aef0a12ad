import { getCurrentRoute } from '@/base/navigation';
import { asNumber, asRecord } from '@/base/records';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { String } from '@/config/texts';
import { showAlert } from '@/platform/alert';
import { isConnected } from '@/platform/reachability';
import { askFresh } from './freshAnswers';
import { isLoggedInAgain, logInAgain, logOut, noteLogin, noteLoginEnd } from './relogin';
import { addsToCart, isHarmless, isOperation, logsIn, makesOrder, mayBeDone } from './repeating';
import {
  handBack,
  handBackLogged,
  keepSession,
  logIssue,
  reportServerError,
  type ServerRequest,
  statusOf,
} from './replies';
import { sendWithId, takeNewId } from './requestIds';
import { ServiceApi } from './serviceApi';
import { shareAnswer } from './sharedAnswers';
import { Api, OFFLINE, storedSession, TIMED_OUT } from './transport';
import { isPlatformUrl, UrlBuilder } from './urls';

/** How often a request is sent again, for whatever reason. */
const MOST_RESENDS = 3;

let isAlertOpen = false;
let isQuiet = false;

/**
 * For whoever waits for the network and says so on the page: what `send` asks at once, as all operations of the classic
 * back end do, shows no alert.
 */
export const quietly = <Reply>(send: () => Reply): Reply => {
  isQuiet = true;
  try {
    return send();
  } finally {
    isQuiet = false;
  }
};

/** Tells the shopper when there is no network, in one alert for all requests. The start of the app has its own view. */
const checkNetwork = async (asked?: ServerRequest): Promise<boolean> => {
  if (await isConnected()) return true;
  if (!isAlertOpen && !asked?.isQuiet && getCurrentRoute()?.name !== 'Splash') {
    isAlertOpen = true;
    showAlert(String.no_internet, '', [
      {
        text: 'OK',
        onPress: () => {
          isAlertOpen = false;
        },
      },
    ]);
  }
  return false;
};

/** Sends once. A session that the reply brings may replace the one that went along, but none that came since. */
const send = async ({ url, method, body = '', wish, ...about }: ServerRequest) => {
  const session = about.session ?? (await storedSession());
  const reply = await (method === 'Post'
    ? Api.postRequest(url, body, session, wish?.id)
    : Api.getRequest(url, session, wish?.id));
  return { reply, mayReplace: (stored: string) => stored === session };
};

/** The back end empties the cart when it makes an order, also when its reply then fails. */
const hasCartItems = async (): Promise<boolean> => {
  const asked = { url: UrlBuilder.getUrl(ServiceApi.cartItemCount) };
  const { reply, mayReplace } = await send(asked);
  await handBackLogged(asked, reply, mayReplace);
  return isSuccess(reply) && asNumber(asRecord(reply.data).carttotalquantity) > 0;
};

const isLoggedIn = async (): Promise<boolean> => (await Preferences.getItem(Preferences.IS_LOGIN)) === 'true';

/** Stands in for the answer about a session that nobody will use. */
const IN_VAIN: ServerResponse = { error: 'the session is over' };
const LOGGED_IN_ALREADY: ServerResponse = { status: 409, errorMessage: 'You have logged in already.' };

type Verdict = 'final' | 'server error' | 'lost login';

const judge = async (asked: ServerRequest, reply: ServerResponse, status: number): Promise<Verdict> => {
  if (AppConstant.SERVER_ERROR.includes(status)) return 'server error';
  const isLoginLost = AppConstant.AUTH_ERROR.includes(status) || reply.isLoggedIn === false;
  if (!isLoginLost || mayBeDone(asked, reply) || isOperation(asked.url, ServiceApi.logout)) return 'final';
  return (await isLoggedIn()) ? 'lost login' : 'final';
};

const request = async (
  asked: ServerRequest,
  resends = 0,
  hasLoginEnded = noteLoginEnd(),
): Promise<ServerResponse> => {
  if (!(await checkNetwork(asked))) return OFFLINE;
  const { url } = asked;
  const getLoginBack = noteLogin();
  const { reply, mayReplace } = await send(asked);
  if (isPlatformUrl(url)) return reply;
  // After the login in which it was asked for, a change would be made for the next shopper.
  const maySendAgain = () => resends < MOST_RESENDS && (isHarmless(asked) || !hasLoginEnded());
  const sendAgain = () => request(asked, resends + 1, hasLoginEnded);

  const change = await keepSession(reply, mayReplace);
  const status = statusOf(asked, reply);
  // The gift lies in the cart of a session that nobody will use.
  const isAddedInVain = change === 'refused' && status === 200 && addsToCart(url);
  if (isAddedInVain) {
    takeNewId(asked);
    return maySendAgain() ? sendAgain() : IN_VAIN;
  }

  // Another login was quicker. This one would show its shopper over the session of that one.
  if (change === 'refused' && logsIn(url) && (await isLoggedIn())) return LOGGED_IN_ALREADY;

  const verdict = await judge(asked, reply, status);
  if (verdict === 'final') return reply;

  await reportServerError(asked, reply, resends);
  if (verdict === 'server error' && makesOrder(url) && !(await hasCartItems()))
    return { ...reply, orderCreated: true };
  if (!maySendAgain() || reply === TIMED_OUT || mayBeDone(asked, reply)) {
    await logIssue(asked, reply, status);
    return reply;
  }
  if (verdict === 'lost login') {
    if (!(await getLoginBack())) return reply;
    takeNewId(asked);
  }
  return sendAgain();
};

/** Every request to the shop's servers. Each gives a reply, never an error; only `status` 200 means success. */
export const ServerRequestHelper = {
  getRequest: (url: string, method?: ServerRequest['method'], body?: string): Promise<ServerResponse> =>
    isOperation(url, ServiceApi.logout)
      ? logOut((session) => request({ url, method, body, session }))
      : shareAnswer({ url, method, body, isQuiet }, (asked) =>
          askFresh(asked, () => sendWithId(asked, request)),
        ),

  /** Logs in with the stored access token, trying as often as a request would. */
  loginByAccessToken: async (resends = 0): Promise<ServerResponse> => {
    const reply = await logInAgain();
    return isLoggedInAgain(reply) || resends >= MOST_RESENDS
      ? reply
      : ServerRequestHelper.loginByAccessToken(resends + 1);
  },

  loginWithPassword: async (
    url: string,
    fields: Record<string, string>,
    resends = 0,
  ): Promise<ServerResponse> => {
    if (!(await checkNetwork())) return OFFLINE;
    const reply = await Api.getLoginRequest(url, fields);
    const hasFailed = AppConstant.SERVER_ERROR.includes(statusOf({ url }, reply)) && reply !== TIMED_OUT;
    return hasFailed && resends < MOST_RESENDS
      ? ServerRequestHelper.loginWithPassword(url, fields, resends + 1)
      : handBack(reply);
  },

  getAddressRequest: Api.getAddressRequest,
};
