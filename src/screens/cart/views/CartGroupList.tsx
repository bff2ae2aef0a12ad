/*
 * Lays out the scrolling part of the cart: header, delivery groups, store credit and price
 * summary. The groups are read from the cart's state, while the caller holds the `ref` and can
 * scroll the list.
 */
import type { Ref } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { icons } from '@/assets/icons';
import { ErrorBoundary } from '@/components/waiting/ErrorBoundary';
import { Image } from '@/platform/image';
import { useCartState } from '../cartContext';
import { CheckoutHeader } from '../shared/CheckoutHeader';
import { CartItem } from './CartItem';
import { CartSummary } from './CartSummary';
import { StaleCart } from './StaleCart';
import { StoreCredit } from './StoreCredit';

/** What goes where and when, then what it costs. */
export const CartGroupList = ({ ref }: { ref: Ref<ScrollView> }) => {
  const groups = useCartState(({ cart }) => cart?.cartItems);
  // A group is keyed by its first item's `index`, not by its place, so those below keep their
  // state when one above goes. Each has a boundary of its own: one that fails to render does not
  // take the others along.
  return (
    <ScrollView ref={ref} style={styles.list}>
      <CheckoutHeader formScreen="CartScreen" />
      <StaleCart />
      {groups?.map((group, cartIndex) => (
        <ErrorBoundary key={group.items[0]?.index} name="a group of the cart">
          <CartItem cartItem={group} cartIndex={cartIndex} />
        </ErrorBoundary>
      ))}
      <Image source={icons.cartGreySeparator} contentFit="fill" style={styles.separator} />
      <StoreCredit />
      <CartSummary />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  separator: { height: 16, marginTop: 12, marginBottom: 8 },
});
