/** Names of the categories that hold one occasion, by their slug. */
export const occasionNames: Record<string, string> = {
  birthday: 'Birthday',
  anniversary: 'Anniversary',
  love: 'Love And Romance',
  'thank-you': 'Thank You',
  congratulations: 'Congratulations',
  housewarming: 'Housewarming',
  'new-year': 'New Year',
};

/** Names of the categories that hold one kind of gift, by their slug. */
export const giftTypeNames: Record<string, string> = {
  cakes: 'Cakes',
  flowers: 'Flowers',
  plants: 'Plants',
  chocolates: 'Chocolates',
  hampers: 'Hampers',
  combos: 'Combos',
  'personalised-gifts': 'Personalised Gifts',
  'soft-toys': 'Soft Toys',
  jewellery: 'Jewellery',
  rakhi: 'Rakhi',
  'digital-gifts': 'Digital Gifts',
};

/** Name of the picture of a category. */
export const categoryPicture = (slug: string): string =>
  `${Object.hasOwn(occasionNames, slug) ? 'occasion' : 'category'}/${slug}`;
