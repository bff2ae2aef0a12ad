import type { CommonObject } from '@/base/options';
import type { PersonalizedOption } from '@/base/product';
import type { WrittenMessageCard } from '@/base/routes/deliveryDetails';
import type { PageSheets } from '@/components/sheets/pageSheets';
import { type OrderedPart, UNKNOWN_PART } from './orderedPart';
import type { SubOrderDetails } from './trackingRecord';

interface Salutation {
  salutationValue: string;
  salutationKey: string;
}

/** Whose details a sheet changes. */
export type Side = 'recipient' | 'sender';

export interface TrackOrderState {
  /** Missing until it has arrived. */
  subOrderDetails?: SubOrderDetails;
  isLoading: boolean;
  hasFailed: boolean;
  orderedPart: OrderedPart;
  /** A change is on its way, or a sheet is being prepared. */
  isWaiting: boolean;
  /** Chosen on this page, and forgotten with it. */
  messageCard?: WrittenMessageCard;
  salutationIds: CommonObject[];
  recipientSalutation: Salutation;
  senderSalutation: Salutation;
  /** Of the sender's number, without "+". */
  senderCountryCode: string;
  /** Shown with the sender's name and number, and not to be changed. */
  senderEmail: string;
  senderCity: string;
}

export type TrackOrderSheets = PageSheets<{
  recipient: undefined;
  sender: undefined;
  salutation: Side;
  message: PersonalizedOption;
}>;

export const newTrackOrderState = (): TrackOrderState => ({
  isLoading: false,
  hasFailed: false,
  orderedPart: UNKNOWN_PART,
  isWaiting: false,
  salutationIds: [],
  recipientSalutation: { salutationValue: 'Mr.', salutationKey: 'Mr.' },
  senderSalutation: { salutationValue: 'Mr.', salutationKey: 'MR' },
  senderCountryCode: '',
  senderEmail: '',
  senderCity: '',
});
