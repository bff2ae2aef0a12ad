// node scripts/makeFonts.mjs: makes the small fonts of the browser anew, from the packages that phones take whole ones of.
import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import subsetFont from 'subset-font';
import { root } from './setUp.mjs';

const require = createRequire(import.meta.url);

// Courgette may not be cut under its own name.
const FACES = {
  'Inter-Regular': 'inter/400Regular/Inter_400Regular',
  'Inter-Medium': 'inter/500Medium/Inter_500Medium',
  'Inter-SemiBold': 'inter/600SemiBold/Inter_600SemiBold',
  'Roboto-Regular': 'roboto/400Regular/Roboto_400Regular',
  'Roboto-Medium': 'roboto/500Medium/Roboto_500Medium',
  'Roboto-Bold': 'roboto/700Bold/Roboto_700Bold',
};

/** Western letters, punctuation, money, and the signs of the app's own texts: a start waits for these. */
const LETTERS = [
  [0x20, 0x7e],
  [0xa0, 0xff],
  [0x2010, 0x203a],
  [0x20a0, 0x20bf],
  [0x2190, 0x2193],
];
const SIGNS = 'ʰʳˢᵈᵗⁿ™−✓★●';

/** All other Latin letters, which a browser asks for when a text has one. */
const MORE_LETTERS = [
  [0x100, 0x24f],
  [0x1e00, 0x1eff],
];

/** What a browser uses unasked, and figures of one width. */
const FEATURES = ['calt', 'ccmp', 'clig', 'kern', 'liga', 'locl', 'mark', 'mkmk', 'rlig', 'tnum'];

/** Copyright and licence, which have to stay with each font. */
const NOTICES = [0, 13, 14];

const cut = (file, text) =>
  subsetFont(readFileSync(require.resolve(file)), text, {
    targetFormat: 'woff2',
    keepFeatures: FEATURES,
    preserveNameIds: NOTICES,
  });

const write = (path, content) => writeFileSync(join(root, path), `${JSON.stringify(content, null, 2)}\n`);

const textOf = (ranges) =>
  ranges
    .flatMap(([first, last]) => Array.from({ length: last - first + 1 }, (_, index) => first + index))
    .map((code) => String.fromCodePoint(code))
    .join('');

/** Writes a font under a name of its own for each content, so that browsers may keep it, and gives its address. */
const publish = (name, font) => {
  const file = `${name}-${createHash('md5').update(font).digest('hex')}.woff2`;
  writeFileSync(join(root, 'public/fonts', file), font);
  return `/fonts/${file}`;
};

const makeFaces = async () => {
  const addresses = {};
  for (const [name, path] of Object.entries(FACES)) {
    const file = `@expo-google-fonts/${path}.ttf`;
    addresses[name] = {
      most: publish(name, await cut(file, textOf(LETTERS) + SIGNS)),
      more: publish(`${name}-more`, await cut(file, textOf(MORE_LETTERS))),
    };
  }
  write('src/assets/fonts.json', addresses);
};

const SETS = ['MaterialIcons', 'Ionicons', 'EvilIcons'];
const VENDOR = '@expo/vector-icons/build/vendor/react-native-vector-icons';

/** Every short text of the pages that could name a glyph; one too many weighs next to nothing. */
const findNames = () => {
  const sources = readdirSync(join(root, 'src'), { recursive: true })
    .filter((path) => /\.tsx$/.test(path) && !/^unplaced|\.test\./.test(path))
    .map((path) => readFileSync(join(root, 'src', path), 'utf8'));
  return [...new Set(sources.join('\n').match(/(?<=['"])[a-z][a-z0-9-]*(?=['"])/g))].sort();
};

const makeGlyphs = async () => {
  const names = findNames();
  for (const set of SETS) {
    const all = require(`${VENDOR}/glyphmaps/${set}.json`);
    const codes = Object.fromEntries(names.filter((name) => all[name]).map((name) => [name, all[name]]));
    const font = await cut(`${VENDOR}/Fonts/${set}.ttf`, String.fromCodePoint(...Object.values(codes)));
    write(`src/assets/glyphs/${set}.json`, { codes, font: font.toString('base64') });
  }
};

rmSync(join(root, 'public/fonts'), { recursive: true, force: true });
for (const folder of ['public/fonts', 'src/assets/glyphs'])
  mkdirSync(join(root, folder), { recursive: true });
await makeFaces();
await makeGlyphs();
