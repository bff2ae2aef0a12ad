/**
 * Copies the illustrations that the shop's pictures are made of out of the large set, once:
 * `npx tsx scripts/pickPictures.ts` after a change of the list below.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

/** By the file that they are kept in. */
const wanted = {
  food: `
    strawberry cherries blueberries mango pineapple kiwi-fruit grapes tangerine red-apple pear
    birthday-cake cupcake doughnut cookie chocolate-bar candy lollipop honey-pot croissant hot-beverage
    teapot popcorn cheese-wedge cup-with-straw`,
  living: `
    bouquet potted-plant teddy-bear panda rabbit unicorn elephant penguin fox koala peacock swan
    woman-medium man-medium old-woman-medium man-beard-medium girl-medium man-wearing-turban-medium`,
  things: `
    wrapped-gift red-heart sparkling-heart two-hearts balloon party-popper sparkles star candle
    diya-lamp fireworks christmas-tree ring watch lotion-bottle soap bubbles nazar-amulet camera
    musical-notes guitar magic-wand milky-way artist-palette house-with-garden graduation-cap
    delivery-truck package shopping-bags calendar bell label money-bag credit-card
    magnifying-glass-tilted-left round-pushpin telephone speech-balloon baby-bottle
    globe-showing-asia-australia stopwatch locked`,
};

const home = join(__dirname, '..');
const set = JSON.parse(
  readFileSync(createRequire(__filename).resolve('@iconify-json/fluent-emoji/icons.json'), 'utf8'),
) as { icons: Record<string, { body: string }> };

/** Two decimals are finer than any screen shows; they save a fifth of the file. */
const shorten = (body: string): string =>
  body.replace(/ d="[^"]*"/g, (path) => path.replace(/(\.\d\d)\d+/g, '$1'));

for (const [file, names] of Object.entries(wanted)) {
  const picked = names
    .trim()
    .split(/\s+/)
    .sort()
    .map((name) => {
      const illustration = set.icons[name];
      if (!illustration) throw new Error(`the set has no ${name}`);
      return [name, shorten(illustration.body)];
    });
  const text = `${JSON.stringify(Object.fromEntries(picked), null, 2)}\n`;
  writeFileSync(join(home, `shop/pictures/illustrations/${file}.json`), text);
  console.log(`${file}: ${picked.length} illustrations, ${Math.round(text.length / 1000)} KB`);
}
