import { categoryPicture, giftTypeNames, occasionNames } from './categories';
import { countries } from './countries';

interface Branch {
  id: string;
  name: string;
  /** Name of the picture in front of a card. */
  picture?: string;
  children?: Branch[];
}

/** An entry of the category menu as the app reads it; one without children opens a list or a page. */
export interface MenuEntry {
  productCategoryId: string;
  categoryName: string;
  parentProductCategoryId: string;
  childCategoryLists: MenuEntry[];
  imageSource: string;
  imageUrl: string;
  /** Campaign in reports; the last two characters are its place in the menu. */
  promo: string;
  shopByCat: string;
}

const named = (names: Record<string, string>, ...slugs: string[]): Branch[] =>
  slugs.map((id) => ({ id, name: names[id] ?? id }));

/** The lists that every catalogue abroad has. */
const listsOf = (catalogId: string): Branch[] => [
  { id: `${catalogId}/gifts`, name: 'All Gifts' },
  { id: `${catalogId}/flowers`, name: 'Flowers' },
  { id: `${catalogId}/cakes`, name: 'Cakes' },
];

/** The app finds its two tabs by the ids of the top entries. */
const tabs = (giftTypes: Branch[], occasions: Branch[]): Branch[] => [
  { id: 'Shop By Category', name: 'Gift Type', children: giftTypes },
  { id: 'Shop By Occasions', name: 'Occasions', children: occasions },
];

const homeMenu = tabs(
  [
    { id: 'same-day-delivery-gifts', name: 'Same Day Delivery' },
    {
      id: 'bakery',
      name: 'Cakes And Sweets',
      picture: 'category/cakes',
      children: named(giftTypeNames, 'cakes', 'chocolates'),
    },
    {
      id: 'garden',
      name: 'Flowers And Plants',
      picture: 'category/flowers',
      children: named(giftTypeNames, 'flowers', 'plants'),
    },
    {
      id: 'keepsakes',
      name: 'To Keep For Ever',
      picture: 'category/personalised-gifts',
      children: named(giftTypeNames, 'personalised-gifts', 'jewellery', 'soft-toys', 'rakhi'),
    },
    {
      id: 'sets',
      name: 'Combos And Hampers',
      picture: 'category/hampers',
      children: named(giftTypeNames, 'combos', 'hampers'),
    },
    {
      id: 'international',
      name: 'Send Abroad',
      picture: 'icon/abroad',
      children: [
        ...countries
          .filter(({ catalogId }) => ['uae', 'uk', 'usa'].includes(catalogId))
          .map(({ catalogId, name }) => ({ id: catalogId, name, children: listsOf(catalogId) })),
        { id: 'singapore/gifts', name: 'Singapore' },
        { id: 'info/countries', name: 'All Countries' },
      ],
    },
    { id: 'digital-gifts', name: 'Digital Gifts' },
    { id: 'info/faq', name: 'Questions And Answers' },
  ],
  [
    {
      id: 'celebrations',
      name: 'Celebrations',
      picture: 'occasion/birthday',
      children: named(occasionNames, 'birthday', 'anniversary', 'congratulations', 'new-year'),
    },
    {
      id: 'feelings',
      name: 'From The Heart',
      picture: 'occasion/love',
      children: named(occasionNames, 'love', 'thank-you'),
    },
    { id: 'housewarming', name: 'Housewarming' },
    { id: 'all-gifts', name: 'Just Because' },
  ],
);

const entries = (origin: string, branches: Branch[], parent: string): MenuEntry[] =>
  branches.map(({ id, name, picture, children = [] }, index) => ({
    productCategoryId: id,
    categoryName: name,
    parentProductCategoryId: parent,
    childCategoryLists: entries(origin, children, id),
    imageSource: picture ? `${origin}/pictures/${picture}` : '',
    imageUrl: `${origin}/pictures/${picture ?? categoryPicture(id)}`,
    promo: `menu_${id.replaceAll('/', '_')}_${index + 1}`,
    shopByCat: name,
  }));

/** The category menu of a catalogue; abroad it has the country's own lists only. */
export const menu = (origin: string, catalogId = 'india'): MenuEntry[] => {
  const lists = listsOf(catalogId);
  return entries(origin, catalogId === 'india' ? homeMenu : tabs(lists, lists.slice(0, 1)), '');
};
