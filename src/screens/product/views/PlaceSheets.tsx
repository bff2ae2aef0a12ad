/*
 * Mounts the sheets that ask for the place, settle a repeated gift and choose day and slot. They
 * open by name through `sheets`, while the choices made in them go to `place` and `days` of the
 * page context. `days` is the `host` of both the calendar and the slots abroad, so these two work
 * on the same object.
 */
import { ActionConfirmationPopUp } from '@/components/sheets/ActionConfirmationPopUp';
import { PageSheet } from '@/components/sheets/PageSheet';
import { String } from '@/config/texts';
import { DeliverySlotIntl } from '../../daysAndSlots/abroad/DeliverySlotIntl';
import { GiftCalendar } from '../../daysAndSlots/calendar/GiftCalendar';
import { usePdp } from '../pdpContext';
import { PdpGateMandatoryPopUp } from './PdpGateMandatoryPopUp';

/** The sheets about place, day and slot. */
export const PlaceSheets = () => {
  const { days, place, sheets } = usePdp();
  // The 'sameGift' sheet gets its pincode and its `remove` function from whoever opens it. "Keep
  // Both" just closes it, which leaves the cart as it is.
  return (
    <>
      <PageSheet sheets={sheets} name="placeFirst" label={String.gift_receivers_location}>
        {() => <PdpGateMandatoryPopUp onPress={place.onPressDeliveryLocation} />}
      </PageSheet>
      <PageSheet sheets={sheets} name="sameGift" label="The same gift">
        {({ pincode, remove }) => (
          <ActionConfirmationPopUp
            header={`The same gift for ${pincode} is still in your cart.`}
            cancelButtonText="Keep Both"
            onPressCancel={() => sheets.close('sameGift')}
            okayButtonText="Remove"
            onPressOK={remove}
          />
        )}
      </PageSheet>
      <PageSheet sheets={sheets} name="calendar" label={String.Select_a_Date}>
        {() => (
          <GiftCalendar
            host={days}
            onSameDayClick={days.onSameDayClick}
            close={() => sheets.close('calendar')}
          />
        )}
      </PageSheet>
      <PageSheet
        sheets={sheets}
        name="shippingAbroad"
        label={String.Select_Date_Time}
        onClosed={days.shippingAbroadClosed}
      >
        {() => <DeliverySlotIntl host={days} close={() => sheets.close('shippingAbroad')} />}
      </PageSheet>
    </>
  );
};
