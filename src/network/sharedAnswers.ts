import type { ServerResponse } from '@/base/serverResponse';
import { isOperation } from './repeating';
import type { ServerRequest } from './replies';
import { ServiceApi } from './serviceApi';
import { isPlatformUrl } from './urls';

/** Milliseconds after which a request may be lost on its way: who asks for the same then is better off with a new one. */
const TRUST = 5000;

const onTheirWay = new Map<string, Promise<ServerResponse>>();

/** What the shop tells everybody. What belongs to a shopper has to be read anew after each change, and each login. */
const isForEverybody = ({ url, method }: ServerRequest): boolean =>
  method !== 'Post' &&
  (isPlatformUrl(url) ||
    isOperation(url, ServiceApi.getJsonFromContentId, ServiceApi.timeLeftForTodayDelivery));

/** Who asks for what somebody else has just asked for gets the same answer. */
export const shareAnswer = (
  asked: ServerRequest,
  send: (asked: ServerRequest) => Promise<ServerResponse>,
): Promise<ServerResponse> => {
  // Without a network, those who are quiet hear nothing of it.
  if (asked.isQuiet || !isForEverybody(asked)) return send(asked);
  const { url } = asked;
  const known = onTheirWay.get(url);
  if (known) return known;
  const forget = () => {
    clearTimeout(timer);
    if (onTheirWay.get(url) === answer) onTheirWay.delete(url);
  };
  const answer = send(asked).finally(forget);
  const timer = setTimeout(forget, TRUST);
  onTheirWay.set(url, answer);
  return answer;
};
