import type { CatalogId } from './catalogue/gift';
import { trendingGifts } from './content/home';
import { shelvesOf } from './shelves';

/** A list of gifts under a name that shoppers search for. */
export interface SoughtList {
  label: string;
  category: string;
}

const popularAtHome: SoughtList[] = [
  { label: 'Chocolate Cakes', category: 'cakes' },
  { label: 'Anniversary Flowers', category: 'flowers' },
  { label: 'Photo Mugs', category: 'mugs' },
  { label: 'Birthday Hampers', category: 'hampers' },
  { label: 'Teddy Bears', category: 'soft-toys' },
];

const shelfLists = (catalogId: CatalogId): SoughtList[] =>
  shelvesOf(catalogId).map(({ id, name }) => ({ label: name, category: id }));

export const popularSearches = (catalogId: CatalogId): SoughtList[] =>
  catalogId === 'india' ? popularAtHome : shelfLists(catalogId);

/** Whether a text, or a later part of it, begins as typed. */
export const isMeant = (typed: string, text: string): boolean =>
  typed !== '' && ` ${text.toLowerCase()}`.includes(` ${typed}`);

/** The lists that a shopper may mean who has typed so far; each name once. */
export const listsFor = (typed: string, catalogId: CatalogId): SoughtList[] => {
  const sought = catalogId === 'india' ? [...trendingGifts(), ...popularAtHome] : [];
  const meant = [...shelfLists(catalogId), ...sought].filter(({ label }) => isMeant(typed, label));
  return meant.filter(({ label }, index) => meant.findIndex((list) => list.label === label) === index);
};
