/*
 * Mounts two sheets over the delivery page: the slot picker for gifts abroad and the list of gifts
 * whose slot has moved. The sheets object of the delivery context opens and closes them by name.
 * What the first was opened with becomes the props of SlotAbroad, and a choice made there goes
 * back to dates together with that same gift.
 */
import { PageSheet } from '@/components/sheets/PageSheet';
import { String } from '@/config/texts';
import { ItemSlotIntl } from '../../../daysAndSlots/abroad/ItemSlotIntl';
import { useDelivery } from '../deliveryContext';
import type { DatedGift } from './dateChange';
import { MovedSlots } from './MovedSlots';

/**
 * The first product stands for the whole delivery. Missing ids become empty strings, so a group
 * without products still renders the picker.
 */
const SlotAbroad = (item: DatedGift) => {
  const { dates, sheets } = useDelivery();
  const { products, addressInfo, deliveryDetails } = item.group;
  return (
    <ItemSlotIntl
      item={{
        productId: products[0]?.productId ?? '',
        pinCode: addressInfo.pinCode ?? '',
        countryGeoId: addressInfo.countryGeoId,
        productPrimaryCategoryId: products[0]?.productPrimaryCategoryId ?? '',
        shippingMethodId: deliveryDetails.shippingMethodId,
      }}
      about={{ page: 'DDPage', item: item.group }}
      returnData={(choice, _category, slotIndex) => dates.takeFromAbroad(item, choice, slotIndex)}
      close={() => sheets.close('slotAbroad')}
    />
  );
};

/** The sheets in which the day of a gift is chosen or looked through. */
export const DateSheetViews = () => {
  const { sheets, dates } = useDelivery();
  return (
    <>
      <PageSheet
        sheets={sheets}
        name="slotAbroad"
        label={String.Select_Date_Time}
        onClosed={dates.abroadClosed}
      >
        {(item) => <SlotAbroad {...item} />}
      </PageSheet>
      <PageSheet sheets={sheets} name="movedSlots" label="Time slot updated">
        {() => <MovedSlots />}
      </PageSheet>
    </>
  );
};
