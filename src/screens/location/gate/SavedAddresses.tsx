import { LoadFailed } from '@/components/waiting/LoadFailed';
import { useAppSelector } from '@/store/store';
import { AddressList } from './AddressList';
import { inIndia } from './addressesInIndia';
import { useGate, useGateState } from './gateContext';
import { isAbroad } from './gateState';

/** Those in India, while the gate asks for a place there and no pincode is being typed. */
export const SavedAddresses = ({ room }: { room?: number }) => {
  const gate = useGate();
  const isWanted = useGateState(
    ({ selectedCountry, showAddress }) => showAddress && !isAbroad(selectedCountry),
  );
  const { addressList: addresses, error: hasFailed } = useAppSelector(({ addressReducer }) => addressReducer);
  const position = useAppSelector(({ pdp }) => pdp.selectedAddressPosition);
  const offered = inIndia(addresses);
  if (!isWanted || gate.asking.pageName === 'sameDay') return null;
  if (!offered.length)
    return hasFailed && <LoadFailed part="Your saved addresses" onRetry={gate.loadAddresses} />;
  return (
    <AddressList
      data={offered}
      onAddressSelect={gate.onAddressSelect}
      selectedAddressPosition={position}
      loadMoreAddress={gate.loadMoreAddress}
      room={room}
    />
  );
};
