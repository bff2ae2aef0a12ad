/*
 * Joins the receiver's box, the card with lines, day and messages, and the strip of add-ons, which
 * is left out when none are on offer. The actions come from useDelivery, so the parent hands in
 * only the gift, its place, a ref and a listener for the measures.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DeliveryGroup } from '@/base/deliveryGroups';
import { Color } from '@/theme/color';
import { outline } from '@/theme/layout';
import { useDelivery } from '../deliveryContext';
import { AddressBox } from './AddressBox';
import { DAcard } from './DAcard';
import { OfferedAddOns } from './OfferedAddOns';

interface GiftCardProps {
  item: DeliveryGroup;
  /**
   * Also opens the keys of the measures: the gift at 2 reports '2itemTop', the distance from the
   * top of this card to the DAcard part, beside '2itemHeight' and '2itemDeliveryHeight' from
   * DAcard itself.
   */
  cartIndex: number;
  ref?: Ref<View>;
  /** Told where the gift's day and messages stand in the card. */
  onMeasured: (key: string, length: number) => void;
}

/** A gift with its receiver, its day, its words, and what may go with it. */
export const GiftCard = ({ item, cartIndex, ref, onMeasured }: GiftCardProps) => {
  const { gifts, dates, people } = useDelivery();
  // Read from the first product, while AddressBox goes by the address details. A gift without
  // products counts as not digital.
  const isDigital = item.products[0]?.addressPurposeType === 'DIGITAL_LOCATION';
  return (
    <View ref={ref} role="article" aria-label={item.products[0]?.productName} style={styles.card}>
      <AddressBox item={item} onChange={() => people.changeAddress(cartIndex, isDigital)} />
      <View onLayout={({ nativeEvent }) => onMeasured(`${cartIndex}itemTop`, nativeEvent.layout.y)}>
        <DAcard
          listItem={item}
          cartIndex={cartIndex}
          deleteCartItem={gifts.showDeleteDialog}
          updateBaseProductQuantity={gifts.updateBaseProductQuantity}
          changeDeliveryDate={dates.changeDeliveryDate}
          moveToCalendar={dates.changeDeliveryDate}
          changeCakeMessage={people.changeCakeMessage}
          changeMessageCard={people.changeMessageCard}
          updateErrorPos={onMeasured}
        />
      </View>
      {item.addons.length > 0 && <OfferedAddOns item={item} cartIndex={cartIndex} />}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    ...outline(Color.DIVIDER),
    marginHorizontal: 16,
    marginBottom: 12,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Color.WHITE,
  },
});
