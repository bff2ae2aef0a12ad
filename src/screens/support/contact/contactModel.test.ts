/*
 * Runs ContactModel without its screen, against the test shop, and checks what is sent, what is
 * alerted and where the shopper is led. Each test makes its own page through `open`, fills the
 * forms directly and calls the handlers that the buttons call. The login state, the alert spy and
 * the list of sent requests are shared, so the first two are put back before each test.
 */
import { Preferences } from '@/config/preferences';
import * as alert from '@/platform/alert';
import store from '@/store/store';
import { UserAction } from '@/store/user';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { ContactModel } from './contactModel';

const shop = testShop('2027-03-01T10:00:00+05:30');
const showAlert = jest.spyOn(alert, 'showAlert').mockReturnValue();
/**
 * Filters all that the shop has been sent so far; the list is not emptied in this file, so a count
 * includes earlier requests of the same operation.
 */
const asked = (operation: string) => shop.sent.filter((sent) => sent.operation === operation);
const typed = { name: 'Ravi', email: 'ravi@example.com', phone: '98', comment: 'Eggs & nuts?' };

beforeEach(() => {
  showAlert.mockClear();
  store.dispatch(UserAction.setLoginStatus(false));
});
afterEach(() => jest.useRealTimers());

/**
 * Waits for the types, because `choose` can only find what is already in their store. `state` is a
 * function so that a test reads the state of that moment, not of the start.
 */
const open = async () => {
  const { navigation, went } = testNavigation();
  const page = new ContactModel(navigation);
  await page.types.load();
  return { page, went, state: () => page.store.getState() };
};

/**
 * Looks in both lists and throws for an unknown label, so a misspelt one ends the test here and
 * not at a later expectation.
 */
const choose = (page: ContactModel, value: string): void => {
  const { general, special } = page.types.store.getState();
  const type = [...general, ...special].find((each) => each.value === value);
  if (!type) throw new Error(`${value} is not offered.`);
  page.handleSelectedText(type);
};

test('customer care offers its general types first, then what belongs to the chosen one', async () => {
  // One entry for each case: 'a' is general because `soMandatory` is false, even with a parent;
  // 'b' has neither that nor a parent and is dropped; 'c' belongs to 'a' and is special; 'd' falls
  // out by its group.
  const types = [
    { id: 'a', key: 'A', value: 'With parent', parent: 'x', group: 'customer', soMandatory: false },
    { id: 'b', key: 'B', value: 'Nowhere', parent: '', group: 'customer' },
    { id: 'c', key: 'C', value: 'Child', parent: 'a', group: 'customer', soMandatory: true },
    { id: 'd', key: 'D', value: 'Vendor', parent: 'a', group: 'vendor', soMandatory: false },
  ];
  const reply = { status: 200, data: JSON.stringify(types) };
  shop.faults.add({ operation: 'tickettypes', kind: 'fail', reply });
  const { page } = await open();
  const { general, special } = page.types.store.getState();
  expect([general, special].map((list) => list.map(({ value }) => value))).toEqual([
    ['With parent'],
    ['Child'],
  ]);
  // 'Child' names 'a' as its parent, so this choice only goes a level down and the form's `type`
  // stays undefined.
  choose(page, 'With parent');
  expect(page.question.values.type).toBeUndefined();
  choose(page, 'Child');
  expect(page.question.values.type?.key).toBe('C');
});

test('a question is sent when all is there; a refused one stays, a taken one is thanked for', async () => {
  const { page, state } = await open();
  page.onClickGeneralQuries();
  await page.raiseQueryFromContactUsPressed();
  expect(page.question.store.getState().errors).toEqual({
    name: 'Name is required',
    email: 'Email is required',
    phone: 'Phone is required',
    type: 'Please select query type',
    comment: 'Message is required',
  });
  page.question.set(typed);
  choose(page, 'Help with choosing a gift');

  shop.faults.add({ operation: 'createTicketFromContactUs', kind: 'fail', reply: { status: 400 } });
  await page.raiseQueryFromContactUsPressed();
  expect(showAlert).toHaveBeenCalledWith('Message', 'Something went wrong. Please try again.');
  expect(page.question.values).toMatchObject(typed);

  // Pressed twice at once, but sent once: the two requests counted below are the refused one from
  // before and a single one from this pair.
  await Promise.all([page.raiseQueryFromContactUsPressed(), page.raiseQueryFromContactUsPressed()]);
  // The second part of the sent text is the body. Blanks within it are written as %20, so
  // splitting at spaces does not cut it.
  expect(asked('createTicketFromContactUs').map(({ text }) => text.split(' ')[1])).toEqual(
    Array(2).fill(
      'phone=98&name=Ravi&email=ravi%40example.com&incidenceType=ADVICE&commMsg=Eggs%20%26%20nuts%3F' +
        '&commType=Help%20with%20choosing%20a%20gift&subject=Help%20with%20choosing%20a%20gift',
    ),
  );
  expect(page.question.values).toMatchObject({ name: '', email: '', comment: '' });
  // Must outlast the 400 milliseconds that the model waits before it closes the form and opens the
  // thanks.
  await new Promise((resolve) => setTimeout(resolve, 450));
  expect(page.sheets.opened).toMatchObject({ name: 'raised', about: { seqId: '500100' } });
  expect(state().isGeneralQuriesClicked).toBe(false);
});

test('a shopper whose login has no e-mail address can give one', async () => {
  store.dispatch(UserAction.setLoginStatus(true));
  await Preferences.setItem(Preferences.FIRST_NAME, 'Zoya');
  await Preferences.setItem(Preferences.PHONE_NUMBER, '9811111111');
  const { page, state } = await open();
  page.focus();
  // The stored login is read asynchronously after the focus, so the test looks again every 5
  // milliseconds until the name is there.
  while (!state().known.name) await new Promise((resolve) => setTimeout(resolve, 5));
  expect(state().known).toEqual({ name: 'Zoya', email: '', phone: '9811111111' });
  expect(page.question.values).toMatchObject({ name: 'Zoya', email: '', phone: '9811111111' });
  page.close();
});

// The last column counts requests. '1234000' has seven characters instead of eight and is refused
// with a message; an empty address is stopped by the form without one; the third pair is refused
// by the reply, and the fourth is found.
test.each([
  ['1234000', 'asha.rao@example.com', 'Please enter valid order no.', 0],
  ['12340002', '', undefined, 0],
  ['12340002', 'ravi@example.com', 'Order id/ email is not valid.', 1],
  ['12340002', 'asha.rao@example.com', undefined, 1],
])('the order %s of "%s" is looked up', async (orderNo, email, message, requests) => {
  const { page, went } = await open();
  page.lookUp.set({ orderNo, email });
  await page.onTrackOrderPressed();
  expect(showAlert.mock.calls).toEqual(message ? [['Message', message]] : []);
  expect(asked('trackOrder')).toHaveLength(requests);
  // A request without a message is what marks success here; only then is the form emptied and the
  // next screen opened.
  const isFound = requests === 1 && !message;
  expect(went.map(([, screen]) => screen)).toEqual(isFound ? ['TrackOrder'] : []);
  expect(page.lookUp.values.orderNo).toBe(isFound ? '' : orderNo);
});

test('a look-up without an answer says so, and nothing of the order', async () => {
  const { page } = await open();
  page.lookUp.set({ orderNo: '12340002', email: 'asha.rao@example.com' });
  shop.faults.add({ operation: 'trackOrder', kind: 'fail', times: 9, reply: {} });
  await page.onTrackOrderPressed();
  expect(showAlert.mock.calls).toEqual([['Message', 'Something went wrong. Please try again.']]);
});
