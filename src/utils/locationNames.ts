import { String } from '@/config/texts';

/** "560038, Bengaluru", or the part that is known. */
export const getLocationName = (city?: string, pincode?: string): string =>
  [pincode, city].filter(Boolean).join(', ');

/** The same with the receiver in front: "Ravi-560038, Bengaluru". */
export const getLocationHeader = (city?: string, pincode?: string, name?: string): string =>
  (name ? `${name}-` : '') + getLocationName(city, pincode);

/** What the field for the place of delivery shows. */
export const getLocationDefaultName = (
  deliveryLocation: string | undefined,
  isInternational: boolean,
  fallback: string,
  city?: string,
): string => (isInternational ? city || String.enter_city : deliveryLocation || fallback);
