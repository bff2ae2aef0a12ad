/*
 * Puts the choice of day, method and slot above an optional banner that leads to other gifts. The
 * page model's `days` answers both: it is the host of the choice and takes the press on the
 * banner. Store, feature settings and the clock together decide whether the banner shows.
 */
import { StyleSheet, View } from 'react-native';
import { useIndianMinute } from '@/base/clock';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { useAppSelector } from '@/store/store';
import { DeliverOn } from '../../daysAndSlots/DeliverOn';
import { SameDayDelivery } from '../../daysAndSlots/SameDayDelivery';
import { usePdp, usePdpState } from '../pdpContext';
import { fewGiftsBanner, showSameDayView } from '../sameDay';

/** Leads on from a gift that arrives late, or from a place that few gifts reach. */
const OtherGifts = () => {
  const { days } = usePdp();
  const hasFewGifts = useAppSelector(({ pdp }) => Boolean(pdp.blockedDates.displayCatalogContent));
  const content = useAppSelector(({ pdp }) => pdp.blockedDates.content);
  const cutOff = useFeature((features) => features.sameDayLinkCutOffTime);
  const now = useIndianMinute();
  // `now` is part of the question, so the answer can change with the clock while the store stays
  // the same.
  const isLate = useAppSelector(({ pdp }) => showSameDayView(pdp, cutOff, now));
  const sameDayCategory = useFeature((features) => features.sameDayLinkCategory);
  if (!hasFewGifts && !isLate) return null;
  // Few gifts for the place goes before lateness: when both hold, the banner speaks of the place,
  // and the same-day category is not used.
  const banner = hasFewGifts
    ? fewGiftsBanner(content)
    : {
        description: String.Same_Day_Delivery_Text,
        linkName: String.view_available_gifts_no_data,
        productCategoryId: sameDayCategory,
      };
  return (
    <View style={styles.banner}>
      <SameDayDelivery {...banner} onSameDayClick={days.onSameDayClick} />
    </View>
  );
};

/** Day, method and slot, and the way to gifts that arrive today. */
export const DeliveryBlock = () => {
  const { days } = usePdp();
  const isChoiceMissing = usePdpState((state) => state.dateTimeErrorIntl);
  const gift = useAppSelector(({ pdp }) => pdp.productDetailsMain);
  return (
    <>
      <DeliverOn host={days} gift={gift} isChoiceMissing={isChoiceMissing} />
      <OtherGifts />
    </>
  );
};

const styles = StyleSheet.create({ banner: { paddingTop: 16, paddingHorizontal: 16 } });
