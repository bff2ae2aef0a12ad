/*
 * Checks which variant a product page opens with and which buttons it offers at each level of
 * choice. The tests share one gift and the variant map parsed from it, whose keys join the levels
 * with "|". Selection depends on the order of that map, since the first and last keys serve as
 * fallbacks.
 */
import type { ProductDetails } from '@/base/product';
import { FeatureControl } from '@/config/featureControl';
import { getProductSelectedVarient, getProductVarient, parseProductDetails } from './variants';

const variant = (productId: string, pictures: string[] = []): ProductDetails => ({
  productId,
  urlIdentifier: `cake-${productId}`,
  productName: `Cake ${productId}`,
  productContent: { productImages: pictures },
});

/**
 * Order and gaps matter: 'Half Kg|Egg' is the first key, '1 Kg|Egg' the last, and there is no '1
 * Kg|Eggless'. Variants 2 and 3 have no pictures of their own.
 */
const cake: ProductDetails = {
  productId: 'CAKE',
  urlIdentifier: 'cake',
  imageDomain: 'https://pictures/',
  productContent: { productImages: ['main.jpg'] },
  variantProducts: [
    { 'Half Kg|Egg': variant('1', ['half.jpg']) },
    { 'Half Kg|Eggless': variant('2') },
    { '1 Kg|Egg': variant('3') },
  ],
};
const variants = parseProductDetails(cake);

// An id or path equal to the gift's own counts as not asked for, so the defaults decide. The last
// row expects the last key, which needs pdpDefaultSelection off.
test.each([
  ['nothing special', {}, {}, 'Half Kg|Egg'],
  ['the default variant', { defaultFeature: '♠1 Kg|Egg' }, {}, '1 Kg|Egg'],
  ['a default that is not sold', { defaultFeature: '2 Kg|Egg', defaultProductId: '3' }, {}, 'Half Kg|Egg'],
  ['the default id', { defaultProductId: '2' }, { productId: 'CAKE' }, 'Half Kg|Eggless'],
  ['the id of a variant', { defaultFeature: '1 Kg|Egg' }, { productId: '2' }, 'Half Kg|Eggless'],
  ['the path of a variant', {}, { urlIdentifier: 'india/cake-2' }, 'Half Kg|Eggless'],
  ['the path of the gift', { defaultProductId: '2' }, { urlIdentifier: 'india/cake' }, 'Half Kg|Eggless'],
  ['an unknown id', {}, { productId: '9' }, '1 Kg|Egg'],
])('the page opens with %s', (_what, gift, asked, key) => {
  expect(getProductSelectedVarient({ ...cake, ...gift }, variants, asked)).toBe(key);
});

test('a switch makes an unknown id open the first variant; without variants there is none', () => {
  FeatureControl.change({ pdpDefaultSelection: true });
  expect(getProductSelectedVarient(cake, variants, { productId: '9' })).toBe('Half Kg|Egg');
  // A known id is found before the switch is consulted.
  expect(getProductSelectedVarient(cake, variants, { productId: '2' })).toBe('Half Kg|Eggless');
  expect(getProductSelectedVarient(undefined, parseProductDetails(undefined))).toBeUndefined();
});

test('each level offers what goes with the choices at the other levels', () => {
  const names = (key: string, level: number) =>
    getProductVarient(cake, variants, key, level).map(({ featureName }) => featureName);
  expect(names('Half Kg|Egg', 0)).toEqual(['Half Kg', '1 Kg']);
  expect(names('Half Kg|Egg', 1)).toEqual(['Egg', 'Eggless']);
  // Only 'Half Kg' is sold eggless, so with '1 Kg' held fixed a single flavour remains.
  expect(names('1 Kg|Egg', 1)).toEqual(['Egg']);
  // A key of two parts has levels 0 and 1 only.
  expect(names('Half Kg|Egg', 2)).toEqual([]);

  const pictures = getProductVarient(cake, variants, 'Half Kg|Egg', 1).map((button) => button.productImages);
  // The eggless variant has no picture and falls back to the gift's first one.
  expect(pictures).toEqual(['half.jpg', 'main.jpg']);

  // A key without "|" yields no part name, so the button shows the whole key.
  const mug = { variantProducts: [{ Red: variant('4') }] };
  expect(getProductVarient(mug, parseProductDetails(mug), 'Red', 0)).toEqual([
    expect.objectContaining({ featureName: 'Red', variantKey: 'Red', productImages: '', imageDomain: '' }),
  ]);
});
