/*
 * Renders the page on which a shipping method and a time slot are picked for one day. The params
 * of the route and the navigation go into a SlotOfDayModel, and what is shown is read from its
 * `slots.store`. Taps, retries and the way back call methods of that model, so the component keeps
 * no state of its own.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { aboveBottomBar, centred } from '@/theme/layout';
import { useScreenModel } from '../../screenModel';
import { PdpTimeSlot } from '../PdpTimeSlot';
import { SlotOfDayModel } from './slotOfDayModel';

/** Method and slot for a day that the calendar beneath has chosen. */
export const DeliveryDateAndTimeSlot = () => {
  const { navigation, params } = useScreen<'DelDateAndTimeSlot'>();
  const day = useScreenModel(() => new SlotOfDayModel(params, navigation));
  // Spinner, failure notice and list each hang on a field of their own, so nothing here makes them
  // exclude one another. SUBMIT is drawn in all these states, also before there are methods, and
  // leaves it to `submit` what such a press does.
  const { isLoading, hasFailed, methods, selectedPosition, slotSelectedPosition } = useStore(day.slots.store);
  return (
    <View style={styles.page}>
      <Header leftIcon="back" headerTitle={String.Select_Shipping_Method} onPressBack={day.back} />
      <ScrollView contentContainerStyle={styles.body}>
        {isLoading && <LoaderCenter />}
        {hasFailed && <LoadFailed part="The time slots" onRetry={day.load} />}
        {methods && (
          <PdpTimeSlot
            currentShippingData={methods}
            selectedPosition={selectedPosition}
            slotSelectedPosition={slotSelectedPosition}
            onShippingDeliveryPress={day.chooseMethod}
            onTimeSlotPres={day.chooseSlot}
          />
        )}
      </ScrollView>
      <ButtonVLR title="SUBMIT" color={Color.WHITE} onPress={day.submit} style={styles.submit} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  body: { flexGrow: 1 },
  submit: { ...centred, ...aboveBottomBar, minHeight: 52, backgroundColor: Color.ORANGE },
});
