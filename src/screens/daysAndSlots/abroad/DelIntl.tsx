import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { DeliverySlotIntl } from './DeliverySlotIntl';

const silent = { slotChosen: () => undefined, noteNextDate: () => undefined, eventFacts: () => ({}) };

/** The sheet as a page of its own, for the gift of the product page that lies beneath. */
export const DelIntl = () => {
  const { navigation } = useScreen<'DelIntl'>();
  const close = () => navigation.goBack();
  return (
    <View style={styles.page}>
      <Header leftIcon="back" headerTitle={String.Select_Date_Time} onPressBack={close} />
      <DeliverySlotIntl host={silent} close={close} />
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Color.WHITE } });
