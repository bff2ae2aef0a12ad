// Finds files that no page of the app leads to. What is finished but not in use yet stands in src/unplaced/, so that
// whoever changes anything else sees an effect.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { root } from './setUp.mjs';

const ENTRY = 'src/app/entry.tsx';
const ENDINGS = ['', '.web', '.native', '.ios', '.android'].flatMap((system) => [
  `${system}.ts`,
  `${system}.tsx`,
]);
/** Tests and what only they use, types of pictures, and the pieces that wait for a page. */
const OTHERS = /\.test\.tsx?$|\/test[A-Z]\w*\.tsx?$|\.d\.ts$|^src\/unplaced\//;

const filesOf = (name, from) => {
  const path = name.startsWith('@/') ? join('src', name.slice(2)) : join(dirname(from), name);
  return [path, join(path, 'index')].flatMap((start) => ENDINGS.map((ending) => `${start}${ending}`));
};

/** The paths of such files, from the root. */
export const findUnreached = () => {
  const files = readdirSync(join(root, 'src'), { recursive: true }).map((name) => join('src', name));
  const unreached = new Set(files.filter((file) => /\.tsx?$/.test(file)));
  const follow = (file) => {
    if (!unreached.delete(file)) return;
    const source = readFileSync(join(root, file), 'utf8');
    for (const [, name] of source.matchAll(/\b(?:from|import|require)\b[\s(]*'((?:@\/|\.)[^']*)'/g))
      for (const imported of filesOf(name, file)) follow(imported);
  };
  follow(ENTRY);
  return [...unreached].filter((file) => !OTHERS.test(file));
};
