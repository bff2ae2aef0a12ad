/*
 * Plays random changes on a CartModel against a test shop whose replies come late, fail, hang or
 * break off, with many changes running at once. A wrapper around fetch records the total each
 * readable reply names, and the shown total is compared with the newest record. Two books, asked
 * and removed, hold what the test requested, since under faults a request may or may not take
 * effect. At the end, after an undisturbed reload, the shop's cart has to agree with those books
 * and the model with the shop's cart.
 */
import { pause } from '@/base/pause';
import { asRecord, asText } from '@/base/records';
import { Api } from '@/network/transport';
import { type CartWish, fillCart } from '../../../scripts/fillCart';
import { testNavigation } from '../../../scripts/testNavigation';
import { testShop } from '../../../scripts/testShop';
import { addons } from '../../../shop/catalogue';
import { known } from '../../../shop/catalogue/known';
import { CartModel } from './cartModel';

const shop = testShop('2027-05-12T10:30:00+05:30');
beforeAll(() => {
  // The longest delay drawn for a fault below is 29, well within this limit, so lateness alone
  // does not end a request.
  Api.timeout = 150;
});

const places = ['560038', '110001', '400001', '600001'];
const wish = (productId: string, place = '', inDays = 2): CartWish => ({
  productId,
  place,
  placeName: place,
  inDays,
  addons: addons.slice(0, 2).map(({ id }) => id),
});

/** What the replies have said that the cart costs, in their order. */
const totals: unknown[] = [];
/**
 * Reading the body uses it up, so the caller gets a new Response built from the same text. The
 * total is noted before the caller sees the reply. Only the parsing stands inside the try: a
 * failing fetch or a broken body still rejects for the caller.
 */
const noteTotals = (): void => {
  const { fetch } = globalThis;
  globalThis.fetch = async (...request) => {
    const reply = await fetch(...request);
    const text = await reply.text();
    try {
      const data = asRecord(JSON.parse(text).data);
      if (data.items) totals.push(data.total);
      if (data.cartAmountDetails) totals.push(asRecord(data.cartAmountDetails).orderGrandTotal);
    } catch {
      // Half a reply says nothing.
    }
    return new Response(text, { headers: reply.headers });
  };
};
beforeAll(noteTotals);

