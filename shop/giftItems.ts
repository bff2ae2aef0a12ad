import type { Addon, Gift } from './catalogue/gift';
import { inRupees } from './money';

const percentSaved = (price: number, listPrice: number): number =>
  Math.round(((listPrice - price) / listPrice) * 1000) / 10;

/** The path of its page on the site, without the first "/". */
export const giftUrl = ({ catalogId, slug }: Gift): string =>
  catalogId === 'india' ? `gift/${slug}` : `${catalogId}/gift/${slug}`;

export const urlIdentifier = ({ catalogId, slug }: Gift): string =>
  catalogId === 'india' ? slug : `${catalogId}/${slug}`;

/** What both kinds of lists say about a gift. */
const commonItem = (gift: Gift, origin: string) => ({
  productId: gift.id,
  productName: gift.name,
  brandName: gift.name,
  productImage: {
    path: `${origin}/pictures/${gift.picture}`,
    imageUrl: `/pictures/${gift.picture}`,
  },
  primaryCategoryId: gift.kind,
  vlrProductType: gift.type,
  productAttributes: gift.tags,
  sku: gift.id,
  url: giftUrl(gift),
  urlIdentifier: urlIdentifier(gift),
  isRakhiProduct: gift.type === 'rakhi',
  isPersonalizedProduct: gift.kind === 'PERSONALIZED',
  review: { ratingValue: gift.rating, reviewCount: gift.ratingCount },
});

/** A gift in a list of the content platform, where `listPrice` is what it costs and `mrp` what is crossed out. */
export const platformItem = (gift: Gift, origin: string) => ({
  ...commonItem(gift, origin),
  price: {
    price: inRupees(gift.price),
    listPrice: inRupees(gift.price),
    mrp: inRupees(gift.listPrice),
    percentSaved: percentSaved(gift.price, gift.listPrice),
    currencyUsed: 'INR',
  },
  rating: { ratingValue: gift.rating, ratingCount: gift.ratingCount },
});

/** A gift in a list of the classic back end, where `listPrice` is what is crossed out. */
export const classicItem = (gift: Gift, origin: string, index: number) => ({
  ...commonItem(gift, origin),
  pos: index + 1,
  price: {
    price: inRupees(gift.price),
    listPrice: inRupees(gift.listPrice),
    mrp: inRupees(gift.listPrice),
    percentSaved: percentSaved(gift.price, gift.listPrice),
    currencyUsed: 'INR',
  },
  reviewCount: gift.ratingCount,
  ratingValue: gift.rating,
});

export const priceRecord = ({ price, listPrice }: Pick<Gift, 'price' | 'listPrice'>) => ({
  price: inRupees(price),
  listPrice: inRupees(listPrice),
  currencyUsed: 'INR',
});

export const addonItem = (addon: Addon, origin: string) => {
  const picture = `${origin}/pictures/${addon.picture}`;
  const prices = priceRecord(addon);
  return {
    productId: addon.id,
    productName: addon.name,
    price: prices.price,
    productPrice: prices,
    priceDetails: prices,
    addonInfo: `<p>${addon.info}</p>`,
    productImage: picture,
    absoluteImageUrl: { path: picture },
  };
};
