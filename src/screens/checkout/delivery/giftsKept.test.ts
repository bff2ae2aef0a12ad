/*
 * Plays random shopping sessions against a test shop with a faulty network and checks that the
 * shop keeps for a gift only what was meant for it. A round sets up faults and starts one step on
 * the topmost page, often while earlier steps still wait for replies. Carts are compared, and
 * changed from outside, only after those steps have ended. The measure is wishes: sending a text
 * adds it to what the gift may have, and a confirmed save leaves that text alone. Gifts are told
 * apart by a name in their photo option, because places in the cart shift.
 */
import { pause } from '@/base/pause';
import { shopperChanges } from '@/store/shopper';
import { fillCart } from '../../../../scripts/fillCart';
import { testShop } from '../../../../scripts/testShop';
import { addons } from '../../../../shop/catalogue';
import { known } from '../../../../shop/catalogue/known';
import type { CartLine } from '../../../../shop/orderTypes';
import type { Person } from '../../../../shop/people';
import { CartAddressListModel } from '../../address/cartItem/cartAddressListModel';
import { UpdateAddressModel } from '../../address/form/updateAddressModel';
import { CardMessageTemplateModel } from '../messageCard/cardMessageTemplateModel';
import type { DeliveryDetailsModel } from './deliveryDetailsModel';
import { type OpenPage, openPages, photoOn } from './testPages';

// Both do nothing here, so no button of an alert is pressed during the sessions.
jest.mock('@/platform/alert', () => ({ showNotice: jest.fn(), showAlert: jest.fn() }));

const shop = testShop('2027-05-12T10:30:00+05:30');

/** With the days until they can be there. */
const GIFTS = [
  [known.cakeOfThreeChoices, 2],
  [known.cakeFromTomorrow, 2],
  [known.plantByHand, 2],
  [known.plantByCourier, 5],
  [known.withoutRatings, 5],
  [known.dearerOnOneDay, 5],
] as const;

/**
 * Two people live at the first place. At the second nobody is known yet: who is typed for one gift is all that the shop knows
 * when it reads the next one for the same pincode.
 */
const PLACES = ['560038', '110001'] as const;
/**
 * With two people at the first pincode isGuess does not hold there, so a receiver of such a gift
 * must have been chosen. Their names do not begin with "Gift", which keeps them out of lookFor and
 * of the search for addresses stored twice.
 */
const neighbours = ['Nobody', 'Nobody else'].map((name, index) => ({
  id: `${30_000 + index}`,
  name,
  address: '1 Long Street',
  address2: 'Near the old station',
  pincode: PLACES[0],
  city: 'Bengaluru',
  countryGeoId: 'IND',
  countryCode: '91',
  phone: '9845000000',
}));

/** What somebody types or chooses for a gift. */
interface Wishes {
  receiver: string;
  secondNumber: string;
  card: string;
  onCake: string;
  day: string;
}
type Wish = keyof Wishes;

/**
 * A line without the option gives an empty name, for which wishes holds nothing; compare then
 * reports its texts as wrong.
 */
const nameOf = (line: CartLine): string => line.personalOptions[0]?.value[0] ?? '';

/**
 * Reads the shop's own data, not what a page shows. What is missing becomes an empty text, also
 * when the line points to an address that is gone.
 */
const inShop = (person: Person, line: CartLine): Wishes => {
  const receiver = person.addresses.find(({ id }) => id === line.addressId);
  return {
    receiver: receiver?.name ?? '',
    secondNumber: receiver?.altPhone ?? '',
    card: line.fields.cardMsg ?? '',
    onCake: line.cakeMessage,
    day: line.booking?.day ?? '',
  };
};

/** The one parcel to a place may go to the one person there. */
const isGuess = ({ cart, addresses }: Person, { place }: CartLine): boolean =>
  cart.filter((line) => line.place === place).length === 1 &&
  addresses.filter(({ pincode }) => pincode === place).length === 1;

