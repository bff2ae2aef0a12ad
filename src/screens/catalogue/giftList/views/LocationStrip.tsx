import { useFeature } from '@/config/useFeature';
import { DeliveryHeader } from '@/screens/home/header/DeliveryHeader';
import { useGiftList, useGiftListState } from '../giftListContext';
import { isAbroad } from '../places';
import { isOnPlatform } from '../platformRule';
import { useDeliveryPlace } from './useDeliveryPlace';

/** Where the gifts go; a tap leads to the choice of another place. Abroad only where the platform knows the cities. */
export const LocationStrip = () => {
  const { gate } = useGiftList();
  const hasGifts = useGiftListState((state) => state.showPinCodeSelection);
  const catalogId = useGiftListState((state) => state.catalogId);
  const isPlatformList = useGiftListState(isOnPlatform);
  const isGateAbroad = useFeature((features) => features.gateIntlEnable);
  const { text } = useDeliveryPlace();
  return (
    <DeliveryHeader
      showPinCodeSelection={hasGifts && (!isAbroad(catalogId) || (isGateAbroad && isPlatformList))}
      isPinCodeAvailable={text !== ''}
      deliveryPinCode={text}
      catalogId={catalogId}
      onSelectDeliveryHeader={gate.open}
    />
  );
};
