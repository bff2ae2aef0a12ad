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
}

const blue = { tint: Color.BLUE_BG, text: Color.NEW_BLUE };
const green = { tint: Color.LIGHT_GREEN_1, text: Color.GREEN_RATING };
const red = { tint: Color.LIGHT_RED, text: Color.LIGHT_RED_TEXT };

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

/** By the server's own text, letter for letter. */
const statuses = {
  Waiting: {
    list: { ...red, icon: icons.clipboardTickRed },
    chip: { ...blue, icon: icons.blueBox },
    step: 'hidden',
    capsule: bad,
    home: soon,
    buttons: ['pay', 'details'],
    isDelivered: false,
  },
  Expired: {
    list: { ...blue, icon: icons.clipboardTick },
    chip: { ...blue, icon: icons.blueBox },
    step: 'none',
    capsule: bad,
    home: soon,
    buttons: [],
    isDelivered: false,
  },
  Confirmed: {
    list: { ...blue, icon: icons.clipboardTick },
    chip: { ...blue, icon: icons.blueBox },
    step: 'Confirmed',
    capsule: good,
    home: soon,
    buttons: ['details'],
    isDelivered: false,
  },
  'Gifting Partner Assigned': {
    list: { ...blue, icon: icons.shopBlue },
    chip: { ...blue, icon: icons.shopBlue },
    step: 'Gifting Partner Assigned',
    capsule: good,
    home: soon,
    buttons: ['details'],
    isDelivered: false,
  },
  Processing: {
    list: { ...blue, icon: icons.boxOpenBlue },
    chip: { ...blue, icon: icons.prepareGift },
    step: 'Processing',
    capsule: good,
    home: soon,
    buttons: ['details'],
    isDelivered: false,
  },
  'Ready to be Shipped': {
    list: { ...blue, icon: icons.clipboardTick },
    chip: { ...blue, icon: icons.blueBox },
    step: 'Out For Delivery',
    capsule: good,
    home: soon,
    buttons: ['details'],
    isDelivered: false,
  },
  Dispatched: {
    list: { ...blue, icon: icons.clipboardTick },
    chip: { ...blue, icon: icons.blueBox },
    step: 'Out For Delivery',
    capsule: good,
    home: soon,
    buttons: ['details'],
    isDelivered: false,
  },
  Shipped: {
    list: { ...blue, icon: icons.truckFastBlue },
    chip: { ...blue, icon: icons.blueBox },
    step: 'Out For Delivery',
    capsule: { ...good, isAboveRefund: true },
    home: ({ recipientName }) => `Your gift to ${recipientName} is out for delivery`,
    buttons: ['details'],
    isDelivered: false,
  },
  'Out For Delivery': {
    list: { ...blue, icon: icons.clipboardTick },
    chip: { ...blue, icon: icons.truckFastBlue },
    step: 'Out For Delivery',
    capsule: bad,
    home: soon,
    buttons: ['details'],
    isDelivered: false,
  },
  'Delivery Attempted': {
    list: { ...blue, icon: icons.clipboardTick },
    chip: { ...blue, icon: icons.blueBox },
    step: 'Delivered',
    capsule: bad,
    home: ({ recipientName, deliveredDate }) =>
      `Delivery attempted  to ${recipientName} at ${getHourMinute(deliveredDate)} on ${getDateMonth(deliveredDate)}`,
    buttons: ['details'],
    isDelivered: false,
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
  Cancelled: {
    list: { ...red, icon: icons.clipboardTickRed },
    chip: { ...blue, icon: icons.blueBox },
    step: 'hidden',
    capsule: bad,
    home: soon,
    buttons: ['details'],
    isDelivered: false,
  },
  Held: {
    list: { ...red, icon: icons.clipboardTickRed },
    chip: { ...blue, icon: icons.blueBox },
    step: 'none',
    capsule: bad,
    home: soon,
    buttons: ['details'],
    isDelivered: false,
  },
  Attempted: OTHER,
  'Lost In Transit': OTHER,
} satisfies Record<string, OrderStatus>;

export type StatusName = keyof typeof statuses;

export const orderStatus = (text = ''): OrderStatus =>
  Object.hasOwn(statuses, text) ? statuses[text as StatusName] : OTHER;

export const canBePaid = (status: string): boolean => orderStatus(status).buttons.includes('pay');
