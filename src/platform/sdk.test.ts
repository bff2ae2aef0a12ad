/*
 * Checks both helpers together: `once` forgets a failed load and keeps a good one, while
 * `tellLater` turns every failure into a warning.
 */
import { once, tellLater } from './sdk';

test('a service that fails to load is told again later, in order, and never fails towards the app', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const start = jest.fn().mockRejectedValueOnce(new Error('no key')).mockResolvedValue('sdk');
  const tell = tellLater('Service', once(start));
  const heard: string[] = [];

  tell(() => heard.push('lost'));
  // Lets the waiting promise callbacks run before the result is looked at.
  await new Promise(setImmediate);
  expect([heard, warn.mock.calls]).toEqual([[], [['Service', new Error('no key')]]]);

  tell((sdk) => heard.push(`${sdk} first`));
  tell(() => {
    throw new Error('refused');
  });
  tell((sdk) => heard.push(`${sdk} last`));
  await new Promise(setImmediate);
  // Two loads for four words: the first failed, and the other three share the second.
  expect([heard, start.mock.calls.length]).toEqual([['sdk first', 'sdk last'], 2]);
  warn.mockRestore();
});
