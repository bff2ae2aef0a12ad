import { NewCard } from '../cards/newCard';
import { SavedCardWay } from '../cards/savedCardWay';
import type { PaymentPage } from '../paymentPage';
import { SavedUpi } from '../upi/savedUpi';
import { Upi } from '../upi/upi';
import { Wallets } from '../wallets/wallets';
import { NetBanking } from './netBanking';

/** Every way to pay on the page, by the name under which it is chosen. */
export const createWays = (page: PaymentPage) => {
  const savedCards = new SavedCardWay(page);
  return {
    'Saved Cards': savedCards,
    'Saved UPI': new SavedUpi(page),
    UPI: new Upi(page),
    'Credit/Debit Card': new NewCard(page, savedCards),
    'Net Banking': new NetBanking(page),
    Wallet: new Wallets(page),
  };
};

export type PaymentWays = ReturnType<typeof createWays>;
