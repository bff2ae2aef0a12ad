import { gifts } from './catalogue';
import type { CatalogId, Gift } from './catalogue/gift';
import { giftTypeNames, occasionNames } from './content/categories';
import { countries } from './content/countries';

/** A category as one finds it in the shop. */
export interface Shelf {
  catalogId: CatalogId;
  /** Its id in addresses: "cakes", abroad "uk/cakes". */
  id: string;
  name: string;
  gifts: Gift[];
}

const catalogIds: CatalogId[] = ['india', 'uae', 'uk', 'usa'];
export const catalogOf = (word: string | undefined): CatalogId =>
  catalogIds.find((id) => id === word?.toLowerCase()) ?? 'india';

/** Names of shelves that are neither a kind of gift nor an occasion. */
const otherNames: Record<string, string> = {
  gifts: 'All Gifts',
  'all-gifts': 'All Gifts',
  'same-day-delivery-gifts': 'Same Day Delivery Gifts',
  mugs: 'Mugs',
  cushions: 'Cushions',
  frames: 'Photo Frames',
  lamps: 'Lamps',
  bottles: 'Bottles',
};
const shelfNames: Record<string, string> = { ...giftTypeNames, ...occasionNames, ...otherNames };

/** "uk/cakes" out of all that addresses put around it: host, folder of the site, query and ending. */
export const categoryPath = (category: string): string =>
  category
    .replace(/^\w+:\/\//, '')
    .replace(/[?#].*$/, '')
    .split('/')
    .filter((part) => part && !/[.:]|^localhost$|^site$/.test(part))
    .join('/')
    .replace(/-lp(-hm)?$/, '');

const canComeToday = (gift: Gift): boolean =>
  gift.leadDays === 0 && !gift.isDigital && gift.inStock && !gift.closedTo.includes('*');

const isOn = (gift: Gift, slug: string): boolean =>
  slug === 'gifts' ||
  slug === 'all-gifts' ||
  gift.type === slug ||
  gift.categories.includes(slug) ||
  (slug === 'same-day-delivery-gifts' && canComeToday(gift));

const titled = (slug: string): string =>
  slug.replace(/[-/]+/g, ' ').replace(/\b[a-z]/g, (letter) => letter.toUpperCase());

/** All gifts of another country are named for it. */
const nameOf = (slug: string, catalog: CatalogId): string => {
  const name = shelfNames[slug] ?? titled(slug);
  const country = countries.find(({ catalogId }) => catalogId === catalog);
  return name === otherNames.gifts && catalog !== 'india' ? `${country?.name} Gifts` : name;
};

/** The shelf of a category in whatever form. One that nobody has set up holds what its words find: "red-roses". */
export const findShelf = (category: string, catalogId?: string): Shelf => {
  const path = categoryPath(category);
  const first = path.split('/', 1)[0];
  const isAbroad = first !== undefined && first !== 'india' && catalogIds.some((id) => id === first);
  const slug = (isAbroad ? path.slice(first.length + 1) : path.replace(/^india\//, '')) || 'gifts';
  const catalog = isAbroad ? catalogOf(first) : catalogOf(catalogId);
  const stock = gifts.filter((gift) => gift.catalogId === catalog);
  const name = shelfNames[slug];
  return {
    catalogId: catalog,
    id: catalog === 'india' ? slug : `${catalog}/${slug}`,
    name: nameOf(slug, catalog),
    gifts: name ? stock.filter((gift) => isOn(gift, slug)) : findByWords(slug, stock, true),
  };
};

/** Every shelf of a catalogue with something on it. */
export const shelvesOf = (catalogId: CatalogId): Shelf[] =>
  Object.keys(shelfNames)
    .filter((slug) => slug !== 'all-gifts')
    .map((slug) => findShelf(slug, catalogId))
    .filter((shelf) => shelf.gifts.length > 0);

/** Words that say nothing about the gift itself. */
const fillers = new Set(
  'a an and buy by deliver delivered delivery for from gift in my of on online or order send the to today tomorrow tonight with'.split(
    ' ',
  ),
);
/** Words that shoppers use for a kind of gift beside its name. */
const otherWords: Record<string, string> = {
  cakes: 'pastry bakery dessert',
  flowers: 'bouquet florist bunch',
  plants: 'indoor green pot',
  chocolates: 'sweets candy',
  'soft-toys': 'teddy plush',
  rakhi: 'brother bhai thread sister',
  jewellery: 'jewelry',
  mugs: 'cup coffee photo',
  frames: 'picture photo',
  'digital-gifts': 'online email card',
};

const wordsOf = (text: string): string[] =>
  text
    .toLowerCase()
    .replaceAll("'", '')
    .split(/[^a-z0-9]+/)
    .map((word) => (word.length > 3 ? word.replace(/s$/, '') : word))
    .filter((word) => word && !fillers.has(word));

const labels = new Map(
  gifts.map((gift) => [
    gift,
    {
      name: wordsOf(gift.name),
      all: wordsOf([gift.name, gift.type, ...gift.categories, otherWords[gift.type]].join(' ')),
    },
  ]),
);

/**
 * Gifts that answer to the most words, so that a misspelt one spoils nothing, or to each; also to a word that is not typed
 * to its end. Those that say so in their name come first.
 */
export const findByWords = (text: string, among: Gift[], isEachNeeded = false): Gift[] => {
  const sought = wordsOf(text);
  if (sought.length === 0) return [];
  const hits = (words: string[] = []) =>
    sought.filter((word) => words.some((label) => label.startsWith(word))).length;
  const answers = among.map((gift) => ({ gift, count: hits(labels.get(gift)?.all) }));
  const most = isEachNeeded ? sought.length : Math.max(1, ...answers.map(({ count }) => count));
  return answers
    .filter(({ count }) => count === most)
    .map(({ gift }) => ({ gift, named: hits(labels.get(gift)?.name) }))
    .sort((one, other) => other.named - one.named)
    .map(({ gift }) => gift);
};

/** What a shopper sees where nothing better is known. */
export const favouritesOf = (catalogId: CatalogId): Gift[] =>
  gifts
    .filter((gift) => gift.catalogId === catalogId && gift.inStock && !gift.closedTo.includes('*'))
    .sort((one, other) => other.ratingCount - one.ratingCount);
