/*
 * Checks that captureBody drops the fields about persons, keeps harmless ones, and withholds an
 * order's body entirely.
 */
import { captureBody } from './monitoring';

test.each([
  ['storeAddressDetails', 'rname_0=Asha&address_line_1_0=12+MG+Road&city_0=Pune', 'city_0=Pune'],
  ['getCartItems', 'viewIndex=1', 'viewIndex=1'],
  ['createOrder?a=1', 'total=1', undefined],
])('the monitoring service sees of %s', (operation, body, seen) => {
  expect(captureBody(`https://shop.test/api/${operation}`, body)).toBe(seen);
});
