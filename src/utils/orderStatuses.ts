import { icons } from '@/assets/icons';
import { Color } from '@/theme/color';
import { getDateMonth, getHourMinute } from './dayTexts';

/** Ground and text. */
interface Look {
  tint: string;
  text: string;
}

/** On the way of a gift to the door. */
export type StepName =
  'Confirmed' | 'Gifting Partner Assigned' | 'Processing' | 'Out For Delivery' | 'Delivered';

interface Delivery {
  recipientName?: string;
  /** Of the delivery, or of the attempt; milliseconds since 1970. */
  deliveredDate?: number;
}

/** All that depends on how an order stands. */
interface OrderStatus {
  /** Its card in the list of orders. */
  list: Look & { icon: number };
  /** The chip on its own page. */
  chip: Look & { icon: number };
  /** The step that it has reached there: perhaps "none", and "hidden" leaves the whole way out. */
  step: StepName | 'none' | 'hidden';
  /** Its `CapsuleView` in the cart, where the text of a refund takes the place of the status if it may. */
  capsule: Look & { isAboveRefund: boolean };
  /** What the home page says of it, in the shop's own wording. */
  home: (delivery: Delivery) => string;
  buttons: readonly ('pay' | 'buyAgain' | 'details')[];
  /** It has arrived: the list tells when and lets it be deleted, and the home page soon forgets it. */
  isDelivered: boolean;
  isCancelled?: boolean;
}

const blue = { tint: Color.BLUE_BG, text: Color.NEW_BLUE };
const green = { tint: Color.LIGHT_GREEN_1, text: Color.GREEN_RATING };
const alarming = { tint: Color.LIGHT_RED, text: Color.LIGHT_RED_TEXT, icon: icons.clipboardTickRed };

const good = { ...green, isAboveRefund: false };
const bad = { tint: Color.LIGHT_RED, text: Color.RED_GRADIENT, isAboveRefund: false };

const soon = ({ recipientName }: Delivery): string => `Your gift to ${recipientName} will be delivered Soon`;

/** Any that is not in the table. */
const OTHER: OrderStatus = {
  list: { ...blue, icon: icons.clipboardTick },
  chip: { ...blue, icon: icons.blueBox },
  step: 'none',
  capsule: bad,
  home: soon,
  buttons: ['details'],
  isDelivered: false,
};

/** By the server's own text, letter for letter: what is other than in `OTHER`. */
const statuses = {
  Waiting: { list: alarming, step: 'hidden', buttons: ['pay', 'details'] },
  Expired: { buttons: [] },
  Confirmed: { step: 'Confirmed', capsule: good },
  'Gifting Partner Assigned': {
    list: { ...blue, icon: icons.shopBlue },
    chip: { ...blue, icon: icons.shopBlue },
    step: 'Gifting Partner Assigned',
    capsule: good,
  },
  Processing: {
    list: { ...blue, icon: icons.boxOpenBlue },
    chip: { ...blue, icon: icons.prepareGift },
    step: 'Processing',
    capsule: good,
  },
  'Ready to be Shipped': { step: 'Out For Delivery', capsule: good },
  Dispatched: { step: 'Out For Delivery', capsule: good },
  Shipped: {
    list: { ...blue, icon: icons.truckFastBlue },
    step: 'Out For Delivery',
    capsule: { ...good, isAboveRefund: true },
    home: ({ recipientName }) => `Your gift to ${recipientName} is out for delivery`,
  },
  'Out For Delivery': { chip: { ...blue, icon: icons.truckFastBlue }, step: 'Out For Delivery' },
  'Delivery Attempted': {
    step: 'Delivered',
    home: ({ recipientName, deliveredDate }) =>
      `Delivery attempted  to ${recipientName} at ${getHourMinute(deliveredDate)} on ${getDateMonth(deliveredDate)}`,
  },
  Delivered: {
    list: { ...green, icon: icons.boxTickGreen },
    chip: { tint: Color.LIGHT_GREEN_2, text: Color.GREEN_RATING, icon: icons.boxTickGreen },
    step: 'Delivered',
    capsule: good,
    home: ({ recipientName }) => `Your gift to ${recipientName} has delivered`,
    buttons: ['buyAgain', 'details'],
    isDelivered: true,
  },
  Cancelled: { list: alarming, step: 'hidden', isCancelled: true },
  Held: { list: alarming },
  Attempted: {},
  'Lost In Transit': {},
} satisfies Record<string, Partial<OrderStatus>>;

export type StatusName = keyof typeof statuses;

export const orderStatus = (text = ''): OrderStatus =>
  Object.hasOwn(statuses, text) ? { ...OTHER, ...statuses[text as StatusName] } : OTHER;

export const canBePaid = (status: string): boolean => orderStatus(status).buttons.includes('pay');
