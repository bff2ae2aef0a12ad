import { journal } from '@/platform/journal';
import { logError, trackServerError } from './errorLog';

const lastLine = () => journal.of('firebase', 'log').at(-1)?.details ?? [];

beforeEach(() => journal.clear());

test.each([
  ['a record', { url: 'x', JSESSIONID: 'secret', deep: [{ userToken: 'secret', a: 1 }] }],
  ['headers', { headers: { Cookie: 'JSESSIONID=secret', 'x-app': 'android' } }],
  [
    'a form text',
    { params: 'orderId=5&cardNumber=secret&card%5Bnumber%5D=secret&cvv=secret&authCode=secret' },
  ],
  ['an unencoded value with blanks', { params: 'password=secret secret&a=1' }],
  ['an address', { url: 'https://host/check?cardNumber=secret&OTP=secret' }],
  ['a JSON text', { response: { data: '{"vlrAccessToken":"secret","name":"Asha"}' } }],
  ['JSON inside JSON', { data: JSON.stringify({ inner: JSON.stringify({ nameOnCard: 'secret' }) }) }],
  ['JSON inside a form', `id=1&data=${encodeURIComponent('{"expiryYear":"secret"}')}`],
  ['a saved card', { isDomestic_secret: 'Y', body: 'isDomestic_secret=Y&a=1' }],
  ['a sign-in', { serverAuthCode: 'secret' }],
  ['a cookie text', 'a=1; JSESSIONID=secret; b=2'],
  ['an error', new Error('GET https://host/x?uli=secret failed')],
])('no secret of %s reaches the log or an event', (_kind, value) => {
  logError('tag', value);
  trackServerError('server_error', { value });
  expect(journal.entries).toHaveLength(2);
  expect(JSON.stringify(journal.entries)).not.toContain('secret');
});

const cyclic: Record<string, unknown> = { a: 1 };
cyclic.self = cyclic;

test.each([
  ['an error by its kind and message', new TypeError('boom'), 'TypeError: boom'],
  [
    'a record as its JSON',
    { url: 'https://host/a?b=1&c=2', total: 5 },
    '{"url":"https://host/a?b=1&c=2","total":5}',
  ],
  ['a text in quotes', 'no such thing', '"no such thing"'],
  ['nothing as an empty text', undefined, ''],
  ['a cyclic value as an empty text', cyclic, ''],
  ['a value used twice, which is no cycle', [cyclic.a, cyclic.a], '[1,1]'],
  [
    'names that only resemble secret ones',
    { sessions: 3, fatherName: 'R' },
    '{"sessions":3,"fatherName":"R"}',
  ],
])('the log writes %s', (_kind, value, message) => {
  logError('tag', value);
  expect(lastLine()).toEqual(['tag', message]);
});

test('a long text does not hold up the app', () => {
  const form = Array.from({ length: 30_000 }, (_, index) => `field${index}=${index}`).join('&');
  const startedAt = performance.now();
  logError('tag', `${form}&cvv=secret`);
  expect(performance.now() - startedAt).toBeLessThan(2000);
  expect(lastLine()).toEqual(['tag', `"${form}"`]);
});
