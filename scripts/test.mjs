// npm test: types, lint, tests and journeys. With --phones also the bundles of both phones, where a module that
// only breaks there is found.
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { bundle, findChromium, installPackages, run, WEB_BUILD } from './setUp.mjs';

const totals = { passed: 0, failed: 0 };

const report = (name, isGood, output) => {
  totals[isGood ? 'passed' : 'failed'] += 1;
  console.log(`${isGood ? 'ok    ' : 'FAILED'} ${name}`);
  if (!isGood) console.log(output);
};

const check = async (name, work) => {
  const { code, output } = await work;
  report(name, code === 0, output);
};

/** Runs Jest and counts its tests; a suite that could not even start counts as one failure. */
const runTests = async (folder) => {
  const file = join(folder, 'results.json');
  const { code } = await run('jest', ['--json', `--outputFile=${file}`, '--reporters=summary'], {
    quiet: false,
    env: { CHROMIUM: findChromium(), TZ: 'Asia/Kolkata' },
  });
  const results = JSON.parse(readFileSync(file, 'utf8'));
  totals.passed += results.numPassedTests;
  totals.failed += results.numFailedTests + results.numRuntimeErrorTestSuites;
  if (code !== 0 && totals.failed === 0) totals.failed += 1;
};

const folder = mkdtempSync(join(tmpdir(), 'velora-'));
try {
  installPackages();
  await Promise.all([
    check('types', run('tsc', [])),
    check('format, lint and import cycles', run('biome', ['ci', '--colors=off', '.'])),
    check('web bundle', bundle('web', WEB_BUILD)),
  ]);
  await runTests(folder);
  if (process.argv.includes('--phones')) {
    await check('Android bundle', bundle('android', join(folder, 'android')));
    await check('iOS bundle', bundle('ios', join(folder, 'ios')));
  }
} catch (error) {
  totals.failed += 1;
  console.error(error.message);
}
rmSync(folder, { recursive: true, force: true });
console.log(`${totals.passed} passed, ${totals.failed} failed`);
process.exitCode = totals.failed > 0 || totals.passed === 0 ? 1 : 0;
