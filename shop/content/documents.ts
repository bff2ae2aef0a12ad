/*
 * Answers the app's requests for content by name. An id picks a function from contentDocuments,
 * which is called with the request and returns either an HTML string or data for JSON. Documents
 * with links or pictures take the origin from that request, so the addresses in them follow the
 * host that was asked. The settings in systemProperties are plain strings instead, worked out once
 * when the module loads, and WALLET_INFO among them is JSON packed into a string.
 */
import { coupons } from '../coupons';
import type { ShopRequest } from '../operation';
import { cardTexts } from './cardTexts';
import { careDetails } from './care';
import { cityCountryEntries, countries, countryEntries, phoneCountryEntries } from './countries';
import { giftFinder } from './giftFinder';
import { homeLayout, searchHints, trendingGifts } from './home';
import { LOOKUP_KEY } from './landmarks';
import * as payment from './payment';
import { features, platformSwitches, sameDayLink } from './switches';

/** Badges of gifts by their tag. The two plain colours are written without "#". */
export const badges = () => ({
  bestseller: {
    description: 'Bestseller',
    'background-color': '737530',
    'text-color': 'FFFFFF',
    isAnimation: true,
    gradientColors: { startColor: '#737530', endColor: '#4C4D27' },
  },
  new: { description: 'New', 'background-color': 'B5485D', 'text-color': 'FFFFFF', isAnimation: false },
});

const placesKeys = {
  android_place_key: 'local-places-key',
  android_more_key: [],
  ios_place_key: 'local-places-key',
  ios_more_key: [],
};

/**
 * Coupons that are not listed stay out of the document, though they remain in the shared coupon
 * list.
 */
const offers = ({ origin }: ShopRequest) => {
  const list = coupons
    .filter(({ isListed }) => isListed)
    .map(({ code, details, terms }) => ({
      logo: `${origin}/pictures/icon/offer`,
      offerInfo: `${details}. Use code ${code}`,
      termsConditions: terms,
    }));
  // Both platforms get the very same array, so a change made to one of them after this point would
  // show in the other too.
  return { Android: list, iOS: list };
};

/**
 * Country names become an object keyed by id. If two countries had the same id, the later name
 * would replace the earlier one.
 */
const addressLookup = ({ origin }: ShopRequest) => ({
  apiurl: `${origin}/lookup/`,
  authenticationkey: LOOKUP_KEY,
  countryNames: Object.fromEntries(countries.map(({ id, name }) => [id, name])),
});

/**
 * The content documents by id. A text is HTML and goes out as it is, anything else as JSON. Misspelt names are those
 * that the app reads.
 */
