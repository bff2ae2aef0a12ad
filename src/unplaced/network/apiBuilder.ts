import * as account from '@/network/operations/account';
import * as addresses from '@/network/operations/addresses';
import * as cart from '@/network/operations/cart';
import * as catalogue from '@/network/operations/catalogue';
import * as checkout from '@/network/operations/checkout';
import * as content from '@/network/operations/content';
import * as orders from '@/network/operations/orders';
import * as payment from '@/network/operations/payment';
import * as places from '@/network/operations/places';
import * as product from '@/network/operations/product';
import * as support from '@/network/operations/support';
import { ServerRequestHelper } from '@/network/pipeline';
import * as unplaced from './operations';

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
  ...unplaced,
};