test.each([1, 2, 3, 4])(
  'whatever is changed, and however the replies come, the cart shows the last one and loses no gift (%i)',
  async (seed) => {
    // The same seed gives the same row of numbers. Seed 1 starts at 7919, the first draw makes the
    // state 382258049, and random(6) returns 5, so the first fault is "cut". Products stay below
    // 2^53 and are therefore exact.
    let state = seed * 7919;
    const random = (below: number): number => {
      state = (state * 48271) % 2147483647;
      return state % below;
    };
    // The list is shared by all four seeds, so totals of the run before must go.
    totals.length = 0;
    const asha = shop.asha();
    asha.cart = [];
    fillCart(shop, asha, [
      wish(known.cakeOfThreeChoices, places[0]),
      wish(known.plantByCourier, places[1], 5),
      wish(known.cakeOfThreeChoices, places[2]),
    ]);
    // Prices with paise, which no sum of fractions would hit.
    for (const [index, line] of asha.cart.entries()) line.price += [30, 10, 70][index] ?? 0;
    await shop.logInAsha();

    /** Each line of the shop's cart, with its quantity. */
    const inShop = () =>
      new Map(
        asha.cart.flatMap((line) =>
          [line, ...line.addons].map((part): [string, number] => [
            `${part.productId} for ${line.productId} to ${line.place}`,
            part.quantity,
          ]),
        ),
      );
    /** The quantities that somebody has asked for. */
    const asked = new Map([...inShop()].map(([key, quantity]) => [key, new Set([quantity])]));
    // Lines that may be missing at the end, not lines that must be: a removal can fail, and then
    // its line rightly stays.
    const removed = new Set<string>();

    const cart = new CartModel({}, testNavigation().navigation);
    const shown = () => cart.store.getState();
    cart.focus();
    // Changes still running. They are collected instead of awaited so that they overlap; splice(0)
    // later hands them over and empties the list in one go.
    const under: Promise<unknown>[] = [];

    // Picks from what the page shows, which can lag behind the shop. The "|| 1" avoids a remainder
    // by zero on an empty cart. The key has the form used by inShop, or the books would not match.
    const anyLine = () => {
      const groups = shown().cart?.cartItems ?? [];
      const position = random(groups.length || 1);
      const group = groups[position];
      const line = group?.items[random(group.items.length)];
      if (!group || !line) return undefined;
      return {
        group,
        line,
        position,
        key: `${line.productId} for ${group.items[0]?.productId} to ${group.pincode}`,
      };
    };
    const count = () => {
      const some = anyLine();
      if (!some) return;
      const { line, group, key } = some;
      const quantity = 1 + random(9);
      // Noted before the call, because the shop may keep this quantity or an earlier one,
      // depending on which requests get through.
      asked.get(key)?.add(quantity);
      under.push(
        line.addOn === 'N'
          ? cart.updateBaseProductQuantity(line, quantity)
          : cart.updateQty(line, quantity, group),
      );
    };
    const remove = () => {
      const some = anyLine();
      if (!some) return;
      const { line, group, key } = some;
      const ending = ` for ${line.productId} to ${group.pincode}`;
      removed.add(key);
      // A gift takes its add-ons along, so every key with the same gift and place counts as
      // removed too.
      if (line.addOn === 'N')
        for (const other of asked.keys()) if (other.endsWith(ending)) removed.add(other);
      cart.onDelete(line, group);
      under.push(cart.removeLine());
    };
    const changeDay = () => {
      const { group, line } = anyLine() ?? {};
      const { cart: seen } = shown();
      const method = { price: 0, shippingMethodId: 'STANDARD', timeSlotsList: [{ timeSlotId: '12' }] };
      if (!seen || !group || line?.addOn !== 'N') return;
      const selectedDate = shop.clock.dayText(3 + random(4));
      // The index is a place within one particular reply, so it travels together with the cart it
      // was read from.
      under.push(
        cart.dates.takeFromAbroad({ cart: seen, index: line.index }, { selectedDate, intlShipping: method }),
      );
    };
    /** On another page, which nobody can go to during a change, a gift goes into the cart on top of the others. */
    const addElsewhere = async () => {
      await Promise.all(under.splice(0));
      cart.blur();
      const place = places[random(4)];
      const productId = known.threeDaySurprise;
      // A second gift of the same product and place would share its key with the first, and the
      // map could not tell them apart.
      if (!asked.has(`${productId} for ${productId} to ${place}`))
        fillCart(shop, asha, [wish(productId, place)]);
      for (const [key, quantity] of inShop()) if (!asked.has(key)) asked.set(key, new Set([quantity]));
      cart.focus();
    };
    const steps = [
      count,
      count,
      count,
      remove,
      changeDay,
      addElsewhere,
      () => void cart.makeApiCallGiftList(),
    ];

    for (let round = 0; round < 25; round += 1) {
      for (let reply = 0; reply < 4; reply += 1) {
        const kind = (['late', 'late', 'fail', 'malformed', 'hang', 'cut'] as const)[random(6)] ?? 'late';
        const status = random(2) ? 500 : 404;
        shop.faults.add({
          operation: '*',
          kind,
          ms: random(30),
          reply: { status },
          times: random(12) ? 1 : 4,
        });
      }
      // Only addElsewhere returns a promise to wait for; the other steps leave their requests
      // running.
      await steps[random(steps.length)]?.();
      if (random(3) === 0) continue;
      if (random(2)) await pause(random(25));
      else {
        await Promise.all(under.splice(0));
        await cart.makeApiCallGiftList();
        expect(shown().cart?.cartPrice.total ?? 0).toBe(totals.at(-1) ?? 0);
      }
    }
    // Cleared before the last wait, so that the final reload meets no leftover fault.
    shop.faults.clear();
    await Promise.all(under);
    await cart.makeApiCallGiftList();

    const left = inShop();
    const lost = [...asked.keys()].filter((key) => !left.has(key) && !removed.has(key));
    expect(lost).toEqual([]);
    // A line nobody asked for has no set here, so it fails as well.
    for (const [key, quantity] of left) expect([...(asked.get(key) ?? [])]).toContain(quantity);
    const { cart: last } = shown();
    expect(last?.cartItems.flatMap(({ items }) => items).map(({ productId }) => asText(productId))).toEqual(
      asha.cart.flatMap((line) => [line, ...line.addons].map(({ productId }) => productId)),
    );
    const { totalAmount, usedAmount } = cart.credit();
    // What is left to pay plus the credit used must make the full total. Both sides are rounded to
    // whole paise, since sums of fractions are inexact: 0.1 + 0.2 is not quite 0.3.
    expect(Math.round((totalAmount + usedAmount) * 100)).toBe(
      Math.round(Number(last?.cartPrice.total ?? 0) * 100),
    );
    cart.blur();
    cart.close();
  },
);
