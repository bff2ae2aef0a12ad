import { HashMap } from '@/base/hashMap';
import type { ProductDetails, VariantButton, VariantMap } from '@/base/product';
import { asList, asRecord } from '@/base/records';
import { FeatureControl } from '@/config/featureControl';

/** The variants of a gift, in the order in which the server lists them. */
export const parseProductDetails = (gift: ProductDetails | undefined): VariantMap =>
  new HashMap(
    asList(gift?.variantProducts)
      .flatMap((entry) => Object.entries(asRecord(entry)))
      .map(([key, variant]) => [key, asRecord(variant)]),
  );

/** Key of the variant that the product page opens with: the one that was asked for, else the gift's default. */
export const getProductSelectedVarient = (
  gift: ProductDetails | undefined,
  variants: VariantMap,
  asked: { productId?: string; urlIdentifier?: string } = {},
): string | undefined => {
  const keys = variants.keys();
  const [first] = keys;
  const last = keys.at(-1);
  const keyWith = (field: 'productId' | 'urlIdentifier', value: string) =>
    keys.find((key) => variants.get(key)?.[field] === value);

  const productId = asked.productId ?? '';
  if (productId && productId !== gift?.productId)
    return keyWith('productId', productId) ?? (FeatureControl.pdpDefaultSelection ? first : last);

  const path = asked.urlIdentifier?.replace('india/', '') ?? '';
  if (path && path !== gift?.urlIdentifier) return keyWith('urlIdentifier', path) ?? last;

  if (gift?.defaultFeature) {
    const key = gift.defaultFeature.replace('♠', '');
    return variants.has(key) ? key : first;
  }
  return gift?.defaultProductId ? (keyWith('productId', gift.defaultProductId) ?? last) : first;
};

/** The part of a variant key at a level, such as the flavour; "" for a key of one level. */
export const getFeatureNameFromKey = (key: string, level: number): string =>
  key.includes('|') ? (key.split('|')[level] ?? '') : '';

export const getVariantButton = (
  gift: ProductDetails | undefined,
  variants: VariantMap,
  variantKey: string,
  level: number,
): VariantButton => {
  const variant = variants.get(variantKey);
  const firstPicture = (shown: ProductDetails | undefined) => shown?.productContent?.productImages?.[0];
  return {
    featureName: getFeatureNameFromKey(variantKey, level) || variantKey,
    variantKey,
    productImages: firstPicture(variant) || firstPicture(gift) || '',
    imageDomain: variant?.imageDomain || gift?.imageDomain || '',
    productName: variant?.productName,
    productPrice: variant?.productPrice,
  };
};

/** What can be chosen at one level while the choices at the other levels stay. */
export const getProductVarient = (
  gift: ProductDetails | undefined,
  variants: VariantMap,
  selectedKey: string,
  level: number,
): VariantButton[] => {
  const selected = selectedKey.split('|');
  if (selected.length <= level) return [];
  const agrees = (key: string): boolean => {
    const features = key.split('|');
    return selected.every((feature, place) => place === level || features[place] === feature);
  };
  return variants
    .keys()
    .filter(agrees)
    .map((key) => getVariantButton(gift, variants, key, level));
};
