/*
 * Checks the records that CDPUtils makes from screen data, with the system fixed to Android. Small
 * builders supply gifts, add-on offers and addresses; longer tests follow list places, cart
 * delivery and add-on taps, and a table compares the simpler makers with their expected records.
 * The last test feeds nearly all makers empty input and looks for traces of missing values in the
 * result.
 */
import type { LooseRecord } from '@/base/records';
import type { AddOnClicks } from './addOnRecords';
import { CDPUtils } from './records';

// Jest lifts this call above the imports, so the modules under test already load with the Android
// system. Without it getOSVersionName could take its iOS branch and return the number as text
// instead of a name.
jest.mock('@/platform/system', () => ({
  system: 'android',
  perSystem: (values: LooseRecord) => values.android,
}));

/**
 * The price sits in an object of its own, as shownPrice reads it; a test can pass another object
 * to try listPrice.
 */
const gift = (productId: string, price: object = { price: 499 }) => ({
  productId,
  productName: 'Roses',
  price,
});
/**
 * The gifts are all alike, so only pos and grid can differ between their records.
 */
const gifts = (count: number) => Array.from({ length: count }, () => gift('ROSE'));
const places = (records: LooseRecord[]) => records.map(({ pos, grid }) => `${pos} ${grid}`);

test('gifts of a list carry their place in the whole list', () => {
  // Two gifts shown fit on the first page, so counting starts at 1. The empty gift still gets its
  // place, with "" for what it lacks.
  expect(CDPUtils.setProductList([gift('ROSE', { listPrice: 850 }), {}], 2)).toEqual([
    { id: 'ROSE', price: 850, pos: 1, label: 'Roses', grid: '1X1', freeflow: '' },
    { id: '', price: '', pos: 2, label: '', grid: '1X2', freeflow: '' },
  ]);
  // With 40 shown and 20 on this page, 20 came before, so the places run from 21 to 40. The filter
  // keeps indexes 0 and 19, the two ends.
  expect(places(CDPUtils.setProductList(gifts(20), 40)).filter((_, index) => index % 19 === 0)).toEqual([
    '21 11X1',
    '40 20X2',
  ]);
  // The last page is shorter than the others.
  expect(places(CDPUtils.setProductList(gifts(3), 43))).toEqual(['41 21X1', '42 21X2', '43 22X1']);
});

test('a gift put into the cart is told with its delivery, not with its message', () => {
  // The slot's id also makes its start: '7' begins at "07:00", so the expected time reveals which
  // slot was picked.
  const method = (name: string, ...slots: string[]) => ({
    shippingMethodName: name,
    timeSlots: slots.map((timeSlotId) => ({ timeSlotId, startTime: `0${timeSlotId}:00`, endTime: '10:00' })),
  });
  const form = {
    add_product_id: 'ROSE',
    price: 850,
    itemMessage: 'With love',
    itemDesiredDeliveryDate: '14-03-2027',
  };
  // STD stands in both lists with different slots, so its slots have to be gathered from both. EXP
  // must be left out because its id is not the chosen one.
  const page = {
    shippingDetails: [{ STD: method('Standard', '7') }, { EXP: method('Express', '8') }],
    currentShippingData: [{ STD: method('Standard', '9') }],
    sShipMethodId: 'STD',
  };
  const told = (message: boolean, date: string, shipping: string, time: string) => ({
    shipDetails: { message, date, shipping, time },
  });
  // The slot is chosen with the number 7 while the list holds '7'; they match because both are
  // compared as text.
  expect(CDPUtils.addToCart(form, { ...page, sTimeSlotId: 7 })).toEqual({
    product: { Id: 'ROSE', price: 850, currency: 'INR', freeflow: '' },
    ...told(true, '14/03/2027', 'Standard', '07:00-10:00'),
  });
  // The day that was chosen has slots of its own.
  expect(CDPUtils.addToCart(form, { ...page, sTimeSlotId: '9' })).toMatchObject(
    told(true, '14/03/2027', 'Standard', '09:00-10:00'),
  );
  expect(CDPUtils.addToCart({ itemMessage: '' }, {})).toMatchObject(told(false, '', '', ''));
});

test('taps on add-ons are counted by gift and add-on', () => {
  const groups = [
    { products: [{ productId: 'ROSE' }], addons: [{ productId: 'CARD' }, { productId: 'BEAR' }] },
  ];
  // An add-on is given either as a record or as its index in the group: 1 is BEAR and 0 is CARD.
  const taps: [LooseRecord | number, string][] = [
    [1, 'remove'],
    [{ productId: 'BEAR' }, 'remove'],
    [{ productId: 'CARD' }, ''],
    [0, ''],
    [0, 'add'],
  ];
  let clicks: AddOnClicks[] = [];
  for (const [addOn, action] of taps) {
    // Each tap starts from the counts that the callback delivered for the one before. Freezing the
    // array makes any attempt to add to it in place throw, so a new one has to be handed back; the
    // entries inside are not frozen.
    CDPUtils.getAddOnClicks(Object.freeze(clicks), groups, 0, addOn, action, (counted) => {
      clicks = counted;
    });
  }
  expect(clicks).toEqual([
    { proId: 'ROSE', addOnId: 'BEAR', added: 1, removed: 1 },
    { proId: 'ROSE', addOnId: 'CARD', added: 2, removed: 0 },
  ]);
});

