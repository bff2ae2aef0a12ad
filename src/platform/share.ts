import { Share } from 'react-native';

/** Offers an address to the other apps; false when the shopper thinks better of it. */
export const shareAddress = async (address: string): Promise<boolean> =>
  (await Share.share({ message: address })).action === Share.sharedAction;
