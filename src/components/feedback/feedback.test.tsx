/*
 * Runs the feedback and rating sheets as a shopper would, finding fields and buttons by their
 * labels and roles. Network, alerts and links are replaced, so the tests choose the replies and
 * read the recorded calls. Time is faked: after opening a sheet or pressing a button, the helpers
 * move the clock on so that timers and promises can finish.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { submitFeedBackDetails } from '@/network/operations/support';
import { showAlert } from '@/platform/alert';
import { openOutside } from '@/platform/links';
import { FeedBackFormPopUp } from './FeedBackFormPopUp';
import { RatingFormPopUp } from './RatingFormPopUp';

// Glyphs draw themselves again when their font has come.
jest.mock('expo-font', () => ({ isLoaded: () => true }));
// Returns undefined unless a reply is queued, so a test queues one before each submit that should
// be sent.
jest.mock('@/network/operations/support', () => ({ submitFeedBackDetails: jest.fn() }));
// The country list fails with a 404, so the guest fields are tested without one.
jest.mock('@/network/operations/places', () => ({ countryCodes: async () => ({ status: 404 }) }));
// Payment options with their sub categories; both keys turn up as rows in the test of the unpaid
// order.
jest.mock('@/network/operations/content', () => ({
  fetchDocument: async () => ({ UPI: ['The request never came'], Wallets: ['No balance was shown'] }),
}));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
// Opening is a mock function because the rating test records its calls, while the check beforehand
// says yes each time.
jest.mock('@/platform/links', () => ({ canOpenOutside: async () => true, openOutside: jest.fn() }));

const send = jest.mocked(submitFeedBackDetails);

beforeEach(() => {
  // Has to come before a sheet is rendered, so that its timers run on the fake clock.
  jest.useFakeTimers();
  jest.clearAllMocks();
  // Clearing the mocks forgets calls but not queued replies. The reset drops those too, so a reply
  // left over from one test can't answer the next.
  send.mockReset();
});
afterEach(() => jest.useRealTimers());

/**
 * The async form lets promises settle between timers, and act applies the state changes they
 * cause.
 */
const pass = (time = 1000) => act(() => jest.advanceTimersByTimeAsync(time));
const open = async (sheet: ReactElement) => {
  render(sheet);
  await pass();
};
const type = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);
/**
 * A text has to match the whole name of the button, a pattern only part of it. The query throws
 * unless exactly one button fits.
 */
const press = async (name: string | RegExp, time?: number) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(time);
};

test.each([
  { reply: { status: 500 }, alerts: [['Something went wrong.']] },
  // Offline, of which the shopper has been told by then.
  { reply: {}, alerts: [] },
])('feedback that did not arrive stays in the form: $reply', async ({ reply, alerts }) => {
  await open(<FeedBackFormPopUp toValue={1} isLogggedIn={false} handleClose={jest.fn()} />);
  type('Name', 'Asha');
  type('Comment', 'Lovely cakes');
  send.mockResolvedValueOnce(reply);
  await press('Submit');
  // Compares the full list of calls, so the offline case also proves that no alert was shown.
  expect(jest.mocked(showAlert).mock.calls).toEqual(alerts);
  expect(screen.getByLabelText('Name')).toHaveDisplayValue('Asha');
  expect(screen.getByLabelText('Comment')).toHaveDisplayValue('Lovely cakes');

  // A success without seqId: the thanks appear, but no ticket line.
  send.mockResolvedValueOnce({ status: 200 });
  await press('Submit');
  expect(screen.getByText('Thank You')).toBeOnTheScreen();
  expect(screen.queryByText(/^Ticket Id/)).toBeNull();
});

