/*
 * Lists the gifts of the cart in one scroll view, with the expiry strip and a retry strip above
 * them and the order's details below. Cards report their lengths through `onMeasured` and hand
 * over their views; both are kept in refs, so measuring draws nothing again. When the page's state
 * names a new `place`, the effect combines the two to find the offset to scroll to.
 */
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ErrorBoundary } from '@/components/waiting/ErrorBoundary';
import { keyboardDismissal } from '@/platform/keyboardDismissal';
import { Color } from '@/theme/color';
import { CheckoutHeader } from '../../../cart/shared/CheckoutHeader';
import { StaleStrip } from '../../../cart/views/StaleCart';
import { useDelivery, useDeliveryState } from '../deliveryContext';
import { GiftCard } from '../giftCard/GiftCard';
import { CartExpiry } from './CartExpiry';
import { OrderDetails } from './OrderDetails';

/** Scrolls to wherever the page wants the shopper to look. */
const useScrolling = () => {
  const place = useDeliveryState((state) => state.place);
  const list = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  // By number in the cart. A card that goes away leaves null here, which the scrolling skips.
  const cards = useRef(new Map<number, View | null>());
  // Keys are the gift's number and the name of the length, such as "2itemTop".
  const measured = useRef(new Map<string, number>());
  useEffect(() => {
    if (!place || !content.current) return;
    const { cartIndex, part } = place;
    // A length not reported yet counts as 0, so the scrolling then lands less exactly but does not
    // fail.
    const lengthOf = (name: string) => measured.current.get(`${cartIndex}${name}`) ?? 0;
    // Offset of the delivery part, counted back from the card's lower end: a top of 40, a height
    // of 300 and a delivery part of 120 give 220.
    const inCard = lengthOf('itemTop') + lengthOf('itemHeight') - lengthOf('itemDeliveryHeight');
    // Asked for only now: what stood above the card may have gone with the change that leads there.
    cards.current.get(cartIndex)?.measureLayout(content.current, (_, top) => {
      // `top` is measured against the whole content, so it serves as a scroll offset directly.
      // Without a `part` the card's own top is the goal.
      list.current?.scrollTo({ y: top + (part ? inCard : 0) });
    });
  }, [place]);
  return { list, content, cards, measured };
};

/** Every gift, then what belongs to the whole order. */
export const GiftList = ({ ref }: { ref: Ref<Pick<ScrollView, 'scrollToEnd'>> }) => {
  const delivery = useDelivery();
  const groups = useDeliveryState(({ cart }) => cart?.productDetails);
  const cartExpiryDetails = useDeliveryState(({ cart }) => cart?.cartExpiryDetails);
  const hasFailed = useDeliveryState((state) => state.hasFailed);
  const { list, content, cards, measured } = useScrolling();
  // The parent gets this one method and not the scroll view itself.
  useImperativeHandle(ref, () => ({ scrollToEnd: () => list.current?.scrollToEnd() }));
  return (
    <ScrollView
      ref={list}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={keyboardDismissal}
      style={styles.list}
    >
      <View ref={content}>
        <CheckoutHeader formScreen="DeliveryAddress" />
        <View style={styles.rule} />
        <CartExpiry
          cartExpiryDetails={cartExpiryDetails}
          changeExpiryDetails={delivery.cart.changeExpiryDetails}
          extraStyle={styles.expiry}
        />
        {hasFailed && <StaleStrip onRetry={delivery.getCartItem} />}
        {groups?.map((group, cartIndex) => (
          <ErrorBoundary key={group.orderItemSeqId || cartIndex} name="a gift of the delivery page">
            <GiftCard
              ref={(card) => void cards.current.set(cartIndex, card)}
              item={group}
              cartIndex={cartIndex}
              onMeasured={(key, length) => void measured.current.set(key, length)}
            />
          </ErrorBoundary>
        ))}
        <OrderDetails />
      </View>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  rule: { height: 1, marginBottom: 12, backgroundColor: Color.GREY_2 },
  expiry: { marginHorizontal: 16, marginBottom: 12, borderRadius: 8 },
});
