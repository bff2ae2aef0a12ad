/*
 * Pins the exact text of the product strings, reached through the tracker, for product pages,
 * carts, lists, checkouts and orders. Small fixtures are spread into variants that change just the
 * fields a case is about. Most checks compare whole strings, so the order of variables, the spaces
 * and the letter case count as much as the values. The last test reads the journal to see what
 * failed strings leave behind.
 */
import { journal } from '@/platform/journal';
import { AdobeAnalyticsTracker as Tracker } from './tracker';

/**
 * Price and stock are set, so cases that need them unknown override the field, as the one named
 * alone does.
 */
const rose = {
  skuCode: 'SKU1',
  productId: 'ROSE',
  productName: 'Red Rose Bouquet',
  productCategoryId: 'FLOWERS',
  primaryCategoryId: 'EXPRESS',
  urlIdentifier: 'red-roses',
  catalogId: 'india',
  stockAvailable: true,
  productPrice: { price: 850 },
};
/**
 * The pos of 3 and the category roses-lp make it visible which builders take the place from the
 * delivery and which replace it.
 */
const delivery = {
  selectedDeliveryDate: '14-03-2027',
  pincode: '560038',
  timeSlotId: '12',
  shippingMethodId: 'STD',
  deliveryLocation: 'Bengaluru',
  categoryId: 'roses-lp',
  pos: 3,
};
/**
 * Carries the price twice because the readers differ: order and cart strings use price, the
 * product page uses priceDetails.price.
 */
const teddy = {
  productId: 'TEDDY',
  productName: 'Teddy',
  quantity: 2,
  price: 300,
  priceDetails: { price: 300 },
};

/**
 * The part that the full variables share; the second argument supplies eVar22 and eVar40, where
 * the cases differ.
 */
const full = (addOn: string, list: string) =>
  `;SKU1;1;850;;eVar26=14-03-2027|eVar27=STD|eVar21=560038|eVar52=${addOn}|eVar41=india|eVar117=N|eVar120=SKU1` +
  `|eVar49=Bengaluru|eVar95=12|eVar102=12|eVar99=ROSE|${list}`;

// The strings in this table are computed while the file loads, before any test runs, so an error
// thrown there would stop the file and not a single case.
test.each([
  [
    'into the cart',
    Tracker.getPDPProductString(rose, 'addtocart', delivery),
    full('N', 'eVar22=roses-lp|eVar40=3'),
  ],
  [
    'with an add-on',
    Tracker.getPDPProductString(rose, 'addonselected', delivery, 'TEDDY_2'),
    full('Y', 'eVar22=roses-lp|eVar40=3'),
  ],
  [
    'with its companions',
    Tracker.getFBTPDPProductString(rose, [teddy], delivery),
    `${full('N', 'eVar22=red-roses|eVar40=0')},;TEDDY;2;300;;eVar135=300|eVar91=Teddy|eVar52=Y|eVar22=addon` +
      '|eVar99= normal product',
  ],
  [
    'alone',
    Tracker.getPDPProductString({ ...rose, stockAvailable: undefined }),
    ';SKU1;1;850;;eVar41=india|eVar117=Y|eVar120=SKU1|eVar99=ROSE|eVar22=FLOWERS_Red_Rose_Bouquet|eVar40=0',
  ],
  [
    'with its days',
    Tracker.getSpecificPDPProductString({ ...rose, pincode: '560038' }, 'deliverydate'),
    ';SKU1;1;850;;eVar41=india|eVar117=N|eVar21=560038|eVar120=SKU1|eVar99=ROSE' +
      '|eVar22=FLOWERS_Red_Rose_Bouquet|eVar40=0',
  ],
  [
    'from a list',
    Tracker.getSpecificPDPProductString({ ...rose, pincode: '560038', categoryId: 'roses-lp', pos: 3 }),
    ';SKU1;1;850;;eVar21=560038|eVar41=india|eVar117=N|eVar120=SKU1|eVar99=ROSE|eVar22=roses-lp|eVar40=3',
  ],
])('a product %s', (_case, text, expected) => expect(text).toBe(expected));

/**
 * Has no baseProductId, so its own id fills the product slot and eVar99 is a fixed text; the
 * variant below adds one.
 */
const gift = {
  addon: 'N',
  productId: 'ROSE12',
  quantity: 1,
  price: 850,
  productName: 'Roses',
  productUrl: '/gift/roses',
  isVariant: 'N',
  isAddonsConfigured: 'Y',
  shippingDetails: { shippingMethodName: 'Standard', shippingPrice: 49, deliveryTimeSlot: '09:00 - 13:00' },
};

