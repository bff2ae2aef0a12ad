/*
 * Shows the form for a gift's receiver, whether the address is new or being changed.
 * `UpdateAddress` builds the model from the route's parameters and hands it to the fields through
 * `ReceiverProvider`. A digital gift asks for an e-mail and a city, any other for a postal
 * address, whose fields vary with the country.
 */
import { Text } from 'react-native';
import type { UpdateAddressScreenParams } from '@/base/routes/deliveryDetails';
import { useFormState } from '@/components/form/useFormField';
import { useScreen } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { String as Texts } from '@/config/texts';
import { textStyle } from '@/theme/textStyle';
import { getLandMarkHint } from '@/utils/validation';
import { MembersOnly } from '../../account/MembersOnly';
import { useModelState, useScreenModel } from '../../screenModel';
import { INDIA } from './addressForm';
import { ReceiverProvider } from './receiverContext';
import { UpdateAddressModel } from './updateAddressModel';
import { AddAddressProductInfo } from './views/AddAddressProductInfo';
import { AddressField } from './views/AddressField';
import { AddressTypeChoice } from './views/AddressTypeChoice';
import { ContactFields, EmailField } from './views/ContactFields';
import { DoorbellField } from './views/DoorbellField';
import { DigitalCity, PlaceFields } from './views/PlaceFields';
import { PartDivider, ReceiverForm } from './views/ReceiverForm';
import { StreetFields } from './views/StreetField';

/**
 * Rendered only for gifts that are not digital, so the model's flags for houses and streets are
 * followed here and not in the parent.
 */
const PostalAddress = ({ page }: { page: UpdateAddressModel }) => {
  // These flags are independent of each other: one adds the house number, the other the locality.
  const { hasHouseNumber, isGermanAddress } = useModelState(page, (state) => state);
  const country = useFormState(page.form, ({ values }) => values.countryGeoId);
  return (
    <>
      <StreetFields page={page} />
      {isGermanAddress && <AddressField name="address3" label="House No." maxLength={100} />}
      <AddressField name="address2" label={getLandMarkHint(country)} maxLength={100} />
      {hasHouseNumber && <AddressField name="directions" label="*Locality/Town" />}
      <DoorbellField />
      <PlaceFields page={page} />
      <PartDivider />
      <AddressTypeChoice />
    </>
  );
};

/**
 * Only a new address gets the title for adding; every other `action` counts as a change.
 */
const headingOf = ({ action }: UpdateAddressScreenParams): string =>
  action === AppConstant.NEW_ADDRESS_REQUEST ? Texts.ADD_DELIVERY_ADDRESS : Texts.Edit_Delivery_Address;

/**
 * Kept inside `MembersOnly`, so no model is created until that renders its children.
 */
const UpdateAddress = () => {
  const { navigation, params } = useScreen<'UpdateAddressScreen'>();
  const page = useScreenModel(() => new UpdateAddressModel(params, navigation));
  // Follows the form's value rather than the route's parameters: if the country changes while the
  // form is open, the product information, shown for India only, comes or goes with it.
  const country = useFormState(page.form, ({ values }) => values.countryGeoId);
  // The list of products may be left out by the opener; an empty one then stands in.
  const { isDigitalProduct, productInfo = [] } = params;

  return (
    <ReceiverProvider value={page}>
      <ReceiverForm title={headingOf(params)} onPressBack={page.leaveByArrow}>
        {country === INDIA && <AddAddressProductInfo productInfo={productInfo} />}
        <ContactFields title="Receiver’s Contact" />
        <PartDivider />
        <Text role="heading" style={textStyle.lPrimaryBlackBold}>
          Receiver’s Address
        </Text>
        {isDigitalProduct ? (
          <>
            <EmailField label="*Reciepient's Email" />
            <PartDivider />
            <DigitalCity page={page} />
          </>
        ) : (
          <PostalAddress page={page} />
        )}
      </ReceiverForm>
    </ReceiverProvider>
  );
};

/** Asks for a receiver's address: a new one, or a change to that of a gift in the cart. */
export const UpdateAddressScreen = () => {
  // Read here as well as inside, because `MembersOnly` needs the title itself, before the form
  // exists.
  const { params } = useScreen<'UpdateAddressScreen'>();
  return (
    <MembersOnly title={headingOf(params)} invitation="Log in to go on with the address.">
      <UpdateAddress />
    </MembersOnly>
  );
};
