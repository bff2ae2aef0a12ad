/*
 * Pins the exact text that getProductString returns for one gift with one add-on, and the empty
 * text for a call without products.
 */
import type { DAProductDetail } from '@/base/deliveryGroups';
import { getProductString } from './streetReports';

test('add-ons stand before their gift', () => {
  const gift = {
    productId: 'ROSES-A',
    baseProductId: 'ROSES',
    quantity: 1,
    productPrice: 599,
    isAddOns: 'N',
  };
  const addon = {
    productId: 'CARD',
    quantity: 2,
    productPrice: 49,
    isAddOns: 'Y',
    productCategoryId: 'FBT_PRODUCT',
  };
  // The gift comes first here and last in the result. Its entry reads ROSES from baseProductId
  // while eVar99 keeps ROSES-A; the card has no base product and falls back to CARD.
  const productInfo = [{ ...gift, supplierPartyId: 'SUP1' }, addon] as DAProductDetail[];
  const deliveryDetails = { shippingMethodName: 'Standard', shippingPrice: 99 };
  expect(getProductString({ productInfo, deliveryDetails }, { postalcode: 'LON', city: 'London' })).toBe(
    ';CARD;2;49;event26=0|event25=0;eVar99=addon|eVar101=Yes,' +
      ';ROSES;1;599;event26=0|event25=99;' +
      'eVar30=SUP1|eVar21=LON|eVar12=|eVar27=Standard|eVar99=ROSES-A|eVar49=London|eVar101=No',
  );
  expect(getProductString({}, { postalcode: '', city: '' })).toBe('');
});
