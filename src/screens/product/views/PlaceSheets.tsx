import { PageSheet } from '@/components/sheets/PageSheet';
import { String } from '@/config/texts';
import { DeliverySlotIntl } from '../../delivery/abroad/DeliverySlotIntl';
import { usePdp } from '../pdpContext';

/** The sheets about place, day and slot. */
export const PlaceSheets = () => {
  const { sheets, days } = usePdp();
  return (
    <PageSheet sheets={sheets} name="shippingAbroad" label={String.Select_Date_Time}>
      {() => <DeliverySlotIntl host={days} close={() => sheets.close('shippingAbroad')} />}
    </PageSheet>
  );
};
