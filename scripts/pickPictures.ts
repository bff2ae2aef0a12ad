/**
 * Copies the illustrations that the shop's pictures are made of out of the large set, once:
 * `npx tsx scripts/pickPictures.ts` after a change of the list below.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

const wanted = `
  strawberry cherries blueberries mango pineapple kiwi-fruit grapes tangerine red-apple pear birthday-cake
  cupcake doughnut cookie chocolate-bar candy lollipop honey-pot croissant hot-beverage teapot popcorn
  cheese-wedge cup-with-straw bouquet potted-plant teddy-bear panda rabbit unicorn elephant penguin fox
  koala wrapped-gift red-heart sparkling-heart two-hearts balloon party-popper sparkles star candle
  diya-lamp fireworks christmas-tree ring watch lotion-bottle soap bubbles peacock nazar-amulet camera
  musical-notes guitar magic-wand milky-way artist-palette house-with-garden graduation-cap delivery-truck
  package shopping-bags calendar bell label money-bag credit-card magnifying-glass-tilted-left round-pushpin
  telephone speech-balloon baby-bottle swan globe-showing-asia-australia stopwatch locked woman-medium
  man-medium old-woman-medium man-beard-medium girl-medium man-wearing-turban-medium
`
  .trim()
  .split(/\s+/)
  .sort();

const home = join(__dirname, '..');
const set = JSON.parse(
  readFileSync(createRequire(__filename).resolve('@iconify-json/fluent-emoji/icons.json'), 'utf8'),
) as { icons: Record<string, { body: string }> };

/** Two decimals are finer than any screen shows; they save a fifth of the file. */
const shorten = (body: string): string =>
  body.replace(/ d="[^"]*"/g, (path) => path.replace(/(\.\d\d)\d+/g, '$1'));

const picked = wanted.map((name) => {
  const illustration = set.icons[name];
  if (!illustration) throw new Error(`the set has no ${name}`);
  return [name, shorten(illustration.body)] as const;
});

const text = `${JSON.stringify(Object.fromEntries(picked), null, 2)}\n`;
writeFileSync(join(home, 'shop/pictures/illustrations.json'), text);
console.log(`${picked.length} illustrations, ${Math.round(text.length / 1000)} KB`);
