/** Widget types as the home document names them, and the labels of its countdown and quick search. */
export const VLRConstants = {
  K_BANNER: 'newBanner',
  CATEGORY_DOUBLE_DECKER: 'categoryDoubleDecker',
  K_GIFT_FINDER: 'giftFinder',
  SAME_DAY_DELIVERY_BANNER: 'sameDaydeliveryBanner',
  K_HORIZONTAL_CATEGORY: 'newHorizontalCategory',
  K_HORIZONTAL_CATEGORY_SMALL: 'horizontalCategorySmall',
  K_OFFER_BANNER_SMALL: 'newOfferBannersSmall',
  HERO_BANNER_CAROUSEL_DYNAMIC: 'heroBannerCarouselDynamic',
  K_OFFER: 'offer',
  K_INTERNATIONAL: 'internationalSection',
  SQUARE_CAROUSEL_BANNER: 'squareCarouselBanner',
  K_SGP: 'storyGridPLP',
  TAILORED_FOR_YOUR_OCCASIONS: 'tailoredForYourOccasions',
  K_PRODUCTS: 'products',

  k_Date_Format: 'DD-MM-YYYY HH-mm-ss',
  /** Goes before a single digit of the countdown. */
  k_Zero: '0',
  k_Hrs: 'Hrs  ',
  // The timer's message is these joined as they are: "Time Left For Today's Delivery".
  kTime_Left_For: 'Time Left For ',
  k_Todays: "Today's ",
  k_tomorrow: "Tomorrow's ",
  k_Delivery: 'Delivery',

  k_VIEW_GIFTS: 'View Gifts',
  k_CLEAR: 'Clear',
} as const;
