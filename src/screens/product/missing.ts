import type { PersonalizedEntry } from '@/base/product';
import { AppConstant } from '@/config/constants';
import { isPersonalized } from '@/store/pdp/personalisation';
import type { PdpState } from '@/store/pdp/state';
import { isPersonalizedImageError, isPersonalizedTextError } from '@/utils/personalisationChecks';
import { isInternationalProduct } from '@/utils/productKinds';

/** What an order still needs, in the order in which the page asks for it. */
export type Missing = 'place' | 'offer' | 'day' | 'photo' | 'text' | 'slot';

/** What was entered for the gift on the page; entries for another gift stay with that one. */
export const ownEntries = (pdp: PdpState): PersonalizedEntry[] =>
  isPersonalized(pdp) ? pdp.personalizedOptions : [];

/** The first thing that is missing for an order; nothing when the gift can go. */
export const findMissing = (pdp: PdpState): Missing | undefined => {
  const { productDetails: gift, failedLoads } = pdp;
  const goesToPlace = Boolean(gift?.shippingDisplayOptions?.showPincodeOrCity);
  if (gift?.productTypeId !== AppConstant.DIGITAL_GOOD && !pdp.pinCode) return 'place';
  // Nobody knows then which days there are, or what the gift costs.
  const hasDays = !failedLoads.dates || isInternationalProduct(gift);
  if (!hasDays || pdp.productPrice?.price === undefined) return 'offer';
  if (goesToPlace && !(pdp.sShipMethodId && pdp.selectedDeliveryDate)) return 'day';
  if (isPersonalizedImageError(gift, ownEntries(pdp))) return 'photo';
  if (isPersonalizedTextError(gift, ownEntries(pdp))) return 'text';
  if (goesToPlace && !pdp.sTimeSlotId) return 'slot';
  return undefined;
};
