const { TestEnvironment } = require('jest-environment-node');

/** Keeps pictures of the pages that were open when a journey failed, and leaves no browser behind. */
module.exports = class JourneyEnvironment extends TestEnvironment {
  async handleTestEvent({ name, test }) {
    if (name !== 'test_fn_failure') return;
    try {
      const pictures = (await this.global.openVisit?.keepPictures(test.name)) ?? [];
      for (const path of pictures) console.log(`"${test.name}" failed here: ${path}`);
    } catch (error) {
      console.log(`There is no picture of "${test.name}": ${error.message}`);
    }
  }

  async teardown() {
    await this.global.openVisit?.close();
    await super.teardown();
  }
};
