import { categoryPicture, giftTypeNames, occasionNames } from './categories';

const isOccasion = (category: string): boolean => Object.hasOwn(occasionNames, category);

/** Where a shopper may want to go on from a category: from a kind of gift to occasions, and the other way round. */
const neighbours = (category: string): [slug: string, name: string][] =>
  Object.entries(isOccasion(category) ? giftTypeNames : occasionNames).slice(0, 6);

/** Pills above a list, as HTML. The app takes the category from the address, less its first character. */
export const bannerHtml = (category: string): string => {
  const pills = neighbours(category).map(
    ([slug, name]) => `<li><a href="/${slug}?promo=pill_${category}"><span>${name}</span></a></li>`,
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
  data: neighbours(category).map(([slug, name]) => ({
    categoryName: name,
    categoryId: slug,
    redirectionUrl: `${origin}/${slug}?promo=capsule_${category}`,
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
