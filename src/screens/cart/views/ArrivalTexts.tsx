import { StyleSheet, Text, View } from 'react-native';
import type { Amount } from '@/base/product';
import { textStyle } from '@/theme/textStyle';
import { priceText } from '@/utils/prices';

interface ArrivalTextsProps {
  /** "Tomorrow, 09:00 am - 01:00 pm" */
  arrival: string;
  /** The gift comes on several days: all stands in one line. */
  takesSeveralDays?: boolean;
  shippingMethodName?: string;
  shippingPrice?: Amount;
}

/** Where the line breaks on a narrow phone, "pm" stays with its hour. */
const withWholeHours = (arrival: string): string => arrival.replace(/ (?=[ap]m\b)/g, '\u00a0');

/** When a gift arrives, how it gets there, and what that costs. */
export const ArrivalTexts = ({
  arrival,
  takesSeveralDays,
  shippingMethodName = '',
  shippingPrice,
}: ArrivalTextsProps) => {
  const isFree = !Number(shippingPrice);
  if (takesSeveralDays)
    return (
      <Text style={[textStyle.mPrimaryBlackMedium, styles.texts]}>
        {`${withWholeHours(arrival)}, ${shippingMethodName}: ${isFree ? 'Free' : ` ${priceText(shippingPrice)}`}`}
      </Text>
    );
  return (
    <View style={styles.texts}>
      <Text style={textStyle.mPrimaryBlackMedium}>{withWholeHours(arrival)}</Text>
      <Text style={textStyle.sGrey5}>
        {`${shippingMethodName} `}
        {isFree ? <Text style={textStyle.sGreenOfferMedium}>Free</Text> : priceText(shippingPrice)}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({ texts: { flex: 1, rowGap: 4 } });
