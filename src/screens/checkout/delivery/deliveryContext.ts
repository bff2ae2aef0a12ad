/*
 * Gives the components of the delivery page their model and the parts of its state that they
 * select, all through one context. `useDeliveryCredit` joins that state with the wallet in the
 * app's store.
 */
import { useAppSelector } from '@/store/store';
import { type CreditSplit, calculateVLRcash } from '../../cart/costs/amounts';
import { createModelContext, usePageModel, usePageState } from '../../modelContext';
import type { DeliveryDetailsModel } from './deliveryDetailsModel';
import type { DeliveryState } from './deliveryState';

const Delivery = createModelContext<DeliveryDetailsModel>();
export const DeliveryProvider = Delivery.Provider;
export const useDelivery = () => usePageModel(Delivery);
export const useDeliveryState = <Value>(select: (state: DeliveryState) => Value) =>
  usePageState(Delivery, select);

/** What is to be paid, and how much of it store credit pays. */
export const useDeliveryCredit = (): CreditSplit => {
  const total = useDeliveryState(({ cart }) => cart?.cartAmountDetails.orderGrandTotal);
  // Selected one by one, so the split follows whichever of the three changes; before the cart
  // arrives the total is `undefined`.
  const isOn = useDeliveryState(({ VLRCashView }) => VLRCashView);
  const wallet = useAppSelector(({ wallets }) => wallets.walletData);
  return calculateVLRcash(total, isOn, wallet);
};
