/*
 * Pins the exact text of addresses and form bodies, since the servers read them literally. Queries
 * and forms are built from plain fields and compared whole, so order and encoding both count;
 * platform addresses are built after a host is set.
 */
import { runValues } from '@/base/runValues';
import { Services } from './services';
import { UrlBuilder } from './urls';

const { getRequestUrl, getPostRequestBody, getTalvo2Url, getTalvo2UrlForVantor, getRequestUrlTalvo2 } =
  UrlBuilder;
const classic = `${Services.domain}v1.3/`;

test.each([
  ['no fields', {}, ''],
  [
    'a path with a slash at its end',
    { urlIdentifier: 'india/roses/', id: 'P1' },
    '?urlIdentifier=india%2Froses&id=P1',
  ],
  ['a path that is no text', { urlIdentifier: 5 }, '?urlIdentifier=5'],
  ['names with brackets', { 'term[0]': true }, '?term%5B0%5D=true'],
  ['nothing in its three forms', { a: undefined, b: null, c: '' }, '?a=undefined&b=null&c='],
  ['a list with a gap', { ids: [1, null, 'x'] }, '?ids=1%2C%2Cx'],
  ['blanks and signs', { a: "a b&c+d=é'(!)" }, "?a=a%20b%26c%2Bd%3D%C3%A9'(!)"],
  ['an emoji cut in half', { card: '🎂🎂'.slice(0, 3) }, '?card=%F0%9F%8E%82%EF%BF%BD'],
])('a query holds %s', (_what, params, query) => {
  // The cut emoji is three UTF-16 units, one whole cake and half of another. `encodeURIComponent`
  // would throw on the half, so it becomes U+FFFD, which is `%EF%BF%BD`.
  expect(getRequestUrl('category', params)).toBe(`${classic}category${query}`);
});

test('a form keeps its names, but for the one that the server knows under another', () => {
  // Only values are encoded here: `term[0]` keeps its brackets, while a query turns them into
  // `%5B0%5D`.
  expect(getPostRequestBody({ isWallet: 'EXT_RPAY', amount: 10.5, 'term[0]': 'a b&c' })).toBe(
    'checkOutPaymentId=EXT_RPAY&amount=10.5&term[0]=a%20b%26c',
  );
});

test('addresses of the content platform follow its host', () => {
  // Has to come before the addresses are built, as the host is read at each call.
  runValues.host = 'https://platform.example';
  expect([
    getTalvo2Url('/home', Services.getServiceName('anything')),
    getTalvo2Url('/cities', Services.getServiceName('harbor')),
    getTalvo2UrlForVantor('/productList'),
    getRequestUrlTalvo2(`${Services.getTalvo2Domain()}/verdict/v1/testimonials`, { page: 0 }),
  ]).toEqual([
    'https://platform.example/lantern/v1/home',
    'https://platform.example/harbor/v1/cities',
    'https://platform.example/vantor/v1/productList',
    'https://platform.example/verdict/v1/testimonials?page=0',
  ]);
});
