import type { ShopClock } from './clock';
import type { Visitor, Visitors } from './visitors';

/** One request to the classic back end or the content platform, as an operation sees it. */
export interface ShopRequest {
  /** Query or form fields; what the app sends as "undefined", "null" or nothing is left out. */
  fields: Record<string, string>;
  /** Every value of a field that was sent several times. */
  all(name: string): string[];
  /** The address behind the server's base, without its query. */
  path: string;
  /** The body as it came. */
  body: string;
  visitor: Visitor;
  visitors: Visitors;
  clock: ShopClock;
  /** Address under which the visitor reaches the shop, without a slash at its end. */
  origin: string;
}

/** The body of a classic reply; `status` 200 is added when missing. */
export type ClassicReply = Record<string, unknown>;
/** A file is sent as it is. */
export type ClassicOperation = (
  request: ShopRequest,
) => ClassicReply | Buffer | Promise<ClassicReply | Buffer>;
/** Operations of the classic back end by their name on the wire. */
export type ClassicOperations = Record<string, ClassicOperation>;

/** A document of the content platform: the reply is what it returns; nothing means that it does not exist. */
export type PlatformOperation = (request: ShopRequest) => unknown;
/** Operations of the content platform by path; a path that ends in "/*" takes all beneath it. */
export type PlatformOperations = Record<string, PlatformOperation>;

export const failure = (status: number, errorMessage = ''): ClassicReply => ({ status, errorMessage });
