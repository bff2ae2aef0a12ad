/*
 * Joins the operations of the classic shop, which are grouped by subject in the modules beside
 * this one, into a single table from operation name to handler. The table has no logic of its own:
 * a handler gets the request straight from whoever looks it up.
 */
import type { ClassicOperations } from '../operation';
import { addressOperations } from './addresses';
import { cartOperations } from './cart';
import { catalogueOperations } from './catalogue';
import { codeOperations } from './codes';
import { contentOperations } from './content';
import { dateOperations } from './dates';
import { deliveryDetailsOperations } from './deliveryDetails';
import { loginOperations } from './login';
import { orderChangeOperations } from './orderChanges';
import { orderOperations } from './orders';
import { payLaterOperations } from './payLater';
import { paymentOperations } from './payment';
import { cardOperations } from './paymentCards';
import { placeOperations } from './places';
import { productOperations } from './products';
import { profileOperations } from './profile';
import { receiverOperations } from './receivers';
import { relayOperations } from './relay';
import { reminderOperations } from './reminders';
import { senderOperations } from './sender';
import { supportOperations } from './support';
import { walletOperations } from './wallets';

/**
 * Names must be unique across the groups. With spread, a later group silently replaces an
 * operation of the same name from an earlier one, so check the other groups before adding a name.
 * A new group is reachable through this table only once it is spread here.
 */
export const classicOperations: ClassicOperations = {
  ...loginOperations,
  ...codeOperations,
  ...contentOperations,
  ...placeOperations,
  ...catalogueOperations,
  ...productOperations,
  ...dateOperations,
  ...cartOperations,
  ...deliveryDetailsOperations,
  ...addressOperations,
  ...receiverOperations,
  ...senderOperations,
  ...orderOperations,
  ...orderChangeOperations,
  ...paymentOperations,
  ...cardOperations,
  ...walletOperations,
  ...payLaterOperations,
  ...relayOperations,
  ...profileOperations,
  ...reminderOperations,
  ...supportOperations,
};
