import type { CartAddressItem, SavedAddress } from '@/base/addresses';
import { FeatureControl } from '@/config/featureControl';

/** An address of the book or of the checkout, which call some of its lines by other names. */
export type AnyAddress = SavedAddress | CartAddressItem;

/** Servers write these for a line that is empty. */
const known = (line?: string): string => (!line || line === '_NA_' || line === 'null' ? '' : line);

/** The address as one text, such as "12 Park Road, Indiranagar, Bengaluru - 560038". The code stays in the line of its city. */
export const addressText = (record: AnyAddress, beforePostalCode = '\u00A0\u2011\u00A0'): string => {
  const address = record as Partial<Omit<CartAddressItem, 'sInfo'>> & SavedAddress;
  const isIndian = address.countryGeoId === 'IND';
  const hasHouseNumber = isIndian && FeatureControl.enableHouseNumberLocality;
  const doorbell = known(address.doorbell || address.doorBell);
  const landmark = known(address.landmark);
  const postalCode = known(isIndian ? address.postalcode : address.address2);
  const lines = [
    doorbell && `Doorbell Name-${doorbell}`,
    known(address.houseNo),
    hasHouseNumber && known(address.flatHouseNo),
    known(address.address || address.address1).replace(', _NA_', ''),
    hasHouseNumber && known(address.areaLocality || address.directions),
    isIndian ? known(address.address2) || landmark : landmark,
    [known(address.city), postalCode].filter(Boolean).join(beforePostalCode),
  ];
  return lines
    .filter(Boolean)
    .join(', ')
    .replace(/\r\n|\r|\n/g, ' ');
};
