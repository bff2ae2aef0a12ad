// npm run look: pictures of the app on a phone, for instance of a screen that nothing leads to yet.
import { createRequire } from 'node:module';
import { findChromium, installPackages } from './setUp.mjs';

const HELP = `npm run look -- [opening] [steps]

How the app is opened:
  --as asha                      logged in as somebody whom the shop knows
  --open Pdp --with '{...}'      at this screen, with these parameters; "=>" stands for a callback, which is logged
  --link /cakes                  with a link of the shop's site
  --time 2027-05-12T18:00+05:30  at this moment, not at 10 in the morning of 1 March 2027
  --on editRecipientInfo         with switches on that no document of the shop can switch
  --fail viewCart                this operation of the shop fails ("*": all); --hang: it never answers

Steps, in the order given:
  --tap 'Save'                   a button, tab, choice or text
  --type 'Name=Kamala Rao'       into the field of this name
  --scroll 600                   by so many points
  --wait 2                       seconds, or until a text is there
  --out /tmp/address.png         takes a picture`;

const OPENING = ['as', 'open', 'with', 'link', 'time', 'on', 'fail', 'hang'];

/** What React says at each start. */
const NOISE = /React DevTools|^Running application|^Non-serializable values/;

/**
 * Reads the words in pairs: "--as asha --out a.png" gives [['as', 'asha'], ['out', 'a.png']]. An
 * unknown name, or a last word without a value, ends in the help text.
 */
const readArguments = (words) => {
  const steps = [];
  for (let index = 0; index < words.length; index += 2) {
    const [name, value] = [words[index].replace(/^--/, ''), words[index + 1]];
    if (!(name in work || OPENING.includes(name)) || value === undefined) throw new Error(HELP);
    steps.push([name, value]);
  }
  // One picture is required, also because a failing step saves the page under the path of "out".
  if (!steps.some(([name]) => name === 'out')) throw new Error(HELP);
  return steps;
};

/**
 * Names must match exactly, whether as a role's name or as plain text. Of several visible matches,
 * the last in the document is taken.
 */
const find = (page, name) => {
  const given = { name, exact: true };
  return ['button', 'tab', 'radio', 'checkbox', 'link', 'switch']
    .map((role) => page.getByRole(role, given))
    .reduce((one, other) => one.or(other), page.getByText(name, { exact: true }))
    .filter({ visible: true })
    .last();
};

/** What went wrong inside the app: it shows shoppers something else. */
const printErrorLog = async (page) => {
  // The expression runs in the page, where journal lives. Its doubled backslashes arrive there as
  // single ones, and the pattern strips terminal colours.
  const lines = await page.evaluate(
    "journal.of('firebase', 'log').map(({ details }) => details.join(': ').replace(/\\x1b\\[\\d+m/g, ''))",
  );
  for (const line of lines) console.log(`  logged: ${line}`);
};

const work = {
  tap: (page, name) => find(page, name).click(),
  type: (page, text) => {
    // Splits at the first "=", so the value may contain more of them, and line breaks too.
    const [, name, value] = /^([^=]*)=(.*)$/s.exec(text) ?? [];
    return page.getByLabel(name).or(page.getByPlaceholder(name)).filter({ visible: true }).last().fill(value);
  },
  scroll: async (page, points) => {
    // The wheel turns whatever lies under the pointer, so the pointer has to be over the page
    // first.
    await page.mouse.move(195, 500);
    await page.mouse.wheel(0, Number(points));
  },
  wait: (page, given) =>
    Number(given)
      ? page.waitForTimeout(Number(given) * 1000)
      : page.getByText(given).filter({ visible: true }).first().waitFor(),
  out: async (page, path) => {
    await visiting.settle(page);
    await page.screenshot({ path });
    console.log(path);
  },
};

/**
 * Declared out here because the steps in work use visiting, and the last line closes visit after a
 * failure too.
 */
let visit;
let visiting;
try {
  const steps = readArguments(process.argv.slice(2));
  // Of a repeated name this keeps the last value, while steps keeps them all in order. With two
  // "--out", asked.out is the second path.
  const asked = Object.fromEntries(steps);
  // Packages have to be in place before anything is required from them, hence no import of these
  // at the top. The tsx hook then lets require load the TypeScript of visit.ts.
  installPackages();
  process.env.CHROMIUM = findChromium();
  const require = createRequire(import.meta.url);
  require('tsx/cjs');
  visiting = require('../journeys/visit.ts');
  visit = await visiting.startVisit({ hasPhotos: true });
  if (asked.time) visit.setTime(asked.time);
  for (const [name, operation] of steps)
    if (name === 'fail' || name === 'hang') visit.shop.faults.add({ operation, kind: name, times: 1000 });

  const screen = asked.open && [asked.open, asked.with && JSON.parse(asked.with)];
  const page = await visit.openApp({ as: asked.as, link: asked.link, on: asked.on?.split(','), screen });
  page.on('console', (message) => {
    if (!NOISE.test(message.text())) console.log(`  ${message.type()}: ${message.text()}`);
  });
  page.on('pageerror', (error) => console.log(`  ${error.stack}`));
  // Steps start only once this dialog is gone; if it is not there at all, the wait ends at once.
  await page.getByRole('dialog', { name: 'Velora' }).waitFor({ state: 'hidden' });

  for (const [name, value] of steps.filter(([name]) => name in work)) {
    try {
      await work[name](page, value);
    } catch (error) {
      // The log and the picture are taken before the error is passed on, while the page is still
      // open.
      await printErrorLog(page);
      await page.screenshot({ path: asked.out });
      throw new Error(`--${name} '${value}' failed; ${asked.out} shows the page.\n${error.message}`);
    }
  }
  await printErrorLog(page);
} catch (error) {
  console.error(error.message);
  // Setting the code instead of exiting lets the visit still be closed below.
  process.exitCode = 1;
}
await visit?.close();
