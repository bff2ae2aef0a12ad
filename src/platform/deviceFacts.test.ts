/** @jest-environment jsdom */
import { readUserAgent } from './deviceFacts.web';

/**
 * Compares these three facts only, so a row says nothing of `brand` or `apiLevel`.
 */
const tells = (model: string, manufacturer: string, osVersion: string) =>
  expect.objectContaining({ model, manufacturer, osVersion });

// Underscores must become dots, as in 10_15_7 to 10.15.7. Windows yields a version but no model,
// and the last text matches none of the patterns, so its facts stay empty.
test.each([
  [
    'an Android phone',
    'Mozilla/5.0 (Linux; Android 13; SM-G991B) AppleWebKit/537.36 Chrome/140.0.0.0 Mobile Safari/537.36',
    tells('SM-G991B', '', '13'),
  ],
  [
    'an iPhone',
    'Mozilla/5.0 (iPhone; CPU iPhone OS 17_5 like Mac OS X) AppleWebKit/605.1.15 Mobile/15E148 Safari/604.1',
    tells('iPhone', 'Apple', '17.5'),
  ],
  [
    'a Mac',
    'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605.1.15 Version/17.5 Safari/605.1.15',
    tells('Macintosh', 'Apple', '10.15.7'),
  ],
  [
    'Windows',
    'Mozilla/5.0 (Windows NT 10.0; Win64; x64) AppleWebKit/537.36 Chrome/140.0.0.0 Safari/537.36',
    tells('', '', '10.0'),
  ],
  ['a machine that tells nothing', 'Mozilla/5.0 (X11; Linux x86_64) Gecko/20100101', tells('', '', '')],
])('knows %s by what its browser says', (_device, userAgent, facts) => {
  // The text is passed in, so each row runs without changing the `navigator` that the module reads
  // when it is imported.
  expect(readUserAgent(userAgent)).toEqual(facts);
});
