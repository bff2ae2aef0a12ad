import type { ProductDetails } from '@/base/product';
import { AppConstant } from '@/config/constants';

const { PERSONALIZED, COURIER, EXPRESS, CAKE, INTERNATIONAL } = AppConstant;

const isOneOf =
  (...kinds: string[]) =>
  (gift: ProductDetails | undefined): boolean =>
    kinds.includes(gift?.primaryCategoryId ?? '');

export const isCourierProduct = isOneOf(PERSONALIZED, COURIER);
export const isExpressProduct = isOneOf(EXPRESS, CAKE);
export const isInternationalProduct = isOneOf(INTERNATIONAL);

/** How gifts of a kind are delivered; here the kind may be written in any case. */
export const getDeliveryType = (kind = ''): 'COURIER' | 'EXPRESS' =>
  isCourierProduct({ primaryCategoryId: kind.toUpperCase() }) ? COURIER : EXPRESS;
