/**
 * Pictures and closes a journey's browser pages from outside the test, reaching them through
 * openVisit in the test's global. A failed test or hook has its open pages pictured at once. The
 * event test_done comes after the hooks, and only then are the contexts closed, so a failing hook
 * still finds its pages. Without openVisit there is nothing to picture or close.
 */
const { mkdirSync } = require('node:fs');
const { join } = require('node:path');
const { TestEnvironment } = require('jest-environment-node');

const FOLDER = join(__dirname, '..', 'dist', 'failed');
/** Milliseconds for a picture on a busy machine. */
const PICTURE_TIME = 60_000;

/** Keeps pictures of the pages that were open when a journey failed, and leaves no browser behind. */
module.exports = class JourneyEnvironment extends TestEnvironment {
  get phones() {
    return this.global.openVisit?.browser.contexts() ?? [];
  }

  async handleTestEvent({ name, test }) {
    if (test && /^(test_fn|hook)_failure$/.test(name)) await this.keepPictures(test.name);
    if (name === 'test_done') await Promise.all(this.phones.map((phone) => phone.close()));
  }

  async keepPictures(journey) {
    mkdirSync(FOLDER, { recursive: true });
    const pages = this.phones.flatMap((phone) => phone.pages());
    for (const [index, page] of pages.entries()) {
      const path = join(FOLDER, `${`${journey} ${index + 1}`.replace(/\W+/g, '-')}.png`);
      // A picture that fails is only logged, so the remaining pages still get their turn.
      try {
        await page.screenshot({ path, timeout: PICTURE_TIME });
        console.log(`"${journey}" failed here: ${path}`);
      } catch (error) {
        console.log(`There is no picture of "${journey}": ${error.message}`);
      }
    }
  }

  async teardown() {
    await this.global.openVisit?.close();
    await super.teardown();
  }
};
