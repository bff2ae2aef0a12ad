import { NewCard } from '../cards/newCard';
import { SavedCardWay } from '../cards/savedCardWay';
import type { PaymentWay } from '../paying/way';
import type { PaymentPage } from '../paymentPage';
import { SavedUpi } from '../upi/savedUpi';
import { Upi } from '../upi/upi';
import { Wallets } from '../wallets/wallets';
import { NetBanking } from './netBanking';

/** Every way to pay on the page, by the name under which it is chosen; the saved ones stand above the list. */
export const createWays = (page: PaymentPage) => {
  const savedCards = new SavedCardWay(page);
  return {
    'Saved Cards': savedCards,
    'Saved UPI': new SavedUpi(page),
    UPI: new Upi(page),
    'Credit/Debit Card': new NewCard(page, savedCards),
    'Net Banking': new NetBanking(page),
    Wallet: new Wallets(page),
  } satisfies Record<string, PaymentWay>;
};

export type PaymentWays = ReturnType<typeof createWays>;
export type WayName = keyof PaymentWays;

/** Whether an option is chosen on the page; the others have a screen of their own. */
export const isWayName = (ways: PaymentWays, option: string): option is WayName =>
  Object.hasOwn(ways, option);
