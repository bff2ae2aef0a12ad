import type { ProductDetails } from '@/base/product';
import { useAppSelector } from '@/store/store';
import { isExpressProduct, isInternationalProduct } from '@/utils/productKinds';
import { CourierProduct } from './CourierProduct';
import { DateAndShipping } from './DateAndShipping';
import type { DeliveryHost } from './deliveryHost';
import { IntlDateTimeView } from './IntlDateTimeView';

interface DeliverOnProps {
  host: DeliveryHost;
  /** As loaded: its kind decides how day and slot are chosen. */
  gift?: ProductDetails;
  /** Points at a missing day or slot. */
  isChoiceMissing: boolean;
}

/** When and how the gift arrives. */
export const DeliverOn = ({ host, gift, isChoiceMissing }: DeliverOnProps) => {
  const hasDay = useAppSelector(({ pdp }) => Boolean(pdp.selectedDeliveryDate && pdp.pinCode));
  if (isExpressProduct(gift)) return <DateAndShipping host={host} />;
  if (isInternationalProduct(gift)) return <IntlDateTimeView host={host} isChoiceMissing={isChoiceMissing} />;
  return hasDay && <CourierProduct host={host} />;
};
