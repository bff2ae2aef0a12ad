/*
 * Checks that the time limit covers reading the body too: `fetch` answers at once, but its text
 * never settles.
 */
import { fetchWithin, TOO_LATE } from './fetchWithin';

test('an answer that breaks off without a word is not waited for', async () => {
  const never = new Promise<string>(() => undefined);
  jest.spyOn(globalThis, 'fetch').mockResolvedValue({ text: () => never } as Response);
  await expect(fetchWithin(20, 'https://shop.example', {}, (reply) => reply.text())).rejects.toBe(TOO_LATE);
});
