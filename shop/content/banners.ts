import { findShelf } from '../shelves';
import { categoryPicture, giftTypeNames, occasionNames } from './categories';

const isOccasion = (category: string): boolean => Object.hasOwn(occasionNames, category);

interface Neighbour {
  slug: string;
  name: string;
  /** The list that holds what is both: "birthday-cakes". */
  both: string;
}

/** How a shopper may want to go on from a category: from cakes to those for an occasion, and the other way round. */
const neighbours = (category: string): Neighbour[] =>
  Object.entries(isOccasion(category) ? giftTypeNames : occasionNames)
    .map(([slug, name]) => ({
      slug,
      name,
      both: isOccasion(category) ? `${category}-${slug}` : `${slug}-${category}`,
    }))
    .filter(({ both }) => findShelf(both).gifts.length > 0)
    .slice(0, 6);

/** Pills above a list, as HTML. The app takes the category from the address, less its first character. */
export const bannerHtml = (category: string): string => {
  const pills = neighbours(category).map(
    ({ both, name }) => `<li><a href="/${both}?promo=pill_${category}"><span>${name}</span></a></li>`,
  );
  return `<ul data-bg="#F2F3E8" data-color="#4C4D27">${pills.join('')}</ul>`;
};

const carousel = (origin: string) =>
  [
    ['same-day-delivery-gifts', 'At The Door Today'],
    ['personalised-gifts', 'Made With Their Name'],
    ['combos', 'Better Together'],
  ].map(([slug = '', headline = '']) => ({
    banner_image_url: `${origin}/pictures/banner/${slug}/${encodeURIComponent(headline)}`,
    category_link: `${origin}/${slug}?promo=plp_banner`,
    category_Name: headline,
    productId: '',
  }));

const capsules = (origin: string, category: string) => ({
  capsuleType: 'image',
  data: neighbours(category).map(({ slug, name, both }) => ({
    categoryName: name,
    categoryId: both,
    redirectionUrl: `${origin}/${both}?promo=capsule_${category}`,
    imageUrl: `${origin}/pictures/${categoryPicture(slug)}`,
    backGroundDetail: { backGroundColor: '#F2F3E8' },
  })),
});

/**
 * What stands above and between the gifts of a list: a carousel over the lists of everything, pictures of kinds over an
 * occasion, pills over a kind of gift. Lists abroad have nothing.
 */
export const categoryBanners = (origin: string, category: string): Record<string, string> => {
  if (['gifts', 'all-gifts'].includes(category)) return { PLPBanner: JSON.stringify(carousel(origin)) };
  if (isOccasion(category)) return { capsuleData: JSON.stringify(capsules(origin, category)) };
  if (!Object.hasOwn(giftTypeNames, category)) return {};
  const promotion = {
    position: 5,
    productImageTile: `${origin}/pictures/placard/combos/${encodeURIComponent('Better Together')}`,
    redirectionLink: `${origin}/combos?promo=tile_${category}`,
  };
  return { categoryBanner: bannerHtml(category), plpPromotionalBanners: JSON.stringify([promotion]) };
};
