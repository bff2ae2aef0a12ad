// Finds files and exports that no page of the app leads to, and imports that run upwards. What is finished but not in
// use yet stands in src/unplaced/, so that whoever changes anything else sees an effect.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, parse } from 'node:path';
import { root } from './setUp.mjs';

const ENTRY = 'src/app/entry.tsx';
/** Puts files in the place of packages. */
const BUNDLER = 'metro.config.js';
/** The first is for names that have theirs. */
const ENDINGS = [
  '',
  ...['', '.web', '.native', '.ios', '.android'].flatMap((system) => [`${system}.ts`, `${system}.tsx`]),
];
/** With what only they use. */
const TESTS = /\.test\.tsx?$|\/test[A-Z]\w*\.tsx?$/;
/** Also types of pictures, and the pieces that wait for a page. */
const OTHERS = new RegExp(`${TESTS.source}|\\.d\\.ts$|^src/unplaced/`);

const read = (file) => readFileSync(join(root, file), 'utf8');

const filesOf = (name, from) => {
  const path = name.startsWith('@/') ? join('src', name.slice(2)) : join(dirname(from), name);
  return [path, join(path, 'index')].flatMap((start) => ENDINGS.map((ending) => `${start}${ending}`));
};

/** Every file by its path from the root: its text, and the files that it may import. */
const readFiles = () => {
  const names = ['src', 'shop', 'scripts', 'journeys'].flatMap((folder) =>
    readdirSync(join(root, folder), { recursive: true }).map((name) => join(folder, name)),
  );
  const entries = [BUNDLER, ...names.filter((file) => /\.tsx?$/.test(file))].map((file) => {
    const source = read(file);
    const imports = source.matchAll(/\b(?:from|import|require(?:\.resolve)?)\b[\s(]*'((?:@\/|\.)[^']*)'/g);
    return [file, { source, imported: [...imports].flatMap(([, name]) => filesOf(name, file)) }];
  });
  return new Map(entries);
};

const unreachedFiles = (files) => {
  const unreached = new Set(files.keys());
  const follow = (file) => {
    if (unreached.delete(file)) files.get(file).imported.forEach(follow);
  };
  follow(ENTRY);
  follow(BUNDLER);
  return [...unreached].filter((file) => file.startsWith('src/') && !OTHERS.test(file));
};

/** Whether a text names what a file exports. Imported as a whole and spread, all of it is in use. */
const uses = (source, file, name) =>
  new RegExp(`\\b${name}\\b|\\* as (\\w+) from '[^']*/${parse(file).name}'[^]*\\.\\.\\.\\1\\b`).test(source);

/** What a file uses itself may be shared with tests and waiting pieces; all else needs another file of the app. */
const needlessExports = (files) => {
  const importers = new Map([...files.keys()].map((file) => [file, []]));
  for (const [file, { imported }] of files) for (const other of imported) importers.get(other)?.push(file);
  const isNeeded = (file, name) => {
    const users = importers.get(file).filter((user) => uses(files.get(user).source, file, name));
    const isUsedHere = files.get(file).source.match(new RegExp(`\\b${name}\\b`, 'g')).length > 1;
    return users.some((user) => isUsedHere || !OTHERS.test(user));
  };
  return [...files.keys()]
    .filter((file) => file.startsWith('src/') && !OTHERS.test(file))
    .flatMap((file) =>
      [...files.get(file).source.matchAll(/^export (?:async |abstract )?[a-z]+ (\w+)/gm)]
        .filter(([, name]) => !isNeeded(file, name))
        .map(([, name]) => `${file}: ${name}`),
    );
};

const upwardImports = (files) => {
  const floors = [...read('README.md').matchAll(/^\| `(src\/\w+)\/`/gm)].map(([, folder]) => folder);
  const folderOf = (file) => file.split('/', 2).join('/');
  const floorOf = (file) => floors.indexOf(folderOf(file));
  const folders = new Set([...files.keys()].map(folderOf));
  const unlisted = [...folders].filter((folder) => folder.startsWith('src/') && !floors.includes(folder));
  if (unlisted.length) return unlisted.map((folder) => `${folder}: missing in the table`);
  return [...files]
    .filter(([file]) => !TESTS.test(file))
    .flatMap(([file, { imported }]) =>
      imported
        .filter((other) => files.has(other) && floorOf(other) < floorOf(file))
        .map((other) => `${file}: ${other}`),
    );
};

/** Each check with what to do, and what it found. */
export const findUnreached = () => {
  const files = readFiles();
  return [
    {
      name: 'every file is in use',
      advice: 'No page leads to these. Finished pieces that wait for one stand in src/unplaced/.',
      found: unreachedFiles(files),
    },
    {
      name: 'every export is in use',
      advice:
        'No other file needs these. Drop the word "export"; what its own file does not need either goes, or waits in src/unplaced/.',
      found: needlessExports(files),
    },
    {
      name: 'imports lead down',
      advice: 'The table "Where things are" in the README tells which folder may use which.',
      found: upwardImports(files),
    },
  ];
};
