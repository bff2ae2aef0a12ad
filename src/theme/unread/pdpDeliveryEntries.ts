/*
 * Styles the delivery part of a product page: date, method and time slot boxes, their notices, and
 * the calendars with their footers. Helpers are spread first and each entry's own keys come after,
 * so the order inside an entry decides which value holds. Many side margins use marginStart and
 * marginEnd, which follow the writing direction instead of fixed left and right. The calendar
 * entries lean on scaled sizes more than the boxes above them, so the two groups need not grow
 * alike on another screen.
 */
import { StyleSheet } from 'react-native';
import { Color } from '../color';
import { aboveBottomBar, centred, outline, row, rowApart, square } from '../layout';
import { scaled } from '../scaling';
import { lifted, topCorners } from '../shapes';

/**
 * daAddressInfo and errorViewIntl share the same spacing and differ in colour alone, so a notice
 * can change its meaning without moving the layout. In saveDatesBTN the specific marginHorizontal
 * beats margin: the sides get scaled(16), top and bottom scaled(10). Reversed directions matter
 * for child order: calendarFooter puts its first child at the bottom, and freeDeliveryMsgStyle
 * puts its first child at the end of the row. Entries such as calendarHeader are a helper's result
 * as it stands; to add a key, spread the helper into a new object.
 */
export const unreadPdpDeliveryEntries = StyleSheet.create({
  // Date, shipping method and time slot
  deliveryBoxStyle: { ...outline(Color.GREY_3), borderRadius: 8, backgroundColor: Color.WHITE },
  deliveryLocationBoxStyle: { paddingHorizontal: 16, paddingVertical: 8 },
  shippingStyles: { paddingHorizontal: 16, paddingVertical: 12 },
  deliveryType: { ...rowApart, paddingVertical: 8 },
  deliveryTypeText: { flexShrink: 1 },
  deliveryContentStyle: { ...row, flexShrink: 1 },
  courierDate: { flexShrink: 1, marginStart: 8 },
  container: { ...row, ...outline(Color.GREY_2), width: '100%', padding: 10, borderRadius: 8 },
  changeButton: { alignSelf: 'center', marginEnd: 8 },
  daAddressInfo: { ...row, marginTop: 8, padding: 5, borderRadius: 4, backgroundColor: Color.BLUE_BG },
  daTimeSlotBox: { flex: 1, padding: 5 },
  timeSlot: { flex: 1 },
  deliveryLocationBoxStyle2: {
    ...rowApart,
    minHeight: 44,
    marginHorizontal: 12,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 10,
  },
  deliveryDateInputImage: square(scaled(16)),
  courierDeliveryBox: {
    ...rowApart,
    ...outline(Color.SIMILAR_DIVIDER_D5),
    height: 38,
    marginHorizontal: 16,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  imageIconStyle: { ...square(24), resizeMode: 'contain' },
  courierTimeSlotView: { ...outline(Color.GREY_2), marginHorizontal: 16, padding: 12, borderRadius: 8 },
  courierTimeSlotWithIon: { ...row, flexShrink: 1, gap: 8 },

  // Offer for special dates
  specialDateText2: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 4 },
  courierSpecialDateView: { marginTop: 12, marginHorizontal: 16 },

  // Errors and the collapsed summary
  errorViewIntl: { ...row, marginTop: 8, padding: 5, borderRadius: 4, backgroundColor: Color.WARNING_RED },
  errorContainerIntl: { paddingHorizontal: 16 },
  deliveryTimeSlotView: { paddingHorizontal: 16, paddingVertical: 8 },
  dateRow: { flexDirection: 'row', flexWrap: 'wrap' },

  // Shipping methods for other countries
  timeSlotViewIntl: { ...row, minHeight: 48, paddingHorizontal: 16 },
  timeSlotHeaderStyle: topCorners(scaled(20)),
  seprateLine: { height: 1, backgroundColor: Color.GREY_2 },

  // Calendars
  calendarPage: { ...aboveBottomBar, flex: 1, backgroundColor: Color.WHITE },
  calendarPageForIntl: { ...aboveBottomBar, flex: 1 },
  freeTextStyle: { marginStart: 8 },
  freeDeliveryMsgStyle: { flexDirection: 'row-reverse', alignItems: 'center', marginTop: 20 },
  calendarBackGround: { paddingBottom: 16, backgroundColor: Color.WHITE },
  calendarFooter: { flex: 1, flexDirection: 'column-reverse' },
  calendarFooterCourier: { padding: 10, backgroundColor: Color.LIGHT_GREY },
  calendarFooterCourierText2: { textAlign: 'center' },
  freeTextView: { ...row, justifyContent: 'center', padding: 16 },
  sameDayDeliveryView: { paddingTop: scaled(12), paddingHorizontal: scaled(14), borderRadius: scaled(30) },
  calendarHeader: topCorners(scaled(20)),
  saveDatesBTN: {
    ...lifted(2),
    ...centred,
    height: scaled(49),
    margin: scaled(10),
    marginHorizontal: scaled(16),
    borderRadius: scaled(8),
    backgroundColor: Color.VLR_GREEN_NEW,
  },
  multiorderCalendarView: { ...row, padding: scaled(16), backgroundColor: Color.BLUE_BG },
});
