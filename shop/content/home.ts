import { gifts } from '../catalogue';
import type { Gift } from '../catalogue/gift';
import { countries, flagOf } from './countries';

interface Entry {
  category_Name: string;
  category_id: string;
  category_link: string;
  banner_image_url: string;
  category_Description?: string;
  products?: string[];
  productId?: string;
}

/** Gifts of a category that are there at once, the best liked first. */
const favourites = (category: string, count: number): Gift[] =>
  gifts
    .filter(
      ({ catalogId, inStock, closedTo, type, categories }) =>
        catalogId === 'india' &&
        inStock &&
        !closedTo.length &&
        (type === category || categories.includes(category)),
    )
    .sort((a, b) => b.ratingCount - a.ratingCount)
    .slice(0, count);

const idsOf = (chosen: Gift[]): string[] => chosen.map(({ id }) => id);

/**
 * The home page: widgets in the order in which they are shown. Links are those of the shop's own web site; what stands
 * behind "?promo=" names the widget in reports.
 */
export const homeLayout = (origin: string) => {
  const picture = (name: string): string => `${origin}/pictures/${name}`;

  /** An entry that opens a list or a page. */
  const entry = (campaign: string, name: string, path: string, image: string): Entry => ({
    category_Name: name,
    category_id: path,
    category_link: `${origin}/${path}?promo=${campaign}_${path.replaceAll('/', '_')}`,
    banner_image_url: picture(image),
  });

  const occasionTab = (name: string, occasion: string): Entry => ({
    ...entry('tfyo', name, occasion, `occasion/${occasion}`),
    products: idsOf(favourites(occasion, 8)),
  });

  const giftsOfTheDay = ['cakes', 'flowers', 'plants'].flatMap((category) => favourites(category, 1));

  return [
    {
      type: 'categoryDoubleDecker',
      id: '1',
      category_Name: 'Top Categories',
      list: [
        {
          ...entry('icon', 'Same Day', 'same-day-delivery-gifts', 'icon/same-day'),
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
      height: 356,
      width: 656,
      list: [
        entry('hero', 'Birthdays Made Sweeter', 'birthday', 'banner/birthday'),
        entry('hero', 'Flowers Cut This Morning', 'flowers', 'banner/flowers'),
        entry('hero', 'Made With Their Name', 'personalised-gifts', 'banner/personalised-gifts'),
        entry('hero', 'Something Off Your Gift', 'offers/welcome', 'banner/welcome'),
      ],
    },
    {
      type: 'sameDaydeliveryBanner',
      id: '3',
      category_Name: 'Same Day Delivery',
      backGroundImage: picture('banner/same-day'),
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
        entry('ideas', 'Green Friends', 'plants', 'banner/plants'),
        entry('ideas', 'For A Sweet Tooth', 'chocolates', 'banner/chocolates'),
        entry('ideas', 'Two Gifts In One', 'combos', 'banner/combos'),
        entry('ideas', 'Something To Cuddle', 'soft-toys', 'banner/soft-toys'),
        entry('ideas', 'A Sparkle For Her', 'jewellery', 'banner/jewellery'),
      ],
    },
    {
      type: 'squareCarouselBanner',
      id: '6',
      category_Name: 'Gift Of The Day',
      isFullScreenBanner: true,
      list: giftsOfTheDay.map((gift) => ({
        category_Name: 'Gift Of Day',
        category_id: gift.type,
        category_link: `${origin}/gift/${gift.slug}?promo=god_${gift.id}`,
        banner_image_url: picture(gift.picture),
        category_Description: gift.name,
        productId: gift.id,
      })),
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
        entry('week', 'Say It With Love', 'love', 'banner/love'),
        entry('week', 'Cakes', 'cakes', 'banner/cakes'),
        entry('week', 'Hampers', 'hampers', 'banner/hampers'),
      ],
    },
    {
      type: 'storyGridPLP',
      id: '9',
      sgp_sequence_no: 1,
      category_Name: 'A Birthday To Remember',
      backGroundImage: picture('banner/party'),
      leftImage: picture('person/1'),
      bannerStyle: {
        category_Title_Color: '#7A2E3A',
        category_Name_Color: '#FFFFFF',
        gradient1: '#C8546A',
        gradient2: '#E58A6F',
        widgetBackground: '#FFF1EE',
      },
      list: [
        entry('sgp1', 'Cakes', 'cakes', 'category/cakes'),
        entry('sgp1', 'Bouquets', 'flowers', 'category/flowers'),
        entry('sgp1', 'Combos', 'combos', 'category/combos'),
      ],
      products: idsOf(favourites('birthday', 10)),
    },
    {
      type: 'horizontalCategorySmall',
      id: '10',
      category_Name: 'For Every Relationship',
      list: [
        entry('relation', 'Wife', 'anniversary', 'person/2'),
        entry('relation', 'Husband', 'love', 'person/3'),
        entry('relation', 'Mother', 'flowers', 'person/4'),
        entry('relation', 'Father', 'plants', 'person/5'),
        entry('relation', 'Friend', 'birthday', 'person/6'),
        entry('relation', 'Children', 'soft-toys', 'person/7'),
        entry('relation', 'Colleague', 'thank-you', 'person/8'),
      ],
    },
    {
      type: 'newBanner',
      id: '11',
      category_Name: 'New Home',
      list: [entry('single', 'A Warm Welcome Home', 'housewarming', 'banner/housewarming')],
    },
    {
      type: 'newOfferBannersSmall',
      id: '12',
      category_Name: 'Good To Know',
      height: 180,
      width: 656,
      list: [
        entry('offer', 'At The Door Today', 'same-day-delivery-gifts', 'banner/same-day'),
        entry('offer', 'By E-mail In Minutes', 'digital-gifts', 'banner/digital-gifts'),
      ],
    },
    {
      type: 'storyGridPLP',
      id: '13',
      sgp_sequence_no: 2,
      category_Name: 'Gifts That Keep Growing',
      backGroundImage: picture('banner/garden'),
      leftImage: picture('person/9'),
      bannerStyle: {
        category_Title_Color: '#2F4A22',
        category_Name_Color: '#FFFFFF',
        gradient1: '#4F7942',
        gradient2: '#8DB36B',
        widgetBackground: '#F1F6EA',
      },
      list: [
        entry('sgp2', 'All Plants', 'plants', 'category/plants'),
        entry('sgp2', 'Housewarming', 'housewarming', 'occasion/housewarming'),
      ],
      products: idsOf(favourites('plants', 10)).join(','),
    },
    {
      type: 'newBanner',
      id: '14',
      category_Name: 'Made For One Person Only',
      varities: 'A name, a photo, a few words of yours',
      list: [
        entry('grid', 'Personalised', 'personalised-gifts', 'category/personalised-gifts'),
        entry('grid', 'Jewellery', 'jewellery', 'category/jewellery'),
        entry('grid', 'Digital', 'digital-gifts', 'category/digital-gifts'),
        entry('grid', 'Hampers', 'hampers', 'category/hampers'),
      ],
    },
    {
      type: 'offer',
      id: '15',
      category_Name: 'Rewards',
      list: [
        entry('pager', 'Congratulate In Style', 'congratulations', 'banner/congratulations'),
        entry('pager', 'A Fresh Start', 'new-year', 'banner/new-year'),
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
        entry('interest', 'Gardeners', 'plants', 'icon/garden'),
        entry('interest', 'Foodies', 'hampers', 'icon/food'),
        entry('interest', 'Romantics', 'love', 'icon/heart'),
        entry('interest', 'Collectors', 'personalised-gifts', 'icon/star'),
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

export const trendingGifts = () => [
  { label: 'Birthday Cakes', category: 'cakes' },
  { label: 'Roses', category: 'flowers' },
  { label: 'Same Day Gifts', category: '/same-day-delivery-gifts' },
  { label: 'Personalised Gifts', category: 'personalised-gifts' },
  { label: 'Indoor Plants', category: 'plants' },
  { label: 'Chocolates', category: 'chocolates' },
  { label: 'Rakhi', category: 'rakhi' },
];