test.each([
  { email: 'asha@', mobile: '98765', alert: 'Enter Valid Email ID' },
  // The letter and the marks are dropped, nine digits are left.
  { email: '', mobile: '987-65.4321a', alert: 'Enter Valid Mobile Number' },
  { email: '', mobile: '' },
])('a guest may leave out how to be reached, but not get it wrong: %j', async ({ email, mobile, alert }) => {
  await open(<FeedBackFormPopUp toValue isLogggedIn={false} handleClose={jest.fn()} />);
  type('Email ID', email);
  type('Mobile Number', mobile);
  // The comment is still empty, so this submit must stop at the form and show the error.
  await press('Submit');
  expect(screen.getByText('*This is required')).toBeOnTheScreen();
  type('Comment', 'Lovely cakes');
  // The error goes as soon as something is typed, without another submit.
  expect(screen.queryByText('*This is required')).toBeNull();

  // Stays unused in the rows that end in an alert, and is dropped by the reset before the next
  // test.
  send.mockResolvedValueOnce({ status: 200 });
  await press('Submit');
  // Covers both submits, so the first one, halted by the empty comment, must not have raised an
  // alert.
  expect(jest.mocked(showAlert).mock.calls).toEqual(alert ? [[alert]] : []);
  expect(send).toHaveBeenCalledTimes(alert ? 0 : 1);
});

test('feedback on an unpaid order names the problem and leads back to the payment', async () => {
  const handlePressPay = jest.fn();
  await open(
    <FeedBackFormPopUp
      toValue={1}
      isLogggedIn
      handleClose={jest.fn()}
      fromScreen="PNC "
      orderId="V1"
      handlePressPay={handlePressPay}
    />,
  );
  // A pattern, because the name of the drop-down may hold more than its prompt.
  await press(/Payment Options/);
  await press('UPI');
  await press('Select');
  await press('The request never came');
  // The name now includes UPI, which shows that the first choice was kept.
  await press(/Payment Options, UPI/);
  // Changing the option must clear the sub category picked under UPI; the sent details are
  // expected to hold "" for it.
  await press('Wallets');
  type('Comment', 'Where is my money?');
  send.mockResolvedValueOnce({ status: 200, seqId: 4711 });
  await press('Submit');
  expect(send.mock.calls).toEqual([
    [
      expect.objectContaining({
        comment: 'Where is my money?',
        subject: 'PNC ios app feedback',
        paymentOption: 'Wallets',
        subCategory: '',
        pncEmail: 'true',
      }),
    ],
  ]);
  expect(screen.getByText('Ticket Id: 4711')).toBeOnTheScreen();
  await press('Retry Payment');
  expect(handlePressPay).toHaveBeenCalledWith('V1');
});

test.each([
  { stars: 5, line: '5/5', calls: ['store', 'closed'] },
  { stars: 3, line: '3/5', calls: ['feedback', 'closed'] },
  { stars: 0, line: 'Rate your experience', calls: ['feedback', 'closed'] },
])('a rating of $stars leads to $calls.0', async ({ stars, line, calls }) => {
  // One list takes the calls of all three callbacks, so their order is tested along with their
  // number.
  const seen: string[] = [];
  jest.mocked(openOutside).mockImplementation(async () => void seen.push('store'));
  await open(
    <RatingFormPopUp
      toValue={1}
      openFeedBack={() => seen.push('feedback')}
      handleClose={() => seen.push('closed')}
    />,
  );
  // The row with 0 stars taps nothing and submits the untouched sheet.
  if (stars) fireEvent.press(screen.getByRole('radio', { name: `${stars} stars` }));
  expect(screen.getByText(line)).toBeOnTheScreen();
  // 150 ms is enough for the closing that follows five stars after 100 ms.
  await press('Submit', 150);
  expect(seen).toEqual(calls);
});

test('the stars of the last rating are forgotten', async () => {
  const sheet = (toValue: number) => (
    <RatingFormPopUp toValue={toValue} openFeedBack={jest.fn()} handleClose={jest.fn()} />
  );
  const { rerender } = render(sheet(1));
  fireEvent.press(screen.getByRole('radio', { name: '5 stars' }));
  // 0 hides the sheet and 1 shows it again, with a second for each to finish. If the rating
  // survived, the line would read "5/5" instead of the prompt.
  for (const toValue of [0, 1]) {
    rerender(sheet(toValue));
    await pass();
  }
  expect(screen.getByText('Rate your experience')).toBeOnTheScreen();
});
