import { StyleSheet } from 'react-native';
import { Color } from './color';
import { centred, outline, row, square } from './layout';
import { scaled } from './scaling';
import { topCorners } from './shapes';
import { unreadPdpDeliveryEntries } from './unread/pdpDeliveryEntries';

/** When a gift arrives: date, shipping method and time slot, their sheet for other countries, the calendars. */
export const pdpDeliveryEntries = StyleSheet.create({
  ...unreadPdpDeliveryEntries,

  // Date, shipping method and time slot
  timeSlotBox: { ...centred, margin: 5, paddingHorizontal: 5, paddingVertical: 10, borderRadius: 4 },
  deliveryTimeSlot: { flexDirection: 'row', flexWrap: 'wrap' },
  DaTimeSlotContainer: { paddingTop: 18, borderWidth: 0, borderRadius: 16, backgroundColor: Color.WHITE },
  daTimeslotSubContainer: {
    ...outline(Color.GREY_2),
    flexDirection: 'row',
    marginTop: 12,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: Color.WHITE,
  },
  divider: { borderWidth: 0.5, borderColor: Color.GREY_2 },
  deliveryTypeView: { ...row, minHeight: 56, paddingEnd: 8 },
  activeIndicator: {
    width: 3,
    height: scaled(34),
    borderTopRightRadius: 3,
    borderBottomRightRadius: 3,
    backgroundColor: Color.VLR_GREEN_NEW,
  },
  DaTimeSlotContainerTitle: { marginBottom: 4 },

  // Offer for special dates
  specialDateView: {
    ...row,
    ...outline(Color.ALERT_BLUE),
    justifyContent: 'center',
    padding: scaled(12),
    borderLeftWidth: 4,
    borderRadius: 8,
    backgroundColor: Color.LIGHTEST_BLUE,
  },
  specialDateMainView: { marginTop: 12 },
  specialDateIcon: square(scaled(24)),
  specialDates: { flex: 1, marginStart: scaled(7) },

  // Errors and the collapsed summary
  infoContainer: { flex: 1, marginStart: 10 },

  // Shipping methods for other countries
  intlSlotCell: {
    ...row,
    ...outline(Color.GREY_2),
    marginBottom: 12,
    padding: scaled(16),
    borderRadius: scaled(12),
    backgroundColor: Color.WHITE,
  },
  intlDeliverySlot: { paddingHorizontal: 16, paddingTop: 16 },
  intlDelText: { flex: 1, marginStart: 12 },
  intlPrice: { marginStart: 12 },
  shipPopUpStyle: { ...topCorners(scaled(16)), backgroundColor: Color.WHITE },

  // Calendars
  sameDayDelivery: {
    ...row,
    ...outline('rgba(217, 221, 177, 0.20)'),
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderRadius: 30,
  },
  sameDayDeliveryIcon: { ...square(scaled(34)), marginEnd: scaled(12) },
});
