import type { ProductDetails } from '@/base/product';
import { asText } from '@/base/records';
import { AppConstant } from '@/config/constants';

const { PERSONALIZED, COURIER, EXPRESS, CAKE, INTERNATIONAL } = AppConstant;

const isOneOf =
  (...kinds: string[]) =>
  (categoryId: unknown): boolean =>
    kinds.includes(asText(categoryId));

// The kind of a gift is its primary category, which the servers send under several names.
export const isCourierCategory = isOneOf(PERSONALIZED, COURIER);
export const isExpressCategory = isOneOf(EXPRESS, CAKE);
export const isInternationalCategory = isOneOf(INTERNATIONAL);

export const isCourierProduct = (gift?: ProductDetails): boolean =>
  isCourierCategory(gift?.primaryCategoryId);
export const isExpressProduct = (gift?: ProductDetails): boolean =>
  isExpressCategory(gift?.primaryCategoryId);
export const isInternationalProduct = (gift?: ProductDetails): boolean =>
  isInternationalCategory(gift?.primaryCategoryId);

/**
 * How events name the way of delivery; they know no third one for gifts abroad. Here the category may be written in
 * any case.
 */
export const getDeliveryType = (categoryId?: unknown): 'COURIER' | 'EXPRESS' =>
  isCourierCategory(asText(categoryId).toUpperCase()) ? COURIER : EXPRESS;
