// Runs the app as it is bundled for a phone, without a phone, and looks at a gift. In a thread of its own: the app's
// timers never end.
import { readFileSync } from 'node:fs';
import { createContext, runInContext } from 'node:vm';
import { workerData } from 'node:worker_threads';
import { allViews, callable, nativeSide, onException, screenshot, tap } from './nativeSide.mjs';

const { file, shop } = workerData;
const SHOP_SEEN_FROM_PHONE = /^http:\/\/(10\.0\.2\.2|localhost):8080/;
const LONGEST_WAIT = 60_000;

const problems = [];
onException(({ message, stack }) => {
  // The phone has none, so the defaults hold.
  if (message.includes('feature flag')) return;
  const [{ methodName, lineNumber } = {}] = stack ?? [];
  problems.push(`${message} (${methodName}, line ${lineNumber})`);
});

const phone = {
  ...nativeSide,
  ...{ setTimeout, clearTimeout, setInterval, clearInterval, setImmediate, clearImmediate, queueMicrotask },
  ...{ TextEncoder, TextDecoder, AbortController, atob, btoa },
  console: { log() {}, info() {}, debug() {}, warn() {}, error() {} },
  performance: { now: () => performance.now() },
  requestAnimationFrame: (draw) => setTimeout(() => draw(performance.now()), 16),
  cancelAnimationFrame: clearTimeout,
  requestIdleCallback: (work) => setTimeout(() => work({ timeRemaining: () => 10 })),
};
phone.global = phone;

const textOf = ({ props, children }) => props.text ?? children.map(textOf).join(' ');
const nameOf = (view) => view.props.accessibilityLabel ?? textOf(view);

/** Texts outside a Text end the app on a phone, and only there. */
const checkTexts = ({ viewName, children }, isText = false) => {
  if (viewName === 'RCTRawText' && !isText) problems.push('A text stands outside a Text.');
  for (const child of children) checkTexts(child, /Text/.test(viewName));
};

const handlersOf = ({ fiber }) => fiber.stateNode?.canonical?.currentProps ?? {};

/** The last button of this name on the topmost page. */
const findButton = async (name) => {
  const end = Date.now() + LONGEST_WAIT;
  while (Date.now() < end && problems.length === 0) {
    const page = allViews(screenshot.views).findLast(({ viewName }) => viewName === 'RNSScreen');
    const button = allViews(page?.children ?? []).findLast(
      (view) => handlersOf(view).onClick && name.test(nameOf(view)),
    );
    if (button) return button;
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
  throw new Error(`The page lacks a button ${name}.`);
};

createContext(phone);
const [, code, start] = readFileSync(file, 'utf8').match(/^(.*)(__r\(\d+\);.*)$/s);
runInContext(code, phone);
// The app's own way to a server needs the phone. Nothing takes this one's place. Its signals are not for Node, which
// refuses all but its own.
Object.defineProperty(phone, 'fetch', {
  value: (address, { signal, ...options } = {}) =>
    fetch(`${address}`.replace(SHOP_SEEN_FROM_PHONE, shop), options),
});
runInContext(start, phone);
callable.AppRegistry().runApplication('main', { rootTag: 1, initialProps: {} });
try {
  const search = await findButton(/^Search$/);
  tap(await findButton(/₹/));
  // So quick a second tap is a slip (src/platform/oneTap.ts): no search may open above the gift.
  tap(search);
  await findButton(/^Price inclusive of all taxes/);
  for (const view of screenshot.views) checkTexts(view);
} catch (error) {
  problems.unshift(error.message);
}
process.stdout.write(problems.join('\n'));
process.exit(problems.length ? 1 : 0);
