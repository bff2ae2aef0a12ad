/*
 * Connects the delivery sheet for a gift abroad with the product page's part of the store. On
 * mount it builds one SlotSteps, which leads through method, day and slot, and asks for the
 * methods if the store has none. SlotStepsView draws the steps. The final choice goes back into
 * the store before the host is told and the sheet closes.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { methodsAbroad } from '@/store/pdp/chooseDayAbroad';
import { PdpAction } from '@/store/pdp/pdpAction';
import store, { useAppSelector } from '@/store/store';
import type { DeliveryHost } from '../deliveryHost';
import { productReports } from './productReports';
import { SlotStepsView } from './SlotStepsView';
import { SlotSteps } from './slotSteps';

interface DeliverySlotIntlProps {
  host: Pick<DeliveryHost, 'slotChosen' | 'noteNextDate' | 'eventFacts'>;
  close: () => void;
}

/** The store keeps what is chosen here. */
const stepsOfPage = ({ host, close }: DeliverySlotIntlProps): SlotSteps => {
  const { pdp } = store.getState();
  // Reads the store at each call, since the position may have changed between building the steps
  // and finding that a method has no days. Without methods in the store it is -1.
  const presentPosition = () => methodsAbroad(store.getState().pdp)?.selectedPosition ?? -1;
  return new SlotSteps({
    productId: pdp.productDetails?.productId ?? '',
    city: pdp.pinCode,
    position: presentPosition(),
    reports: productReports(host),
    // Clears day and list but keeps the method's position, so no day chosen earlier stays behind.
    onUnavailable: () => {
      const noDay = { selectedPosition: presentPosition(), selectedDeliveryDate: '', calenderList: [] };
      store.dispatch(PdpAction.setShippingCalenderAndSelectedDeliveryDate(noDay));
    },
    // `slotChosen` gets no arguments, so the choice must be in the store before it is called.
    // Closing comes last.
    onChosen: ({ position, day, days }, slotIndex) => {
      const choice = { selectedPosition: position, slotIndex, selectedDeliveryDate: day, calenderList: days };
      store.dispatch(PdpAction.setShippingCalenderAndSelectedDeliveryDate(choice));
      host.slotChosen();
      close();
    },
  });
};

/** The sheet in which method, day and slot of the gift on the product page are chosen when it goes abroad. */
export const DeliverySlotIntl = (props: DeliverySlotIntlProps) => {
  // The initialiser runs on mount only: renders in between do not throw the user back to the first
  // step, and gift, city and callbacks stay those of the first render.
  const [steps] = useState(() => stepsOfPage(props));
  const methods = useAppSelector(({ pdp }) => methodsAbroad(pdp)?.shippingDetails);
  // Counts only while there are no methods, so a failed reload does not hide a list that can still
  // be used.
  const hasFailed = useAppSelector(({ pdp }) => Boolean(pdp.failedLoads.dates));
  const surgePriceDetails = useAppSelector(({ pdp }) => pdp.surgePriceDetails);

  const load = () => {
    const { productDetails, pinCode: city } = store.getState().pdp;
    store.dispatch(PdpAction.getShippingDetailsForIntl({ productId: productDetails?.productId ?? '', city }));
  };
  // An empty list is asked for again like a missing one.
  const loadOnce = useEffectEvent(() => {
    if (!methods?.length) load();
  });
  useEffect(() => loadOnce(), []);

  return (
    <SlotStepsView
      steps={steps}
      methods={methods}
      hasFailed={hasFailed && !methods?.length}
      onRetry={load}
      surgePriceDetails={surgePriceDetails}
    />
  );
};
