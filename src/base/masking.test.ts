/*
 * Checks that log lines and reported events hold no secrets, and no personal fields of a request,
 * while harmless fields stay. Each test hands a value to the logging calls, then reads the journal
 * in which they end up. Forbidden values contain the word "secret", so one search finds a leak at
 * any depth.
 */
import { journal } from '@/platform/journal';
import { logError, trackServerError } from './errorLog';

const lastLine = () => journal.of('firebase', 'log').at(-1)?.details ?? [];

// The tests share one journal: entries of an earlier row would upset the count of two below.
beforeEach(() => journal.clear());

// "card%5Bnumber%5D" matches only once it is decoded to "card[number]". In "isDomestic_secret" the
// name itself holds the token, so name and value must both go.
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
  // Without this count the next check would also pass on an empty journal.
  expect(journal.entries).toHaveLength(2);
  expect(JSON.stringify(journal.entries)).not.toContain('secret');
});

test('a failed request is reported without the persons in it', () => {
  const url = 'https://host/storeAddressDetails';
  // The gift's number is cut off before the lookup: "address_line_1_0" counts as "address_line_1"
  // and goes, "city_0" as "city" and stays. After the unencoded blank in "secret secret", dropping
  // goes on until the next "&".
  const form = 'rname_0=secret secret&rTel_0=secret&address_line_1_0=secret%2C+1&city_0=Pune';
  const saved = { contactMechId: '7', toName: 'secret', address1: 'secret', postalCode: '411001' };
  trackServerError('server_error', {
    url,
    params: form,
    response: { status: 400, data: { list: [saved], text: JSON.stringify({ phone: 'secret' }) } },
    user_login_id: 'asha@example.com',
  });
  logError('a request', { url, params: form });
  expect(journal.of('firebase', 'logEvent').at(-1)?.details).toEqual([
    'server_error',
    {
      url,
      params: 'city_0=Pune',
      response: {
        status: 400,
        data: { list: [{ contactMechId: '7', postalCode: '411001' }], text: '{}' },
      },
      user_login_id: 'asha@example.com',
    },
  ]);
  expect(lastLine()[1]).toBe(JSON.stringify({ url, params: 'city_0=Pune' }));
  // "un" goes, and "page=2" moves up to the "?" without the "&" that stood before it.
  logError('a lost answer', { url: `${url}?un=secret&page=2`, method: 'POST', body: form });
  expect(lastLine()[1]).toBe(JSON.stringify({ url: `${url}?page=2`, method: 'POST', body: 'city_0=Pune' }));
  logError('a page', { address: '/gifts' });
  expect(lastLine()[1]).toBe('{"address":"/gifts"}');
});

// The third entry is what must be left. A "name" goes only beside "relation" or "commMsg", so the
// gift's name in the last row stays. JSON in a form comes back encoded, even where it was sent
// plain, as in "var1".
test.each([
  [
    'a reminder',
    'occasion=Birthday&name=secret secret&relation=Sister&note=secret',
    'occasion=Birthday&relation=Sister',
  ],
  [
    'a question',
    'phone=secret&name=secret&incidenceType=REFUND&commMsg=secret&attachments=secret',
    'incidenceType=REFUND',
  ],
  ['an opinion', 'userName=secret&emailId=secret&phoneNo=secret&comment=secret&deviceOS=ios', 'deviceOS=ios'],
  [
    'a text on a cake',
    'attrName=itemMessage&attrValue=secret&cakeMsg_0=secret&itemMessage=secret',
    'attrName=itemMessage',
  ],
  [
    'a text or photo on a gift',
    'personalizedOptions=%5B%22secret%22%5D&personalizedText_0=secret&price=5',
    'price=5',
  ],
  [
    'an order’s change',
    `data=${encodeURIComponent('{"id":1,"a":{"cakeMessage":"secret"}}')}`,
    `data=${encodeURIComponent('{"id":1,"a":{}}')}`,
  ],
  ['a UPI id', 'upiId=secret&vpa=secret&pg=UPI', 'pg=UPI'],
  [
    'a payer',
    'var1={"mobile_number":"secret","first_name":"secret","amount":"5"}',
    `var1=${encodeURIComponent('{"amount":"5"}')}`,
  ],
  ['a gift, whose name stays', 'name=Red+Roses&productId=5', 'name=Red+Roses&productId=5'],
])('a report of %s tells nothing of people', (_what, body, reported) => {
  // The fields go in both as a form and as a record, which are masked in different ways.
  logError('a request', { body, response: { list: [Object.fromEntries(new URLSearchParams(body))] } });
  expect(lastLine()[1]).not.toContain('secret');
  // Without its outer braces the expected JSON can be found inside the longer line.
  expect(lastLine()[1]).toContain(JSON.stringify({ body: reported }).slice(1, -1));
});

const cyclic: Record<string, unknown> = { a: 1 };
// Masking gives up on such a value as a whole, hence the empty text expected below.
cyclic.self = cyclic;

// Short secret names must match in full: "fatherName" merely begins with "fat".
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

// Masking runs inside the logging call, so a pattern that rescans a long text again and again
// would block the caller.
test.each([
  ['many fields', Array.from({ length: 30_000 }, (_, index) => `field${index}=${index}`).join('&')],
  ['one long value', `photo=${'a'.repeat(100_000)}`],
])('a text with %s does not hold up the app', (_what, form) => {
  const startedAt = performance.now();
  logError('tag', `${form}&cvv=secret`);
  expect(performance.now() - startedAt).toBeLessThan(2000);
  expect(lastLine()).toEqual(['tag', `"${form}"`]);
});
