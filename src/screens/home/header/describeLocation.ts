import { String } from '@/config/texts';
import type { HomeLocation } from '../homeState';

/** The header's two lines about where gifts go; nothing while that is not known. */
export const describeLocation = ({ isAbroad, place, country }: HomeLocation) => {
  const { pincode, name, address, address2, deliveryLocation, cityName } = place;
  if (pincode && !isAbroad) {
    return {
      title: name || deliveryLocation.split(',', 1)[0] || String.deliver_to,
      details: [address, address2, name && deliveryLocation, pincode].filter(Boolean).join(', '),
    };
  }
  const { countryName } = country;
  if (!countryName || countryName.toLowerCase() === 'india') return undefined;
  return { title: cityName || String.enter_city, details: countryName };
};
