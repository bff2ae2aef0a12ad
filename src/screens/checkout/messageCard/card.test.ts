/*
 * Runs both card editors' models without any screen, against a test shop that records requests and
 * can be told to fail or answer late. The helper open builds a model with recorded callbacks and
 * navigation, and the tests then call its methods as the views would. They cover saving once,
 * refusals, leaving during a save, late lists, words that come back and the card handed to the
 * product page. Drafts outlive a model, so several tests open a second one to see what was kept.
 */
import type { CardMessageTemplateParams } from '@/base/routes/deliveryDetails';
import { hideToast, toastLayer } from '@/components/toasts/toasts';
import { showAlert } from '@/platform/alert';
import { forgetShopper } from '@/store/shopper';
import { testGift } from '../../../../scripts/testGift';
import { testNavigation } from '../../../../scripts/testNavigation';
import { testShop } from '../../../../scripts/testShop';
import { makeLine } from '../../../../shop/cart';
import { gifts } from '../../../../shop/catalogue';
import { CardMessageTemplateModel } from './cardMessageTemplateModel';
import type { CardModel } from './cardModel';
import { MessageCardModel } from './messageCardModel';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

const shop = testShop();

// Logging out first drops what the last shopper left behind, such as their own words, and clearing
// the mocks keeps pressOk from finding an alert of an earlier test. The login must come before the
// cart is filled, and the cart gets one line for the card to be stored on.
beforeEach(async () => {
  jest.clearAllMocks();
  forgetShopper('logout');
  await shop.logInAsha();
  const [gift] = gifts;
  if (!gift) throw new Error('The shop is empty.');
  const where = { place: '560038', placeName: 'Bengaluru', booking: undefined };
  shop.asha().cart = [makeLine(gift, gift.id, where, shop.clock)];
});

afterEach(hideToast);

/**
 * Makes the shop turn down one attempt to store a card; in the last test the next attempt goes
 * through.
 */
const REFUSAL = { operation: 'storeMessageOnCard', kind: 'fail', reply: { status: 400 } } as const;

/**
 * Looks every 5 ms and has no limit of its own, so a condition that never comes true ends in
 * Jest's timeout.
 */
const until = async (isDone: () => unknown) => {
  while (!isDone()) await new Promise((resolve) => setTimeout(resolve, 5));
};
/**
 * Returns a function because until has to read the store afresh at each look. Both lists must be
 * there, as they are loaded separately.
 */
const hasLoaded = (card: CardModel) => () =>
  card.store.getState().occasionList && card.store.getState().templates;

const item = {
  partyId: '100234',
  cardMsg: '',
  recipientname_card: 'Dear Amma',
  occasion: '',
};

/**
 * Opens the newer editor as its screen would. All callbacks write into the one array calls, so a
 * test can check their order as well as their number; given params override the defaults.
 */
const open = (params: Partial<CardMessageTemplateParams> = {}) => {
  const { navigation, went } = testNavigation();
  const calls: unknown[] = [];
  const card = new CardMessageTemplateModel(
    {
      item,
      gift: testGift,
      // The void drops the number that push returns, so the callback gives back nothing.
      handleToast: () => void calls.push('toast'),
      onResultReceived: (result: unknown) => void calls.push(result),
      ...params,
    } as CardMessageTemplateParams,
    navigation,
  );
  card.focus();
  // Picks the first entry whose value matches and returns that value for later comparison. It
  // throws if nothing matches, which also happens when the lists have not loaded yet.
  const choose = (kind: 'occasion' | 'message', text: RegExp) => {
    const { occasionList = [], templates = [] } = card.store.getState();
    const entry = (kind === 'occasion' ? occasionList : templates).find(({ value }) => text.test(`${value}`));
    if (!entry) throw new Error(`nothing like ${text}`);
    card.onSelectOption(kind, entry);
    return entry.value;
  };
  // A function and not a value, so that each call reads what the form holds at that moment.
  return { card, went, calls, choose, message: () => card.form.values.messagecard };
};

/** Presses the only button of the alert on show. */
const pressOk = () => jest.mocked(showAlert).mock.calls.at(-1)?.[2]?.[0]?.onPress?.();

test('a card with a ready-made text is saved once, and reported only when the shop has it', async () => {
  const { card, went, calls, choose } = open();
  card.openTemplates();
  // Asking for the ready-made texts before an occasion is chosen marks the occasion as missing.
  expect(card.store.getState().selectOccasionError).toBe(true);
  await until(hasLoaded(card));
  choose('occasion', /^Birthday/);
  const text = choose('message', /cake first/);
  card.toggleSender();

  const saving = card.updateMessageCardDetails();
  // The save has started but not been answered, so nothing may be reported yet. The second call
  // comes while the first is still running and must not lead to a second request.
  expect(calls).toEqual([]);
  await Promise.all([saving, card.updateMessageCardDetails()]);
  expect(calls).toEqual(['toast', text]);
  expect(went).toEqual([['goBack']]);
  expect(shop.sent.filter(({ operation }) => operation === 'storeMessageOnCard')).toHaveLength(1);
  expect(shop.asha().cart[0]?.fields).toMatchObject({
    cardMsg: text,
    occasion: 'birthday',
    recipientname_card: 'Dear Amma',
    dontShowSName: 'Y',
  });
});

