/*
 * Builds the home page as a list of widgets, with links and pictures made from the given origin.
 * Small helpers inside homeLayout write the entries, and favourites picks the gifts from the
 * catalogue. The picks share one set of ids already on show, which favourites both reads and adds
 * to, so widgets further up choose first and moving one changes what the later ones get. The
 * search hints and trending gifts at the end are fixed lists that need neither the origin nor the
 * catalogue.
 */
import { gifts } from '../catalogue';
import type { Gift } from '../catalogue/gift';
import { inRupees } from '../money';
import { countries, flagOf } from './countries';

/**
 * One tile within a widget. The optional fields depend on the helper that makes the tile.
 */
interface Entry {
  category_Name: string;
  /**
   * Usually the path within the shop, but the type of the gift for a gift of the day, and plain
   * words for 'Same Day'. Do not build links from it.
   */
  category_id: string;
  category_link: string;
  banner_image_url: string;
  category_Description?: string;
  /**
   * Ids of gifts in the order in which favourites ranked them.
   */
  products?: string[];
  /**
   * Set by giftOfTheDay, whose tile stands for a single gift and not for a list.
   */
  productId?: string;
}

/** What people think of first when they think of a gift. The rest comes later in a row. */
const FIRST_TYPES = ['cakes', 'flowers', 'hampers', 'plants', 'chocolates', 'soft-toys'];

/**
 * Gifts of a category that are there at once, the best liked of each kind first, so that a row begins with a cake, a
 * bouquet and a hamper and not with three cakes. Of what is on show already nothing comes twice.
 */
const favourites = (category: string, count: number, shown: Set<string>): Gift[] => {
  // The filter makes a new array, so the sort below leaves the shared catalogue in its own order.
  // Gifts with equally many ratings keep their catalogue order, because sort is stable.
  const liked = gifts
    .filter(
      ({ id, catalogId, kind, twinId, inStock, isDigital, closedTo, type, categories }) =>
        catalogId === 'india' &&
        inStock &&
        !isDigital &&
        // The same gift in a parcel.
        !(kind === 'COURIER' && twinId) &&
        !closedTo.length &&
        !shown.has(id) &&
        (type === category || categories.includes(category)),
    )
    .sort((a, b) => b.ratingCount - a.ratingCount);
  // How many better liked gifts of the same type come before this one: 0 for the best cake, 1 for
  // the second.
  const round = (gift: Gift): number => liked.filter(({ type }) => type === gift.type).indexOf(gift);
  // Cakes get 1, flowers 2 and so on to 6 for soft toys. A type that is not in the list gives -1 +
  // 1 = 0, which is falsy, and so falls to 7.
  const rank = ({ type }: Gift): number => FIRST_TYPES.indexOf(type) + 1 || FIRST_TYPES.length + 1;
  // The round counts a hundredfold, so that the rank decides only within a round. The best cake
  // has place 1, the best plant 4 and the second cake 101, which puts it after the first gift of
  // each type. This holds as long as FIRST_TYPES has fewer than a hundred names. With too few
  // gifts the result is shorter than `count`, or empty.
  const chosen = liked
    .map((gift) => ({ gift, place: round(gift) * 100 + rank(gift) }))
    .sort((a, b) => a.place - b.place)
    .slice(0, count)
    .map(({ gift }) => gift);
  // Only gifts that were really chosen are marked, so those cut off by the slice stay free for
  // later widgets.
  for (const { id } of chosen) shown.add(id);
  return chosen;
};

const idsOf = (chosen: Gift[]): string[] => chosen.map(({ id }) => id);

