/*
 * Runs TrackOrderModel and its parts against a test shop that answers requests and records them in
 * `shop.sent`. `open` loads a page on recorded navigation; the tests then call the model's
 * handlers directly and check the state, the requests, the alerts and the toasts. Shop, store and
 * toast layer are shared by all tests here, which is why login, alerts, toast and sent requests
 * are set afresh before each one.
 */
import { asRecord } from '@/base/records';
import { hideToast, toastLayer } from '@/components/toasts/toasts';
import * as alert from '@/platform/alert';
import { downloads } from '@/platform/downloads';
import * as http from '@/platform/http';
import store from '@/store/store';
import { UserAction } from '@/store/user';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { journeyOf } from './journey';
import { TrackOrderModel } from './trackOrderModel';

const shop = testShop('2027-03-01T10:00:00+05:30');
const CAKE = { orderId: '12340002', subOrderId: '22340002', isGSTGeneratedForSubOrder: true };
const FAILED = 'Something went wrong. Please try again.';

/**
 * With isKnown false the page starts from the id alone. `state` is a function so that each call
 * reads the store anew; a value taken here would go stale after the next change.
 */
const open = async (isKnown = true) => {
  const { navigation, went } = testNavigation();
  const { subOrderId } = CAKE;
  const page = new TrackOrderModel(
    { subOrderId, subOrderDetailData: isKnown ? CAKE : undefined },
    navigation,
  );
  await page.load();
  return { page, went, edits: page.edits, state: () => page.store.getState() };
};

/** What was sent to change the order. */
const updates = () =>
  shop.sent
    .filter(({ operation }) => operation === 'updateOrderDetails')
    .map(({ text }) => JSON.parse(decodeURIComponent(text.replace(/^.* data=/, ''))));

let alerts: jest.SpyInstance;
beforeEach(async () => {
  // Must come before the spy on showAlert, which it would otherwise remove again.
  jest.restoreAllMocks();
  alerts = jest.spyOn(alert, 'showAlert').mockReturnValue();
  hideToast();
  shop.visitors.clear();
  await shop.logInAsha();
  store.dispatch(UserAction.setLoginStatus(true));
  shop.sent = [];
});

test('a changed recipient is shown, a refused change keeps what was typed, and nobody is no recipient', async () => {
  const { page, edits, state } = await open();
  edits.handlePressEdit();
  expect(edits.recipientForm.values).toEqual({ name: 'Kamala Rao', number: '9845012345' });

  // A blank counts as missing because isMissing trims it, so submit stops before any request.
  edits.recipientForm.set({ name: ' ' });
  await edits.updateRecipientInfo();
  expect([edits.recipientForm.store.getState().errors, updates()]).toEqual([
    { name: '* This is required' },
    [],
  ]);

  edits.recipientForm.set({ name: 'Kamala Devi' });
  // The refusal leaves the sheet open, since updateOrder closes it only when no outcome is false.
  // The same call below then succeeds without retyping.
  shop.faults.add({ operation: 'updateOrderDetails', kind: 'fail', reply: { status: 400 } });
  await edits.updateRecipientInfo();
  expect([page.sheets.opened?.name, edits.recipientForm.values.name]).toEqual(['recipient', 'Kamala Devi']);
  expect(toastLayer.getState().toast?.text1).toBe(FAILED);

  await edits.updateRecipientInfo();
  expect(page.sheets.opened).toBeUndefined();
  expect(state().subOrderDetails?.recipientDetails.recipientName).toBe('Kamala Devi');
  // The change belongs to this order alone; the shopper's saved addresses do not take the new
  // name.
  expect(shop.asha().addresses.map(({ name }) => name)).not.toContain('Kamala Devi');
});

test('a new sender never takes the recipient away, and a new number is proved first', async () => {
  // Without its order, as when it was opened from the home page.
  const { page, went, edits } = await open(false);
  await edits.showSenderDetail();
  // updateSenderInfo sends the recipient along from the saved state, not from this form, so these
  // values must not turn up in the updates below.
  edits.recipientForm.set({ name: 'typed and given up', number: '1' });
  edits.senderForm.type('name', 'Asha R');
  // Nine digits once the dash is gone, one fewer than the number that is accepted below.
  edits.senderForm.type('number', '98765-4321');
  await edits.validateSaveAddress();
  expect(edits.senderForm.store.getState().errors).toEqual({ number: 'Please enter valid mobile no.' });

  edits.senderForm.type('number', '98765 43211');
  await edits.validateSaveAddress();
  expect([went, updates()]).toEqual([
    [['navigate', 'LoginOtpScreen', expect.objectContaining({ email: 'asha.rao@example.com' })]],
    [],
  ]);
  expect(page.sheets.opened).toBeUndefined();
  const { mobileNumberValidated } = asRecord(went[0]?.[2]) as { mobileNumberValidated: () => void };
  // Plays the success of the code screen, which makes 9876543211 the proved number; goOnWithSender
  // then stands for the return to the page and opens the sheet again.
  mobileNumberValidated();
  edits.goOnWithSender();
  expect(page.sheets.opened?.name).toBe('sender');

  await edits.validateSaveAddress();
  const { subOrderId } = CAKE;
  expect(updates()).toEqual([
    {
      fieldsToBeUpdated: 'updateRecipientInfo',
      subOrderId,
      recipientDetails: { recipientName: 'Kamala Rao', recipientContactNumber: '9845012345' },
    },
    {
      fieldsToBeUpdated: 'updateSenderInfo',
      subOrderId,
      orderSenderInfo: { senderName: 'Asha R', recipientContactNumber: '9876543211' },
    },
  ]);
  await edits.showSenderDetail();
  expect(edits.senderForm.values).toEqual({ name: 'Asha R', number: '9876543211' });
});

