/*
 * Puts the lines of a gift, its delivery day and its messages into one card and hands presses on
 * to the callbacks it was given. isDateAvailable picks between the arrival that is set and the
 * field that asks for a day. Two heights are reported through updateErrorPos when the parts are
 * laid out, and again when their layout changes.
 */
import { StyleSheet, View } from 'react-native';
import type { DeliveryGroup } from '@/base/deliveryGroups';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { CartDelivery } from './CartDelivery';
import { CartMessage, type MessageChanges } from './CartMessage';
import { CartProduct, type ProductChanges } from './CartProduct';
import { DApageSelectDeliveryDate } from './DApageSelectDeliveryDate';

interface DAcardProps extends ProductChanges, MessageChanges {
  /**
   * The order of its products matters: the first is the gift and the others are its add-ons. Lines
   * are keyed by cartItemIndex, so no two lines of a gift may share one.
   */
  listItem: DeliveryGroup;
  /** Place of the gift among those of the page, from 0. */
  cartIndex: number;
  changeDeliveryDate: (cartIndex: number, isFirstDate: boolean) => void;
  /**
   * Called with true from the field that asks for a day, while changeDeliveryDate is called with
   * false from a day that is set. The flag tells the cases apart, so one function can serve as
   * both, as it does in GiftCard.
   */
  moveToCalendar: (cartIndex: number, isFirstDate: boolean) => void;
  /** Told the height of the card as "0itemHeight", and that of its part below the products as "0itemDeliveryHeight". */
  updateErrorPos: (key: string, height: number) => void;
}

/** A gift of the delivery page with its add-ons, its day and its messages. The page draws the receiver above it. */
export const DAcard = ({
  listItem: { products, deliveryDetails, messageDetails, cardMessageLength = 0, cakeMsgMaxLength },
  cartIndex,
  deleteCartItem,
  updateBaseProductQuantity,
  changeDeliveryDate,
  moveToCalendar,
  changeCakeMessage,
  changeMessageCard,
  updateErrorPos,
}: DAcardProps) => (
  <View
    style={styles.card}
    onLayout={({ nativeEvent }) => updateErrorPos(`${cartIndex}itemHeight`, nativeEvent.layout.height)}
  >
    {products.map((product, productIndex) => (
      <CartProduct
        key={product.cartItemIndex}
        product={product}
        cartIndex={cartIndex}
        productIndex={productIndex}
        deleteCartItem={deleteCartItem}
        updateBaseProductQuantity={updateBaseProductQuantity}
      />
    ))}
    <View
      style={styles.choices}
      onLayout={({ nativeEvent }) =>
        updateErrorPos(`${cartIndex}itemDeliveryHeight`, nativeEvent.layout.height)
      }
    >
      {deliveryDetails.isDateAvailable ? (
        <CartDelivery
          deliveryDetails={deliveryDetails}
          cartIndex={cartIndex}
          changeDeliveryDate={changeDeliveryDate}
          productDetail={products}
          hovertextValue={String.Delivery_date_time_slot}
        />
      ) : (
        <DApageSelectDeliveryDate
          cartIndex={cartIndex}
          moveToCalendar={moveToCalendar}
          isDateNotAdded={deliveryDetails.isDateNotAdded}
        />
      )}
      <CartMessage
        messageDetails={messageDetails}
        cartIndex={cartIndex}
        changeCakeMessage={changeCakeMessage}
        changeMessageCard={changeMessageCard}
        messagelength={cardMessageLength > 0}
        cakeMsgMaxLength={cakeMsgMaxLength}
      />
    </View>
  </View>
);

/**
 * CartMessage returns a fragment, so its fields stand directly in choices and get its rowGap of
 * 16. A field that isn't drawn leaves no gap.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: Color.WHITE },
  choices: { rowGap: 16, padding: 12, paddingTop: 8 },
});
