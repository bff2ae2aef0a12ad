/*
 * Runs the drafts store through series of shopper changes and checks which texts can still be
 * found. One store serves the first two tables, and what it keeps lives in module state, so each
 * case ends with a logout to leave nothing for the next. The last test turns to drafts bound to
 * gifts of the cart.
 */
import { Drafts, GiftDrafts, keepDraftsOfGifts } from './drafts';
import { type Farewell, shopperChanges } from './shopper';

const drafts = new Drafts<string>();

test.each<[changes: (Farewell | 'back again')[], first?: string, second?: string]>([
  [['ended'], undefined, 'typed meanwhile'],
  [['ended', 'back again'], 'typed before', 'typed meanwhile'],
  [['ended', 'somebody else'], undefined, 'typed meanwhile'],
  [['ended', 'somebody else', 'back again'], undefined, 'typed meanwhile'],
  [['ended', 'logout', 'back again'], undefined, undefined],
  [['logout'], undefined, 'typed meanwhile'],
])('after %j', ([first, ...others], before, meanwhile) => {
  drafts.keep('a card', 'typed before');
  if (first) shopperChanges.tell(first);
  // Typed after the first change, so after "ended" it lands in a fresh set; "back again" merges
  // that set into the older one, while "somebody else" keeps it and drops the older.
  drafts.keep('an address', 'typed meanwhile');
  for (const change of others) shopperChanges.tell(change);
  expect([drafts.find('a card'), drafts.find('an address')]).toEqual([before, meanwhile]);
  shopperChanges.tell('logout');
});

test.each<[Farewell | 'back again', text?: string]>([
  ['back again', 'typed on an open page'],
  ['somebody else', undefined],
])('a login ends while a page is open, and then: %s', (change, text) => {
  // The keeper holds on to the set that was in sight when it was made, so the later text goes to
  // the shopper who left and shows up only on "back again".
  const keep = drafts.keeper('a card');
  shopperChanges.tell('ended');
  keep('typed on an open page');
  expect(drafts.find('a card')).toBeUndefined();
  shopperChanges.tell(change);
  expect(drafts.find('a card')).toBe(text);
  shopperChanges.tell('logout');
});

test('drafts about gifts go with their gift, others stay', () => {
  const cards = new GiftDrafts<string>();
  for (const gift of ['cake', 'plant']) cards.keep(gift, gift);
  drafts.keep('the address book', 'Kamala');
  keepDraftsOfGifts((gift) => gift === 'plant');
  expect([cards.find('cake'), cards.find('plant')]).toEqual([undefined, 'plant']);
  expect(drafts.find('the address book')).toBe('Kamala');
});
