import { useEffect, useEffectEvent, useState } from 'react';
import { asRecord } from '@/base/records';
import { isSuccess } from '@/base/serverResponse';
import { type IntlChoice, type ShippingMethodDetail, shippingAmount } from '@/base/shipping';
import { getShippingDetailsForIntl } from '@/network/forms/deliveryDates';
import * as operations from '@/network/operations/product';
import { parseInternationalShipping } from '@/utils/abroadShipping';
import { methodsOn } from '@/utils/offerOnDay';
import { listMethods } from '@/utils/shippingMethods';
import { type ItemForEvents, itemReports } from './itemReports';
import { SlotStepsView } from './SlotStepsView';
import { SlotSteps } from './slotSteps';

/** A gift of cart or checkout that goes abroad. */
interface ItemAbroad {
  productId: string;
  /** The key of the city. */
  pinCode: string;
  countryGeoId?: string;
  productPrimaryCategoryId: string;
  /** Its present method is marked. */
  shippingMethodId?: string;
}

interface ItemSlotIntlProps {
  item: ItemAbroad;
  about: ItemForEvents;
  /** Takes the choice over; of a method with one slot `slotIndex` is missing. Called before the sheet closes. */
  returnData: (choice: IntlChoice, category: string, slotIndex?: number) => void;
  close: () => void;
}

const stepsOfItem = ({ item, about, returnData, close }: ItemSlotIntlProps) => {
  const reports = itemReports(about);
  const steps = new SlotSteps({
    productId: item.productId,
    city: item.pinCode,
    reports,
    onChosen: async ({ method, day }, slotIndex) => {
      const methods = listMethods((await methodsOn(day, item))?.data);
      const price = methods.find(({ id }) => id === method.shippingMethodId)?.price ?? '';
      const intlShipping = {
        ...method,
        price: Number(price) ? price : shippingAmount(method.price),
        timeSlotsList: method.timeSlotsList ?? [],
      };
      returnData({ selectedDate: day, intlShipping }, item.productPrimaryCategoryId, slotIndex);
      close();
    },
  });
  return { steps, reports };
};

/**
 * The same sheet for a gift that is in the cart already. It loads for itself and hands the choice back: a product page
 * may lie beneath, with another gift and its own choice in the store.
 */
export const ItemSlotIntl = (props: ItemSlotIntlProps) => {
  const { item } = props;
  const [{ steps, reports }] = useState(() => stepsOfItem(props));
  const [methods, setMethods] = useState<ShippingMethodDetail[]>();
  const [hasFailed, setFailed] = useState(false);

  const load = async () => {
    setFailed(false);
    const reply = await operations.getShippingDetailsForIntl(
      getShippingDetailsForIntl(item.productId, item.pinCode),
    );
    if (!isSuccess(asRecord(reply))) {
      setFailed(true);
      return;
    }
    const { shippingDetails } = parseInternationalShipping(reply.data);
    setMethods(shippingDetails);
    reports.methodsShown(shippingDetails);
  };
  const loadOnce = useEffectEvent(() => void load());
  useEffect(() => loadOnce(), []);

  return (
    <SlotStepsView
      steps={steps}
      methods={methods}
      hasFailed={hasFailed}
      onRetry={load}
      chosenId={item.shippingMethodId ?? ''}
    />
  );
};
