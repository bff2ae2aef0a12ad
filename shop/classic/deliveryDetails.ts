import { numberOf } from '../cart';
import { type ClassicOperation, type ClassicOperations, failure } from '../operation';
import { LOGIN_FIRST } from './cart';
import { obstacle } from './payment';
import { typedSender } from './sender';

const CARD_FIELDS = ['sendername_card', 'cardMsg', 'occasion', 'recipientname_card', 'wish_card'];

/** Keeps who the gifts are from and what is written on them, and leads on to the payment. */
const takeDeliveryDetails: ClassicOperation = (request) => {
  const { visitor, fields } = request;
  const { person, cart } = visitor;
  if (!person) return LOGIN_FIRST;
  const reason = obstacle(request);
  if (reason) return failure(400, reason);
  if (!fields.sname || !fields.sTel) return failure(400, 'Please tell us who sends the gifts.');
  person.sender = typedSender(fields, person);
  visitor.cart = cart.map((line) => {
    const field = (name: string): string => fields[`${name}_${numberOf(cart, line)}`] ?? '';
    const card = Object.fromEntries(CARD_FIELDS.map((name) => [name, field(name)]));
    return { ...line, cakeMessage: field('cakeMsg'), fields: { ...line.fields, ...card } };
  });
  return { nextPage: 'paymentoptions' };
};

export const deliveryDetailsOperations: ClassicOperations = {
  /** The cart page only says that the shopper goes on. */
  updateCartAndGetNext: (request) => (request.fields.checkoutpage ? takeDeliveryDetails(request) : {}),
};
