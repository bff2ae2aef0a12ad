import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ErrorBoundary } from '@/components/waiting/ErrorBoundary';
import { Color } from '@/theme/color';
import { CheckoutHeader } from '../../../cart/shared/CheckoutHeader';
import { StaleStrip } from '../../../cart/views/StaleCart';
import { useDelivery, useDeliveryState } from '../deliveryContext';
import { GiftCard } from '../giftCard/GiftCard';
import { CartExpiry } from './CartExpiry';
import { OrderDetails } from './OrderDetails';

/** Scrolls to wherever the page wants the shopper to look. */
const useScrolling = (list: React.RefObject<ScrollView | null>) => {
  const place = useDeliveryState((state) => state.place);
  const measured = useRef(new Map<string, number>());
  useEffect(() => {
    if (!place) return;
    const lengthOf = (name: string) => measured.current.get(`${place.cartIndex}${name}`) ?? Number.NaN;
    const inCard = lengthOf('itemTop') + lengthOf('itemHeight') - lengthOf('itemDeliveryHeight');
    const y = lengthOf('top') + (place.part ? inCard : 0);
    if (Number.isFinite(y)) list.current?.scrollTo({ y });
  }, [list, place]);
  return (key: string, length: number): void => void measured.current.set(key, length);
};

/** Every gift, then what belongs to the whole order. */
export const GiftList = ({ ref }: { ref: Ref<Pick<ScrollView, 'scrollToEnd'>> }) => {
  const delivery = useDelivery();
  const groups = useDeliveryState(({ cart }) => cart?.productDetails);
  const cartExpiryDetails = useDeliveryState(({ cart }) => cart?.cartExpiryDetails);
  const hasFailed = useDeliveryState((state) => state.hasFailed);
  const list = useRef<ScrollView>(null);
  const updateErrorPos = useScrolling(list);
  useImperativeHandle(ref, () => ({ scrollToEnd: () => list.current?.scrollToEnd() }));
  return (
    <ScrollView
      ref={list}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      style={styles.list}
    >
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
          <GiftCard item={group} cartIndex={cartIndex} onMeasured={updateErrorPos} />
        </ErrorBoundary>
      ))}
      <OrderDetails />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  rule: { height: 1, marginBottom: 12, backgroundColor: Color.GREY_2 },
  expiry: { marginHorizontal: 16, marginBottom: 12, borderRadius: 8 },
});
