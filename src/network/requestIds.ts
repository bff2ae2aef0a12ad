import { runValues } from '@/base/runValues';
import type { ServerResponse } from '@/base/serverResponse';
import { randomId } from '@/platform/random';
import { addsSomething, needsId, sendsCode } from './repeating';
import { isHeard, type ServerRequest } from './replies';

/** What somebody has asked for by pressing once, or again when no answer came. */
interface Wish {
  text: string;
  id: string;
  /** Milliseconds since 1970. */
  since: number;
}

/** Milliseconds for which a one-time code is good: who asks for one later has no use for the first. */
const CODE_LIFE = 120_000;

const unanswered = new Map<string, Wish>();
let cartMeant = '';

/**
 * For requests that name a gift by its number in the cart, which is another gift in another cart: what `send` asks at once
 * says the same only about this one.
 */
export const aboutCart = <Reply>(cart: string, send: () => Reply): Reply => {
  cartMeant = cart;
  try {
    return send();
  } finally {
    cartMeant = '';
  }
};

const findWish = ({ url, body }: ServerRequest): [key: string, wish: Wish] => {
  const text = [url, body, cartMeant].join(' ');
  // Another gift or address leaves those before it as they are. All else takes the place of the last change of its kind, as
  // "removeDonation" does of "addDonation".
  const key = addsSomething(url)
    ? text
    : (url.split('?', 1)[0] ?? '').replace(/(add|apply|remove)(?=\w+$)/, '');
  const known = unanswered.get(key);
  const now = Date.now();
  const isSame = known?.text === text && !(sendsCode(url) && now - known.since > CODE_LIFE);
  return [key, isSame ? known : { text, id: randomId(), since: now }];
};

/**
 * Gives a request the id by which the server does it once, however often it is sent. Who has got no answer and asks for the
 * same again has the same id, until the server has answered something else: that may have undone it.
 */
export const sendWithId = async (
  asked: ServerRequest,
  send: (asked: ServerRequest) => Promise<ServerResponse>,
): Promise<ServerResponse> => {
  if (!runValues.areRequestIdsKnown || !needsId(asked)) return send(asked);
  const [key, wish] = findWish(asked);
  unanswered.set(key, wish);
  const reply = await send({ ...asked, wish });
  if (isHeard(reply)) unanswered.clear();
  else unanswered.set(key, wish);
  return reply;
};

/** For another session: the server knows an id only from the one that it came with first. */
export const takeNewId = ({ wish }: ServerRequest): void => {
  if (wish) wish.id = randomId();
};
