/*
 * Checks where a payment page may go: whether `mayPaymentLoad` lets the address load, and which
 * link it hands to the phone instead. Alerts and links are mocked, so no app opens.
 */
import { showAlert } from './alert';
import { mayPaymentLoad } from './paymentLinks';

const mockOpen = jest.fn(async (_link: string): Promise<void> => undefined);
jest.mock('./alert', () => ({ showAlert: jest.fn() }));
jest.mock('./links', () => ({
  canOpenOutside: async () => true,
  // Jest lifts `jest.mock` above the declaration of `mockOpen`, so the arrow reads it only when
  // called.
  openOutside: (link: string) => mockOpen(link),
}));

/**
 * `mayPaymentLoad` does not wait for what it opens; this lets the pending promises finish first.
 */
const settle = () => new Promise(setImmediate);
// Forgets the calls but keeps what `mockOpen` does.
beforeEach(() => jest.clearAllMocks());

test.each([
  ['https://bank.example/otp', 'loads'],
  ['about:blank', 'loads'],
  ['upi://pay?pa=shop@bank', 'upi://pay?pa=shop@bank'],
  ['PhonePe://pay?tr=1', 'PhonePe://pay?tr=1'],
  ['tel:+9180', 'tel:+9180'],
  ['mailto:care@bank.example', 'mailto:care@bank.example'],
  ['market://details?id=evil', ''],
  ['intent://pay?pa=a%23b#Intent;scheme=upi;package=com.bank;S.x=1;end', 'upi://pay?pa=a%23b'],
  ['intent://upi/pay#Intent;action=VIEW;component=com.bank/.Admin;scheme=tez;end', 'tez://upi/pay'],
  ['intent://pay#Intent;scheme=file;end', ''],
  ['intent://pay#Intent;scheme=https;end', ''],
  ['intent://1234#Intent;scheme=tel;end', ''],
  ['intent://pay#Intent;package=com.bank;end', ''],
])('a payment page goes to %s', async (url, outcome) => {
  const isLoaded = mayPaymentLoad({ url });
  await settle();
  // Without calls `join` gives "", so "loads" expects true and no link, and an empty outcome
  // expects false and no link.
  expect([isLoaded, mockOpen.mock.calls.join()]).toEqual([outcome === 'loads', outcome.replace('loads', '')]);
});

test('the shopper reads why no app has opened', async () => {
  mockOpen.mockRejectedValueOnce(new Error('no such app'));
  expect(mayPaymentLoad({ url: 'gpay://upi/pay' })).toBe(false);
  await settle();
  expect(showAlert).toHaveBeenCalledTimes(1);
});
