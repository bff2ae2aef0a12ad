import { LoadFailed } from '@/components/waiting/LoadFailed';
import { useAppSelector } from '@/store/store';
import { AddressList } from './AddressList';
import { useGate, useGateState } from './gateContext';
import { isAbroad } from './gateState';

/** Those in India, while the gate asks for a place there and no pincode is being typed. */
export const SavedAddresses = ({ maxHeight }: { maxHeight: number }) => {
  const gate = useGate();
  const isWanted = useGateState(
    ({ selectedCountry, showAddress }) => showAddress && !isAbroad(selectedCountry),
  );
  const { addressList: addresses, error: hasFailed } = useAppSelector(({ addressReducer }) => addressReducer);
  const position = useAppSelector(({ pdp }) => pdp.selectedAddressPosition);
  const inIndia = addresses.filter(({ countryGeoName }) => countryGeoName?.toLowerCase() === 'india');
  if (!isWanted || gate.asking.pageName === 'sameDay') return null;
  if (hasFailed && !addresses.length)
    return <LoadFailed part="Your saved addresses" onRetry={gate.loadAddresses} />;
  if (!inIndia.length) return null;
  return (
    <AddressList
      data={inIndia}
      onAddressSelect={gate.onAddressSelect}
      selectedAddressPosition={position}
      loadMoreAddress={gate.loadMoreAddress}
      maxHeight={maxHeight}
    />
  );
};
