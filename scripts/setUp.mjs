// What a fresh machine lacks, so that each command can do its own setting up. Plain JavaScript: it runs before any
// package is installed.
import { spawn, spawnSync } from 'node:child_process';
import { existsSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { delimiter, dirname, join, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = dirname(dirname(fileURLToPath(import.meta.url)));

const changedAt = (path) => (existsSync(path) ? statSync(path).mtimeMs : 0);

/** The oldest Node that React Native's tools start with. */
const OLDEST_NODE = '20.19.4';

const checkNode = () => {
  const isOld = process.versions.node.localeCompare(OLDEST_NODE, 'en', { numeric: true }) < 0;
  if (isOld) throw new Error(`Node ${process.versions.node} is too old: take ${OLDEST_NODE} or later.`);
};

/** Installs the packages when they are missing or older than the lock file. */
export const installPackages = () => {
  checkNode();
  const installedAt = changedAt(join(root, 'node_modules', '.package-lock.json'));
  if (installedAt >= changedAt(join(root, 'package-lock.json'))) return;
  console.log('Installing packages ...');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) throw new Error('The packages could not be installed; the lines above tell why.');
};

const BROWSERS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
/** Where a Mac has them; none is on its PATH. */
const MAC_BROWSERS = ['Chromium', 'Google Chrome'].map(
  (name) => `/Applications/${name}.app/Contents/MacOS/${name}`,
);

const installedBrowser = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => BROWSERS.map((name) => join(folder, name)))
    .concat(MAC_BROWSERS)
    .find(existsSync);

/** The Chromium of the setting CHROMIUM or of this machine; installed where the system lets us. */
export const findChromium = () => {
  const found = process.env.CHROMIUM ?? installedBrowser();
  if (found) return found;
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium ...');
    spawnSync('apt-get', ['update'], { stdio: 'ignore' });
    spawnSync('apt-get', ['install', '-y', 'chromium'], { stdio: 'ignore' });
  }
  const installed = installedBrowser();
  if (!installed) {
    throw new Error(
      'Chromium is missing: install it (on Debian: apt-get install chromium) or name it in CHROMIUM.',
    );
  }
  return installed;
};

/** Runs a command of an installed package; resolves to its exit code and what it printed. */
export const run = (command, args, { env = {}, quiet = true } = {}) =>
  new Promise((resolve) => {
    const child = spawn(join(root, 'node_modules', '.bin', command), args, {
      cwd: root,
      env: { ...process.env, ...env },
      stdio: quiet ? ['ignore', 'pipe', 'pipe'] : 'inherit',
      shell: process.platform === 'win32',
    });
    let output = '';
    const collect = (chunk) => {
      output += chunk;
    };
    child.stdout?.on('data', collect);
    child.stderr?.on('data', collect);
    child.on('close', (code) => resolve({ code: code ?? 1, output }));
  });

/** What only later pages share is not for the start: `src/platform/lateImport.web.ts` loads it with the first. */
const makeSharedCodeLate = (folder) => {
  const path = resolve(root, folder, 'index.html');
  const page = readFileSync(path, 'utf8');
  writeFileSync(
    path,
    page.replace(
      /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/,
      '<link rel="shared-code" href="$1">',
    ),
  );
};

/** Bundles the app for one platform, without asking any server for anything. */
export const bundle = async (platform, folder, env = {}, options = []) => {
  const result = await run('expo', ['export', '--platform', platform, '--output-dir', folder, ...options], {
    env: { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...env },
  });
  if (platform === 'web' && result.code === 0) makeSharedCodeLate(folder);
  return result;
};

export const WEB_BUILD = 'dist/web';