test('the lines of a cart', () => {
  // The third line has no addon flag and is expected to leave no entry, so three lines give two.
  const lines = [gift, { ...teddy, addon: 'Y' }, { ...teddy, addon: undefined }];
  expect(Tracker.DaPageProductString(lines, '14-03-2027')).toBe(
    ';ROSE12;1;850;;eVar26=14-03-2027|eVar27=Standard|eVar135=850|eVar91=Roses|eVar93=/gift/roses' +
      '|eVar95=09:00 - 13:00|eVar102=|eVar107=49|eVar88=|eVar52= N|eVar85=N|eVar79=|eVar80=Y|eVar21=|eVar94=' +
      '|eVar49=|eVar51=|eVar99=normal Product|eVar109=' +
      ',;TEDDY;2;300;;eVar135=300|eVar91=Teddy|eVar52=Y|eVar22=addon|eVar51=variant:n|eVar99=normal product',
  );
  // With an empty date argument the line's own delivery date is used, hence 20-03-2027 in eVar26.
  const dated = { ...gift.shippingDetails, deliveryDate: { fullDeliveryDate: '20-03-2027' } };
  const variant = Tracker.DaPageProductString(
    [{ ...gift, baseProductId: 'ROSE', shippingDetails: dated }],
    '',
  );
  expect(variant).toMatch(/^;ROSE;1;850;;eVar26=20-03-2027\|/);
  // A base id adds eVar34 and brings a space before the shipping price, which the line without one
  // does not have.
  expect(variant).toContain('|eVar107= 49|eVar88=|eVar52= N|eVar85=N|eVar34=ROSE|eVar79=|');
  // The base ROSE takes the product slot, so the variant's own id has to appear here.
  expect(variant).toContain('|eVar99=ROSE12|');
});

test('the first four tiles of a list', () => {
  // One tile more than is reported, to show that E is cut off.
  const tiles = ['A', 'B', 'C', 'D', 'E'].map((sku) => ({ sku, productId: sku, price: { listPrice: 99 } }));
  const entries = Tracker.getPLPProductstring(tiles, 'india', 'cakes').split(',');
  // Splitting at commas counts entries, because none of the values here contains a comma.
  expect(entries).toHaveLength(4);
  // The fourth tile has place 3, counted from 0, and NA because it has no attributes.
  expect(entries[3]).toBe(
    ';D;1;99;;eVar41=india|eVar129=cakes|eVar132=NA|eVar40=3|eVar135=99|eVar51=variant:n|eVar99=D',
  );
});

test('strings of ids name the last product first and read the flag for add-ons where their lines have it', () => {
  // The second row holds addOn and addon with opposite values; Yes in the expected text shows that
  // the Y of addOn is the one read.
  const rows = [
    { productId: 'V1', baseProductId: 'A' },
    { productId: 'B', addOn: 'Y', addon: 'N', productCategoryId: 'FBT_PRODUCT' },
  ];
  const a = ';A;;;;eVar99=V1|eVar101=No';
  const b = ';B;;;;eVar99=addon|eVar101=Yes';
  expect(Tracker.getCPProductString([{ items: rows }, { items: rows.slice(0, 1) }])).toBe([a, b, a].join());
  // The string runs from the last row back to the one named: naming the first row gives both,
  // naming the second gives that one alone. join without an argument puts a comma between them.
  expect(Tracker.getDCIProductString(rows[0], { items: rows })).toBe([b, a].join());
  expect(Tracker.getDCIProductString(rows[1], { items: rows })).toBe(b);
  // Here the add-on's eVar99 holds its own id B in place of the word addon; the rest is the same.
  expect(Tracker.getAPProductString({ items: rows })).toBe([b.replace('=addon', '=B'), a].join());
});

test('the groups of a checkout', () => {
  // The empty second group has no products and must add nothing to the string.
  const groups = [
    {
      products: [
        {
          productId: 'V1',
          baseProductId: 'A',
          quantity: 1,
          productPrice: 850,
          supplierPartyId: 'S1',
          isAddOns: 'N',
        },
        { productId: 'T', quantity: 2, productPrice: 300, isAddOns: 'Y' },
      ],
      deliveryDetails: { shippingMethodName: 'Standard', shippingPrice: 49, timeSlot: '09:00 - 13:00' },
      addressInfo: { pinCode: '560038' },
    },
    {},
  ];
  // An add-on gets event25=0, although its group has a shipping price of 49; that price goes to
  // the gift.
  const addOn = ';T;2;300;event26=0|event25=0;eVar99=addon|eVar101=No';
  const whole =
    `${addOn},;A;1;850;event26=0|event25=49;eVar30=S1|eVar21=560038|eVar12=09:00 - 13:00|eVar27=Standard` +
    '|eVar99=V1|eVar101=No';
  expect(Tracker.getDAPProductString(groups)).toBe(whole);
  // The two numbers choose the group and the product in it. From product 0 the string covers the
  // whole group, from product 1 the add-on alone.
  expect(Tracker.getDDAIProductString(groups, 0, 0)).toBe(whole);
  expect(Tracker.getDDAIProductString(groups, 0, 1)).toBe(addOn);
});

