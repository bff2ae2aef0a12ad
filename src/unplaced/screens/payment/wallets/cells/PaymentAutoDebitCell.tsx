import { PaymentExpandableCell, type PaymentExpandableCellProps } from './PaymentExpandableCell';

interface PaymentAutoDebitCellProps extends PaymentExpandableCellProps {
  wallets: { EXT_MBKWK: { message: string; addMoneyAmount: number } };
  deLinkWallet: () => void;
}

/** The same for the wallet that is linked to the shopper's account. */
export const PaymentAutoDebitCell = ({ wallets, ...cell }: PaymentAutoDebitCellProps) => (
  <PaymentExpandableCell {...cell} {...wallets.EXT_MBKWK} />
);
