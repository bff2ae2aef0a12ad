/*
 * Draws the costs of the order: the price rows, a donation and a carry bag as optional extras, the
 * sum, a message and the link to the terms. It keeps no state and works nothing out about the sum,
 * which comes ready in `total`. Whether an extra is ticked follows from its amount in
 * `cartAmountDetails`, and a press merely calls the matching add or remove callback. The tick
 * changes once new amounts arrive as properties.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import type { Amount } from '@/base/product';
import type { CartAmountDetails } from '@/base/routes/payment';
import { HtmlText } from '@/components/texts/HtmlText';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { row, rowApart, square, tapRoom } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { priceText } from '@/utils/prices';
import { PriceRows } from '../../../cart/costs/PriceRows';
import { TotalAmount } from '../../../cart/costs/TotalAmount';

interface CartSummaryProps {
  cartAmountDetails: CartAmountDetails;
  /** To pay after store credit. */
  total: number;
  /** Store credit that goes into the order. */
  usedAmount: number;
  /**
   * Name of the store credit, handed on to the price rows.
   */
  labelVlr: string;
  /** May be formatted. */
  deliveryMessage?: string;
  showTermsCondition: () => void;

  /** "Y" offers a donation. */
  enableDonationStrip?: string;
  /**
   * While it is "" the offer stays hidden. A donation already in the cart is shown all the same,
   * labelled "Donation".
   */
  donationStrip: string;
  /**
   * Called by a press while the cart's donation is 0 or absent; above 0 the press calls the remove
   * callback instead.
   */
  addDonationAmount: () => void;
  removeDonationAmount: () => void;

  /**
   * Has to be true for the bag's line to appear at all.
   */
  carryBagEligibleFlag?: boolean;
  /** Price of a bag. */
  carryBagAmount?: Amount;
  /**
   * Label once the bag is in the cart; "Carry Bag" stands in when it is empty.
   */
  carryBagWithAdd: string;
  /**
   * Label before that, with the price put behind it: "Add a carry bag for" and 20 give "Add a
   * carry bag for ₹20".
   */
  carryBagWithoutAdd: string;
  addCarryBagAmount: () => void;
  removeCarryBagAmount: () => void;
  /**
   * Called by the info button, which the bag has and the donation has not.
   */
  getCarryBagMessage: () => void;
}

interface ExtraProps {
  label: string;
  /**
   * Set from outside: a press does not tick the box by itself.
   */
  isTaken: boolean;
  /** "" shows none. */
  price: string;
  onPress: () => void;
  /** Tells more about it. */
  onInfo?: () => void;
}

/** Something small that the shopper may add to the whole order. */
const Extra = ({ label, isTaken, price, onPress, onInfo }: ExtraProps) => (
  <View style={styles.extra}>
    <Pressable role="checkbox" aria-checked={isTaken} onPress={onPress} style={styles.choice}>
      <MaterialIcons
        name={isTaken ? 'check-box' : 'check-box-outline-blank'}
        size={22}
        color={isTaken ? Color.GREEN_OFFER : Color.CHECKBOX_GRAY}
      />
      <Text style={[textStyle.mGrey6, styles.label]}>{label}</Text>
    </Pressable>
    {onInfo && (
      <Pressable role="button" aria-label={`About: ${label}`} onPress={onInfo} style={tapRoom}>
        <Image source={icons.infocircle} style={square(18)} />
      </Pressable>
    )}
    <Text style={[textStyle.mPrimaryBlackMedium, styles.price]}>{price}</Text>
  </View>
);

/** What the order costs on the delivery page, down to the sum, with what may still be added to it. */
export const CartSummary = ({
  cartAmountDetails: amounts,
  total,
  usedAmount,
  labelVlr,
  deliveryMessage,
  showTermsCondition,
  ...extras
}: CartSummaryProps) => {
  // Shipping and the additional adjustment stand beside the price summary in the cart's amounts,
  // while the rows want one record. Placed after the spread, they win over fields of the same
  // name.
  const prices = {
    ...amounts.priceSummary,
    totalShipping: amounts.orderShippingTotal,
    additionalPromoAdjustment: amounts.additionalPromoAdjustment,
  };
  // An absent amount counts as 0, which means not taken; the same goes for the bag below.
  const donation = amounts.donationAmount ?? 0;
  const carryBag = amounts.carryBagAmmount ?? 0;
  // An offer without its words or its price says nothing yet, or a wrong thing. What is taken can always be given back.
  const isDonationShown = donation > 0 || extras.donationStrip !== '';
  // A bag in the cart shows whatever else is known. Otherwise both words and price are needed:
  // with words and a price of 20 the offer appears, with a price of 0 or none it does not.
  const isBagShown = carryBag !== 0 || Boolean(extras.carryBagWithoutAdd && extras.carryBagAmount);
  return (
    <View>
      <View style={styles.card}>
        <PriceRows page="delivery" prices={prices} usedAmount={usedAmount} labelVlr={labelVlr} />
        {extras.enableDonationStrip === 'Y' && isDonationShown && (
          <Extra
            label={extras.donationStrip || 'Donation'}
            isTaken={donation > 0}
            price={priceText(donation)}
            onPress={donation > 0 ? extras.removeDonationAmount : extras.addDonationAmount}
          />
        )}
        {extras.carryBagEligibleFlag && isBagShown && (
          <Extra
            label={
              carryBag
                ? extras.carryBagWithAdd || 'Carry Bag'
                : `${extras.carryBagWithoutAdd} ${priceText(extras.carryBagAmount)}`
            }
            isTaken={carryBag !== 0}
            price={carryBag ? priceText(carryBag) : ''}
            onPress={carryBag ? extras.removeCarryBagAmount : extras.addCarryBagAmount}
            onInfo={extras.getCarryBagMessage}
          />
        )}
      </View>
      <View style={styles.total}>
        <Text style={textStyle.lPrimaryBlackBold}>{String.Final_Amount}</Text>
        <TotalAmount total={total} />
      </View>
      {Boolean(deliveryMessage) && (
        <View style={styles.message}>
          <HtmlText html={deliveryMessage ?? ''} />
        </View>
      )}
      <Text style={[textStyle.sGrey5, styles.terms]}>
        {'By continuing, you agree to our '}
        <Text role="link" onPress={showTermsCondition} style={styles.link}>
          T&Cs
        </Text>
      </Text>
    </View>
  );
};

/**
 * `choice` and `label` may shrink, so a long label wraps instead of pushing the price out, and the
 * automatic margin keeps the price at the right edge.
 */
const styles = StyleSheet.create({
  card: { padding: 16, backgroundColor: Color.WHITE },
  extra: {
    ...row,
    columnGap: 12,
    minHeight: 44,
    marginTop: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: Color.VLR_LIGHT_GREEN,
  },
  choice: { ...row, flexShrink: 1, columnGap: 8, paddingVertical: 10 },
  label: { flexShrink: 1 },
  price: { marginLeft: 'auto' },
  total: { ...rowApart, padding: 16, borderTopWidth: 1, borderColor: Color.GREY_2 },
  message: { marginHorizontal: 16, padding: 12, borderRadius: 8, backgroundColor: Color.INFO_BLUE },
  terms: { padding: 16, textAlign: 'center' },
  link: { ...tapRoom, color: Color.VLR_GREEN_NEW, textDecorationLine: 'underline' },
});
