import {
  Accuracy,
  getCurrentPositionAsync,
  requestForegroundPermissionsAsync,
  reverseGeocodeAsync,
} from 'expo-location';

/** Where the phone is, with as much of the address as the system knows. */
export interface CurrentPlace {
  latitude: number;
  longitude: number;
  city?: string | null;
  state?: string | null;
  pincode?: string | null;
}

/** Asks for the permission where it is not given yet. Fails when the shopper refuses or the phone has no position. */
export const currentPlace = async (): Promise<CurrentPlace> => {
  const { granted } = await requestForegroundPermissionsAsync();
  if (!granted) throw new Error('the position is not shared');
  const { coords } = await getCurrentPositionAsync({ accuracy: Accuracy.Balanced });
  const { latitude, longitude } = coords;
  // Some phones have no geocoder.
  const [address] = await reverseGeocodeAsync({ latitude, longitude }).catch(() => []);
  return { latitude, longitude, city: address?.city, state: address?.region, pincode: address?.postalCode };
};
