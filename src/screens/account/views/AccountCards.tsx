/*
 * Draws up to two groups of rows: store credit, when its feature is on, and the rows for personal
 * data, help and deletion, which need a login. Names and balance come from the wallets in the
 * store, while what a press does comes from the account context.
 */
import { icons } from '@/assets/icons';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { useAppSelector } from '@/store/store';
import { balanceText, walletLabels } from '../../cart/costs/walletLabels';
import { useAccount } from '../accountContext';
import { faq } from '../infoPages';
import { CardView } from './CardView';
import { InfoCard } from './InfoCard';
import { MenuGroup } from './MenuGroup';

const StoreCredit = ({ isLoggedIn }: { isLoggedIn: boolean }) => {
  const account = useAccount();
  const wallets = useAppSelector((state) => state.wallets);
  const { vlrcash, badge } = walletLabels(wallets.walletInfo);
  // A guest gets this row too, but -1 makes CardView leave out the amount, so no balance is shown
  // that belongs to nobody.
  return (
    <CardView
      title={vlrcash}
      imagePath={icons.pebbleWallet}
      onPress={account.openStoreCredit}
      showText
      labelKey={badge}
      price={isLoggedIn ? balanceText(wallets) : -1}
    />
  );
};

/** Store credit, and what concerns the account itself. */
export const AccountCards = ({ isLoggedIn }: { isLoggedIn: boolean }) => {
  const account = useAccount();
  const hasCredit = useFeature(({ vlrcashswitch }) => vlrcashswitch);
  // Read before any branch, since hooks must run in the same order on every render. The answer
  // counts only inside the logged-in group, so a guest never sees the deletion row.
  const mayDelete = useFeature(({ deleteVlrAccount }) => deleteVlrAccount);
  return (
    <>
      {hasCredit && (
        <MenuGroup>
          <StoreCredit isLoggedIn={isLoggedIn} />
        </MenuGroup>
      )}
      {isLoggedIn && (
        <MenuGroup>
          <CardView title="Personal Information" imagePath={icons.userEdit} onPress={account.openProfile} />
          <InfoCard page={faq} imagePath={icons.messageQuestion} />
          {mayDelete && (
            <CardView
              title={String.Delete_VLR_Account}
              imagePath={icons.deleteBlack}
              onPress={account.openDeletion}
            />
          )}
        </MenuGroup>
      )}
    </>
  );
};
