/*
 * Checks the card code from brand detection up to the finished order. The tables at the top call
 * cardType and the form directly; most later tests open a whole payment page against a test shop,
 * type or pick a card, press the button, and then look at the requests sent and the pages gone to.
 * The brand list and the feature switch are shared by all tests here, so a test that changes the
 * brands has to restore them, while the switch is set back before each test.
 */
import { waitFor } from '@testing-library/react-native';
import type { LooseRecord } from '@/base/records';
import { FeatureControl } from '@/config/featureControl';
import { journal } from '@/platform/journal';
import { testShop } from '../../../../scripts/testShop';
import { known } from '../../../../shop/catalogue/known';
import type { Attempt } from '../paying/way';
import {
  answerCheckouts,
  cards,
  fillCart,
  fromCheckout,
  openPayment,
  pickSavedCard,
  typeCard,
} from '../testPayment';
import { newCardForm } from './cardForm';
import { cardType } from './cardType';
import { listSavedCards } from './savedCardList';

/**
 * The expiry cases depend on this date: in March 2027 "03/27" still holds and "02/27" is over.
 */
const shop = testShop('2027-03-10T10:00:00+05:30');

// Switches the orchestrated road off again, since the test that turns it on does not undo that
// itself.
beforeEach(() => {
  shop.visitors.clear();
  answerCheckouts(shop, () => 'pay');
  FeatureControl.change({ enableRelayForPayment: false });
});

/**
 * The texts of all requests for one operation, decoded so that fields can be matched as plain
 * "name=value". Tests that expect an empty list rely on the shop starting each test with nothing
 * sent.
 */
const sent = (name: string) =>
  shop.sent.filter(({ operation }) => operation === name).map(({ text }) => decodeURIComponent(text));
const openPage = async (couponCode = '') => {
  const total = fillCart(shop, known.cakeOfThreeChoices, couponCode);
  return { ...(await openPayment(shop, fromCheckout(total))), total };
};

// The expected brands stand in the order in which they are tried. The long rows follow exceptions
// for unionpay: "6218" is certain, but "62183" is shut out by the lookahead and leaves maestro.
// "622018" is certain only with twelve more digits, so 18 digits give unionpay and 19 give
// maestro.
test.each([
  ['0', ''],
  ['1', 'jcb'],
  ['2', 'mastercard jcb mir'],
  ['22', 'mastercard mir'],
  ['2200', 'mir'],
  ['272', 'mastercard'],
  ['2721', ''],
  ['3', 'AMEX diners-club jcb'],
  ['30', 'diners-club'],
  ['5', 'mastercard maestro'],
  ['6', 'discover unionpay maestro'],
  ['6011', 'RUPAY discover'],
  ['6218', 'unionpay'],
  ['62183', 'maestro'],
  ['6280', 'maestro'],
  ['622018', 'unionpay maestro'],
  ['622018123456789012', 'unionpay'],
  ['6220181234567890123', 'maestro'],
  ['64', 'discover maestro'],
  ['65', 'discover'],
])('a number that begins with %s may be of: %s', (number, brands) => {
  expect(
    cardType(number)
      .map(({ type }) => type)
      .join(' '),
  ).toBe(brands);
});

test('brands can be added, moved and taken away', () => {
  const first = () => cardType('6011')[0]?.type;
  // Nine types remain once RUPAY is taken out, so position 9 puts it last and discover wins
  // "6011".
  cardType.changeOrder('RUPAY', 9);
  expect(first()).toBe('discover');
  expect(() => cardType.removeCard('shop')).toThrow('"shop" is not a supported card type.');
  // Results carry no patterns, so they are supplied anew. "60" is certain for RUPAY alone, which
  // makes the first entry the right one wherever it stands in the order.
  const rupay = { ...cardType('60')[0], prefixPattern: /^60$/, exactPattern: /^60/ } as Parameters<
    typeof cardType.addCard
  >[0];
  cardType.resetModifications();
  expect([cardType.getTypeInfo('RUPAY'), first()]).toEqual([null, 'discover']);
  cardType.addCard(rupay);
  // Leaves RUPAY in front again for the tests that follow.
  cardType.changeOrder('RUPAY', 0);
  expect(first()).toBe('RUPAY');
});