/** A soft wash of colour, for widgets that stand on a picture of their own: nothing on it disturbs the words. */
const wash = (from: string, to: string): string => {
  // The gradient runs from left to right, which is the SVG default. Both colours go into the
  // markup as they are, so pass plain colour values such as '#FFF7D6'.
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 200"><linearGradient id="a">
    <stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
    <rect width="400" height="200" fill="url(#a)"/></svg>`;
  // Base64 keeps the "#" of the colours and of url(#a) out of the address, where it would start a
  // fragment and cut the drawing short.
  return `data:image/svg+xml;base64,${Buffer.from(drawing).toString('base64')}`;
};

/**
 * The home page: widgets in the order in which they are shown. Links are those of the shop's own web site; what stands
 * behind "?promo=" names the widget in reports.
 */
export const homeLayout = (origin: string) => {
  // Has to be new for each page. If it outlived the call, the next page would find the best gifts
  // marked as shown and would run out of them bit by bit.
  const shown = new Set<string>();
  const picture = (name: string): string => `${origin}/pictures/${name}`;

  /** An entry that opens a list or a page. */
  const entry = (campaign: string, name: string, path: string, image: string): Entry => ({
    category_Name: name,
    category_id: path,
    category_link: `${origin}/${path}?promo=${campaign}_${path.replaceAll('/', '_')}`,
    banner_image_url: picture(image),
  });

  /** An entry whose picture has words on it. `format` is the size in points in which its widget shows it. */
  const sign = (format: string, campaign: string, path: string, headline: string, below = ''): Entry => {
    // The last part of the path leads the words, so 'offers/welcome' with 'Save On Gifts' and 'See
    // our coupons' gives 'welcome/Save%20On%20Gifts/See%20our%20coupons' after the format. An
    // empty `below` is dropped and leaves no slash at the end. Each word is encoded before the
    // join, so that a slash or question mark in a text cannot split the address.
    const words = [path.split('/').at(-1) ?? '', headline, below].filter(Boolean).map(encodeURIComponent);
    return entry(campaign, headline, path, `sign/${format}/${words.join('/')}`);
  };

  // Each call takes up to eight gifts out of play. The Birthday tab runs before the birthday story
  // grid, so the grid shows the next best ones and none of the same.
  const occasionTab = (name: string, occasion: string): Entry => ({
    ...entry('tfyo', name, occasion, `occasion/${occasion}`),
    products: idsOf(favourites(occasion, 8, shown)),
  });

  // Does not go through entry, because the link leads to the gift's own page and the promo name
  // carries its id.
  const giftOfTheDay = ({ id, name, price, picture: look, type, slug }: Gift): Entry => {
    // The slash in the picture's name becomes "~", so 'a/b' turns into 'a~b' and stays one part of
    // the address. A string pattern replaces the first slash only.
    const words = [look.replace('/', '~'), 'Gift Of The Day', `${name}, ₹${inRupees(price)}`];
    return {
      category_Name: 'Gift Of Day',
      category_id: type,
      category_link: `${origin}/gift/${slug}?promo=god_${id}`,
      banner_image_url: picture(`sign/358x358/${words.map(encodeURIComponent).join('/')}`),
      productId: id,
    };
  };

  // The literal is evaluated from top to bottom, and the calls of favourites with it: up to three
  // gifts of the day, up to eight for each of the four occasions, then up to ten each for the
  // birthday and plant grids. Where an entry is spread, the fields written after it win, which is
  // how 'Same Day' gets its own id and the countries get flags in place of the empty picture.
  return [
    {
      type: 'categoryDoubleDecker',
      id: '1',
      category_Name: 'Top Categories',
      list: [
        {
          ...entry('icon', 'Same Day', 'same-day-delivery-gifts', 'occasion/same-day'),
          category_id: 'Same Day',
        },
        entry('icon', 'Birthday', 'birthday', 'occasion/birthday'),
        entry('icon', 'Anniversary', 'anniversary', 'occasion/anniversary'),
        entry('icon', 'Flowers', 'flowers', 'category/flowers'),
        entry('icon', 'Cakes', 'cakes', 'category/cakes'),
        entry('icon', 'Personalised', 'personalised-gifts', 'category/personalised-gifts'),
        entry('icon', 'Plants', 'plants', 'category/plants'),
        entry('icon', 'Chocolates', 'chocolates', 'category/chocolates'),
        entry('icon', 'Hampers', 'hampers', 'category/hampers'),
        entry('icon', 'Rakhi', 'rakhi', 'category/rakhi'),
      ],
    },
    {
      type: 'heroBannerCarouselDynamic',
      id: '2',
      category_Name: 'Offers',
      height: 400,
      width: 800,
      list: [
        sign('326x163', 'hero', 'birthday', 'Sweeter Birthdays', 'Cakes baked this morning'),
        sign('326x163', 'hero', 'flowers', 'Flowers Of Today', 'Cut at dawn, there by noon'),
        sign('326x163', 'hero', 'personalised-gifts', 'Made With Their Name', 'Mugs, cushions and frames'),
        sign('326x163', 'hero', 'offers/welcome', 'Save On Gifts', 'See our coupons'),
      ],
    },
    {
      type: 'sameDaydeliveryBanner',
      id: '3',
      category_Name: 'Same Day Delivery',
      backGroundImage: wash('#FFF7D6', '#FCCBA4'),
      leftImage: picture('icon/same-day'),
    },
    {
      type: 'giftFinder',
      id: '4',
      title: 'Gift Finder',
      heading: 'Tell us a little, and we find the gift',
      category_Name: 'Gift Finder',
      list: [
        entry('finder', 'Occasion', 'birthday', 'icon/occasion'),
        entry('finder', 'Gift Type', 'gifts', 'icon/gift'),
      ],
    },
    {
      type: 'newHorizontalCategory',
      id: '5',
      category_Name: 'Little Ideas, Big Smiles',
      list: [
        sign('154x200', 'ideas', 'plants', 'Green Friends'),
        sign('154x200', 'ideas', 'chocolates', 'For A Sweet Tooth'),
        sign('154x200', 'ideas', 'combos', 'Two Gifts In One'),
        sign('154x200', 'ideas', 'soft-toys', 'Something To Cuddle'),
        sign('154x200', 'ideas', 'jewellery', 'A Little Sparkle'),
      ],
    },
    {
      type: 'squareCarouselBanner',
      id: '6',
      category_Name: 'Gift Of The Day',
      isFullScreenBanner: true,
      list: ['cakes', 'flowers', 'plants']
        .flatMap((category) => favourites(category, 1, shown))
        .map(giftOfTheDay),
    },
    {
      type: 'tailoredForYourOccasions',
      id: '7',
      category_Name: 'Tailored For Your Occasions',
      list: [
        occasionTab('Birthday', 'birthday'),
        occasionTab('Anniversary', 'anniversary'),
        occasionTab('Thank You', 'thank-you'),
        occasionTab('Housewarming', 'housewarming'),
      ],
    },
    {
      type: 'newBanner',
      id: '8',
      category_Name: 'This Week',
      list: [
        sign('173x228', 'week', 'love', 'Say It With Roses', 'Red, white or pink'),
        sign('173x108', 'week', 'cakes', 'Fresh Cakes'),
        sign('173x108', 'week', 'hampers', 'Full Hampers'),
      ],
    },
    {
      type: 'storyGridPLP',
      id: '9',
      sgp_sequence_no: 1,
      category_Name: 'A Birthday To Remember',
      backGroundImage: wash('#FDF0ED', '#F6CFCB'),
      leftImage: picture('group/birthday'),
      bannerStyle: {
        category_Title_Color: '#7A2E3A',
        category_Name_Color: '#FFFFFF',
        gradient1: '#B5405A',
        gradient2: '#C9624F',
        widgetBackground: '#FFF1EE',
      },
      list: [
        entry('sgp1', 'Cakes', 'cakes', 'category/cakes'),
        entry('sgp1', 'Bouquets', 'flowers', 'category/flowers'),
        entry('sgp1', 'Combos', 'combos', 'category/combos'),
      ],
      products: idsOf(favourites('birthday', 10, shown)),
    },
    {
      type: 'horizontalCategorySmall',
      id: '10',
      category_Name: 'For Every Relationship',
      list: [
        entry('relation', 'Wife', 'anniversary', 'person/6/Wife'),
        entry('relation', 'Husband', 'love', 'person/3/Husband'),
        entry('relation', 'Mother', 'flowers', 'person/2/Mother'),
        entry('relation', 'Father', 'plants', 'person/5/Father'),
        entry('relation', 'Friend', 'birthday', 'person/7/Friend'),
        entry('relation', 'Children', 'soft-toys', 'person/4/Children'),
        entry('relation', 'Colleague', 'thank-you', 'person/12/Colleague'),
      ],
    },
    {
      type: 'newBanner',
      id: '11',
      category_Name: 'New Home',
      list: [sign('358x130', 'single', 'housewarming', 'Warm Welcome Home', 'Plants, lamps and sweets')],
    },
    {
      type: 'newOfferBannersSmall',
      id: '12',
      category_Name: 'Good To Know',
      height: 400,
      width: 800,
      list: [
        sign('326x163', 'offer', 'same-day-delivery-gifts', 'At The Door Today', 'Order by the evening'),
        sign('326x163', 'offer', 'digital-gifts', 'There In Minutes', 'Greetings by e-mail'),
      ],
    },
    {
      type: 'storyGridPLP',
      id: '13',
      sgp_sequence_no: 2,
      category_Name: 'Gifts That Keep Growing',
      backGroundImage: wash('#ECF6EE', '#C6E2CF'),
      leftImage: picture('group/garden'),
      bannerStyle: {
        category_Title_Color: '#2F4A22',
        category_Name_Color: '#FFFFFF',
        gradient1: '#45703A',
        gradient2: '#5F8748',
        widgetBackground: '#F1F6EA',
      },
      list: [
        entry('sgp2', 'All Plants', 'plants', 'category/plants'),
        entry('sgp2', 'Housewarming', 'housewarming', 'occasion/housewarming'),
      ],
      products: idsOf(favourites('plants', 10, shown)).join(','),
    },
    {
      type: 'newBanner',
      id: '14',
      category_Name: 'Made For One Person Only',
      varities: 'A name, a photo, a few words of yours',
      list: [
        sign('173x123', 'grid', 'personalised-gifts', 'With Their Photo'),
        sign('173x123', 'grid', 'jewellery', 'To Wear Every Day'),
        sign('173x123', 'grid', 'digital-gifts', 'On Their Phone'),
        sign('173x123', 'grid', 'hampers', 'Packed By Hand'),
      ],
    },
    {
      type: 'offer',
      id: '15',
      category_Name: 'Rewards',
      list: [
        sign('358x78', 'pager', 'congratulations', 'Time To Celebrate', 'For exams, jobs and babies'),
        sign('358x78', 'pager', 'new-year', 'A Fresh Start', 'New year gifts are here'),
      ],
    },
    {
      type: 'internationalSection',
      id: '16',
      ...entry('abroad', 'Gifts Across The World', 'info/countries', 'banner/abroad'),
      list: countries
        .filter(({ catalogId }) => catalogId !== 'india')
        .map(({ id, name, category }) => ({
          ...entry('abroad', name, category, ''),
          banner_image_url: flagOf(origin, id),
        })),
    },
    {
      type: 'horizontalCategorySmall',
      id: '17',
      category_Name: 'For Every Interest',
      list: [
        entry('interest', 'Gardeners', 'plants', 'icon/garden/Gardeners'),
        entry('interest', 'Foodies', 'hampers', 'icon/food/Foodies'),
        entry('interest', 'Romantics', 'love', 'icon/heart/Romantics'),
        entry('interest', 'Collectors', 'personalised-gifts', 'icon/star/Collectors'),
      ],
    },
  ];
};

/** Words that the search field of the home page suggests in turn. */
export const searchHints = () => ({
  searchTerm: [
    'chocolate cake',
    'red roses',
    'photo mug',
    'money plant',
    'birthday hamper',
    'rakhi for brother',
  ],
  appDynamicSearchSuggestionsEnabled: 'Y',
});

/**
 * The label is free text and the category carries the target, as 'Roses' with 'flowers' shows, so
 * a label can change without moving the link.
 */
export const trendingGifts = () => [
  { label: 'Birthday Cakes', category: 'cakes' },
  { label: 'Roses', category: 'flowers' },
  { label: 'Same Day Gifts', category: '/same-day-delivery-gifts' },
  { label: 'Personalised Gifts', category: 'personalised-gifts' },
  { label: 'Indoor Plants', category: 'plants' },
  { label: 'Chocolates', category: 'chocolates' },
  { label: 'Rakhi', category: 'rakhi' },
];
