import { Preferences } from '@/config/preferences';
import { journal } from '@/platform/journal';
import { CartUtils } from './cartPayloads';
import { CDPAnalyticsTracker } from './customerData/tracker';

const roses = {
  addon: 'N',
  productId: 'ROSE',
  productCategoryId: 'roses-lp',
  productName: 'Roses',
  price: 850,
};

test('a line taken out of the cart is told to every service that counts carts', async () => {
  const toPlatform = jest.spyOn(CDPAnalyticsTracker, 'cdp_removePro').mockReturnValue();
  await Preferences.setItem(Preferences.FVID, 'V1');
  CartUtils.removeCart(roses, 'home');
  CartUtils.onCartItemDelete({}, roses, { items: [roses] }, 'checkout:cartsummary', {}, [roses]);
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(journal.entries).toMatchObject([
    { service: 'firebase', details: ['remove_from_cart', { item_name: 'Roses', item_value: 850 }] },
    { service: 'attribution', details: ['af_remove_from_cart', { af_content_id: 'ROSE' }] },
    {
      service: 'webAnalytics',
      details: [
        'checkout:deletecart',
        { 'app.linkpagename': 'checkout:cartsummary', '&&products': expect.stringContaining('ROSE') },
      ],
    },
  ]);
  expect(toPlatform).toHaveBeenCalledWith('home', 'CART', 'V1', 'ROSE');
});
