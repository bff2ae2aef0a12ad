import type { ServerResponse } from '@/base/serverResponse';
import type { ScreenNavigation } from '@/components/useScreen';
import type { SeenLine } from './cartServer';
import type { CartSheets, CartState } from './cartState';
import type { CreditSplit } from './costs/amounts';

/** What every topic of the page works with. */
export interface CartPage {
  read(): CartState;
  set(changes: Partial<CartState>): void;
  navigation: ScreenNavigation;
  sheets: CartSheets;
  credit(): CreditSplit;
  whileLoading<Value>(work: () => Promise<Value>): Promise<Value>;
  /** Changes a line on the server and shows the new cart. Tells the shopper when that fails, and answers false. */
  change(
    seen: SeenLine,
    send: (index: number) => Promise<ServerResponse>,
    isFreshNeeded?: boolean,
  ): Promise<boolean>;
}
