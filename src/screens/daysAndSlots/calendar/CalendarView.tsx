/*
 * Shows a page with one month, bounded by the start and end dates of the opener, and hands the
 * tapped day back. The dates in the params are read as `YYYY_MM_DD`, while the picker and the
 * opener's callback get the day as "DD-MM-YYYY". The model keeps the chosen day and the view draws
 * from it; one tap stores the day, returns it and leaves, with no button to confirm.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { readTime } from '@/base/clockTime';
import type { CalenderParams } from '@/base/routes/listsAndDates';
import { Header } from '@/components/header/Header';
import { type ScreenNavigation, useScreen } from '@/components/useScreen';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { aboveBottomBar, centred, row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { YYYY_MM_DD } from '@/utils/dateFormats';
import { ScreenModel, useModelState, useScreenModel } from '../../screenModel';
import { CalendarPicker } from './CalendarPicker';
import { writeDay } from './months';

class CalenderModel extends ScreenModel<{ selectedDate: string }> {
  constructor(
    private readonly params: CalenderParams,
    navigation: ScreenNavigation,
  ) {
    // The picker compares and marks days in its own notation, so the opener's date is converted
    // once, here.
    super({ selectedDate: writeDay(readTime(params.data.selectedDate, YYYY_MM_DD)) }, navigation);
  }

  protected override get analyticsScreen(): string {
    return FirebaseConstant.Screen_Calendar_Page;
  }

  /**
   * An arrow function keeps `this` when the view passes it on as a bare prop. The opener has the
   * day before the page goes.
   */
  chooseDay = (selectedDate: string): void => {
    this.set({ selectedDate });
    this.params.returnData(selectedDate);
    this.leave();
  };
}

/** Any day, for the form that opened the page. */
export const CalendarView = () => {
  const { navigation, params } = useScreen<'Calender'>();
  const calendar = useScreenModel(() => new CalenderModel(params, navigation));
  const selectedDate = useModelState(calendar, (state) => state.selectedDate);
  // Both dates become limits of the picker. No list of enabled days is passed, so every day
  // between them can be chosen.
  const { pageTitle, startDate, endDate } = params.data;
  return (
    <View style={styles.page}>
      <Header
        leftIcon="back"
        headerTitle={pageTitle || String.Select_Delivery_Date}
        onPressBack={calendar.back}
      />
      <View style={styles.month}>
        <CalendarPicker
          selectedDate={selectedDate}
          minDate={readTime(startDate, YYYY_MM_DD)}
          maxDate={readTime(endDate, YYYY_MM_DD)}
          onDateChange={calendar.chooseDay}
        />
      </View>
      <View style={styles.foot}>
        <Text aria-label="Delivery across India" style={textStyle.sPrimaryGreenDark}>
          {'D E L I V E R Y \nACROSS INDIA'}
        </Text>
        <Text style={[textStyle.xlBlackBold, styles.free]}>FREE</Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  month: { flex: 1, paddingTop: 12 },
  foot: {
    ...row,
    ...centred,
    ...aboveBottomBar,
    columnGap: 16,
    padding: 16,
    backgroundColor: Color.VLR_LIGHT_GREEN,
  },
  free: { fontSize: 32, color: Color.PRIMARY_GREEN },
});
