/*
 * Draws the journey of a gift as a vertical list of steps, joined by a line that is green as far
 * as the gift has come and grey after that. `journeyOf` turns the status and the details into
 * steps with a name, a date, a picture and `isReached`; the component only lays them out.
 * `fromOrderDetails` decides on the heading and on whether a delivered gift has any steps to show.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Divider } from '@/components/texts/Divider';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { myAccountStyle } from '@/theme/myAccountStyle';
import { scaled } from '@/theme/scaling';
import { textStyle } from '@/theme/textStyle';
import { orderStatus } from '@/utils/orderStatuses';
import { journeyOf } from './journey';
import type { SubOrderDetails } from './trackingRecord';

interface OrderStatusIndicatorProps {
  status: string;
  subOrderDetails: SubOrderDetails;
  /** On the page of an order, which needs no heading and shows a delivered gift's way too. */
  fromOrderDetails?: boolean;
}

/** The way of a gift from the confirmation to the door. */
export const OrderStatusIndicator = ({
  status,
  subOrderDetails,
  fromOrderDetails = false,
}: OrderStatusIndicatorProps) => {
  // For a delivered gift outside the order page the list of steps stays empty, and `journeyOf` is
  // not called.
  const isShown = fromOrderDetails || !orderStatus(status).isDelivered;
  const steps = isShown ? journeyOf(status, subOrderDetails) : [];
  return (
    <View style={myAccountStyle.orderJourneyModalContainer}>
      {!fromOrderDetails && (
        <>
          <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.heading]}>
            Order Status
          </Text>
          <Divider style={styles.heading} />
        </>
      )}
      <View role="list">
        {steps.map(({ name, date, isReached, picture }, index) => {
          // Each step colours its own pieces of the line: above its circle, below it, and in the
          // gap to the next step. With two of three steps reached, the green runs through the gap
          // after the second one, and grey begins at the top of the third.
          const line = { backgroundColor: isReached ? Color.GREEN_RATING : Color.GREY_4 };
          // The ends of the way have no line beyond them. The pieces inside the box stay in place
          // without a colour, so the circle sits at the same height in each step; the gap after
          // the last step is left out altogether. A single step is both first and last.
          const isFirst = index === 0;
          const isLast = index === steps.length - 1;
          // The item is read out as one: a reached step "Packed" without a date gives "Packed,
          // done", since `filter(Boolean)` drops the empty date and a false `isReached`. The name
          // is the key as well, so a journey must not contain the same name twice.
          return (
            <View
              key={name}
              accessible
              role="listitem"
              aria-label={[name, date, isReached && 'done'].filter(Boolean).join(', ')}
            >
              <View
                style={[myAccountStyle.orderStatusesContainer, isReached ? styles.reached : styles.pending]}
              >
                <View>
                  <View style={[myAccountStyle.orderStatusBoxOutsideTopLine, !isFirst && line]} />
                  <View
                    style={[
                      myAccountStyle.orderStatusContainer,
                      styles.circle,
                      isReached ? styles.reachedCircle : styles.pendingCircle,
                    ]}
                  >
                    <Image
                      source={picture}
                      tintColor={isReached ? undefined : Color.GREY_5}
                      style={styles.picture}
                    />
                  </View>
                  <View style={[myAccountStyle.orderStatusInsideBottomLine, !isLast && line]} />
                </View>
                <View style={styles.texts}>
                  <Text style={isReached ? textStyle.mPrimaryBlackBold : textStyle.mGrey5}>{name}</Text>
                  {date !== '' && <Text style={textStyle.sGrey5}>{date}</Text>}
                </View>
              </View>
              {!isLast && <View style={[myAccountStyle.orderStatusOutsideBottomLine, line]} />}
            </View>
          );
        })}
      </View>
    </View>
  );
};

/**
 * Only a pending circle has an outline, so its picture has 2 less room in each direction than that
 * of a reached one; `margin: 'auto'` centres the picture in both.
 */
const styles = StyleSheet.create({
  heading: { marginBottom: 16 },
  reached: { backgroundColor: Color.LIGHTEST_GREEN },
  pending: { backgroundColor: Color.GREY_ACCORDION_BG },
  circle: { borderRadius: scaled(15) },
  reachedCircle: { backgroundColor: Color.BG_STATUS_LIGHT_GREEN },
  pendingCircle: { borderWidth: 1, borderStyle: 'dashed' },
  // The dashed outline takes room of its own.
  picture: { width: scaled(16), height: scaled(16), margin: 'auto' },
  texts: { flex: 1, gap: 2, marginLeft: 12 },
});
