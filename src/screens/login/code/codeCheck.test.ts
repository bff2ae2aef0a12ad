/*
 * Exercises CodeCheck without a screen, with mocks in place of the server calls. setUp() builds
 * one with a queue of replies and gives access to its mocks and its state. Most of the tests turn
 * on order: what happens when a confirm, a resend, a new number or the closing of the page falls
 * into a check that is still waiting. Fake timers let the pause before an automatic check be
 * stepped by hand.
 */
import type { ServerResponse } from '@/base/serverResponse';
import { smsCode } from '@/platform/smsCode';
import { CodeCheck } from './codeCheck';

/**
 * Both parts are needed for acceptance: status 200 alone counts as refused.
 */
const RIGHT = { status: 200, responseStatus: 'success' };

const setUp = (...replies: ServerResponse[]) => {
  // Replies are used up in order; after the last one, each check is accepted.
  const check = jest.fn(async () => replies.shift() ?? RIGHT);
  const onAccepted = jest.fn();
  const send = jest.fn(async () => ({ status: 200 }));
  const code = new CodeCheck({ check, onAccepted, send });
  return { code, check, send, onAccepted, state: () => code.store.getState() };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a code is accepted once, however often the button is pressed', async () => {
  const { code, check, onAccepted } = setUp();
  code.type('1234');
  // Both calls share one running check. The confirm() after them starts another, which ends at
  // once because isVerified is set.
  await Promise.all([code.confirm(), code.confirm()]);
  await code.confirm();
  expect(check).toHaveBeenCalledTimes(1);
  expect(onAccepted).toHaveBeenCalledTimes(1);
});

// A refusal ends the countdown through takeOver(), while a lost answer leaves it running. An empty
// reply has no status, which becomes NaN, fails both range comparisons and so counts as lost.
test.each([
  ['a refusal', { status: 400, userStatus: 'enabled' }, { fault: 'refused', isTimerRemove: true }],
  ['success without its word', { status: 200 }, { fault: 'refused', isTimerRemove: true }],
  ['no network', {}, { fault: 'lost', isTimerRemove: false, otpCode: '1234' }],
  ['a broken server', { status: 500 }, { fault: 'lost', isTimerRemove: false, otpCode: '1234' }],
])('%s is told as what it is', async (_, reply, expected) => {
  const { code, state, onAccepted } = setUp(reply);
  code.type('1234');
  await code.confirm();
  expect(state()).toMatchObject(expected);
  expect(onAccepted).not.toHaveBeenCalled();
  // The queue is empty now, so the same code is accepted: no fault stands in the way of another
  // try.
  await code.confirm();
  expect(onAccepted).toHaveBeenCalledTimes(1);
});

test('nothing is sent for no code, and for one that is no number', async () => {
  const { code, check, state } = setUp();
  await code.confirm();
  expect(state().fault).toBe('empty');
  code.type('12a4');
  await code.confirm();
  expect(state().fault).toBe('notDigits');
  expect(check).not.toHaveBeenCalled();
});

test('the answer for a number that was changed meanwhile does not count', async () => {
  const { code, onAccepted, state } = setUp();
  code.type('1234');
  const checking = code.confirm();
  // Takes the turn away from the running check, whose answer is then dropped when it comes.
  code.startOver();
  await checking;
  expect(onAccepted).not.toHaveBeenCalled();
  expect(state()).toMatchObject({ otpCode: '', isValidating: false, isVerified: false });
});

test('another code waits for the answer to the last one, and leaves what was typed meanwhile', async () => {
  const { code, check, state } = setUp({ status: 400 });
  code.type('1243');
  const checking = code.confirm();
  const sending = code.resend();
  await checking;
  expect(state().fault).toBe('refused');
  // The send is under way by now and remembers "1243" as the old code. "12" differs from it and is
  // therefore not emptied.
  code.type('12');
  await sending;
  expect(state()).toMatchObject({ otpCode: '12', fault: undefined });
  // Nothing is typed during this send, so "12" is still the old code and is cleared.
  await code.resend();
  expect(state().otpCode).toBe('');
  expect(check).toHaveBeenCalledTimes(1);
});

test('who asks for another code three times while the last one is checked gets one', async () => {
  const { code, send, state } = setUp({ status: 400 });
  code.type('1243');
  const checking = code.confirm();
  const sending = code.resend();
  // The countdown starts with the press, before the code goes out, and once more when it does:
  // hence 1 here and 2 at the end.
  expect(state()).toMatchObject({ isTimerRemove: false, countdown: 1 });
  code.resend();
  await checking;
  code.resend();
  await sending;
  expect(send).toHaveBeenCalledTimes(1);
  expect(state()).toMatchObject({ isTimerRemove: false, countdown: 2 });
});

test('a changed number gets its code, whatever the last one waits for', async () => {
  const { code, check, send } = setUp();
  // This check never ends, so the first resend() waits for ever. startOver() forgets both, and the
  // next resend() goes straight out.
  check.mockReturnValue(new Promise(() => undefined));
  code.type('1243');
  code.confirm();
  code.resend();
  code.startOver();
  await code.resend();
  expect(send).toHaveBeenCalledTimes(1);
});

test('a code from a message is shown, then checked, but not after the page has gone', async () => {
  // Without this readMessage() returns before it asks for a message.
  jest.replaceProperty(smsCode, 'canRead', true);
  jest.spyOn(smsCode, 'next').mockResolvedValue('1234');
  const { code, check, state } = setUp();
  await code.readMessage();
  expect(state().otpCode).toBe('1234');
  expect(check).not.toHaveBeenCalled();
  // As long as TIME_TO_SEE. The timer calls confirm(), which reaches the service without waiting,
  // so the call can be counted right away.
  jest.advanceTimersByTime(500);
  expect(check).toHaveBeenCalledTimes(1);

  const other = setUp();
  await other.code.readMessage();
  other.code.close();
  jest.advanceTimersByTime(500);
  expect(other.check).not.toHaveBeenCalled();
});