// Each row shows one rule. The number ending in 2 has a Luhn sum of 31 instead of 30. "18" has a
// sum of 10 and would pass, but is shorter than twelve digits. A single blank survives the tidying
// of the name and fails only because the check trims it.
test.each<
  [field: 'cardNumber' | 'nameOnCard' | 'expiryDate' | 'cvv', typed: string, shown: string, fault: string]
>([
  ['cardNumber', '4111-1111 11111111', '4111 1111 1111 1111', ''],
  ['cardNumber', '4111111111111112', '4111 1111 1111 1112', 'Please enter valid card number'],
  ['cardNumber', '18', '18', 'Please enter valid card number'],
  ['cardNumber', '', '', 'Please enter your card number'],
  ['nameOnCard', 'Asha  R. 2', 'Asha  R ', ''],
  ['nameOnCard', ' ', ' ', 'Please enter your name'],
  ['expiryDate', '03', '03/', 'Please enter valid Expiry month/year'],
  ['expiryDate', '0327', '03/27', ''],
  ['expiryDate', '03/2027', '03/27', ''],
  ['expiryDate', '02/27', '02/27', 'Please enter valid Expiry month/year'],
  ['expiryDate', '00/29', '00/29', 'Please enter valid Expiry month/year'],
  ['cvv', '12', '12', 'Please enter CVV'],
])('%s: "%s" becomes "%s", and is told "%s"', (field, typed, shown, fault) => {
  const form = newCardForm();
  form.type(field, typed);
  expect([form.values[field], form.faultOf(field)]).toEqual([shown, fault]);
});

test('the line in the expiry can be taken out, and the CVV is as long as the brand has it', () => {
  const form = newCardForm();
  form.type('expiryDate', '12');
  // The field holds "12/" by now, so this stands for deleting the slash: the new text is shorter
  // than the old one, and no slash is put back.
  form.type('expiryDate', '12');
  expect(form.values.expiryDate).toBe('12');
  const typeCvv = (cardNumber: string) => {
    form.type('cardNumber', cardNumber);
    form.type('cvv', '12345');
    return form.values.cvv;
  };
  // "4" is visa with three digits, "37" is AMEX with four, and "8" fits no brand, so up to four
  // are let through.
  expect([typeCvv('4'), typeCvv('37'), typeCvv('8')]).toEqual(['123', '1234', '1234']);
  // The brand is still unknown here, so three digits are enough as well.
  form.type('cvv', '123');
  expect(form.faultOf('cvv')).toBe('');
});

// The gateway follows from what the shop answers about the number: credit and debit cards go to
// EXT_RPAY with their own codes, a foreign one to EXT_PAYU.
test.each([
  [cards.domestic, /EXT_RPAY&.*&bankCode=CC&pg=CC&amount_EXT_RPAY=/],
  [cards.debit, /EXT_RPAY&.*&bankCode=DC&pg=DC&/],
  [cards.foreign, /EXT_PAYU&.*&var1=local-payu:/],
])('%s is paid at the gateway for its kind', async (cardNumber, gateway) => {
  const { payment, left, total } = await openPage();
  typeCard(payment, cardNumber);
  await payment.onPressButton();
  const [order] = sent('createOrder');
  expect(order).toMatch(gateway);
  // The number travels twice, once with the blanks of the field and once as bare digits.
  const card = `ccnum=${cardNumber}&cardNumber=${cardNumber.replaceAll(' ', '')}&nameOnCard=Asha Rao`;
  expect(order).toContain(`${card}&expiryMonth=12&expiryYear=2029&cvv=683&creditCardStatus=NEW`);
  expect(left).toEqual([['ThankYouPage', expect.objectContaining({ total, payType: 'Credit/Debit Card' })]]);
  // The gateway counts in hundredths, hence the factor.
  expect(shop.visitors.gateways.charges).toMatchObject([{ amount: total * 100 }]);
});

