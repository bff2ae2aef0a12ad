import type { ClassicOperations } from '../operation';
import { addressOperations } from './addresses';
import { cartOperations } from './cart';
import { catalogueOperations } from './catalogue';
import { codeOperations } from './codes';
import { contentOperations } from './content';
import { dateOperations } from './dates';
import { loginOperations } from './login';
import { orderOperations } from './orders';
import { placeOperations } from './places';
import { productOperations } from './products';
import { profileOperations } from './profile';
import { receiverOperations } from './receivers';
import { senderOperations } from './sender';
import { supportOperations } from './support';

export const classicOperations: ClassicOperations = {
  ...loginOperations,
  ...codeOperations,
  ...contentOperations,
  ...placeOperations,
  ...catalogueOperations,
  ...productOperations,
  ...dateOperations,
  ...cartOperations,
  ...addressOperations,
  ...receiverOperations,
  ...senderOperations,
  ...orderOperations,
  ...profileOperations,
  ...supportOperations,
};
