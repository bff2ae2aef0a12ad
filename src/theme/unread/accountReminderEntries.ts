/*
 * Lays out the reminder list, the reminder form and the thank-you page's extras, mixing fixed
 * sizes with ones scaled once at load. Several list texts are positioned absolutely: they take up
 * no room and lie over their neighbours, so their margins alone place them. `plusIcon` and
 * `AddReminderText` share the top margin `scaled(22)` and should move together. The icon ends at
 * 12 + 20 = 32 from the side, and the text's padding of `scaled(40)` starts it beyond that. The
 * '55%' in `monthlyYearText` is measured against the parent's width, although it is a top margin.
 */
import { StyleSheet } from 'react-native';
import { Color } from '../color';
import { centred, outline, row, rowApart, square } from '../layout';
import { scaled } from '../scaling';
import { topCorners } from '../shapes';

/**
 * One object shared by `useReminderImage`, `CalenderEditImage` and `documenLikeImage`, so a change
 * here reaches all three. To alter a single icon, spread this into its entry and override the
 * property there. The sheet reads it while the module loads, so it must stay above the sheet. The
 * icon scales but its gap does not: at a window width of 350 it takes 20 + 8 = 28 across, at 420
 * it takes 22 + 8 = 30. The form's fields are `scaled(40)` high, so the icon keeps to half their
 * height at either width.
 */
const fieldIcon = { ...square(scaled(20)), marginRight: 8 };

/** Reminders of occasions, their form, and what the thank-you page offers beside the order. */
export const accountReminderEntries = StyleSheet.create({
  // Reminder list
  textStyleAlign: { textAlign: 'center' },
  marginLeftText: { marginLeft: 12 },
  Details: {
    marginHorizontal: 16,
    marginTop: 16,
    padding: 12,
    borderRadius: 4,
    backgroundColor: Color.WHITE,
  },
  addReminderView: {
    ...outline(Color.BLUE_GRADIENT_3),
    alignSelf: 'center',
    width: '90%',
    marginVertical: 16,
    padding: 16,
    borderRadius: 18,
    backgroundColor: Color.BLUE_BG,
  },
  handleDateText: { position: 'absolute', alignSelf: 'center', marginTop: 15, fontSize: 30 },
  occasionText: {
    ...outline(Color.GREY_3),
    width: scaled(90),
    marginTop: 8,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 20,
    textAlign: 'center',
  },
  scheduleGiftsView: {
    ...outline(Color.PRIMARY_GREEN),
    ...centred,
    height: scaled(40),
    paddingHorizontal: 16,
    borderRadius: 5,
    backgroundColor: Color.WHITE,
  },
  plusIcon: {
    ...square(20),
    position: 'absolute',
    marginTop: scaled(22),
    marginLeft: 12,
    borderRadius: 6,
    overflow: 'hidden',
    color: Color.PRIMARY_GREEN,
    textAlign: 'center',
    backgroundColor: Color.WHITE,
  },
  nameOccasionDateView: { flex: 1, marginLeft: 12 },
  DetailsReminders: {
    ...outline(Color.GREY_3),
    flexDirection: 'row',
    borderRadius: 8,
    backgroundColor: Color.GREY_ACCORDION_BG,
  },
  monthlyYearText: { position: 'absolute', alignSelf: 'center', marginTop: '55%' },
  AddReminderText: { position: 'absolute', marginTop: scaled(22), paddingHorizontal: scaled(40) },
  ReminderWeekPriorText: { marginHorizontal: 16, marginTop: 8, textAlign: 'center' },
  SaveOccasionText: { marginHorizontal: 16, marginTop: 16, textAlign: 'center' },
  DateBgImage: { ...square(scaled(90)), borderRadius: 5 },
  addRemainderView: { flexDirection: 'row', padding: 0 },
  addRemainderBg: { width: '100%', height: scaled(60), borderRadius: 8 },

  // Reminder form
  editReminderMainView: { flexGrow: 1 },
  editReminderView: { marginTop: scaled(180), paddingHorizontal: 16 },
  nameView: { height: scaled(40), paddingHorizontal: 12, borderRadius: 8 },
  receiverNameText: { flex: 1, paddingVertical: 0 },
  occasionView: {
    width: '45%',
    height: scaled(40),
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: Color.WHITE,
  },
  occasionStyle: rowApart,
  calenderView: {
    height: scaled(40),
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: Color.WHITE,
  },
  saveButtonView: { marginTop: 16 },
  buttonSave: {
    height: scaled(40),
    minHeight: scaled(40),
    borderRadius: 8,
    backgroundColor: Color.VLR_GREEN_NEW,
  },
  ReminderBgImage: {
    justifyContent: 'flex-end',
    width: '100%',
    height: scaled(460),
    marginTop: scaled(10),
    paddingBottom: 40,
  },
  useReminderImage: fieldIcon,
  CalenderEditImage: fieldIcon,
  documenLikeImage: fieldIcon,
  errorViewStyle: { flex: 1, textAlign: 'right' },

  // Thank-you page
  occasionConfiguredText: { marginTop: 8, textAlign: 'center' },
  occasionTextView: { alignItems: 'center', padding: 16 },
  couponView: { ...topCorners(16), padding: 16, backgroundColor: Color.WHITE },
  perfextView: { ...row, padding: 8, borderRadius: 4, backgroundColor: Color.LIGHT_GREEN_2 },
  perfectImage: { ...square(scaled(18)), marginRight: 8 },
  codeView: {
    ...outline(Color.GREEN_OFFER),
    ...rowApart,
    minHeight: 48,
    marginVertical: 16,
    paddingHorizontal: 12,
    borderStyle: 'dashed',
    borderRadius: 8,
    backgroundColor: Color.LIGHT_GREEN_2,
  },
  copyIcon: { ...square(scaled(14)), marginRight: 6 },
  bottomButton: { ...centred, minHeight: 48, borderRadius: scaled(8), backgroundColor: Color.PRIMARY_GREEN },
  textStyleForOccasion: { textAlign: 'center' },
});
