/*
 * Ties the cart page's model to the components below its provider. A component takes the model
 * itself to act on the cart, or a selected piece of its state to show, and the credit hook joins
 * that state with the wallet from the app store.
 */
import { useAppSelector } from '@/store/store';
import { createModelContext, usePageModel, usePageState } from '../modelContext';
import type { CartModel } from './cartModel';
import type { CartState } from './cartState';
import { type CreditSplit, calculateVLRcash } from './costs/amounts';

const Cart = createModelContext<CartModel>();
export const CartProvider = Cart.Provider;
export const useCart = () => usePageModel(Cart);
export const useCartState = <Value>(select: (state: CartState) => Value) => usePageState(Cart, select);

/** What is to be paid, and how much of it store credit pays. */
export const useCredit = (): CreditSplit => {
  const total = useCartState(({ cart }) => cart?.cartPrice.total);
  const isOn = useCartState(({ VLRCashView }) => VLRCashView);
  const wallet = useAppSelector(({ wallets }) => wallets.walletData);
  return calculateVLRcash(total, isOn, wallet);
};
