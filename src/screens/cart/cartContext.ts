import { createModelContext, usePageModel, usePageState } from '../modelContext';
import type { CartModel } from './cartModel';
import type { CartState } from './cartState';

const Cart = createModelContext<CartModel>();
export const CartProvider = Cart.Provider;
export const useCart = () => usePageModel(Cart);
export const useCartState = <Value>(select: (state: CartState) => Value) => usePageState(Cart, select);