test('the gifts of an order', () => {
  // Has no base id, so eVar99 is the fixed text in the confirmation string; the variant further
  // down covers the other branch.
  const item = {
    productId: 'ROSE',
    productName: 'Roses',
    quantity: 1,
    price: 850,
    shippingPrice: 49,
    addons: [teddy],
  };
  const subOrder = {
    subOrderId: '9-1',
    supplierPartyId: 'S1',
    recipientInfo: { postalCode: '560038' },
    shippingInfo: { shipmentMethodType: 'STD', timeSlot: { startTime: '10:00:00', endTime: '13:00:00' } },
    allOrderItems: [item],
  };
  const order = { allSubOrders: [subOrder] };

  // The gift shows 1199, the total of the sub-order, and not its own 850; the add-on keeps its
  // price of 300.
  expect(Tracker.getOrderDetailsString({ totalAmountForSubOrder: 1199 }, order)).toBe(
    ';ROSE;1;1199;;eVar52=N|eVar91=Roses|eVar27=STD|eVar99=ROSE|eVar21=560038' +
      ',;TEDDY;2;300;;eVar135=300|eVar91=Teddy|eVar52=Y|eVar22=addon|eVar51=variant:n|eVar99=normal product',
  );
  // This form of an add-on has a space before normal product and no eVar51, unlike the one in the
  // string above.
  const companion = ';TEDDY;2;300;;eVar135=300|eVar91=Teddy|eVar52=Y|eVar22=addon|eVar99= normal product';
  expect(Tracker.getOrderDetailsCnfAndFail(order)).toBe(
    `;ROSE;1;850;;eVar52=N|eVar91=Roses|eVar99=normal product,${companion}`,
  );
  // The sub-order built around this item has no base id of its own, so the item's ROSE must fill
  // the product slot, with V1 left for eVar99.
  const variant = {
    ...item,
    productId: 'V1',
    baseProductId: 'ROSE',
    productCategoryId: 'FLOWERS',
    addons: [],
  };
  expect(Tracker.getOrderDetailsCnfAndFail({ allSubOrders: [{ allOrderItems: [variant] }] })).toBe(
    ';ROSE;1;850;;eVar52=N|eVar34=ROSE|eVar129=FLOWERS|eVar91=Roses|eVar99=V1',
  );

  // Starts from an empty string, and the result carries no comma; it is then passed on as the
  // string so far.
  const thanks = Tracker.getTPProductString(subOrder, item, '', false);
  expect(thanks).toBe(
    ';ROSE;1;850;event26=0|event25=49;eVar30=S1|eVar12=10:00 - 13:00 Hrs|eVar21=560038|eVar27=STD|eVar48=9-1' +
      '|eVar99=ROSE|eVar101=No',
  );
  // The teddy is put in front of the gift. It has no shipping price, so its event25 is 0.
  expect(Tracker.getTPProductString(subOrder, teddy, thanks, true)).toBe(
    `;TEDDY;2;300;event26=0|event25=0;eVar99=addon|eVar101=No,${thanks}`,
  );
});

test('a string that has nothing to tell of is empty and logged', () => {
  // Earlier calls may have written to the journal, and the check below compares the complete list
  // of its log entries.
  journal.clear();
  // The add-ons are there but the delivery is not, which is enough to empty the string for the
  // gift as well.
  expect(Tracker.getFBTPDPProductString(rose, [teddy])).toBe('');
  expect(Tracker.DaPageProductString(undefined)).toBe('');
  expect(Tracker.getCPProductString(null)).toBe('');
  // The entries stand in the order of the calls. The first two name the function and what was
  // missing; the third is a plain name that differs from the method called.
  expect(journal.of('firebase', 'log').map(({ details }) => details[0])).toEqual([
    'getFBTPDPProductString :TypeError: no delivery',
    'DaPageProductString :TypeError: no items',
    'getCartItemProductString',
  ]);
});
