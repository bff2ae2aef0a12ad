/*
 * Words the question for a gift or an add-on and passes the answer on to the cart. `removeLine`
 * and `keepLine` are handed over without the line, so this view does not tell them which one was
 * meant.
 */
import { ActionConfirmationPopUp } from '@/components/sheets/ActionConfirmationPopUp';
import { useAppSelector } from '@/store/store';
import { useCart } from '../cartContext';
import type { Removal } from '../cartState';

const withAddOns = (count: number): string =>
  count ? `(including ${count} ${count === 1 ? 'add-on' : 'add-ons'})` : '';

/** Asks before a gift or an add-on is taken out. */
export const CartConfrmationPopUp = ({ line, group }: Removal) => {
  const cart = useCart();
  const isLoggedIn = useAppSelector(({ userReducer }) => userReducer.isLoggedIn);
  // The gift itself is among `group.items`, hence the minus one: three items read "(including 2
  // add-ons)", two read "(including 1 add-on)", and a gift alone adds no text.
  const isGift = line.addOn === 'N';
  return (
    <ActionConfirmationPopUp
      header="Remove Gift ?"
      title={isGift ? 'Are you sure you want to remove Gift ?' : 'Are you sure you want to remove add-on'}
      AddonsTitle={isGift ? withAddOns(group.items.length - 1) : ''}
      productImage={line.imagePath}
      productName={line.productName}
      productPrice={line.price}
      okayButtonText="Yes, Remove"
      showNoOption={isGift && isLoggedIn}
      onPressOK={cart.removeLine}
      onPressNo={cart.keepLine}
    />
  );
};
