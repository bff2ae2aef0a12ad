import { randomUUID } from 'node:crypto';
import { Codes } from './codes';
import { Gateways } from './gateways';
import { Mobikwik } from './mobikwik';
import type { CartLine, PlacedOrder } from './orderTypes';
import { type Basket, People, type Person } from './people';

/**
 * What the shop remembers of one session. Cart and orders are the person's own once somebody is logged in, so they
 * outlive the session and are found again after the next login.
 */
export class Visitor {
  readonly session: string;
  private guest: Basket = { cart: [], orders: [], couponCode: '' };

  /** `person` is who is logged in. */
  constructor(public person?: Person) {
    const kind = person ? LOGGED_IN : 'G';
    this.session = `${kind}${randomUUID().replaceAll('-', '').toUpperCase()}`;
  }

  private get basket(): Basket {
    return this.person ?? this.guest;
  }

  get cart(): CartLine[] {
    return this.basket.cart;
  }
  set cart(cart: CartLine[]) {
    this.basket.cart = cart;
  }

  get orders(): PlacedOrder[] {
    return this.basket.orders;
  }
  set orders(orders: PlacedOrder[]) {
    this.basket.orders = orders;
  }

  get couponCode(): string {
    return this.basket.couponCode;
  }
  set couponCode(couponCode: string) {
    this.basket.couponCode = couponCode;
  }
}

/** First letter of the ids of logged-in sessions: it tells a lost login even after the shop was started anew. */
const LOGGED_IN = 'L';

/** All visitors by session id, and the people among them. They live in memory: a fresh start is always the same shop. */
export class Visitors {
  private bySession = new Map<string, Visitor>();
  people = new People();
  readonly codes = new Codes();
  readonly gateways = new Gateways();
  readonly mobikwik = new Mobikwik();
  /** What people think of the app. */
  feedback: string[] = [];
  /** How many questions customer care has been asked. */
  ticketCount = 0;
  /** What a test has changed in the content documents, by content id. */
  documentChanges: Record<string, unknown> = {};

  /**
   * The visitor of a session id; a new one, under an id of the shop's own, when the id is unknown. The login is lost
   * when somebody was logged in under the unknown id.
   */
  of(session = ''): { visitor: Visitor; isNew: boolean; isLoginLost: boolean } {
    const known = this.bySession.get(session);
    if (known) return { visitor: known, isNew: false, isLoginLost: false };
    return { visitor: this.open(), isNew: true, isLoginLost: session.startsWith(LOGGED_IN) };
  }

  open(person?: Person): Visitor {
    const visitor = new Visitor(person);
    this.bySession.set(visitor.session, visitor);
    return visitor;
  }

  /**
   * Opens the session of a person who has just logged in; what a guest had put into the cart joins what is there. The old
   * session stays a guest's: requests that are still under way with its id must not open yet another one.
   */
  logIn(before: Visitor, person: Person): Visitor {
    const visitor = this.open(person);
    if (!before.person) {
      // Once: the reply to a login may be lost, and the guest logs in again.
      const isNew = ({ seqId }: CartLine) => !before.cart.some((line) => line.seqId === seqId);
      visitor.cart = [...before.cart, ...visitor.cart.filter(isNew)];
      visitor.couponCode = before.couponCode || visitor.couponCode;
    }
    return visitor;
  }

  /** Ends a session, as time would. */
  forget(session: string): void {
    this.bySession.delete(session);
  }

  /** Ends all logins of a person for good, as a new password does that was chosen on another phone. */
  endLogins(person: Person): void {
    person.accessToken = `tok-${randomUUID()}`;
    for (const [session, visitor] of this.bySession) if (visitor.person === person) this.forget(session);
  }

  clear(): void {
    this.bySession.clear();
    this.people = new People();
    this.codes.clear();
    this.gateways.clear();
    this.mobikwik.clear();
    this.feedback = [];
    this.ticketCount = 0;
    this.documentChanges = {};
  }
}
