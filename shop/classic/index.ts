import type { ClassicOperations } from '../operation';
import { addressOperations } from './addresses';
import { cartOperations } from './cart';
import { catalogueOperations } from './catalogue';
import { contentOperations } from './content';
import { dateOperations } from './dates';
import { loginOperations } from './login';
import { orderOperations } from './orders';
import { placeOperations } from './places';
import { productOperations } from './products';

export const classicOperations: ClassicOperations = {
  ...loginOperations,
  ...contentOperations,
  ...placeOperations,
  ...catalogueOperations,
  ...productOperations,
  ...dateOperations,
  ...cartOperations,
  ...addressOperations,
  ...orderOperations,
};
