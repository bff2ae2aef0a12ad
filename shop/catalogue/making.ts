import type { DeliveryKind, Gift, Variant } from './gift';

export const rupees = (amount: number): number => Math.round(amount * 100);

/** A price as shops like it: the nearest one in whole rupees that ends in 9. */
export const neatPrice = (paise: number): number => Math.max(1, Math.round(paise / 1000)) * 1000 - 100;

/** A number from 0 to `end` - 1 that looks drawn by lot, yet is the same for the same text. */
export const spread = (text: string, end: number): number => {
  let hash = 2166136261;
  for (const letter of text) hash = Math.imul(hash ^ letter.charCodeAt(0), 16777619) >>> 0;
  hash = Math.imul(hash ^ (hash >>> 15), 2246822519) >>> 0;
  return ((hash ^ (hash >>> 13)) >>> 0) % end;
};

const slugOf = (name: string): string =>
  name
    .toLowerCase()
    .replaceAll("'", '')
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

/** The crossed-out price: most gifts are a little cheaper than they once were. */
const listPriceOf = (id: string, price: number): number => {
  const off = [0, 0, 10, 15, 20, 25][spread(`${id} off`, 6)] ?? 0;
  return off ? neatPrice((price * 100) / (100 - off)) : price;
};

type GiftParts = Pick<Gift, 'id' | 'name' | 'type' | 'price' | 'picture' | 'description'> &
  Partial<Gift> & { kind: DeliveryKind };

/** A whole gift from what is special about it. */
export const makeGift = (parts: GiftParts): Gift => {
  const liking = spread(`${parts.id} liking`, 100);
  const isBestseller = liking >= 84;
  return {
    slug: slugOf(parts.name),
    catalogId: 'india',
    listPrice: listPriceOf(parts.id, parts.price),
    categories: [],
    tags: isBestseller ? ['bestseller'] : [],
    rating: (38 + Math.ceil(liking / 9)) / 10,
    ratingCount: isBestseller ? 900 + liking * 17 : 12 + spread(`${parts.id} buyers`, 640),
    leadDays: 0,
    inStock: true,
    isDigital: false,
    personalFields: [],
    features: [],
    variants: [],
    comboOf: [],
    closedTo: [],
    ...parts,
  };
};

/** The gift and the same one in a parcel, which takes some days and reaches everywhere. */
export const withCourierTwin = (gift: Gift): Gift[] => {
  const twinId = `${gift.id}C`;
  return [
    { ...gift, twinId },
    makeGift({
      id: twinId,
      name: `${gift.name} Gift Box`,
      type: gift.type,
      kind: 'COURIER',
      price: gift.price + rupees(50),
      picture: `${gift.picture}-parcel`,
      description: `${gift.description} Packed for the road and sent by courier.`,
      categories: gift.categories,
      leadDays: 3,
      twinId: gift.id,
    }),
  ];
};

/** Variants by their key and price in paise; ids are the gift's with a letter behind it. */
export const makeVariants = (id: string, rows: [key: string, price: number][]): Variant[] =>
  rows.map(([key, price], index) => ({
    key,
    id: `${id}${String.fromCharCode(65 + index)}`,
    price,
    listPrice: listPriceOf(id, price),
  }));

/** Mixes lists so that each is spread evenly over the whole. */
export const interleave = <T>(lists: T[][]): T[] =>
  lists
    .flatMap((list) => list.map((item, index) => ({ item, place: (index + 0.5) / list.length })))
    .sort((one, other) => one.place - other.place)
    .map(({ item }) => item);
