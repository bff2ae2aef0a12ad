/*
 * Counts calls of `send` to show when an answer is shared: two askers of one public document get
 * the same reply while it travels, whereas each reading of the cart goes out by itself.
 */
import type { ServerResponse } from '@/base/serverResponse';
import { ServiceApi } from './serviceApi';
import { shareAnswer } from './sharedAnswers';
import { UrlBuilder } from './urls';

const document = UrlBuilder.getRequestUrl(ServiceApi.getJsonFromContentId, { ctId: 'APP_FEATURE_CONTROL' });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('who asks for a document that is on its way gets that one, unless it may be lost', async () => {
  let arrive = (_reply: ServerResponse): void => undefined;
  const send = jest.fn(() => new Promise<ServerResponse>((resolve) => (arrive = resolve)));
  const ask = () => shareAnswer({ url: document }, send);
  const answers = [ask(), ask()];
  expect(send).toHaveBeenCalledTimes(1);
  arrive({ status: 200 });
  expect(await Promise.all(answers)).toEqual([{ status: 200 }, { status: 200 }]);

  // The first answer has come and its entry is gone, so this sends anew. Nothing resolves the
  // second promise; only the 5000 ms timer can drop it, and 6000 ms go past that.
  ask();
  expect(send).toHaveBeenCalledTimes(2);
  jest.advanceTimersByTime(6000);
  ask();
  expect(send).toHaveBeenCalledTimes(3);
});

test('what belongs to the shopper is read anew each time', () => {
  const send = jest.fn(async () => ({}));
  for (const url of Array(2).fill(UrlBuilder.getUrl(ServiceApi.viewCart))) shareAnswer({ url }, send);
  expect(send).toHaveBeenCalledTimes(2);
});
