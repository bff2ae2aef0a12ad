/*
 * Draws the sheets for rating, reminder and coupon, which the model's inTurn opens by name; here
 * they are only filled and closed. Reminder and coupon both read the offer's own store, while the
 * rating sheet needs no data. Whichever sheet closes, goOn is told, so a sheet added here has to
 * pass it on as well.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { icons } from '@/assets/icons';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { PageSheet } from '@/components/sheets/PageSheet';
import { Divider } from '@/components/texts/Divider';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { outline, row, rowApart, square } from '@/theme/layout';
import { topCorners } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import { EditReminder } from '../../account/reminders/EditReminder';
import { openStorePage } from '../ratePrompt';
import { useThankYou } from '../thankYouContext';

const REMINDER_TEXTS = {
  save: String.Save_Date_Unlock_Offer,
  occasion: String.What_Is_The_Occasion,
  relation: String.What_Is_The_Relation,
};

/**
 * Matched to the offer's texts by position: the first text takes the first style, and so on. A
 * fifth text would find undefined here and be drawn with styles.text alone.
 */
const LINE_STYLES = [
  textStyle.xxxlBlackBold,
  textStyle.lPrimaryBlackBold,
  textStyle.xxlNewGreenBold,
  textStyle.mGrey6Medium,
];

const Reminder = () => {
  const { offer } = useThankYou();
  // The offer keeps a zustand store apart from the page's state, hence useStore and not
  // useThankYouState.
  const texts = useStore(offer.store, (state) => state.texts);
  // An empty text is skipped but keeps its place: of 'A', '', 'C' the last still gets
  // LINE_STYLES[2], whereas filtering beforehand would move it to LINE_STYLES[1]. The text itself
  // serves as the key, so those that are shown must differ from each other.
  return (
    <View style={styles.sheet}>
      <View style={styles.intro}>
        <View style={styles.line}>
          <Image source={icons.success} style={square(18)} />
          <Text style={textStyle.lPrimaryBlackBold}>{String.Order_successfully_placed}</Text>
        </View>
        <Text style={textStyle.xsGrey6Medium}>{String.Youll_be_receiving_the_confirmation_email_soon}</Text>
        {texts.map(
          (text, index) =>
            text !== '' && (
              <Text key={text} style={[LINE_STYLES[index], styles.text]}>
                {text}
              </Text>
            ),
        )}
        <View style={styles.line}>
          <Text style={textStyle.mPrimaryBlackMedium}>{String.Add_A_Quick_Reminder.trim()}</Text>
          <Image source={icons.giftFinderTitleIcon} style={square(18)} />
        </View>
      </View>
      <EditReminder reminder={offer.form} texts={REMINDER_TEXTS} />
    </View>
  );
};

const Coupon = () => {
  const { offer, inTurn } = useThankYou();
  // Two selectors with one field each: a single one returning a fresh object would give a new
  // identity on every call, and zustand would take that for a change.
  const promoText = useStore(offer.store, (state) => state.promoText);
  const couponCode = useStore(offer.store, (state) => state.couponCode);
  // Without a code the dashed box stays but cannot be pressed, so copyToClipBoard is not called
  // with nothing to copy. The button at the bottom closes this sheet by its name; in spite of its
  // title it does not call the model's continueShopping, which would leave for home.
  return (
    <View style={[styles.sheet, styles.padded]}>
      <View style={styles.line}>
        <Image source={icons.success} style={square(24)} />
        <Text role="heading" style={textStyle.lBoldGreenOffer}>
          {String.Perfect}
        </Text>
      </View>
      <Text style={[textStyle.mPrimaryBlack, styles.text]}>{promoText}</Text>
      <Pressable
        accessibilityRole="button"
        disabled={!couponCode}
        onPress={offer.copyToClipBoard}
        style={({ pressed }) => [styles.code, pressed && styles.pressed]}
      >
        <Text style={textStyle.lPrimaryBlackBold}>{couponCode}</Text>
        <View style={styles.line}>
          <Image source={icons.copy} style={square(18)} />
          <Text style={textStyle.mPrimaryGreenDarkMedium}>{String.COPY_CODE}</Text>
        </View>
      </Pressable>
      <Divider />
      <ButtonVLR
        look="main"
        title={String.continue_shopping}
        onPress={() => inTurn.sheets.close('coupon')}
        style={styles.wide}
      />
    </View>
  );
};

const Rating = () => {
  const { inTurn } = useThankYou();
  // Closes first, so that the sheet goes away whatever becomes of openStorePage.
  const rate = () => {
    inTurn.sheets.close('rating');
    openStorePage();
  };
  return (
    <View style={[styles.sheet, styles.padded]}>
      <Image source={icons.vlrLogo} contentFit="contain" style={square(48)} />
      <Text role="heading" style={textStyle.lPrimaryBlackBold}>
        Help Us To Serve You Better
      </Text>
      <Text style={textStyle.mGrey5}>Share your App experience with us.</Text>
      <ButtonVLR look="main" title="Rate us" onPress={rate} style={styles.wide} />
    </View>
  );
};

/** What opens by itself over a paid order. */
export const OfferSheets = () => {
  const { inTurn } = useThankYou();
  // goOn is taken off its object and passed as a bare function, so SheetsInTurn has to keep it
  // bound to the instance. The names below are shared keys: the model shows 'rating' and looks for
  // 'reminder' when a login ends, and the contents above close 'rating' and 'coupon'. A new name
  // has to be changed in all these places.
  const { sheets, goOn } = inTurn;
  return (
    <>
      <PageSheet sheets={sheets} name="rating" label="Rate the app" onClosed={goOn}>
        {() => <Rating />}
      </PageSheet>
      <PageSheet sheets={sheets} name="reminder" label={String.Add_A_Quick_Reminder.trim()} onClosed={goOn}>
        {() => <Reminder />}
      </PageSheet>
      <PageSheet sheets={sheets} name="coupon" label="Your coupon" onClosed={goOn}>
        {() => <Coupon />}
      </PageSheet>
    </>
  );
};

/**
 * sheet itself has no padding: coupon and rating add padded, while the reminder pads only its
 * intro and leaves EditReminder the full width.
 */
const styles = StyleSheet.create({
  sheet: { ...topCorners(16), backgroundColor: Color.WHITE },
  padded: { alignItems: 'center', gap: 16, padding: 24 },
  intro: { alignItems: 'center', gap: 8, padding: 16 },
  line: { ...row, gap: 6 },
  text: { textAlign: 'center' },
  code: {
    ...rowApart,
    ...outline(Color.PRIMARY_GREEN),
    alignSelf: 'stretch',
    minHeight: 48,
    paddingHorizontal: 16,
    borderRadius: 8,
    borderStyle: 'dashed',
    backgroundColor: Color.VLR_Light_BG,
  },
  pressed: { opacity: 0.7 },
  wide: { alignSelf: 'stretch' },
});
