/*
 * Checks addressText with records as the book and the checkout name their fields, and with one
 * from abroad, each against the exact text expected. The flag for house numbers is set inside each
 * test, since the result depends on it.
 */
import { FeatureControl } from '@/config/featureControl';
import { type AnyAddress, addressText } from './addressText';

// Puts the replaced flag back, so that no test inherits the value of the one before.
afterEach(() => jest.restoreAllMocks());

const delhi = {
  countryGeoId: 'IND',
  flatHouseNo: 'F-12',
  address2: 'Green Park',
  city: 'New Delhi',
  postalcode: '110016',
};
const inBook = { ...delhi, address: 'Tower B, _NA_', areaLocality: 'Sector 21' };
const inCheckout = { ...delhi, address1: 'Tower B', directions: 'Sector 21', landmark: 'null' };
/**
 * Abroad the code is read from address2, so "N1 1RU" ends the text and "LON" must not appear. The
 * line break in the landmark becomes one space.
 */
const london = {
  countryGeoId: 'GBR',
  doorbell: 'Rao',
  address1: '221 Upper Street',
  landmark: 'Behind the pub,\r\nsecond gate',
  address2: 'N1 1RU',
  city: 'London',
  postalcode: 'LON',
};

test.each([
  ['of the book', inBook, 'F-12, Tower B, Sector 21, Green Park, New Delhi 110016'],
  ['of the checkout', inCheckout, 'F-12, Tower B, Sector 21, Green Park, New Delhi 110016'],
  [
    'without an area',
    { ...inBook, address2: '_NA_', landmark: 'Metro' },
    'F-12, Tower B, Sector 21, Metro, New Delhi 110016',
  ],
  ['abroad', london, 'Doorbell Name-Rao, 221 Upper Street, Behind the pub, second gate, London N1 1RU'],
])('an address %s is one text', (_, address, text) => {
  jest.replaceProperty(FeatureControl, 'enableHouseNumberLocality', true);
  expect(addressText(address as AnyAddress, ' ')).toBe(text);
});

test('houses without numbers of their own', () => {
  jest.replaceProperty(FeatureControl, 'enableHouseNumberLocality', false);
  expect(addressText(inBook, ' ')).toBe('Tower B, Green Park, New Delhi 110016');
});