test('a form with faults shows them all and orders nothing; closing it forgets the card', async () => {
  const { payment, left } = await openPage();
  typeCard(payment);
  const { form, store } = payment.ways['Credit/Debit Card'];
  form.type('expiryDate', '01/20');
  form.type('cvv', '');
  await payment.onPressButton();
  // Both faults are there after one press because findMissing marks every field before it stops at
  // the first faulty one.
  expect(Object.keys(form.store.getState().errors)).toEqual(['expiryDate', 'cvv']);
  expect([left, sent('createOrder')]).toEqual([[], []]);
  // Choosing nothing closes the open way, which must clear the typed values as well as what the
  // shop said of the card.
  payment.choose('');
  expect([Object.values(form.values).join(''), store.getState()]).toEqual(['', {}]);
});

test('what the shop says of a card counts for that number alone', async () => {
  const { payment } = await openPage();
  const newCard = payment.ways['Credit/Debit Card'];
  typeCard(payment, cards.foreign);
  // Delays the answer for the foreign card, so that it arrives after the one for the domestic
  // card.
  shop.faults.add({ operation: 'checkCardType', kind: 'late', ms: 150 });
  newCard.leaveField('cardNumber');
  await waitFor(() => expect(sent('checkCardType')).toHaveLength(1));
  typeCard(payment, cards.domestic);
  newCard.leaveField('cardNumber');
  const bank = () => newCard.store.getState().known?.issuingBank;
  await waitFor(() => expect(bank()).toBe('HDFC'));
  // Outlasts the delay of 150 ms. The late answer is in by then and must not replace the bank of
  // the newer number.
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(bank()).toBe('HDFC');
});

test('a saved card is ready from the start, and pays with its CVV', async () => {
  const { payment, state, left, total } = await openPage();
  await waitFor(() => expect(state().selectedOptionName).toBe('Saved Cards'));
  // The card is selected but has no CVV yet, so this press orders nothing.
  await payment.onPressButton();
  expect([left, sent('createOrder')]).toEqual([[], []]);

  await pickSavedCard(payment, '4444');
  await payment.onPressButton();
  expect(sent('createOrder')[0]).toContain(
    `amount_EXT_RPAY=${total}&creditCardStatus=SAVED&token=tk_2&issuingbank=ICIC&nameOnCard=Asha Rao&expiryMonth=12&expiryYear=2030&cvv=683`,
  );
  expect(left).toEqual([['ThankYouPage', expect.objectContaining({ total, payType: 'Credit/Debit Card' })]]);
});

test('a bank’s offer holds for its own cards, saved or new, and is asked about for others', async () => {
  const { payment, state, left, total } = await openPage('BANK15');
  await waitFor(() => expect(state().offer).toBeDefined());
  const { sheets } = payment.offerQuestion;
  // The press is not awaited at once, because it ends only after the question is answered;
  // awaiting it first would hang.
  const refuse = async () => {
    const paying = payment.onPressButton();
    await waitFor(() => expect(sheets.opened).toBeDefined());
    sheets.opened?.about.answer(false);
    await paying;
  };
  await pickSavedCard(payment, '4444');
  await refuse();
  typeCard(payment, cards.debit);
  await refuse();
  expect(left).toEqual([]);
  typeCard(payment, cards.domestic);
  // Goes through without a question, since this card is of the bank that the offer is for. Nobody
  // answers a sheet here.
  await payment.onPressButton();
  expect(left).toEqual([['ThankYouPage', expect.objectContaining({ total })]]);

  // A fresh page, as the first one has already led to the thank-you page.
  const again = await openPage('BANK15');
  await pickSavedCard(again.payment, '1111');
  await again.payment.onPressButton();
  expect(again.left).toEqual([['ThankYouPage', expect.objectContaining({ total })]]);
});

test('a saved card can be removed', async () => {
  const { payment, state } = await openPage();
  await pickSavedCard(payment, '1111');
  const [card] = listSavedCards(state());
  if (!card) throw new Error('There is no card.');
  // The fault serves one call: the first removal is refused and all three cards stay, the second
  // succeeds.
  shop.faults.add({ operation: 'deleteRPayCard', kind: 'fail', reply: { status: 400 } });
  await payment.ways['Saved Cards'].deleteSavedCard(card);
  expect(listSavedCards(state())).toHaveLength(3);
  await payment.ways['Saved Cards'].deleteSavedCard(card);
  expect([listSavedCards(state()).length, state().selectedOptionName]).toEqual([2, '']);
});

