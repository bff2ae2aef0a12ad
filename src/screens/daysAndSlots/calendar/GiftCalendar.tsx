/*
 * Shows the delivery days of the gift on the product page in a sheet, with a banner that can lead
 * to other gifts. Days, prices and the present choice are read from the pdp part of the store; a
 * request for blocked days is dispatched there as well, so its result returns through the same
 * selectors. A tapped day goes to the host and a tapped banner to `onSameDayClick`, and both close
 * the sheet.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseAnalyticsTracker, FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { useIndianMinute } from '@/base/clock';
import type { ClockTime } from '@/base/clockTime';
import { asRecord, asText } from '@/base/records';
import { ErrorMsgStrip } from '@/components/texts/ErrorMsgStrip';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { String } from '@/config/texts';
import { PdpAction } from '@/store/pdp/pdpAction';
import type { PdpState } from '@/store/pdp/state';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { DD_MM_YYYY_FORMAT } from '@/utils/dateFormats';
import { isSameDayDeliveryLinkShow } from '@/utils/deliveryDays';
import { isCourierProduct, isInternationalProduct } from '@/utils/productKinds';
import type { DeliveryHost } from '../deliveryHost';
import { type BannerLook, SameDayDelivery } from '../SameDayDelivery';
import { CalendarSheet } from './CalendarSheet';
import { useFreeDays } from './useFreeDays';

const { SAME_DAY_DELIVERY } = AppConstant;

/** Whether another gift could still arrive today. */
const isLate = ({ calenderList, productDetailsMain }: PdpState, now: ClockTime): boolean =>
  !isInternationalProduct(productDetailsMain) &&
  isSameDayDeliveryLinkShow(
    'Calendar',
    FeatureControl.sameDayLinkCutOffTime,
    calenderList[0],
    DD_MM_YYYY_FORMAT,
    now,
  );

/** Leads to gifts that arrive today or, where few gifts reach the place, to those that do. */
const OtherGifts = ({ onSameDayClick }: { onSameDayClick: (productCategoryId: string) => void }) => {
  const hasFewGifts = useAppSelector(({ pdp }) => Boolean(pdp.blockedDates.displayCatalogContent));
  // The conversion stands outside the selector, which thus returns the stored value itself. A
  // selector that built a new object on each run would cause needless renders.
  const content = asRecord(useAppSelector(({ pdp }) => pdp.blockedDates.content));
  const now = useIndianMinute();
  // Either reason is enough. Where both hold, the text below is the one about few gifts, because
  // `hasFewGifts` alone picks the banner.
  const isShown = useAppSelector(({ pdp }) => isLate(pdp, now)) || hasFewGifts;
  if (!isShown) return null;

  // Both banners are reported with the same events; only the category that is passed on differs.
  const open = (productCategoryId: string) => {
    FirebaseAnalyticsTracker.updateEvent(
      FirebaseConstant.Event_Select_Content,
      SAME_DAY_DELIVERY,
      String.same_day_delivery,
      FirebaseConstant.Event_SameDay_From_Calender,
    );
    AdobeAnalyticsTracker.userClicks(`calendar:NeedItToday:${String.same_day_delivery}`);
    onSameDayClick(productCategoryId);
  };
  // The texts for few gifts come with the blocked days and are loosely typed, hence `asText` on
  // each. The other banner takes its message from the feature settings and leads to a fixed
  // category.
  const banner = hasFewGifts
    ? {
        description: asText(content.message),
        linkName: asText(content.linkText),
        productCategoryId: asText(content.link),
        contentData: content as BannerLook,
      }
    : { description: FeatureControl.sameDayLinkMsg, productCategoryId: SAME_DAY_DELIVERY };
  return (
    <View style={styles.banner}>
      <SameDayDelivery {...banner} onSameDayClick={open} />
    </View>
  );
};

interface GiftCalendarProps {
  /**
   * Only this one method is needed, so a caller can pass a small object instead of a whole host.
   */
  host: Pick<DeliveryHost, 'chooseDay'>;
  /** Leads to the gifts of a category that arrive sooner. */
  onSameDayClick: (productCategoryId: string) => void;
  close: () => void;
}

/** The days of the gift on the product page, in its sheet. */
export const GiftCalendar = ({ host, onSameDayClick, close }: GiftCalendarProps) => {
  const dispatch = useAppDispatch();
  const gift = useAppSelector(({ pdp }) => pdp.productDetails);
  const pinCode = useAppSelector(({ pdp }) => pdp.pinCode);
  const calenderList = useAppSelector(({ pdp }) => pdp.calenderList);
  const enabledDates = useFreeDays();
  // An empty list counts as known, since `[]` is truthy: a gift without blocked days is not asked
  // about again. Only a missing list leads to the request below.
  const areBlockedKnown = useAppSelector(({ pdp }) => Boolean(pdp.blockedDates.deliveryBlockDates));
  const surgePriceDetails = useAppSelector(({ pdp }) => pdp.surgePriceDetails);
  // A day that was asked for goes before the selected one; an empty value falls through to the
  // latter.
  const selectedDate = useAppSelector(({ pdp }) => pdp.dayAskedFor || pdp.selectedDeliveryDate);
  const isCourier = useAppSelector(({ pdp }) => isCourierProduct(pdp.productDetailsMain));

  // As an effect event this reads the current gift, pin code and blocked days without making them
  // dependencies. If the effect depended on them, the arrival of the blocked days would report the
  // screen a second time.
  const open = useEffectEvent(() => {
    AnalyticsTracker.setUserScreen(FirebaseConstant.Screen_Calendar_Page);
    // They came with the days, unless that failed.
    if (!areBlockedKnown && !isInternationalProduct(gift))
      dispatch(PdpAction.getBlockedDates({ pinCode, productId: gift?.productId ?? '' }));
  });
  useEffect(() => open(), []);

  return (
    <CalendarSheet
      calenderList={calenderList}
      enabledDates={enabledDates}
      selectedDate={selectedDate}
      surgePriceDetails={surgePriceDetails}
      gift={gift}
      note={
        isCourier && (
          <ErrorMsgStrip
            type="info"
            msg="Gift may be delivered prior or after the chosen date."
            style={styles.note}
          />
        )
      }
      onDateChange={(day) => {
        // The sheet is told to close before the host gets the day. The banner does it the other
        // way round: it leads away first and closes afterwards.
        close();
        host.chooseDay(day);
      }}
    >
      <OtherGifts
        onSameDayClick={(productCategoryId) => {
          onSameDayClick(productCategoryId);
          close();
        }}
      />
    </CalendarSheet>
  );
};

const styles = StyleSheet.create({
  note: { marginTop: 12, marginHorizontal: 16 },
  banner: { paddingTop: 8, paddingHorizontal: 16 },
});
