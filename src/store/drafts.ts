import { shopperChanges } from './shopper';

type Kept = Map<Drafts<unknown>, Map<string, unknown>>;

let inSight: Kept = new Map();
/** Of the shopper whose login has ended. */
let outOfSight: Kept = new Map();

/**
 * What a shopper has typed and not handed over, by what it was typed for; in memory only. After a login that has ended
 * it is out of sight until the same shopper is back; a logout or somebody else's login drops it.
 */
export class Drafts<Draft> {
  keep(about: string, draft: Draft): void {
    inSight.set(this, new Map(inSight.get(this)).set(about, draft));
  }

  find(about: string): Draft | undefined {
    return inSight.get(this)?.get(about) as Draft | undefined;
  }

  drop(about: string): void {
    inSight.get(this)?.delete(about);
  }

  /** Drops what was typed for anything else: gifts that are no longer in the cart, for instance. */
  keepOnly(about: string[]): void {
    for (const other of inSight.get(this)?.keys() ?? []) if (!about.includes(other)) this.drop(other);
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