test('only cards that their company serves are offered, PayU’s first', () => {
  // Says which gateway serves which kind: credit cards go to EXT_RPAY, debit and international
  // ones to EXT_PAYU. A saved card is listed only when it is kept at the gateway for its kind, so
  // "payu credit" and "debit" both drop out.
  const PG = { CC: 'EXT_RPAY', DC: 'EXT_PAYU', IC: 'EXT_PAYU', NB: '', UPI: '', WLT: '' };
  // Builds a card that may be offered; the third argument spoils one condition at a time.
  const razorpay = (token: string, card: LooseRecord, others: LooseRecord = {}) => ({
    token,
    status: 'active',
    compliant_with_tokenisation_guidelines: true,
    card,
    ...others,
  });
  const rPayCards = [
    razorpay('credit', { type: 'credit', last4: '1111' }),
    razorpay('debit', { type: 'debit' }),
    razorpay('foreign', { type: 'credit', international: true }),
    razorpay('ended', { type: 'credit' }, { status: 'expired' }),
    razorpay('old', { type: 'credit' }, { compliant_with_tokenisation_guidelines: false }),
    { token: 'upi', vpa: { username: 'asha' } },
  ];
  const payUCards = [
    { token: 'payu debit', card: { type: 'debit' } },
    { token: 'payu credit', card: { type: 'credit' } },
  ];
  const listed = listSavedCards({ PG, payUCards, rPayCards, relayCards: [] });
  expect(listed.map(({ token }) => token)).toEqual(['payu debit', 'credit']);
});

test('the orchestrated road takes domestic cards, new and saved; others keep a gateway', async () => {
  FeatureControl.change({ enableRelayForPayment: true });
  const { payment } = await openPage();
  const attempt: Attempt = {
    ...payment.bill(),
    amount: 999,
    isWithoutOffer: false,
    payer: { partyId: '100234', firstName: 'Asha', email: '', phoneNum: '' },
  };
  const newCard = payment.ways['Credit/Debit Card'];
  // findMissing has to run before pay, because it asks the shop about the number. Without it pay
  // would find no facts and treat the card as unknown.
  const payNew = async (cardNumber: string) => {
    typeCard(payment, cardNumber);
    expect(await newCard.findMissing()).toBeUndefined();
    return newCard.pay(attempt);
  };
  // This road takes the year as two digits, while the gateway form below has 2029.
  expect(await payNew(cards.domestic)).toMatchObject({
    gateway: 'EXT_RELAY',
    form: {
      bankCode: 'VISA',
      expiryYear: 29,
      isDomestic_CC: 'Y',
      creditCardStatus: 'NEW_CARD',
      totalAmtExclDiscount: '',
    },
  });
  expect(await payNew(cards.foreign)).toMatchObject({ gateway: 'EXT_PAYU', form: { expiryYear: 2029 } });

  // A 404 ends the search without asking the older operation, which only a 500 leads to. With no
  // facts the card is paid as a debit card.
  const unknown = { status: { code: 404 } };
  shop.faults.add({ operation: 'checkPaymentCardType', kind: 'fail', reply: unknown });
  expect(await payNew('6011 1111 1111 1117')).toMatchObject({ gateway: 'EXT_RPAY', form: { pg: 'DC' } });

  // The number travels in an address, which is no reason to write it down.
  journal.clear();
  shop.faults.add({ operation: 'checkPaymentCardType', kind: 'malformed' });
  await payNew(cards.debit);
  expect(JSON.stringify(journal.entries)).toContain('checkPaymentCardType');
  expect(JSON.stringify(journal.entries)).not.toContain('55555555');

  // The name of the field isDomestic_c1111 contains the card token, so it differs from card to
  // card.
  await pickSavedCard(payment, '1111');
  expect(payment.ways['Saved Cards'].pay(attempt)).toMatchObject({
    gateway: 'EXT_RELAY',
    form: {
      cardToken: 'c1111',
      tokenId: 't1111',
      sccvv: '683',
      pg: 'CC',
      isDomestic_c1111: 'Y',
      totalAmtExclDiscount: '',
    },
  });
});
