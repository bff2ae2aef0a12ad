// npm test: types, lint, tests and journeys. With paths behind "--", only what lies there: one's own errors in a tree
// that several people change. With --phones also the bundles and projects of both phones, where a module or a
// setting that only breaks there is found.
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join, relative, resolve } from 'node:path';
import { checkPhones, visitOnPhone } from './checkPhones.mjs';
import { findUnreached } from './findUnreached.mjs';
import { bundle, findChromium, installPackages, root, run } from './setUp.mjs';
import { findApp } from './webBuild.mjs';

const given = process.argv.slice(2);
const paths = given.filter((word) => !word.startsWith('--')).map((path) => relative(root, resolve(path)));
const totals = { passed: 0, failed: 0 };
/** What went wrong: printed at the end, where everybody looks. */
const failures = [];

const fail = (name, output, count = 1) => {
  totals.failed += count;
  failures.push(`FAILED ${name}\n${output}`);
};

const report = (name, isGood, output) => {
  console.log(`${isGood ? 'ok    ' : 'FAILED'} ${name}`);
  if (isGood) totals.passed += 1;
  else fail(name, output);
};

const check = async (name, work) => {
  const { code, output } = await work;
  report(name, code === 0, output);
};

/** An error is one line that names the file, and indented lines that explain it. */
const errorsOfPaths = (output) =>
  output
    .split(/\n(?=\S)/)
    .filter((error) => paths.some((path) => error.startsWith(path)))
    .join('\n');

const checkTypes = async () => {
  const { code, output } = await run('tsc', ['--pretty', 'false']);
  const errors = paths.length ? errorsOfPaths(output) : output;
  report('types', code === 0 || (paths.length > 0 && !errors), errors);
};

/** Runs Jest and counts its tests; a suite that could not even start counts as one failure. */
const runTests = async (folder, projects, workers, env = {}) => {
  const failedBefore = totals.failed;
  const file = join(folder, 'results.json');
  const { code } = await run(
    'jest',
    [
      ...['--json', `--outputFile=${file}`, `--maxWorkers=${workers}`, '--passWithNoTests'],
      ...(paths.length ? paths : ['--reporters=summary']),
      ...['--selectProjects', ...projects],
    ],
    { quiet: false, env: { TZ: 'Asia/Kolkata', ...env } },
  );
  const results = JSON.parse(readFileSync(file, 'utf8'));
  totals.passed += results.numPassedTests;
  for (const { name, status, assertionResults } of results.testResults) {
    if (status !== 'failed') continue;
    const failed = assertionResults.filter((test) => test.status === 'failed');
    const names = failed.map(({ fullName }) => `  ${fullName}`).join('\n');
    fail(relative(root, name), names || '  It could not start; see above.', Math.max(1, failed.length));
  }
  if (code !== 0 && totals.failed === failedBefore) fail('jest', 'It ended with an error; see above.');
};

/** Only journeys need a browser. */
const runJourneys = async (folder, projects, workers, findBuild) =>
  runTests(folder, projects, workers, { CHROMIUM: findChromium(), WEB_BUILD: await findBuild() });

const testPaths = async (folder) => {
  await Promise.all([
    checkTypes(),
    check('format, lint and import cycles', run('biome', ['ci', '--colors=off', ...paths])),
  ]);
  const hasJourneys = paths.some((path) => path.startsWith('journeys'));
  if (hasJourneys) await runJourneys(folder, ['app', 'shop', 'journeys'], 2, findApp);
  else await runTests(folder, ['app', 'shop'], 2);
};

const checkReach = () => {
  for (const { name, advice, found } of findUnreached())
    report(name, found.length === 0, [advice, ...found].join('\n'));
};

const testAll = async (folder) => {
  checkReach();
  const webBuild = join(folder, 'web');
  await Promise.all([
    checkTypes(),
    check('format, lint and import cycles', run('biome', ['ci', '--colors=off', '.'])),
    check('web bundle', bundle('web', webBuild, { EXPO_PUBLIC_TRY_OUT: 'on' })),
  ]);
  const cores = availableParallelism();
  await runTests(folder, ['app', 'shop'], Math.max(1, cores - 1));
  // Each has a browser beside it, which needs more than the test itself.
  await runJourneys(folder, ['journeys'], Math.max(1, Math.floor(cores / 3)), () => webBuild);
  if (given.includes('--phones')) {
    await check('Android bundle', bundle('android', join(folder, 'android')));
    await check('iOS bundle', bundle('ios', join(folder, 'ios')));
    await check('projects of both phones', checkPhones());
    await check('a visit on Android', visitOnPhone('android'));
    await check('a visit on iOS', visitOnPhone('ios'));
  }
};

const folder = mkdtempSync(join(tmpdir(), 'velora-'));
try {
  installPackages();
  await (paths.length ? testPaths(folder) : testAll(folder));
} catch (error) {
  fail('npm test', error.message);
}
rmSync(folder, { recursive: true, force: true });
for (const failure of failures) console.log(`\n${failure}`);
console.log(`${totals.passed} passed, ${totals.failed} failed`);
process.exitCode = totals.failed > 0 || totals.passed === 0 ? 1 : 0;
