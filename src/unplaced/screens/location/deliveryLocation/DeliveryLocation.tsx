import { View } from 'react-native';
import { useScreen } from '@/components/useScreen';
import { useScreenModel } from '@/screens/screenModel';
import { DeliveryLocationModel, type DeliveryLocationProps } from './deliveryLocationModel';

/** The product page's older sheet for the place of delivery. It draws nothing any more; its model still works. */
export const DeliveryLocation = (page: DeliveryLocationProps) => {
  const { navigation } = useScreen<'Pdp'>();
  useScreenModel(() => new DeliveryLocationModel(page, navigation));
  return <View />;
};
