import { useRoute } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import { asRecord } from '@/base/records';
import { AppUpdate } from '@/components/AppUpdate';
import { useScreenModel } from '../screenModel';
import { BottomHeader } from './BottomHeader';
import { DeliveryUrgencyToast } from './DeliveryUrgencyToast';
import { HomeBottomButton } from './HomeBottomButton';
import { HomeProvider } from './homeContext';
import { HomeModel } from './homeModel';
import { OfferFooterNotification } from './OfferFooterNotification';
import { TopHeader } from './TopHeader';
import { HomePageBanners } from './widgets/HomePageBanners';

/** (Under way.) How the pieces are put together: each takes what it needs from useHome() and useHomeState(). */
export const HomeScreen = () => {
  const params = asRecord(useRoute().params);
  const home = useScreenModel(() => new HomeModel(params));
  return (
    <HomeProvider value={home}>
      <View>
        <TopHeader />
        <ScrollView>
          <BottomHeader />
          <HomePageBanners />
        </ScrollView>
        <HomeBottomButton />
        <OfferFooterNotification />
        <DeliveryUrgencyToast />
      </View>
    </HomeProvider>
  );
};