export const contentDocuments: Record<string, (request: ShopRequest) => unknown> = {
  APP_FEATURE_CONTROL: features,
  R2_API_CONFIG: platformSwitches,
  calenderFooterMsg: sameDayLink,
  // The same object goes out at each call, so a caller must not change it.
  APP_RESTRICT_PLACE_KEY: () => placesKeys,

  // homeLayout and giftFinder take the bare origin and not the whole request, hence the small
  // wrappers.
  app_home_india: ({ origin }) => homeLayout(origin),
  app_quick_search: ({ origin }) => giftFinder(origin),
  appDynamicSearchTextSuggestions: searchHints,
  TRENDING_GIFTS_SEARCH: trendingGifts,

  PRODUCT_ATTR_TAG: badges,
  // X and Y go out as they stand, since nothing here fills them in. The limits are numbers but the
  // number of days is a string.
  APP_SOCIAL_PROOF_CONFIG: () => ({
    llimit: 20,
    ulimit: 60,
    llimitbestseller: 80,
    ulimitbestseller: 200,
    msg: 'X people bought this in the last Y days',
    numberofdays: '7',
  }),
  know_more: () => ({
    courier: 'Packed in our workshop and sent by courier. It may arrive a day earlier or later.',
    express: 'Made near the receiver and brought by our own riders, in the slot that you choose.',
  }),
  app_offers_module: offers,
  // The pincodes on the right are listed in indianCities, those on the left are not: 560999 leads
  // to 560001, Bengaluru GPO.
  PINCODE_MAPPING: () => ({ '560999': '560001', '110999': '110001' }),

  'country-code': () => ({ countrycode: cityCountryEntries() }),
  COUNTRY_CODE_WITH_FLAG: ({ origin }) => phoneCountryEntries(origin),
  'countries-list': ({ origin }) => countryEntries(origin),

  DONATION_LABLE: () => ({
    donationText: 'Help us plant a tree',
    donationTextWithAmount: 'Add X to plant a tree',
    carryBagWithAdded: 'Gift bag',
    carryBagWithOutAdd: 'Add a gift bag',
  }),
  // The ten rupees agree with 'donation.ammount' in systemProperties. Nothing ties the two
  // together, so change both.
  DONATION_CONTENT: () =>
    '<p>Every donation goes to a nursery near Bengaluru that plants one native tree for each ten rupees.</p>',
  'CARRY-BAG-INFO': () => '<p>A sturdy cotton bag with a ribbon, to be used again and again.</p>',
  // This is an object and so goes out as JSON, even though its text has markup in it.
  APP_CONTACT_LESS_DEL: () => ({
    instructionStrip: 'Nobody has to meet our riders: they can leave the gift <b>at the door</b>.',
  }),
  // The same two countries stand in ADDR_VALID_COUNTRY_GG, there as one string with a comma.
  APP_DOORBELL_CONFIG: () => ({
    doorbell_countries: ['GBR', 'DEU'],
    info_message: '<p>The name on the doorbell helps the florist to find the right door.</p>',
  }),
  APP_GROCERY_VENDOR_DETAILS: addressLookup,
  'message-template-list': () =>
    Object.entries(cardTexts).flatMap(([occasion, texts]) =>
      texts.map((message) => ({ occassionType: occasion, message })),
    ),

  PAYMENT_OPTIONS_INFO: payment.paymentOptions,
  APP_PAYMENT_LABEL: payment.paymentLabels,
  VLR_APP_WALLET_OFFERS: payment.walletOffers,
  APP_SAVE_CARD_RBI_GUIDELINES: payment.savedCardGuidelines,
  APP_BIN_LOCKING_CONTENT: payment.bankOfferTexts,
  APP_BNPL_SUPPORTED_BANK: payment.payLaterBanks,
  INFO_TO_FIND_UPI_ID: payment.upiHelp,
  PNC_FEEDBACK_OPTIONS: payment.unpaidReasons,
  PAYMENT_IN_PROGRESS_AND_PNC_MSG: payment.unpaidOrderTexts,

  app_customer_care_Info: () => careDetails,
  APP_DELETE_ACC_REASONS: () =>
    [
      'I no longer send gifts',
      'I have another account',
      'I get too many messages',
      'I was not happy with an order',
      'Another reason',
    ].map((reason) => ({ reason })),
  // The value is made from the label, 'Friend' giving 'gift_for_friend', so a new wording of a
  // label changes the value as well.
  ORDER_RELATION_TRACK_INFO: () => ({
    orderRelationTrackData: ['Friend', 'Family', 'Partner', 'Colleague'].map((label) => ({
      label,
      value: `gift_for_${label.toLowerCase()}`,
    })),
  }),
};

/** Settings of the shop by name, as the app asks for them one by one. */
export const systemProperties: Record<string, string> = {
  WALLET_INFO: JSON.stringify(payment.storeCredit()),
  sameAsRecipientCity: 'Y',
  includeShippingDetails: 'Y',
  'enable.donation': 'Y',
  'donation.ammount': '10',
  'carryBag.amount': '20',
  /** Countries whose addresses are looked up street by street. */
  ADDR_VALID_COUNTRY_GG: 'GBR,DEU',
};
