/*
 * Lets the shopper type a coupon code, pick one on offer or remove the one in force. Everything
 * shown comes from the page's state, and each action goes to its coupon model, whose changes come
 * back through that state. A coupon in force locks the field and hides the button and the offers
 * until it is removed.
 */
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, Text, type TextInput, View } from 'react-native';
import { icons } from '@/assets/icons';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { Divider } from '@/components/texts/Divider';
import { ErrorMsgStrip } from '@/components/texts/ErrorMsgStrip';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { TextBox } from '@/platform/textBox';
import { Color } from '@/theme/color';
import { outline, row, square } from '@/theme/layout';
import { topCorners } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import { useDelivery, useDeliveryState } from '../deliveryContext';
import { CouponTypeList } from './CouponTypeList';

/** The sheet has to be on its way before a field in it can take the keyboard. */
const DELAY = 100;

const CodeField = () => {
  const { coupons } = useDelivery();
  // Empty both before the cart is there and while no coupon is in force.
  const inForce = useDeliveryState(({ cart }) => cart?.cartAmountDetails.promoCode) ?? '';
  const typed = useDeliveryState((state) => state.couponCode);
  const errorMessage = useDeliveryState((state) => state.errorMessage);
  const couponCheckFlag = useDeliveryState((state) => state.couponCheckFlag);
  const field = useRef<TextInput>(null);
  const isCouponApplied = inForce !== '';
  // The code in force goes before the typed one. It takes || since an empty string has to fall
  // through: '' and 'SAV' show 'SAV', while 'SAVE10' in force hides whatever was typed.
  const code = inForce || typed;

  // Runs when the sheet appears and again once a coupon has been removed, so the keyboard comes up
  // in both cases. The timer is dropped if the field goes away or a coupon comes into force within
  // the 100 ms.
  useEffect(() => {
    if (isCouponApplied) return;
    const timer = setTimeout(() => field.current?.focus(), DELAY);
    return () => clearTimeout(timer);
  }, [isCouponApplied]);

  // Serves both the typed text and the coupon in force. The typed text is emptied first, or it
  // would reappear once the coupon is gone. The code passed on is still that of this render, so
  // 'SAVE10' is removed by its name although the field was just cleared.
  const clear = () => {
    coupons.enterCouponCode('');
    coupons.applyAndRemoveCoupon(false, code);
    // Helps when only typed text was cleared. After a coupon the field is still locked at this
    // point, and the effect above brings the keyboard later.
    field.current?.focus();
  };
  // A hint, such as a sum still missing for the coupon, is blue; a real error is red. The frame
  // takes the colour only while there is a message.
  const faultColor = couponCheckFlag ? Color.NEW_BLUE : Color.ERROR_RED;
  return (
    <>
      <View style={[styles.frame, errorMessage !== '' && { borderColor: faultColor }]}>
        <TextBox
          ref={field}
          aria-label={String.Coupon_Code}
          placeholder="Enter Coupon Code"
          placeholderTextColor={errorMessage ? Color.ERROR_RED : Color.GREY_5}
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="off"
          returnKeyType="done"
          value={code}
          editable={!isCouponApplied}
          onChangeText={coupons.enterCouponCode}
          onFocus={coupons.onClickOnEnterCoupon}
          onSubmitEditing={coupons.onApplyPromoCode}
          style={[textStyle.mPrimaryBlack, styles.field]}
        />
        {code !== '' && (
          <Pressable
            role="button"
            aria-label={isCouponApplied ? `Remove ${code}` : 'Clear'}
            hitSlop={8}
            onPress={clear}
            style={styles.clear}
          >
            <Image source={icons.clearSearch} style={square(20)} />
          </Pressable>
        )}
      </View>
      {errorMessage !== '' && <ErrorMsgStrip type={couponCheckFlag ? 'info' : 'error'} msg={errorMessage} />}
    </>
  );
};

/** Takes a coupon code or one of the coupons on offer, and takes off the one in force. */
export const PromotionalCodePopUp = () => {
  const { coupons } = useDelivery();
  const isCouponApplied = useDeliveryState(({ cart }) => Boolean(cart?.cartAmountDetails.promoCode));
  const mCoupons = useDeliveryState((state) => state.mCoupons);
  // The button applies what was typed, whereas a listed coupon brings its own code. Titles serve
  // as keys, so no two groups may share one.
  return (
    <View style={styles.whole}>
      <Text role="heading" style={textStyle.lPrimaryBlackBold}>
        Apply Coupon
      </Text>
      <Divider />
      <CodeField />
      {!isCouponApplied && (
        <>
          <ButtonVLR look="main" title="Apply" onPress={coupons.onApplyPromoCode} />
          {mCoupons.map((group) => (
            <CouponTypeList key={group.couponTitle} item={group} onApplyPromoCode={coupons.onCouponApply} />
          ))}
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  whole: { ...topCorners(16), rowGap: 12, padding: 16, backgroundColor: Color.WHITE },
  frame: { ...outline(Color.VLR_GREEN_NEW), ...row, minHeight: 48, borderRadius: 8 },
  field: { flex: 1, alignSelf: 'stretch', paddingHorizontal: 12 },
  clear: { padding: 12 },
});
