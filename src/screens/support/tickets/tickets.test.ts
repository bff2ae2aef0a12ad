/*
 * Drives the list of tickets, a single ticket and the writing of their times against a test shop,
 * without drawing a page. The tests call the models as the pages do, then look at the state, the
 * navigation calls and the page numbers found in the requests that the shop has recorded. Faults
 * added to the shop make a chosen operation fail.
 */
import { waitFor } from '@testing-library/react-native';
import * as alert from '@/platform/alert';
import { setTime } from '../../../../scripts/testClock';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { ANSWER_TIME } from '../../../../shop/tickets';
import { TicketHistoryModel } from './ticketHistoryModel';
import { TicketModel } from './ticketModel';
import { writeTicketTime } from './ticketTime';

const shop = testShop('2027-03-01T10:00:00+05:30');
const showAlert = jest.spyOn(alert, 'showAlert').mockReturnValue();

/**
 * Gives the page numbers in the order of asking; other operations add nothing, as flatMap drops an
 * empty array.
 */
const pagesAsked = () =>
  shop.sent.flatMap(({ operation, text }) =>
    operation === 'mytickets' ? (/pageno=(\d+)/.exec(text)?.[1] ?? []) : [],
  );

const openHistory = async () => {
  await shop.logInAsha();
  const { navigation, went } = testNavigation();
  const page = new TicketHistoryModel({}, navigation);
  const state = () => page.store.getState();
  // Polls the flag, because makeQueryListApiCall and updateList start a load without returning its
  // promise.
  const settle = async () => {
    while (state().isLoading) await new Promise((resolve) => setTimeout(resolve, 5));
  };
  return { page, went, state, settle };
};

test('each page of tickets comes once, a failed one after a retry, until the server has no more', async () => {
  const { page, state, settle } = await openHistory();
  shop.faults.add({ operation: 'mytickets', kind: 'fail', reply: { status: 400 } });
  await page.loadPage();
  expect(state()).toMatchObject({ hasFailed: true, queryList: [] });
  await page.loadPage();
  for (let end = 0; end < 5; end += 1) {
    page.makeQueryListApiCall();
    page.makeQueryListApiCall();
    await settle();
  }
  // Page 0 comes twice because a failure leaves the page number as it was. The second call in each
  // turn finds the list loading and does nothing. With a count of 2 pages, 3 <= 2 + 1 still asks
  // and 4 does not, so the last turns send nothing.
  expect(pagesAsked()).toEqual(['0', '0', '1', '2', '3']);
  expect(new Set(state().queryList.map(({ seqId }) => seqId)).size).toBe(12);
});

test('an added message leads back to the tickets, which begin anew whatever is under way', async () => {
  const { page, went, state, settle } = await openHistory();
  await page.loadPage();
  const [item] = state().queryList;
  if (!item) throw new Error('Asha has no tickets.');
  page.open(item);
  expect(went).toEqual([['navigate', 'RaiseQueryListDetail', { item, listUpdate: page.updateList }]]);

  const { navigation, went: left } = testNavigation();
  const ticket = new TicketModel({ item, listUpdate: page.updateList }, navigation);
  await ticket.onSubmitPressed();
  expect(showAlert).toHaveBeenLastCalledWith('Message', 'Please fill mendatory field.');
  ticket.form.set({ commMsg: 'She is home at two.' });
  shop.faults.add({ operation: 'updateticket', kind: 'fail', reply: { status: 400 } });
  await ticket.onSubmitPressed();
  expect(showAlert).toHaveBeenLastCalledWith('Message', 'Something went wrong. Please try again.');
  // A refused message neither leaves the page nor empties the form, so the next submission can
  // send the same text.
  expect([left, ticket.form.values.commMsg]).toEqual([[], 'She is home at two.']);

  // Leaves a further page under way, which the reload after the update has to overtake.
  page.makeQueryListApiCall();
  await ticket.onSubmitPressed();
  expect(left).toEqual([['goBack']]);
  await settle();
  // Ten is the first page alone; more would mean that the overtaken page had been added to the new
  // list.
  expect(state().queryList).toHaveLength(10);
  expect(state().queryList[0]).toMatchObject({
    status: 'open',
    communications: [{}, {}, { comMsg: 'She is home at two.' }],
  });
});

test('the answers of customer care show on return, once, and leave the further pages alone', async () => {
  const { page, state, settle } = await openHistory();
  // Requests are cleared just before the return, so that pagesAsked counts those of the return
  // alone. The pause at the end lets the answer reach the state and would let a surplus request
  // show.
  const comeBack = async () => {
    page.blur();
    setTime(new Date(Date.now() + 2 * ANSWER_TIME).toISOString());
    shop.sent = [];
    page.focus();
    await waitFor(() => expect(pagesAsked()).toHaveLength(1));
    await new Promise((resolve) => setTimeout(resolve, 50));
  };
  page.focus();
  await settle();
  page.makeQueryListApiCall();
  await settle();
  const [ticket] = shop.asha().tickets ?? [];
  if (!ticket) throw new Error('Asha has no tickets.');
  ticket.messages.push({ at: Date.now(), text: 'Is she in?', pictures: [] });
  shop.asha().tickets?.unshift({ ...ticket, id: '600000' });
  await comeBack();
  const ids = state().queryList.map(({ seqId }) => seqId);
  // The new ticket pushes one off the first page of ten, which then covers nine of the 12 known
  // tickets. The other three stay from the old list: 10 + 3 = 13.
  expect([ids.length, new Set(ids).size, ids[0]]).toEqual([13, 13, '600000']);
  expect(state().queryList[1]?.communications).toHaveLength(2 * ticket.messages.length);

  // An update has loaded it already.
  page.updateList();
  // The list is still loading when the page returns, so renew asks for nothing; the single '0'
  // comes from updateList.
  await comeBack();
  expect(pagesAsked()).toEqual(['0']);
  page.close();
});

// Bare digits are milliseconds, a time without a zone is taken as UTC, and one with an offset is
// converted, which can change the day. Unreadable text gives an empty string.
test.each([
  ['2027-03-05T10:37:42.000Z', '2027-03-05 10:37:42'],
  ['2027-03-05 10:37:42.0', '2027-03-05 10:37:42'],
  ['2027-03-05T01:07:42+05:30', '2027-03-04 19:37:42'],
  [`${Date.UTC(2027, 2, 5, 10, 37, 42)}`, '2027-03-05 10:37:42'],
  ['soon', ''],
])('%s is shown as "%s" wherever the phone is', (time, shown) => {
  expect(writeTicketTime(time, 'YYYY-MM-DD HH:mm:ss')).toBe(shown);
});
