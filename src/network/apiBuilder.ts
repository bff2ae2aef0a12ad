import * as account from './operations/account';
import * as addresses from './operations/addresses';
import * as cart from './operations/cart';
import * as catalogue from './operations/catalogue';
import * as checkout from './operations/checkout';
import * as content from './operations/content';
import * as orders from './operations/orders';
import * as payment from './operations/payment';
import * as places from './operations/places';
import * as product from './operations/product';
import * as support from './operations/support';
import { ServerRequestHelper } from './pipeline';

/** Every operation of the shop's servers by its name. None throws, and each gives the reply as the server sent it. */
export const ApiBuilder = {
  ...ServerRequestHelper,
  ...content,
  ...catalogue,
  ...product,
  ...places,
  ...account,
  ...orders,
  ...support,
  ...cart,
  ...checkout,
  ...addresses,
  ...payment,
};
