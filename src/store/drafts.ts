import { shopperChanges } from './shopper';

type Kept = Map<object, Map<string, unknown>>;

let inSight: Kept = new Map();
/** Of the shopper whose login has ended. */
let outOfSight: Kept = new Map();

/**
 * What a shopper has typed and not handed over, by what it was typed for; in memory only. After a login that has ended
 * it is out of sight until the same shopper is back; a logout or somebody else's login drops it.
 */
export class Drafts<Draft> {
  keep(about: string, draft: Draft): void {
    this.keeper(about)(draft);
  }

  /** For an open page: what it keeps is that of the shopper who is there now, also after their login has ended. */
  keeper(about: string): (draft: Draft) => void {
    const kept = inSight;
    return (draft) => void kept.set(this, new Map(kept.get(this)).set(about, draft));
  }

  find(about: string): Draft | undefined {
    return inSight.get(this)?.get(about) as Draft | undefined;
  }

  drop(about: string): void {
    inSight.get(this)?.delete(about);
  }

  /** Drops what was typed for anything that is no longer there. */
  keepOnly(isThere: (about: string) => boolean): void {
    for (const about of inSight.get(this)?.keys() ?? []) if (!isThere(about)) this.drop(about);
  }
}

shopperChanges.add((change) => {
  if (change === 'back again') {
    for (const [drafts, typed] of inSight)
      outOfSight.set(drafts, new Map([...(outOfSight.get(drafts) ?? []), ...typed]));
    inSight = outOfSight;
  } else if (change === 'ended') outOfSight = inSight;
  if (change !== 'ended') outOfSight = new Map();
  if (change === 'ended' || change === 'logout') inSight = new Map();
});

const ofGifts: Pick<Drafts<never>, 'keepOnly'>[] = [];

/** Drafts about gifts of the cart, by `giftKey`: they go with their gift, and with the order. */
export class GiftDrafts<Draft> extends Drafts<Draft> {
  constructor() {
    super();
    ofGifts.push(this);
  }
}

/** For whoever has read the cart, or emptied it by an order. */
export const keepDraftsOfGifts = (isInCart: (gift: string) => boolean): void => {
  for (const drafts of ofGifts) drafts.keepOnly(isInCart);
};