test('an order that the shop does not know is told only to who is still there', async () => {
  const { navigation } = testNavigation();
  const page = new TrackOrderModel({ subOrderId: 'unknown' }, navigation);
  // With the page out of sight no alert is raised and the failure stays in the state; once it is
  // in front, the same answer raises the alert and leaves hasFailed false.
  navigation.isFocused = () => false;
  await page.load();
  expect([alerts.mock.calls, page.store.getState().hasFailed]).toEqual([[], true]);
  navigation.isFocused = () => true;
  await page.load();
  expect([alerts.mock.calls.length, page.store.getState().hasFailed]).toEqual([1, false]);
});

test('each step of a gift that has arrived has its time', async () => {
  const { subOrderDetails } = (await open()).state();
  if (!subOrderDetails) throw new Error('The shop does not know the order.');
  // 'Delivered' is the last step, so all five must be reached; the filter keeps those that are not
  // or that lack a date.
  const steps = journeyOf('Delivered', subOrderDetails);
  expect(steps.filter(({ date, isReached }) => !date || !isReached)).toEqual([]);
});

test('a place abroad is named without the key that the shop books it by', async () => {
  const { page, state } = await open();
  const place = () => {
    const { recipientCity, recipientPostalCode } = state().subOrderDetails?.recipientDetails ?? {};
    return [recipientCity, recipientPostalCode];
  };
  expect(place()).toEqual(['Bengaluru', '560003']);
  const [receiver] = shop
    .asha()
    .orders.flatMap(({ subOrders }) =>
      subOrders.filter(({ subOrderId }) => subOrderId === CAKE.subOrderId).map((part) => part.receiver),
    );
  // Changes the shop's own record, so the next load reads a London address whose 'LON' has to come
  // out as an empty postal code.
  Object.assign(receiver ?? {}, { city: 'London', pincode: 'LON', countryGeoId: 'GBR' });
  await page.load();
  expect(place()).toEqual(['London', '']);
});

test('the message on a cake is changed', async () => {
  const { edits, state } = await open();
  const [option] = state().orderedPart.personalizedOptions ?? [];
  if (!option) throw new Error('The cake takes no message.');
  edits.personalisedMessagePress(option);
  // The ampersand would split the form field if orderUpdate did not encode the JSON.
  edits.messageForm.set({ message: 'Happy Birthday & more' });
  await edits.updateCakeMsg();
  expect(state().orderedPart.personalizedOptions).toEqual([{ ...option, value: ['Happy Birthday & more'] }]);
});

test('an order that nobody knows closes the page; without an answer one can try again', async () => {
  shop.faults.add({ operation: 'trackSubOrder', kind: 'fail', reply: { status: 404 } });
  const { page, went, state } = await open();
  const [[title, text, [ok]]] = alerts.mock.calls;
  expect([title, text]).toEqual(['Message', 'Order id/ email is not valid.']);
  ok.onPress();
  expect(went).toEqual([['goBack']]);

  // Neither kind of failure adds an alert: the count stays at the 1 from the 404 above, and
  // hasFailed is set instead.
  for (const kind of ['malformed', 'fail'] as const) {
    shop.faults.add({ operation: 'trackSubOrder', kind, times: 9 });
    await page.load();
    expect([state().hasFailed, alerts.mock.calls.length]).toEqual([true, 1]);
    shop.faults.clear();
  }
  await page.load();
  expect([state().hasFailed, state().subOrderDetails?.subOrderStatus]).toEqual([false, 'Delivered']);
});

test('an invoice is stored under its own name and shown, or said to be missing', async () => {
  const fetched = jest.spyOn(http, 'downloadFile');
  // Fetches from the test shop in place of the platform's download and answers with the target
  // path as `data`; no file is written here.
  fetched.mockImplementation(async (url, headers, path) => {
    const { status } = await fetch(url, { headers });
    return { respInfo: { status }, data: path };
  });
  const { page } = await open();
  const { invoice } = page;
  await invoice.downloadInvoice(CAKE);
  const uri = downloads.pathFor('22340002.pdf');
  expect(invoice.store.getState()).toEqual({ isLoading: false, showPdf: true, source: { uri } });

  invoice.close();
  // Each dot and slash of the id becomes an underscore, so the six characters of '../../' give six
  // of them and the result is one plain file name.
  await invoice.downloadInvoice({ orderId: '1', subOrderId: '../../else/where' });
  // Leaves time for the alert, which may follow after downloadInvoice has resolved.
  await new Promise((resolve) => setTimeout(resolve, 550));
  expect(fetched.mock.calls[1]?.[2]).toBe(downloads.pathFor('______else_where.pdf'));
  expect(invoice.store.getState().showPdf).toBe(false);
  expect(alerts.mock.calls.at(-1)?.[0]).toMatch(/^Invoice is not available right now/);
});
