// Prints where trying a screen out gets the web app from: the address of the bundler that `npm run dev` has running, or
// the folder of a build. A user's builds are shared by all commands that find the same sources.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, renameSync, rmSync, statSync, utimesSync } from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { findBundler } from './bundler.mjs';
import { bundle, root } from './setUp.mjs';

const SOURCES = [
  'src',
  'public',
  'scripts/inlineIcons.js',
  'app.json',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];
const KEPT_FOR = 3 * 3_600_000;
/** Not in the folder for all users, where the first one's builds would be in the way of the next. */
const builds = join(homedir(), '.cache/velora-builds');

const filesIn = (path) =>
  statSync(path).isFile()
    ? [path]
    : readdirSync(path, { recursive: true, withFileTypes: true })
        .filter((entry) => entry.isFile() && !/\.test\.tsx?$/.test(entry.name))
        .map((entry) => join(entry.parentPath, entry.name));

/** The same for the same files, changed at the same times, and the same settings. */
const fingerprint = () => {
  const hash = createHash('sha1');
  for (const path of SOURCES.flatMap((name) => filesIn(join(root, name))).sort())
    hash.update(`${path} ${statSync(path, { throwIfNoEntry: false })?.mtimeMs}\n`);
  for (const [name, value] of Object.entries(process.env).sort())
    if (name.startsWith('EXPO_PUBLIC_')) hash.update(`${name}=${value}\n`);
  return hash.digest('hex').slice(0, 12);
};

const removeOldBuilds = () => {
  for (const name of readdirSync(builds)) {
    const age = Date.now() - (statSync(join(builds, name), { throwIfNoEntry: false })?.mtimeMs ?? 0);
    if (age > KEPT_FOR) rmSync(join(builds, name), { recursive: true, force: true });
  }
};

const build = async () => {
  mkdirSync(builds, { recursive: true });
  const folder = join(builds, fingerprint());
  if (!existsSync(folder)) {
    removeOldBuilds();
    const unfinished = `${folder}-${process.pid}`;
    const { code, output } = await bundle('web', unfinished, { EXPO_PUBLIC_TRY_OUT: 'on', FORGIVING: '1' });
    if (code !== 0) {
      rmSync(unfinished, { recursive: true, force: true });
      throw new Error(`The app could not be built:\n${output}`);
    }
    // Somebody else may have been quicker.
    if (existsSync(folder)) rmSync(unfinished, { recursive: true });
    else renameSync(unfinished, folder);
  }
  utimesSync(folder, new Date(), new Date());
  return folder;
};

/** Resolves to the address or the folder. */
export const findApp = async () => (await findBundler()) ?? build();

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  try {
    console.log(await findApp());
  } catch (error) {
    console.error(error.message);
    process.exitCode = 1;
  }
}
