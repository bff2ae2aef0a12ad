/*
 * Plays six random but repeatable shopping sessions on the delivery page and checks its amounts
 * against the shop's own sum. A seed feeds one generator, which picks the changes, the gifts they
 * touch and the faults laid on the replies. The page model and the shop's record of the shopper
 * are changed side by side: whenever the last read of the cart has succeeded, what is to be paid
 * plus the store credit used must equal the total from amountsOf. At the end the faults are
 * cleared, the cart is read once more and the credit is checked by itself.
 */
import { type CartWish, fillCart } from '../../../../scripts/fillCart';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { amountsOf } from '../../../../shop/cart';
import { addons } from '../../../../shop/catalogue';
import { known } from '../../../../shop/catalogue/known';
import { DeliveryDetailsModel } from './deliveryDetailsModel';

const shop = testShop('2027-05-12T10:30:00+05:30');

const wish = (productId: string, place: string, inDays = 2): CartWish => ({
  productId,
  place,
  placeName: place,
  inDays,
  addons: addons.slice(0, 2).map(({ id }) => id),
});

/** The same numbers in the same order for the same seed. */
const createRandom = (seed: number) => {
  // Must not be 0, since a state of 0 would stay 0 for good. Seed 1 starts at 7919.
  let state = seed * 7919;
  return (below: number): number => {
    // The state stays below 2^31 and the factor below 2^16, so the product is below 2^53 and exact
    // as a number.
    state = (state * 48271) % 2147483647;
    // Gives 0 to below - 1; with 0 for below it would be NaN.
    return state % below;
  };
};

const COUPONS = ['GIFT150', 'SAVE10', 'ABROAD20', 'MONSOON50', 'BANK15'];

test.each([1, 2, 3, 4, 5, 6])(
  'whatever is changed, and however the replies come, the page asks for what the shop charges (%i)',
  async (seed) => {
    const random = createRandom(seed);
    const asha = shop.asha();
    // Credit is in paise: 350_55 stands for ₹350.55.
    Object.assign(asha, { cart: [], couponCode: '', donates: false, takesCarryBag: false, credit: 350_55 });
    fillCart(shop, asha, [
      wish(known.cakeOfThreeChoices, '560038'),
      wish(known.plantByCourier, '110001', 5),
      wish(known.cakeOfThreeChoices, '400001'),
    ]);
    // Prices with paise, which no sum of fractions would hit.
    for (const [index, line] of asha.cart.entries()) line.price += [30, 10, 70][index] ?? 0;
    await shop.logInAsha();

    const page = new DeliveryDetailsModel({}, testNavigation().navigation);
    const { gifts, extras, coupons } = page;
    const shown = () => page.store.getState();
    page.focus();
    await page.getCartItem();

    // Rounds because the page holds rupees as fractions: 19.99 * 100 gives 1998.9999999999998,
    // which has to count as 1999.
    const inPaise = (rupees = 0): number => Math.round(rupees * 100);
    /** What is to be paid with and without store credit, on the page and in the shop. */
    const compare = (): void => {
      const { totalAmount, usedAmount } = page.credit();
      const { total } = amountsOf(asha.cart, asha.couponCode, asha);
      expect(inPaise(totalAmount) + inPaise(usedAmount)).toBe(total);
    };

    const anyGroup = () => {
      const groups = shown().cart?.productDetails ?? [];
      // With an empty cart this draws from 1 instead of 0, so the index is 0 and the group
      // undefined, not NaN.
      const cartIndex = random(groups.length || 1);
      return { cartIndex, group: groups[cartIndex] };
    };
    const count = () => {
      const { group } = anyGroup();
      const line = group?.products[random(group.products.length)];
      return line && gifts.updateBaseProductQuantity(line, 1 + random(9));
    };
    const offer = () => {
      const { cartIndex, group } = anyGroup();
      const place = random(5);
      const quantity = group?.filteredAddons[place]?.productQty ?? 0;
      // One is taken off only where there is one, and then in a third of the draws: 2 becomes 1
      // with 'remove', otherwise 3 with 'add'.
      const isLess = quantity > 0 && random(3) === 0;
      return gifts.updateQty(cartIndex, place, quantity + (isLess ? -1 : 1), isLess ? 'remove' : 'add');
    };
    const remove = () => {
      const { cartIndex, group } = anyGroup();
      gifts.showDeleteDialog(cartIndex, random(group?.products.length ?? 1));
      return gifts.deleteCartItem();
    };
    // An entry that stands here more than once is drawn more often: offer has 3 chances in 16.
    const steps = [
      count,
      count,
      offer,
      offer,
      offer,
      remove,
      extras.addDonationAmount,
      extras.removeDonationAmount,
      extras.addCarryBagAmount,
      extras.removeCarryBagAmount,
      () => coupons.onCouponApply(COUPONS[random(COUPONS.length)] ?? ''),
      () => coupons.removeCoupon(asha.couponCode),
      coupons.withCredit,
      () => coupons.handleCloseWallet(true),
      () => page.updateVLRCash(random(2) === 1),
      () => page.getCartItem(),
    ];

    for (let round = 0; round < 25; round += 1) {
      shop.faults.clear();
      for (let reply = 0; reply < 3; reply += 1) {
        // Half of the draws are late, a third fail and a sixth are malformed.
        const kind = (['late', 'late', 'late', 'fail', 'malformed', 'fail'] as const)[random(6)] ?? 'late';
        // The request is refused or lost.
        const reply = [{ status: 500 }, { status: 404 }, {}][random(3)];
        shop.faults.add({ operation: '*', kind, ms: random(20), reply });
      }
      // Nobody can tap behind the loader, but it comes a moment late.
      await Promise.all([...Array(1 + random(2))].map(() => steps[random(steps.length)]?.()));
      // After a failed read the page may show an older cart than the shop holds, so there is
      // nothing to compare.
      if (!shown().hasFailed) compare();
    }

    shop.faults.clear();
    page.updateVLRCash(true);
    await page.getCartItem();
    compare();
    // Late replies take 19 ms at most, so stragglers have come in by now and could still upset the
    // credit.
    await new Promise((resolve) => setTimeout(resolve, 50));
    const { total } = amountsOf(asha.cart, asha.couponCode, asha);
    // Credit pays up to the total: 35055 paise against a total of 120000 uses 35055, against 30000
    // only 30000.
    expect(inPaise(page.credit().usedAmount)).toBe(Math.min(asha.credit, total));
    page.blur();
    page.close();
  },
);
