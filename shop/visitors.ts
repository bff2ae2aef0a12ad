import { randomUUID } from 'node:crypto';
import type { CartLine, PlacedOrder } from './ordering';
import type { Person } from './people';

/** What the shop remembers of one session. */
export interface Visitor {
  session: string;
  /** Who is logged in. */
  person?: Person;
  cart: CartLine[];
  orders: PlacedOrder[];
  couponCode: string;
}

/** All visitors by session id. They live in memory: a fresh start is always the same shop. */
export class Visitors {
  private bySession = new Map<string, Visitor>();

  /** The visitor of a session id; a new one, under an id of the shop's own, when the id is unknown. */
  of(session: string | undefined): { visitor: Visitor; isNew: boolean } {
    const known = session ? this.bySession.get(session) : undefined;
    return known ? { visitor: known, isNew: false } : { visitor: this.open(), isNew: true };
  }

  /** Opens a session; with another visitor's, whose cart and orders it takes over. */
  open(from?: Visitor): Visitor {
    const visitor: Visitor = {
      cart: [],
      orders: [],
      couponCode: '',
      ...from,
      session: randomUUID().replaceAll('-', '').toUpperCase(),
    };
    this.bySession.set(visitor.session, visitor);
    return visitor;
  }

  forget(session: string): void {
    this.bySession.delete(session);
  }

  clear(): void {
    this.bySession.clear();
  }
}