/**
 * The price is a plain number here, unlike in gift, and the empty second group checks that a group
 * without products does no harm.
 */
const offer = (isAddonsAvailable: string) => ({
  data: {
    addonDetails: { isAddonsAvailable, addonsList: [{ products: [{ ...gift('CARD'), price: 99 }] }, {}] },
  },
});
/**
 * The index 1 gives the expected fields their "_1" ending. The two postal codes differ, so the
 * rows show which one was taken for India and which for abroad.
 */
const address = {
  cartItemIndex: 1,
  pincode: '560038',
  postalcode: 'E1',
  address2: 'Lane 2',
  contactMechId: '7',
};
/**
 * Only ICICI is marked as selected, so its place 2 shows that the mark counts and not the order.
 */
const [axis, icici] = [{ paymentOption: 'Axis' }, { paymentOption: 'ICICI', isSelected: true }];
const banks = [
  { name: 'Axis', pos: 1 },
  { name: 'ICICI', pos: 2 },
];

// The records are made while this table is built, before any row runs, so a maker that throws
// stops the whole file and not just its own row. Among the Android levels, 33 meets the unnamed
// entry for 30 and 0 meets none; both give "".
test.each([
  [
    'add-ons on offer',
    CDPUtils.getAddonProducts(offer('Y')),
    [{ proId: 'CARD', pri: 99, pos: 1, label: 'Roses', grid: '1X1', freeflow: '' }],
  ],
  ['no add-ons', CDPUtils.getAddonProducts(offer('N')), []],
  [
    'chosen add-ons',
    CDPUtils.getAddonSelectedProducts([
      { productId: 'CARD', quantity: 2 },
      { productId: 'BEAR', quantity: 0 },
    ]),
    [{ proId: 'CARD', qty: 2 }],
  ],
  [
    'the cart',
    CDPUtils.getCart([
      {
        items: [
          { addOn: 'N', productId: 'ROSE', price: 850 },
          { addOn: 'Y', productId: 'CARD', quantity: 2 },
        ],
      },
    ]),
    [{ proId: 'ROSE', pri: 850, addOn: [{ addOnId: 'CARD', qty: 2 }] }],
  ],
  [
    'a new address in India',
    CDPUtils.getUpdateAddress({ ...address, countryGeoId: 'IND', action: '1001' }),
    expect.objectContaining({
      selectedContactMechId_1: 'newaddress',
      editContactMechId_1: '',
      postalcode_1: '560038',
      address_line_2_1: '',
      address2_1: 'Lane 2',
    }),
  ],
  [
    'a changed address abroad',
    CDPUtils.getUpdateAddress({ ...address, countryGeoId: 'GBR', action: '1002' }),
    expect.objectContaining({
      selectedContactMechId_1: 'editaddress',
      editContactMechId_1: '7',
      postalcode_1: 'E1',
      address_line_2_1: 'Lane 2',
      address2_1: '560038',
    }),
  ],
  [
    'a popular bank',
    CDPUtils.getPaymentTypeSummery('Net Banking', { netBankingList: [axis, icici], nbList: '' }),
    { optlist: banks, selected: { form: 'Net Banking', name: 'ICICI', pos: 2 } },
  ],
  [
    'another bank',
    CDPUtils.getPaymentTypeSummery('Net Banking', {
      netBankingList: [axis, icici],
      nbList: [{ value: 'HDFC', isSelected: true }],
    }),
    { optlist: banks, selected: { form: 'Net Banking', name: 'HDFC', pos: 1 } },
  ],
  [
    'no bank yet',
    CDPUtils.getPaymentTypeSummery('Net Banking', { netBankingList: [axis] }),
    { optlist: [banks[0]] },
  ],
  [
    'a card',
    CDPUtils.getPaymentTypeSummery('UPI'),
    { optlist: [], selected: { form: 'UPI', name: '', pos: '' } },
  ],
  ['a wallet', CDPUtils.getPaymentTypeSummery('Wallet'), {}],
  [
    'suggestions',
    CDPUtils.getSearchList([{ keyword: 'ro', targetUrl: '/roses' }]),
    [{ label: 'ro', value: '/roses', categoryType: 'productType', index: 1 }],
  ],
  [
    'widgets',
    [2, 3, 4].map((length) => CDPUtils.getWidgetName({ type: 'banner', list: gifts(length) })),
    ['doublebanner', 'herobanner', 'singlebanner'],
  ],
  [
    'versions of Android',
    [33, 29, 27, 23, 3, 0].map(CDPUtils.getOSVersionName),
    ['', 'android10', 'oreo', 'marshmallow', 'cupcake', ''],
  ],
])('%s', (_what, record, expected) => {
  expect(record).toEqual(expected);
});

test('records of which nothing is known are still made, without the names of missing values', () => {
  // Reflect.apply gets around the makers' differing parameter types, so each can be given nothing,
  // an empty record and a list of one. getAddOnClicks is left out because it answers through a
  // callback.
  const made = Object.entries(CDPUtils)
    .filter(([name]) => name !== 'getAddOnClicks')
    .flatMap(([, make]) => [undefined, {}, [{}]].map((given) => Reflect.apply(make, undefined, [given])));
  // Makers may return undefined as a whole; those results are dropped first because JSON would
  // write them as null within the array. NaN also becomes null there, so the pattern catches it
  // either way.
  expect(JSON.stringify(made.filter((record) => record !== undefined))).not.toMatch(/undefined|null|NaN/);
});