test('a refused card is not reported as saved, and waits where it was written', async () => {
  shop.faults.add(REFUSAL);
  const { card, went, calls } = open();
  card.handleChangeText('messagecard', 'See you on Sunday');
  card.handleChangeText('sendersName', 'From Asha');
  await card.updateMessageCardDetails();
  // After the refusal there is neither a toast nor a result, and the editor stays until the alert
  // is answered. Pressing its button goes back once, and close adds no second goBack.
  expect([calls, went]).toEqual([[], []]);
  pressOk();
  card.close();
  expect([calls, went]).toEqual([[], [['goBack']]]);

  // A new model for the same gift starts with the text that could not be saved. Once it has been
  // saved, the next model starts empty, so the draft is gone.
  const again = open();
  expect(again.card.form.values).toMatchObject({
    messagecard: 'See you on Sunday',
    sendersName: 'From Asha',
  });
  await again.card.updateMessageCardDetails();
  again.card.close();
  expect(open().message()).toBe('');
});

test('who has left while the card was being saved is not sent back once more', async () => {
  const { card, went, calls } = open();
  card.handleChangeText('messagecard', 'See you');
  const saving = card.updateMessageCardDetails();
  // Cancel has already gone back by the time the answer arrives. The finished save is still
  // reported, but it must not navigate again, as that would leave the page underneath.
  card.cancel();
  card.close();
  await saving;
  expect(went).toEqual([['goBack']]);
  expect(calls).toEqual(['toast', 'See you']);
});

test('lists that come late leave alone what was written meanwhile', async () => {
  // The 60 ms delay leaves time to type before the lists arrive; their arrival must not put the
  // old text back.
  shop.faults.add({ operation: 'occasionList', kind: 'late', ms: 60 });
  const { card, message } = open({ item: { ...item, cardMsg: 'Old words', occasion: 'Anniversary' } });
  card.handleChangeText('messagecard', 'New words');
  await until(hasLoaded(card));
  expect(message()).toBe('New words');
  // The product page knows the name of the occasion, not its key.
  expect(card.chosenOccasion?.key).toBe('anniversary');
});

test('words come back after an occasion, a ready-made text or the way out took them', async () => {
  const { card, choose, message } = open();
  await until(hasLoaded(card));
  card.handleChangeText('messagecard', 'My own words');
  // Choosing an occasion empties the message, and a ready-made text then fills it. bringBackWords
  // returns what the shopper typed, not the template.
  choose('occasion', /^Birthday/);
  expect(message()).toBe('');
  choose('message', /cake first/);
  card.bringBackWords();
  expect(message()).toBe('My own words');
  card.cancel();
  card.close();

  // Cancelling does not put the words into the next card by itself; they return only when asked
  // for.
  const again = open();
  expect(again.message()).toBe('');
  again.card.bringBackWords();
  expect(again.message()).toBe('My own words');
  again.card.close();

  // They are nobody else's.
  forgetShopper('logout');
  expect(open().card.store.getState().ownWords).toBeUndefined();
});

test('the product page gets the card back, but no empty one', () => {
  const { card, calls } = open({
    from: 'PDP',
    item: { ...item, textlength: 100 },
    productDetails: { productId: 'KNOW101' },
    shippingDetails: {},
  } as Partial<CardMessageTemplateParams>);
  // With from set nothing goes to the server, so the outcome can be checked without awaiting. The
  // empty message gives a toast and an error, and no result.
  card.updateMessageCardDetails();
  expect(toastLayer.getState().toast?.text1).toMatch(/^Please enter a message/);
  expect([calls, card.store.getState().emptyMessageError]).toEqual([[], true]);

  card.handleChangeText('messagecard', 'It’s you!');
  card.updateMessageCardDetails();
  // One object and no 'toast' entry: in this case handleToast is not called. Fields left untouched
  // arrive as empty texts, and the sender's name counts as shown with 'N'.
  expect(calls).toEqual([
    {
      sendername_card: '',
      cardMsg: 'It’s you!',
      occasion: '',
      recipientname_card: 'Dear Amma',
      wish_card: '',
      dontShowSName: 'N',
    },
  ]);
  expect(shop.sent.map(({ operation }) => operation)).not.toContain('storeMessageOnCard');
});

test('the older editor takes an empty card, and reports no result for one that was refused', async () => {
  const { navigation, went } = testNavigation();
  const onResultReceived = jest.fn();
  const card = new MessageCardModel(
    { item, gift: testGift, textlength: '250', onResultReceived },
    navigation,
  );
  card.focus();
  shop.faults.add(REFUSAL);
  // The refused save goes back after the alert but calls no callback. The second one, equally
  // empty, is accepted and reports -1 in place of a text.
  await card.updateMessageCardDetails();
  pressOk();
  expect(onResultReceived).not.toHaveBeenCalled();
  expect(went).toEqual([['goBack']]);

  await card.updateMessageCardDetails();
  expect(onResultReceived.mock.calls).toEqual([[-1]]);
  expect(shop.asha().cart[0]?.fields).toMatchObject({ cardMsg: '', occasion: '' });
});
