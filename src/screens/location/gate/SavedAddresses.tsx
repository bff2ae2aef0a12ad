/*
 * Shows the saved addresses that lie in India and passes a tapped one to the gate, which takes it
 * as the place. The addresses come from the store; whether they are wanted is decided by the
 * gate's state.
 */
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { AppConstant } from '@/config/constants';
import { useAppSelector } from '@/store/store';
import { AddressList } from './AddressList';
import { inIndia } from './addressesInIndia';
import { useGate, useGateState } from './gateContext';
import { offersAddresses } from './gateState';

const { INDIA_CATALOG } = AppConstant;

/** Those in India, while the gate asks for a place there and no pincode is being typed. */
export const SavedAddresses = ({ room }: { room?: number }) => {
  const gate = useGate();
  const isWanted = useGateState((state) => state.showAddress && offersAddresses(gate.asking, state));
  const { addressList: addresses, error: hasFailed } = useAppSelector(({ addressReducer }) => addressReducer);
  const chosenId = useAppSelector(({ pdp }) => pdp.locationDetailsList?.get(INDIA_CATALOG)?.contactMechId);
  const offered = inIndia(addresses);
  if (!isWanted) return null;
  // A failed load is told only when there is no row to show. Once some addresses are known, they
  // stay and the failure is passed over.
  if (!offered.length)
    return hasFailed && <LoadFailed part="Your saved addresses" onRetry={gate.loadAddresses} />;
  return (
    <AddressList
      data={offered}
      onAddressSelect={gate.onAddressSelect}
      chosenId={chosenId}
      loadMoreAddress={gate.loadMoreAddress}
      room={room}
    />
  );
};
