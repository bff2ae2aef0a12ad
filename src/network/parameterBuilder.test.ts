/*
 * Checks the fields that `ParameterBuilder` builds for lists, cart gifts, delivery details and
 * addresses. Lists are compared as whole query texts, so a changed order or escaping fails; forms
 * are compared as records, or turned into text by the encoder that real posts use. List texts also
 * depend on switches in `FeatureControl`, which outlive a test, so each row sets them before it
 * builds and the group puts them back afterwards.
 */
import { FeatureControl } from '@/config/featureControl';
import { ParameterBuilder } from './parameterBuilder';
import { Services } from './services';
import { UrlBuilder } from './urls';

const wireText = UrlBuilder.getPostRequestBody;

describe('a list of gifts', () => {
  const firstPage = { viewIndex: 0, viewSize: 20 };
  const store = `lang=en&currency=INR&domainId=${Services.domainId}`;
  // The id must come in escaped already: `uk/cakes-lp` is passed as `uk%2Fcakes-lp`.
  const category = (id: string) => `categoryUrl=${Services.domainId}%2F${id}`;
  const cakesInIndia = { ...firstPage, catalogId: 'india', categoryId: 'cakes', pinCode: '560038' };

  afterEach(() => FeatureControl.change({ categoriesLiveForR2Intl: [], addExtraKeyInPLPApi: false }));

  // The pincode 560038 is left out in the first row and sent in the second, where the live
  // categories name only `flowers`; abroad, `LON` of the chosen country takes its place. `cakes`
  // gains the ending `-lp`, while `uk/cakes-lp` keeps its own. The sort is escaped twice: `price
  // asc` becomes `price%20asc`, then `price%2520asc`. `isFromApp=yes` comes with the switches of
  // the second row, but not abroad, though `addExtraKeyInPLPApi` is on there too.
  test.each([
    [
      'in India',
      cakesInIndia,
      {},
      `page=0&size=20&geoId=india&${category('cakes-lp')}&${store}&isFacetEnabled=true&quickFilter=true`,
    ],
    [
      'in India, while some other category does without a pincode',
      cakesInIndia,
      { categoriesLiveForR2Intl: ['flowers'], addExtraKeyInPLPApi: true },
      `page=0&size=20&geoId=india&${category('cakes-lp')}&${store}&pincode=560038&isFacetEnabled=true&quickFilter=true&isFromApp=yes`,
    ],
    [
      'in a city abroad, sorted and filtered',
      {
        viewIndex: 1,
        viewSize: 20,
        sortFields: 'price asc',
        filterApplied: true,
        allFilters: [
          { filterTag: 'occasion', filterQuery: 'birthday' },
          { filterTag: 'price', filterQuery: '0TO499' },
        ],
        catalogId: 'uk',
        categoryId: 'uk/cakes-lp',
        pinCode: '560038',
        selectedCountry: { pincode: 'LON' },
      },
      { addExtraKeyInPLPApi: true },
      `page=1&size=20&sortOption=price%2520asc&fq=occasion%3Abirthday&fq=price%3A0TO499&geoId=uk&${category('uk%2Fcakes-lp')}&${store}&pincode=LON&isFacetEnabled=true&quickFilter=true`,
    ],
    [
      'that were searched for',
      { ...firstPage, catalogId: '', searchString: 'red & white' },
      {},
      `page=0&size=20&geoId=india&qs=red%20%26%20white&${store}&isFacetEnabled=false&quickFilter=true`,
    ],
  ])('%s', (_what, query, switches, text) => {
    FeatureControl.change(switches);
    expect(ParameterBuilder.getR2GiftList(query)).toBe(text);
  });

  // The day and the city each become one more `fq`: `selectedCity: 'Pune'` travels as
  // `fq=CITY_TAGS%3APune`, where `%3A` is the colon.
  test('of the classic back end names its filters one by one', () => {
    const query = { ...cakesInIndia, pageType: 'search', selectedDate: '20-12-2027', selectedCity: 'Pune' };
    expect(ParameterBuilder.getGiftList(query)).toBe(
      'viewIndex=0&viewSize=20&pincode=560038&pageType=search&categoryId=cakes&fq=deliveryDate%3A20-12-2027&fq=CITY_TAGS%3APune&earliestDatesRequired=N',
    );
  });
});

