const { startVisit, settle } = await import('/work/main/journeys/visit.ts');
const { fillCart } = await import('/work/main/scripts/fillCart.ts');
const { known } = await import('/work/main/shop/catalogue/known.ts');
const { addons } = await import('/work/main/shop/catalogue/index.ts');
const visit = await startVisit({ hasPhotos: true });
try {
  const asha = visit.shop.visitors.people.find('asha.rao@example.com');
  asha.cart = [];
  fillCart(visit.shop, asha, [
    { productId: known.plantByCourier, place: '110001', placeName: 'New Delhi', inDays: 4 },
    { productId: known.cakeOfThreeChoices, place: '560038', placeName: 'Indiranagar', inDays: 1, addons: [addons[0].id] },
  ]);
  asha.cart[0].addressId = asha.addresses.find(({ pincode }: any) => pincode === '560038')?.id ?? asha.addresses[0].id;
  const page = await visit.openApp({ as: 'asha', screen: ['DeliveryAddress', { fromScreen: 'CART', VLRCashView: true }] });
  page.on('console', (m: any) => m.type() === 'error' && console.log(m.text().slice(0, 400)));
  page.on('pageerror', (e: any) => console.log('ERR', e.message));
  await page.getByText('Delivery To').first().waitFor();
  await settle(page);
  await page.screenshot({ path: '/tmp/me/1.png' });
  await page.mouse.move(195, 500);
  for (const n of [2, 3, 4]) { await page.mouse.wheel(0, 620); await settle(page); await page.screenshot({ path: `/tmp/me/${n}.png` }); }
  console.log((await page.evaluate("journal.of('firebase', 'log').map(({ details }) => details.join(': '))") as string[]).join('\n').slice(0, 2000));
} finally { await visit.close(); }
