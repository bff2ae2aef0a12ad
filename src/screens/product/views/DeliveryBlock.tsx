import { useAppSelector } from '@/store/store';
import { DeliverOn } from '../../delivery/DeliverOn';
import { usePdp, usePdpState } from '../pdpContext';

/** Day, method and slot, and the way to gifts that arrive today. */
export const DeliveryBlock = () => {
  const { days } = usePdp();
  const isChoiceMissing = usePdpState((state) => state.dateTimeErrorIntl);
  const gift = useAppSelector(({ pdp }) => pdp.productDetailsMain);
  return <DeliverOn host={days} gift={gift} isChoiceMissing={isChoiceMissing} />;
};
