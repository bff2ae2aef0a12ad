/*
 * Draws the page on which a gift from the cart or the checkout gets another day, method and slot.
 * The model holds the state, and the view only reads it and passes taps back. First the free days
 * must arrive; then a day is selected, the slots for it are shown below, and a tapped slot brings
 * up the button that saves. The row of days and the calendar sheet both end in
 * `calendar.chooseDay`, so a day is handled alike wherever it was tapped.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { Amount } from '@/base/product';
import type { CalendarProduct } from '@/base/routes/listsAndDates';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { Picture } from '@/components/gifts/Picture';
import { Header } from '@/components/header/Header';
import { PageSheet } from '@/components/sheets/PageSheet';
import { useScreen } from '@/components/useScreen';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { aboveBottomBar, row, square } from '@/theme/layout';
import { lifted } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import { getMultiOrderDateRange } from '@/utils/deliveryDays';
import { getCurrencyIndianFormatted, priceText } from '@/utils/prices';
import { useModelState, useScreenModel } from '../../screenModel';
import { DaDateSelection } from '../DaDateSelection';
import { DaDeliveryDateAndTimeSlot } from '../DaDeliveryDateAndTimeSlot';
import { CalendarSheet } from './CalendarSheet';
import { DaCalenderModel } from './calendarModel';

/**
 * `productPrice` is optional here, unlike in the gift itself, so that an unknown price can be left
 * out instead of showing an old one.
 */
interface ProductProps extends Omit<CalendarProduct, 'productPrice'> {
  /** Of one piece; missing when nobody knows it. */
  productPrice?: Amount;
}

/**
 * The price is that of one piece with the quantity beside it, not multiplied: 899 and 2 read as
 * 899 X 2. The check is against undefined, so a price of 0 is still shown.
 */
const Product = ({ productName, productImage = '', productPrice, quantity }: ProductProps) => (
  <View style={styles.product}>
    <Picture uri={productImage} style={styles.picture} />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={textStyle.mPrimaryBlackMedium}>
        {productName}
      </Text>
      {productPrice !== undefined && (
        <Text style={textStyle.mPrimaryBlackBold}>
          {priceText(getCurrencyIndianFormatted(productPrice), ' ')}
          <Text style={textStyle.mGrey5}>{` X ${quantity}`}</Text>
        </Text>
      )}
    </View>
  </View>
);

/** Chooses day, method and slot anew for one gift of cart or checkout. */
export const DaCalenderView = () => {
  const { navigation, params } = useScreen<'DaCalenderView'>();
  const calendar = useScreenModel(() => new DaCalenderModel(params, navigation));
  // Undefined means that the days are still loading, and the loader shows. Once the list is there,
  // an empty `selectedDate` means that no day is free.
  const enabledDates = useModelState(calendar, (state) => state.enabledDates);
  const selectedDate = useModelState(calendar, (state) => state.selectedDate);
  // Until the model has a price for the day, the one the gift came with is shown. `hasNoPrice`
  // overrules both and offers a retry.
  const price = useModelState(calendar, (state) => state.price);
  const hasNoPrice = useModelState(calendar, (state) => state.hasNoPrice);
  // The sheet gets this list and the enabled days: a day that is only in this one, such as a
  // blocked 18 May, appears in the month but cannot be chosen.
  const calenderList = useModelState(calendar, (state) => state.calenderList);
  // The save button exists only while there is a slot, so `calendar.save` cannot be pressed
  // without one.
  const hasSlot = useModelState(calendar, (state) => state.timeSlotdata !== undefined);
  const { productDetails: gift } = params.data;
  // A gift on several days marks its whole range in the row, though `selectedDate` holds just the
  // first of them.
  const isSeveral = Boolean(gift.isMultiOrderProduct);

  return (
    <View style={styles.page}>
      <Header leftIcon="back" headerTitle="Delivery Date & Time" onPressBack={calendar.back} />
      <ScrollView contentContainerStyle={styles.body}>
        <Product {...gift} productPrice={hasNoPrice ? undefined : (price ?? gift.productPrice)} />
        {hasNoPrice && <LoadFailed part="The price of this day" onRetry={calendar.loadPrice} />}
        {!enabledDates && <LoaderCenter />}
        {enabledDates && selectedDate === '' && (
          <Text role="alert" style={[textStyle.mGrey5, styles.none]}>
            No day is free for this gift at the moment.
          </Text>
        )}
        {selectedDate !== '' && (
          <>
            <DaDateSelection
              calenderList={enabledDates}
              pickedDate={isSeveral ? getMultiOrderDateRange(gift, selectedDate) : selectedDate}
              isMultiOrderProduct={isSeveral}
              onDateChange={calendar.chooseDay}
              showCalender={calendar.openCalendar}
            />
            <DaDeliveryDateAndTimeSlot
              item={params.data}
              selectedDate={selectedDate}
              getTimeSlotData={calendar.takeSlot}
              getShippingMethodName={calendar.reports.methodsShown}
            />
          </>
        )}
      </ScrollView>
      {hasSlot && (
        <View style={styles.foot}>
          <ButtonVLR look="main" title={String.Save_and_Continue} onPress={calendar.save} />
        </View>
      )}
      <PageSheet sheets={calendar.sheets} name="calendar" label={String.Select_a_Date}>
        {() => (
          <CalendarSheet
            calenderList={calenderList}
            enabledDates={enabledDates ?? []}
            selectedDate={selectedDate}
            gift={gift}
            onDateChange={calendar.chooseDay}
          />
        )}
      </PageSheet>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  body: { flexGrow: 1, padding: 16 },
  product: {
    ...row,
    columnGap: 12,
    marginBottom: 20,
    padding: 8,
    borderRadius: 8,
    backgroundColor: Color.VLR_LIGHT_GREEN,
  },
  picture: { ...square(64), borderRadius: 8 },
  texts: { flex: 1, rowGap: 6 },
  none: { paddingVertical: 48, textAlign: 'center' },
  foot: { ...lifted(8), ...aboveBottomBar, padding: 16, backgroundColor: Color.WHITE },
});
