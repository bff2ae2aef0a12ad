/** @jest-environment jsdom */
import { pageScript } from './pageScript';

jest.mock('@/network/services', () => ({
  Services: { getCDPDomain: () => 'https://shop.test/tracking.js' },
}));

const messages: string[] = [];
/**
 * A script element made through the DOM runs as soon as it is appended; one set through innerHTML
 * would not. Each call replaces the document's content, but window and messages carry over between
 * tests.
 */
const openPage = (html: string, cookies = {}) => {
  document.documentElement.innerHTML = html;
  Object.assign(window, { ReactNativeWebView: { postMessage: (text: string) => messages.push(text) } });
  const script = document.createElement('script');
  script.textContent = pageScript(cookies);
  document.body.append(script);
};

test.each([
  `"); window.isStolen = true; ("`,
  `'; window.isStolen = true; '`,
  '</script><script>window.isStolen = true</script>',
  '\\"); window.isStolen = true; //',
  'line\u2028window.isStolen = true\u2029\nend',
])('the name %j reaches the page as it is and runs nothing', (name) => {
  openPage('<body></body>', { user: { name } });
  // The name was stringified twice on its way in. Running the script undid one layer, so a single
  // parse is left.
  expect(JSON.parse(document.body.getAttribute('cookiesApp') ?? '')).toEqual({ user: { name } });
  expect(window).not.toHaveProperty('isStolen');
  // Old web views end a text at these, and HTML ends a script there.
  expect(pageScript({ name })).not.toMatch(/<\/script|\u2028|\u2029/);
});

test('the tracking script comes before those of the page, and begins when it is there', () => {
  openPage('<head><script id="own"></script></head><body></body>');
  const [tracking, own] = document.querySelectorAll('script');
  expect([tracking?.src, tracking?.async, own?.id]).toEqual(['https://shop.test/tracking.js', false, 'own']);
  const calls: string[] = [];
  // The onload handler looks up window.cdp only when it fires, so setting it after openPage is
  // soon enough.
  Object.assign(window, { cdp: { widget: () => calls.push('widget'), click: () => calls.push('click') } });
  tracking?.dispatchEvent(new Event('load'));
  expect(calls).toEqual(['widget', 'click']);
});

test('only a page with the mark asks for the camera, after two seconds', () => {
  // The script calls setTimeout while it is being appended, so the fake clock must be in place
  // before openPage.
  jest.useFakeTimers();
  // The selector wants a div, so the mark on a paragraph starts no timer.
  openPage('<body><p data-permission-camera></p></body>');
  jest.advanceTimersByTime(5000);
  expect(messages).toEqual([]);
  openPage('<body><div data-permission-camera></div></body>');
  jest.advanceTimersByTime(1999);
  expect(messages).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(messages).toEqual(['camera']);
});