describe('a gift on its way into the cart', () => {
  const slot = { deliveryDate: '20-12-2027', shippingMethodId: 'STANDARD', timeSlotId: '11' };
  const hours = { dynamicStartTime: '10:30:00', dynamicEndTime: '12:30:00' };
  const days = { deliveryDatesList: '20-12-2027,21-12-2027' };
  const inSlot = 'shippingMethodId=STANDARD&timeSlotId=11';
  const onDay = 'itemDesiredDeliveryDate=20-12-2027';

  // `estimatedDate` wins over the other choices: with it the day, the list of days, the slot and
  // the hours all stay out, although `isMultiOrderProduct` and `isDynamic` are set as well.
  test.each([
    ['on a day', {}, `${onDay}&${inSlot}`],
    [
      'on several days',
      { isMultiOrderProduct: true },
      `${onDay}&itemDesiredDeliveryDatesList=20-12-2027%2C21-12-2027&${inSlot}`,
    ],
    [
      'within hours from now',
      { isDynamic: 'Y' },
      `${onDay}&${inSlot}&dynamicStartTime=10%3A30%3A00&dynamicEndTime=12%3A30%3A00`,
    ],
    [
      'on a day that checkout asks for',
      { estimatedDate: true, isMultiOrderProduct: true, isDynamic: 'Y' },
      'estimatedDateEnabled=Y',
    ],
    [
      'with add-ons',
      { estimatedDate: true, addonCategoryId: 'cards' },
      'estimatedDateEnabled=Y&addonCategoryId=cards',
    ],
  ])('comes %s', (_when, choice, text) => {
    // Every row passes the slot, the hours and the days, so a field that is absent from the text
    // was left out by the builder. Only what follows the empty `dontShowSName` is compared; the
    // fields before it may change freely.
    const form = ParameterBuilder.getAddToCart({ ...slot, ...hours, ...days, ...choice });
    expect(wireText(form).split('dontShowSName=&')[1]).toBe(text);
  });

  // A shipping cost that comes as a record is reduced to its price, 299. The occasion of the card
  // only fills in for a missing one: `Diwali` beats `Birthday`.
  test('has a price, a category and a card without gaps, whatever is missing', () => {
    const messageCard = { cardMsg: 'Happy birthday', occasion: 'Birthday' };
    const form = ParameterBuilder.getAddToCart({ price: 549, shippingCost: { price: 299 }, messageCard });
    expect(form).toMatchObject({ shippingCost: 299, add_category_id: 'gift', occasion: 'Birthday' });
    expect(wireText(form)).not.toMatch(/undefined|null|object/);
    expect(ParameterBuilder.getAddToCart({ messageCard, occasion: 'Diwali' }).occasion).toBe('Diwali');
  });

  // Nested lists are flattened and nulls dropped, but only photos are treated so; the text field
  // has to come back unchanged.
  test('has its photos in one plain list', () => {
    const photos = { fieldName: 'photo', contentType: 'IMAGE' as const, value: [['a.jpg', null, ['b.jpg']]] };
    const words = { fieldName: 'words', contentType: 'TEXT' as const, value: ['With love'] };
    expect(JSON.parse(ParameterBuilder.getPersonalizedOptions([photos, words]) ?? '')).toEqual([
      { ...photos, value: ['a.jpg', 'b.jpg'] },
      words,
    ]);
  });
});

test('the delivery details tell of each gift, then of the order', () => {
  const gift = (cartItemIndex: number, messageDetails: object) => ({
    cartItemIndex,
    addressDetails: { contactMechId: '20011' },
    addressInfo: { countryGeoId: 'IND' },
    messageDetails,
  });
  // The indexes 0 and 2 leave a gap on purpose: a suffix taken from the place in the list would
  // give `_1` for the second gift and fail.
  const gifts = [
    gift(0, { cakeMsg: 'Happy birthday', personalizedText: '' }),
    gift(2, { personalizedImage: ['a.jpg', 'b.jpg'], personalizedText: 'Asha' }),
  ];
  const form = ParameterBuilder.updateCartAndGetNext(gifts, { senderName: 'Ravi' }, '100234');
  expect(form).toMatchObject({
    selectedContactMechId_0: '20011',
    cakeMsg_0: 'Happy birthday',
    personalizedImage_2: '["a.jpg","b.jpg"]',
    personalizedText_2: 'Asha',
    cakeMsg_2: '',
    sname: 'Ravi',
    salutation: 'MR',
    makeProfileCity: 'N',
  });
  // Without a value, the personal image and text leave no field at all, whereas a missing cake
  // message is sent as an empty one, as `cakeMsg_2` shows.
  expect(form).not.toHaveProperty('personalizedImage_0');
  expect(form).not.toHaveProperty('personalizedText_0');
  expect(wireText(form)).toMatch(/_0=.*_2=.*&checkoutpage=deliveryaddress&.*&term\[0\]=checked&/);
  expect(wireText(form)).not.toContain('undefined');
});

describe('an address for a gift in the cart', () => {
  const typed = {
    userId: '100234',
    cartItemIndex: 3,
    contactMechId: '20011',
    address2: 'second',
    addressLine2: 'area',
    pincode: 'typed',
    postalcode: 'of the gift',
  };
  // With the action `1001` the address is new and the known id is not sent for editing; without an
  // action the id 20011 marks a change. The same inputs land in different fields: in India
  // `address2` is the landmark and `pincode` the postal code, while abroad `address2` is the
  // second line, `postalcode` the postal code, and `pincode` goes to `address2_3`.
  test.each([
    [
      'new in India',
      { countryGeoId: 'IND', action: '1001' },
      {
        selectedContactMechId_3: 'newaddress',
        editContactMechId_3: '',
        address_line_1_3: '_NA_',
        address_line_2_3: 'area',
        landmark_3: 'second',
        postalcode_3: 'typed',
        address2_3: '',
        latitude_3: '',
      },
    ],
    [
      'changed abroad',
      { countryGeoId: 'GBR', address1: '1 High Street' },
      {
        selectedContactMechId_3: 'editaddress',
        editContactMechId_3: '20011',
        address_line_1_3: '1 High Street',
        address_line_2_3: 'second',
        postalcode_3: 'of the gift',
        address2_3: 'typed',
      },
    ],
  ])('is %s', (_what, address, fields) => {
    expect(ParameterBuilder.getUpdateAddress({ ...typed, ...address })).toMatchObject(fields);
  });
});
