/*
 * Lets a shopper change a placed order and fetch its invoice. Each operation first finds the
 * sub-order among those the visitor may see, so hidden and foreign ones give the same "unknown
 * order" reply. Changes are written as new copies of the orders into the visitor, except the
 * sender, who is kept with the person.
 */
import { asRecord, asText } from '@/base/records';
import { drawInvoice } from '../invoice';
import { type ClassicOperations, failure, type ShopRequest } from '../operation';
import { historyOf } from '../orders';
import type { CartLine, SubOrder } from '../orderTypes';
import { LOGIN_FIRST, NO_ORDER, subOrdersOf } from './orders';

/**
 * The id may be of any type, as it can come out of parsed JSON; strict comparison lets only an
 * equal string match.
 */
const findSubOrder = (request: ShopRequest, subOrderId: unknown) =>
  subOrdersOf(request).find(({ subOrder }) => subOrder.subOrderId === subOrderId);

/**
 * Finds its target by identity, not by id. The sub-order must therefore be the object now in
 * visitor.orders: after one change a copy has taken its place, and a second change with the old
 * object would do nothing. Look it up again first.
 */
const change = ({ visitor }: ShopRequest, changed: SubOrder, changes: Partial<SubOrder>): void => {
  visitor.orders = visitor.orders.map((order) => ({
    ...order,
    subOrders: order.subOrders.map((subOrder) =>
      subOrder === changed ? { ...subOrder, ...changes } : subOrder,
    ),
  }));
};

/** A gift has one message, whatever its maker calls it. */
const withMessage = (line: CartLine, message: string): CartLine => {
  // Only the first text option takes the message; further ones keep their value, and without one
  // the options stay as they are.
  const [written] = line.personalOptions.filter(({ contentType }) => contentType === 'TEXT');
  const personalOptions = line.personalOptions.map((option) =>
    option === written ? { ...option, value: [message] } : option,
  );
  return { ...line, cakeMessage: message, personalOptions };
};

export const orderChangeOperations: ClassicOperations = {
  hideSubOrder: (request) => {
    const found = findSubOrder(request, request.fields.subOrderId);
    if (!found) return NO_ORDER;
    change(request, found.subOrder, { isHidden: true });
    return {};
  },

  updateOrderDetails: (request) => {
    const { person } = request.visitor;
    if (!person) return LOGIN_FIRST;
    // Missing data is read as an empty object, which has no sub-order id and so ends in NO_ORDER.
    const asked = asRecord(JSON.parse(request.fields.data ?? '{}'));
    const found = findSubOrder(request, asked.subOrderId);
    if (!found) return NO_ORDER;
    const { subOrder } = found;
    switch (asked.fieldsToBeUpdated) {
      case 'updateRecipientInfo': {
        const { recipientName, recipientContactNumber } = asRecord(asked.recipientDetails);
        const who = { name: asText(recipientName), phone: asText(recipientContactNumber) };
        // Spreading the old receiver first keeps the address; only name and phone are replaced.
        change(request, subOrder, { receiver: { ...subOrder.receiver, ...who } });
        return {};
      }
      case 'updateSenderInfo': {
        const { senderName, recipientContactNumber } = asRecord(asked.orderSenderInfo);
        // The sender's phone comes under the name recipientContactNumber in this form too.
        person.sender = {
          senderName: asText(senderName),
          primaryContactNumber: asText(recipientContactNumber),
        };
        return {};
      }
      case 'updateCakeInfo': {
        const { cakeMessage } = asRecord(asRecord(asked.orderAttributes).orderAttributesInfo);
        change(request, subOrder, { line: withMessage(subOrder.line, asText(cakeMessage)) });
        return {};
      }
      default:
        return failure(400, 'We cannot change this.');
    }
  },

  getCustomerInvoice: (request) => {
    const found = findSubOrder(request, request.fields.subOrderId);
    const { person } = request.visitor;
    // There is no invoice before delivery; the time of "Delivered" in the history becomes its
    // date.
    const deliveredAt = found && historyOf(found.order, found.subOrder, request.clock.now()).get('Delivered');
    if (!person || !found || !deliveredAt) return NO_ORDER;
    const buyer = `${person.firstName} ${person.lastName}`;
    return drawInvoice(found.order, found.subOrder, { buyer, date: deliveredAt });
  },
};
