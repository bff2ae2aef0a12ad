/**
 * Takes pictures of the delivery page in two situations: when a shopper is about to leave it, and
 * when the login is lost while it is open. It fills the cart straight in the shop's data, opens
 * the page, then breaks the session behind its back. The visit is closed even after an error.
 */
const { startVisit, settle } = await import('/work/main/journeys/visit.ts');
const { fillCart } = await import('/work/main/scripts/fillCart.ts');
const { known } = await import('/work/main/shop/catalogue/known.ts');
const visit = await startVisit({ hasPhotos: true });
try {
  const asha: any = visit.shop.visitors.people.find('asha.rao@example.com');
  // Empties the cart first, so that calling it again gives the same two lines and not four.
  const fill = () => { asha.cart = []; fillCart(visit.shop, asha, [
    { productId: known.plantByCourier, place: '110001', placeName: 'New Delhi', inDays: 4 },
    { productId: known.cakeOfThreeChoices, place: '560038', placeName: 'Indiranagar', inDays: 1 },
  ]); };
  // Puts each list price 10,000 above the price, so that every line has a discount to show.
  fill(); for (const l of asha.cart) l.listPrice = l.price + 10000;
  const page = await visit.openApp({ as: 'asha', screen: ['DeliveryAddress', { fromScreen: 'CART', VLRCashView: true }] });
  page.on('pageerror', (e: any) => console.log('ERR', e.message));
  const shot = async (n: string) => { await settle(page); await page.waitForTimeout(400); await page.screenshot({ path: `/tmp/me/${n}.png` }); };
  // Takes the last visible match, because pages further down the stack can hold a button of the
  // same name.
  const button = (name: any) => page.getByRole('button', { name }).filter({ visible: true }).last();
  await page.getByText('Delivery To').first().waitFor();
  await button('Back').click(); await shot('f-leave');
  await button('Stay on this page').click();
  // a lost login
  await page.waitForTimeout(500);
  const sessions = visit.shop.visitors;
  // The shop forgets both the token and the sessions, while the open page still holds its old
  // login and learns of the loss only with its next request.
  asha.accessToken = 'gone';
  (sessions as any).bySession.clear();
  await page.getByRole('button', { name: /^One Cake.* more/ }).click(); await shot('g-login'); await button('Back').click(); await shot('h-after'); await page.getByRole('button', { name: /^One Cake.* more/ }).click(); await page.waitForTimeout(800);
  await page.getByLabel(/email/i).last().fill('asha.rao@example.com'); await shot('i-mail');
} catch (e) { console.log(e); } finally { await visit.close(); }
