/*
 * Draws the coupon strip for a special delivery day from the details that come with the product
 * price. ChosenSpecialDate reads the store and decides whether anything is shown, then hands the
 * details to SpecialDates, which fills the placeholders of both message lines. The first line
 * swaps `%date%` through a function, so a `$` in the inserted text is not read as a replacement
 * pattern. The second goes through offerWords, because each of its words may need its own weight
 * and colour.
 */
import { Fragment } from 'react';
import { Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { useToday } from '@/base/clock';
import { writeTime } from '@/base/clockTime';
import { logError } from '@/base/errorLog';
import { asRecord, asText, type LooseRecord } from '@/base/records';
import { Image } from '@/platform/image';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { pdpStyles } from '@/theme/pdpStyles';
import { textStyle, tsParent } from '@/theme/textStyle';
import { DD_MM_YYYY_FORMAT } from '@/utils/dateFormats';

interface SpecialDatesProps {
  specialDateCouponDetails: LooseRecord;
}

/** The second line word by word; what the server wrote as a placeholder stands out. */
const offerWords = ({ messageLine2, discountMsg, couponCode }: LooseRecord) => {
  // `split` would throw on anything but text and take the page down while it renders. An empty
  // list leaves the second line blank and keeps the first.
  if (typeof messageLine2 !== 'string') {
    logError('specialDates', new TypeError('messageLine2 is no text'));
    return [];
  }
  return messageLine2.split(' ').map((word) => {
    // A placeholder counts when it is a whole word between spaces. "Use %couponCode% today" gives
    // three entries, of which the middle one is bold and green.
    if (word === '%couponCode%') return { text: asText(couponCode), isBold: true, color: Color.GREEN_OFFER };
    const isDiscount = word === '%discountMsg%';
    return { text: isDiscount ? asText(discountMsg) : word, isBold: isDiscount, color: Color.PRIMARY_BLACK };
  });
};

/** A coupon for those who book for a special day. */
export const SpecialDates = ({ specialDateCouponDetails: details }: SpecialDatesProps) => (
  <View style={pdpStyles.specialDateView}>
    <Image source={icons.infoIcon} style={pdpStyles.specialDateIcon} />
    <View style={pdpStyles.specialDates}>
      <Text style={textStyle.mPrimaryBlackBold}>
        {asText(details.messageLine1).replace('%date%', () => asText(details.date))}
      </Text>
      <Text style={textStyle.sPrimaryBlack}>
        {offerWords(details).map(({ text, isBold, color }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the words never change places
          <Fragment key={index}>
            {index > 0 && ' '}
            <Text style={[isBold ? tsParent.sBold : tsParent.s, { color }]}>{text}</Text>
          </Fragment>
        ))}
      </Text>
    </View>
  </View>
);

/** The coupon of the chosen day, unless that is today. */
export const ChosenSpecialDate = () => {
  // Reduced to a boolean, so going from one chosen day to another does not by itself render this
  // again.
  const isChosen = useAppSelector(({ pdp }) => Boolean(pdp.selectedDeliveryDate));
  const price = useAppSelector(({ pdp }) => pdp.productPrice);
  const today = useToday();
  if (!isChosen || !price?.specialDateCouponDetails) return null;
  // The two days are compared as text, so `deliveryDate` must be written in the same format as
  // today.
  if (price.deliveryDate === writeTime(today, DD_MM_YYYY_FORMAT)) return null;
  return (
    <View style={pdpStyles.specialDateMainView}>
      <SpecialDates specialDateCouponDetails={asRecord(price.specialDateCouponDetails)} />
    </View>
  );
};
