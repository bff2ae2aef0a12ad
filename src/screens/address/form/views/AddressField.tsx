import type { ComponentProps } from 'react';
import { FormField } from '@/components/form/FormField';
import { perSystem } from '@/platform/system';
import type { AddressValues } from '../addressForm';
import { useReceiver } from '../receiverContext';

/** For names and addresses: on Android without suggestions and with digits in view, on iOS without other alphabets. */
const ADDRESS_KEYBOARD = perSystem({ android: 'visible-password', ios: 'ascii-capable' } as const);
/** For the house and the locality, whose names Android may suggest. */
const PLACE_KEYBOARD = perSystem({ android: 'default', ios: 'ascii-capable' } as const);
const PLACES: string[] = ['flatHouseNo', 'directions'];

type FieldProps = Omit<ComponentProps<typeof FormField<AddressValues>>, 'form' | 'onFocus' | 'onBlur'>;

/** A field of an address form. It is about somebody else: the phone must not offer the shopper's own details. */
export const AddressField = ({ name, ...field }: FieldProps) => {
  const page = useReceiver();
  return (
    <FormField
      form={page.form}
      name={name}
      autoComplete="off"
      keyboardType={PLACES.includes(name) ? PLACE_KEYBOARD : ADDRESS_KEYBOARD}
      onBlur={() => page.leaveField(name)}
      {...field}
    />
  );
};