// A seed fixes the sequence of numbers, but which step draws which number also depends on how
// replies and pauses interleave.
test.each([1, 2, 3, 4, 5, 6, 7, 8])(
  'whatever the shopper, the network and another phone do, each gift has what was typed for it (%i)',
  async (seed) => {
    // The products stay below 2^47 and are therefore exact. Seed 1 starts at 7919, its first state
    // is 382258049, and the first draw from the six gifts gives index 5.
    let state = seed * 7919;
    const random = (below: number): number => {
      state = (state * 48271) % 2147483647;
      return state % below;
    };
    // An empty list gives undefined in spite of the type, since the remainder by 0 is NaN;
    // chooseReceiver checks for that.
    const oneOf = <Value>(list: readonly Value[]): Value => list[random(list.length)] as Value;
    // Shared by the names of gifts and the texts typed for them, so that no number is used for two
    // of them.
    let count = 0;
    /** Nobody types the same twice, and each text names its gift. */
    const words = (gift: string): string => {
      count += 1;
      return `${gift} no ${count}`;
    };

    // The shop is shared by all seeds, so the visitors, carts and addresses of the run before have
    // to go first.
    shop.visitors.clear();
    const people = ['asha', 'vikram'].flatMap((name) => shop.visitors.people.findByFirstName(name) ?? []);
    for (const person of people) Object.assign(person, { cart: [], addresses: neighbours });
    /** What each gift may have: what was saved last, and what was sent since and had no good answer. */
    const wishes = new Map<string, Record<Wish, string[]>>();
    const addGift = (person: Person): void => {
      const [productId, inDays] = oneOf(GIFTS);
      const place = oneOf(PLACES);
      const withIt = addons.slice(0, random(3)).map(({ id }) => id);
      fillCart(shop, person, [{ productId, place, placeName: place, inDays, addons: withIt }]);
      // The newest line stands first in the cart.
      const [line] = person.cart;
      if (!line) return;
      count += 1;
      const name = `Gift ${count}`;
      line.personalOptions = [{ fieldName: 'photo', label: '', contentType: 'IMAGE', value: [name] }];
      // What the shop holds at the start is allowed as well, such as a day that is already booked.
      const first = Object.entries(inShop(person, line)).map(([wish, text]) => [wish, [text]]);
      wishes.set(name, Object.fromEntries(first));
    };
    for (const person of people) for (let gifts = 0; gifts < 3; gifts += 1) addGift(person);

    // Findings are collected instead of thrown, so that the session runs to its end; one that
    // shows up in several comparisons is listed once.
    const wrong = new Set<string>();
    const note = (gift: string, texts: Partial<Wishes>, isSaved = false): void => {
      for (const [wish, text] of Object.entries(texts) as [Wish, string][]) {
        // From ["a"], sending "b" gives ["a", "b"], and a confirmed save then gives ["b"]. Without
        // a confirmation both stay allowed, because nobody knows which one the shop has.
        const held = wishes.get(gift);
        if (held) held[wish] = isSaved ? [text] : [...held[wish], text];
      }
    };
    const compare = (): void => {
      for (const person of people) {
        for (const line of person.cart) {
          const { receiver, secondNumber } = inShop(person, line);
          // Here the shop may have filled in the only person it knows at the place, so that
          // receiver is accepted before the texts are checked.
          if (isGuess(person, line)) note(nameOf(line), { receiver, secondNumber });
          for (const [wish, text] of Object.entries(inShop(person, line)) as [Wish, string][]) {
            const held = wishes.get(nameOf(line))?.[wish];
            if (!held?.includes(text)) wrong.add(`${nameOf(line)}: ${wish} is "${text}", not "${held}"`);
          }
        }
        // No two typed names are alike, so the same one at two addresses means that one form was
        // stored twice, as a second press after an unreadable answer could do.
        const typed = person.addresses.map(({ name }) => name).filter((name) => name.startsWith('Gift'));
        if (new Set(typed).size < typed.length) wrong.add(`stored twice: ${typed}`);
      }
    };
    /** Texts of earlier visits stand on their own pages only. */
    const lookFor = (gift: string, text = ''): void => {
      // The space after the name keeps "Gift 12 no 30" from passing as a text of "Gift 1". Empty
      // texts and the neighbours' names are let through.
      if (text.startsWith('Gift') && !text.startsWith(`${gift} `))
        wrong.add(`"${text}" on a page of ${gift}`);
    };

    let shopper = people[0] as Person;
    await shop.logIn(shopper);
    const pages = openPages();
    // This page stays at the bottom for the whole session, across logins too; the loops that go
    // back stop when it alone is left.
    const page = pages[0]?.model as DeliveryDetailsModel;
    await page.getCartDetails();

    // On the delivery page

    const anyGift = () => {
      const { cart } = page.store.getState();
      // An empty or missing cart has to give index 0, as a draw below 0 would be NaN.
      const cartIndex = random(cart?.productDetails.length || 1);
      const group = cart?.productDetails[cartIndex];
      return { cart, cartIndex, group, gift: photoOn(group?.products[0]?.productImage) };
    };
    const openReceiver = () => page.people.changeAddress(anyGift().cartIndex, false);
    const openCard = () => page.people.changeMessageCard(anyGift().cartIndex);
    const writeOnCake = () => {
      const { cartIndex, group, gift } = anyGift();
      page.people.changeCakeMessage(cartIndex, group?.messageDetails.cakeMsg ?? '');
      const { opened } = page.sheets;
      // The sheet may not have opened, for instance when the page shows no gift.
      if (opened?.name !== 'cakeMessage') return;
      lookFor(gift, opened.about.text);
      const text = words(gift);
      page.people.typeCakeMessage(text);
      // A tap beside the sheet closes it.
      if (!random(3)) return page.sheets.close('cakeMessage');
      // Nothing here confirms a cake message, so it is only added and earlier ones stay allowed.
      note(gift, { onCake: text });
      page.people.saveCakeMessage(text);
    };
    const chooseDay = async () => {
      const { cart, group, gift } = anyGift();
      if (!cart || !group) return;
      const intlShipping = { price: 0, shippingMethodId: 'STANDARD', timeSlotsList: [{ timeSlotId: '12' }] };
      // Five to eight days ahead, which none of the GIFTS is too slow for.
      const day = shop.clock.dayText(5 + random(4));
      note(gift, { day });
      const item = { cart, index: group.cartItemIndex, group };
      await page.dates.takeFromAbroad(item, { selectedDate: day, intlShipping });
    };
    const addOn = () => {
      const { cartIndex, group } = anyGift();
      const place = random(5);
      const quantity = (group?.filteredAddons[place]?.productQty ?? 0) + 1;
      return page.gifts.updateQty(cartIndex, place, quantity, 'add');
    };
    const remove = () => {
      const { cartIndex, group } = anyGift();
      // The deletion takes no arguments: the dialog has to be opened first, because it says which
      // product is meant.
      page.gifts.showDeleteDialog(cartIndex, random(group?.products.length || 1));
      return page.gifts.deleteCartItem();
    };
    const proceed = () => page.order.proceedToPay();
    const steps = [openReceiver, openReceiver, openReceiver, openCard, openCard];
    // Repeated entries are weights. Of twelve, three open the receiver, two each the card, the
    // cake message and the add-ons, and one each the day, the removal and the payment.
    const allSteps = [...steps, writeOnCake, writeOnCake, chooseDay, addOn, addOn, remove, proceed];

    // On the pages above it

    /** Who reads that it has failed presses once more. */
    const save = async (above: OpenPage, texts: Partial<Wishes>, press: () => Promise<void>) => {
      // Has to come before the first press: the text may reach the shop although its answer cannot
      // be read.
      note(above.gift, texts);
      Object.assign(above, { isBusy: true, isSaved: false });
      // Stops after two presses, after a confirmed save, or once the page has been left, which
      // goOn can do while a press is waiting.
      for (let tries = 0; tries < 2 && !above.isSaved && pages.includes(above); tries += 1) await press();
      above.isBusy = false;
      if (above.isSaved) note(above.gift, texts, true);
    };
    // The rest pattern copies own properties only, so save and back must stay fields of the model;
    // as methods of its class they would be missing here.
    const fillIn = async (above: OpenPage, { form, params, ...model }: UpdateAddressModel) => {
      if (params.action === '1001') lookFor(above.gift, form.values.toName);
      const receiver = words(above.gift);
      // After words has counted to 57 a new number would be 9845010057. Otherwise the one already
      // in the form is sent and noted unchanged.
      const secondNumber = random(2) ? `${9_845_010_000 + count}` : form.values.altPhone;
      const texts = {
        toName: receiver,
        phone: '9845012345',
        altPhone: secondNumber,
        flatHouseNo: '4',
        address1: '4 Temple Street',
        addressLine2: 'Malleswaram West',
        directions: 'Malleswaram',
      };
      for (const [name, text] of Object.entries(texts)) form.type(name as keyof typeof texts, text);
      if (random(4)) await save(above, { receiver, secondNumber }, model.save);
      else model.back();
    };
    const chooseReceiver = async (above: OpenPage, list: CartAddressListModel) => {
      above.isBusy = true;
      await list.load();
      above.isBusy = false;
      const address = oneOf(list.store.getState().addressList ?? []);
      // Somebody may have gone back while the list was loading, and the list may be empty.
      if (!address || pages.at(-1) !== above) return;
      const isOwn = address.toName.startsWith(`${above.gift} `);
      // Changing an address that several gifts use would rename the receiver of the others too, so
      // only an unshared one typed for this gift is edited.
      const isShared = shopper.cart.filter(({ addressId }) => addressId === address.contactMechId).length > 1;
      const way = random(3);
      if (way === 0) list.add();
      else if (way === 1 && isOwn && !isShared) list.edit(address);
      else {
        list.select(address);
        // The address may have been typed for another gift. Once chosen, its name is a rightful
        // text of this one.
        await save(above, { receiver: address.toName, secondNumber: address.altPhone }, list.save);
      }
    };
    const writeCard = async (above: OpenPage, card: CardMessageTemplateModel) => {
      lookFor(above.gift, card.form.values.messagecard);
      lookFor(above.gift, card.store.getState().ownWords?.messagecard);
      const text = words(above.gift);
      card.handleChangeText('messagecard', text);
      if (random(4)) await save(above, { card: text }, card.updateMessageCardDetails);
      // Saving may already have closed the card, and a second step back would then leave the wrong
      // page.
      if (pages.at(-1) === above) card.back();
    };
    const goOn = async (): Promise<unknown> => {
      const above = pages.at(-1);
      if (!above) return undefined;
      const { model, isBusy } = above;
      // While a request is under way, one time in five the page is left and otherwise nothing
      // happens.
      if (isBusy) return random(5) || model.back();
      if (model instanceof UpdateAddressModel) return fillIn(above, model);
      if (model instanceof CartAddressListModel) return chooseReceiver(above, model);
      if (model instanceof CardMessageTemplateModel) return writeCard(above, model);
      return oneOf(allSteps)();
    };

    // Elsewhere

    /** Somebody who is logged in as the same shopper. */
    const changeElsewhere = (): void => {
      // A gift is removed only when at least two are there, so this does not empty the cart. The
      // open page is not told of either change.
      if (random(2) || shopper.cart.length < 2) addGift(shopper);
      else shopper.cart = shopper.cart.toSpliced(random(shopper.cart.length), 1);
    };
    const logInAnew = async (): Promise<void> => {
      shop.faults.clear();
      shopperChanges.tell('ended');
      // The pages above are closed between the end of one login and the start of the next, so none
      // of them is carried over to another shopper. The loop ends only because going back takes a
      // page off the list.
      while (pages.length > 1) pages.at(-1)?.model.back();
      const next = oneOf(people);
      shopperChanges.tell(next === shopper ? 'back again' : 'somebody else');
      shopper = next;
      await shop.logIn(shopper);
      await page.getCartDetails();
    };

    const under: Promise<unknown>[] = [];
    for (let round = 0; round < 40; round += 1) {
      // Faults that no request has used up would otherwise pile up from round to round.
      shop.faults.clear();
      for (let reply = 0; reply < 3; reply += 1) {
        // The request is refused, or lost, or has arrived although nobody can read its answer.
        const kind = oneOf(['late', 'late', 'fail', 'fail', 'malformed', 'malformed', 'cut', 'cut'] as const);
        const operation = oneOf(['*', 'storeAddressDetails', 'storeMessageOnCard', 'getCartItems']);
        const refusal = oneOf([{}, {}, { status: 500 }, { status: 404 }]);
        shop.faults.add({ operation, kind, ms: random(20), reply: refusal });
      }
      // Not awaited here: steps are meant to overlap, and the list keeps them until somebody waits
      // for all.
      under.push(goOn());
      if (random(3)) {
        await pause(random(20));
        continue;
      }
      // Comparing earlier would judge a cart that a waiting request may still change. Taking the
      // steps out of the list leaves it empty for the next rounds.
      await Promise.all(under.splice(0));
      // After all that nobody waits for.
      await page.getCartItem();
      compare();
      if (random(2)) changeElsewhere();
      if (!random(8)) await logInAnew();
    }
    // The last steps may finish without new faults, so the final comparison sees the cart at rest.
    shop.faults.clear();
    await Promise.all(under);
    while (pages.length > 1) pages.at(-1)?.model.back();
    await page.getCartItem();
    compare();
    page.blur();
    page.close();
    shopperChanges.tell('logout');
    expect([...wrong]).toEqual([]);
  },
);
