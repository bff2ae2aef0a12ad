/*
 * Checks how PaymentWVModel ends: the opener is told once, and a gateway's page is left before
 * that, while a UPI wait is not left at all. Alerts and the UPI app are mocked, and the shop's
 * polling replies are queued through answer. Each test opens its own model and reads the order of
 * events from what open returns.
 */
import { waitFor } from '@testing-library/react-native';
import type { PaymentWVParams } from '@/base/routes/payment';
import { toastLayer } from '@/components/toasts/toasts';
import { FeatureControl } from '@/config/featureControl';
import { type AlertButton, showAlert } from '@/platform/alert';
import { payInUpiApp } from '@/platform/upiApps';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { PaymentWVModel } from './paymentWVModel';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/upiApps', () => ({ payInUpiApp: jest.fn() }));

const shop = testShop();
const openApp = payInUpiApp as jest.Mock;

beforeEach(() => {
  jest.clearAllMocks();
  // clearAllMocks forgets the calls but not what a mock returns, so the rejection set by one case
  // has to be replaced here.
  openApp.mockResolvedValue(true);
  toastLayer.setState({ toast: undefined });
  // Two answers are the limit and the pause between them is short, so the case that waits too long
  // ends quickly.
  FeatureControl.change({ pollingCount: 2, pollingDuration: 20 });
});

const open = (params: Partial<PaymentWVParams>) => {
  const { navigation, went } = testNavigation();
  const order: string[] = [];
  // Notes whether the navigation had already been used when the callback came, which is how the
  // tests tell the order of leaving and telling.
  const handleCallback = () => void order.push(went.length ? 'told after closing' : 'told');
  const page = new PaymentWVModel({ ...params, handleCallback } as PaymentWVParams, navigation);
  page.focus();
  return { page, order, went };
};
const inApp = { isUPIIntentPayment: true, orderId: '7', intentUrl: 'phonepe://pay?tr=1' } as const;
const answer = (isSuccess: string, msg = '', times = 1) =>
  shop.faults.add({ operation: 'pollingStatus', kind: 'fail', times, reply: { status: { isSuccess, msg } } });

test('a page of the gateway ends once, at the address of the shop', () => {
  const { page, order, went } = open({ webViewUrl: 'https://bank.example/' });
  page.takeAddress('https://bank.example/login');
  expect(order).toEqual([]);
  page.takeAddress('https://shop.example/checkout/payment-status?o=1');
  const ended = [['told after closing'], [['goBack']]];
  expect([order, went]).toEqual(ended);
  // The address matches again, and end and close follow, yet nothing may be added to either list.
  page.takeAddress('https://shop.example/checkout/payment-status/done');
  page.end();
  page.close();
  expect([order, went]).toEqual(ended);
});

test('going back is asked about; whoever waits hears also of a page that others have closed', () => {
  const { page, order } = open({ webViewUrl: 'https://bank.example/' });
  page.back();
  const [title, text, buttons] = (showAlert as jest.Mock).mock.calls[0] as [string, string, AlertButton[]];
  expect([title, text]).toEqual([
    'Alert',
    'Going back might cancel your payment. Are you sure you want to continue?',
  ]);
  // Cancel has no handler, so the payment goes on; the second button ends it.
  buttons[0]?.onPress?.();
  expect(order).toEqual([]);
  buttons[1]?.onPress?.();
  expect(order).toEqual(['told after closing']);

  const other = open({ webViewUrl: 'https://bank.example/' });
  other.page.close();
  // Closed from outside, the model does not navigate itself, hence 'told' and not 'told after
  // closing'.
  expect(other.order).toEqual(['told']);
});

test.each<[string, () => void, asked: number, toast: string]>([
  ['is done', () => answer('true'), 1, ''],
  [
    'is done at the second look',
    () => {
      // The first answer makes the count 1, below the limit of 2, so the model asks again and gets
      // 'true'. With 'pending' throughout, the second answer reaches the limit and its message is
      // shown.
      answer('pending');
      answer('true');
    },
    2,
    '',
  ],
  ['waits too long', () => answer('pending', 'Not yet', 5), 2, 'Not yet'],
  ['has failed', () => answer('no', 'Declined'), 1, 'Declined'],
  ['cannot be asked about', () => answer(''), 1, 'Something went wrong.'],
  ['is made in an app that does not open', () => openApp.mockRejectedValue(new Error('no app')), 0, ''],
])('a payment in a UPI app that %s', async (_how, arrange, asked, text) => {
  arrange();
  const { order, went } = open(inApp);
  await waitFor(() => expect(order).toEqual(['told']));
  // The intent address arrives unchanged, and the missing package name as ''.
  expect(openApp).toHaveBeenCalledWith(inApp.intentUrl, '');
  expect([shop.sent.length, toastLayer.getState().toast?.text1 ?? '', went]).toEqual([asked, text, []]);
});

test('without an address no app is opened', async () => {
  const { order } = open({ ...inApp, intentUrl: '' });
  await waitFor(() => expect(order).toEqual(['told']));
  expect(openApp).not.toHaveBeenCalled();
});
