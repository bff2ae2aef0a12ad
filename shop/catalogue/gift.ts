/** The four catalogues: one at home and three abroad. */
export type CatalogId = 'india' | 'uae' | 'uk' | 'usa';

/** How a gift reaches its receiver; it is also what the app calls the primary category. */
export type DeliveryKind = 'EXPRESS' | 'CAKE' | 'COURIER' | 'PERSONALIZED' | 'INTERNATIONAL';

/** A field that the shopper fills in to make the gift personal. */
export interface PersonalField {
  name: string;
  label: string;
  type: 'TEXT' | 'IMAGE' | 'VIDEO' | 'AUDIO';
  required: boolean;
  /** For a text the most characters, else the most files. */
  most: number;
  /** Fewest files; one when left out. */
  least?: number;
}

export interface Variant {
  /** Feature names joined by "|", such as "Half Kg|Egg". */
  key: string;
  id: string;
  price: number;
  listPrice: number;
}

/** One gift of the shop. Money is in paise. */
export interface Gift {
  id: string;
  name: string;
  /** The last part of its address: /gift/<slug>. */
  slug: string;
  catalogId: CatalogId;
  kind: DeliveryKind;
  /** cakes, flowers, plants, mugs ...: also its category and what its picture shows. */
  type: string;
  price: number;
  listPrice: number;
  /** Further categories that list it, occasions among them. */
  categories: string[];
  /** Key of its picture. */
  picture: string;
  description: string;
  /** Badges such as "bestseller". */
  tags: string[];
  rating: number;
  ratingCount: number;
  /** Days from today to the first delivery. */
  leadDays: number;
  inStock: boolean;
  isDigital: boolean;
  personalFields: PersonalField[];
  /** Feature names of the variant keys, in their order: WEIGHT, EGG. */
  features: string[];
  variants: Variant[];
  /** The same gift by the other way of delivery. */
  twinId?: string;
  /** Gifts that make up this combo. */
  comboOf: string[];
  /** Pincodes and city keys that it cannot be brought to; "*" is everywhere. */
  closedTo: string[];
  /** Brought on so many days in a row. */
  daysInARow?: number;
  /** One day that costs more, counted from today. */
  surge?: { inDays: number; price: number };
  /** Made personal on a page of the mobile site, not by fields. */
  hasWebTool?: boolean;
  /** A film shows it from all sides. */
  hasFilm?: boolean;
}

/** A small thing that goes with a gift: candles, a card, chocolates. */
export interface Addon {
  id: string;
  name: string;
  price: number;
  listPrice: number;
  picture: string;
  info: string;
  category: 'candles' | 'cards' | 'balloons' | 'chocolates';
}
