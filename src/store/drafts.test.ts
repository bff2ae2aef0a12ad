import { Drafts } from './drafts';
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
  drafts.keep('an address', 'typed meanwhile');
  for (const change of others) shopperChanges.tell(change);
  expect([drafts.find('a card'), drafts.find('an address')]).toEqual([before, meanwhile]);
  shopperChanges.tell('logout');
});

test('drafts go with what they were typed for', () => {
  for (const gift of ['cake', 'plant']) drafts.keep(gift, gift);
  drafts.keepOnly(['plant']);
  expect([drafts.find('cake'), drafts.find('plant')]).toEqual([undefined, 'plant']);
});
