/*
 * Lists the addresses that a gift can go to, lets the shopper choose, add, edit or delete one, and
 * saves the choice with a button below the list. Unlike the address book, it takes the addresses
 * from its own model's state and not from the store. The rows and the sheet hand their presses to
 * the model, whose new state draws the screen again. The route's parameters feed the model and
 * also tell the cards whether the product is digital.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { Header } from '@/components/header/Header';
import { PageSheet } from '@/components/sheets/PageSheet';
import { Divider } from '@/components/texts/Divider';
import { useScreen } from '@/components/useScreen';
import { LoaderFooter } from '@/components/waiting/LoaderFooter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { ProgressLoader } from '@/components/waiting/ProgressLoader';
import { String as Texts } from '@/config/texts';
import { addressStyle } from '@/theme/addressStyle';
import { Color } from '@/theme/color';
import { MembersOnly } from '../../account/MembersOnly';
import { useModelState, useScreenModel } from '../../screenModel';
import { DeleteAddressContainer } from '../DeleteAddressContainer';
import { AddressItemCart } from './AddressItemCart';
import { CartAddressListModel } from './cartAddressListModel';
import { DaNewAddressButton } from './DaNewAddressButton';

/**
 * Defined outside the list's component so that it stays the same component from one render to the
 * next; made inline, the separators would be mounted anew each time.
 */
const Line = () => <Divider style={styles.line} />;

const AddressList = () => {
  const { navigation, params } = useScreen<'CartAddressListScreen'>();
  const page = useScreenModel(() => new CartAddressListModel(params, navigation));
  // A missing addressList means that no answer has come yet, an empty one that there are no
  // addresses. The foot of the list and the save button rely on that difference.
  const { addressList, hasFailed, salutationObj, selectedContactMechId, showLoader } = useModelState(
    page,
    (state) => state,
  );

  // Failure is asked about first, since the list may still be missing then and the loader would
  // otherwise run on beside no request. Once a list is there, even an empty one, the foot is
  // blank.
  const end = () => {
    if (hasFailed) return <LoadFailed part="Your addresses" onRetry={page.load} />;
    return addressList ? null : <LoaderFooter />;
  };

  // Rows are keyed by postalAddress but chosen by contactMechId, so entries that share a
  // contactMechId would all be marked. The choice lies outside the rows' data and has to be in
  // extraData for the marks to move. The save button stands outside the list, so it does not
  // scroll away, and it is absent while there is nothing to choose.
  return (
    <View style={addressStyle.addressRootContainer}>
      <Header leftIcon="back" headerTitle={Texts.saved_address} onPressBack={page.back} />
      <FlatList
        data={addressList}
        extraData={[selectedContactMechId, salutationObj]}
        keyExtractor={({ postalAddress }) => postalAddress}
        ListHeaderComponent={<DaNewAddressButton onClick={page.add} />}
        ItemSeparatorComponent={Line}
        ListFooterComponent={end()}
        renderItem={({ item }) => (
          <AddressItemCart
            data={item}
            titles={salutationObj}
            isSelected={item.contactMechId === selectedContactMechId}
            isDigitalProduct={params.isDigitalProduct}
            onSelect={() => page.select(item)}
            onClickEdit={() => page.edit(item)}
            onClickDelete={() => page.sheets.open('delete', item)}
          />
        )}
      />
      {Boolean(addressList?.length) && (
        <View style={styles.footer}>
          <ButtonVLR look="main" title={Texts.Save_and_Continue} onPress={page.save} />
        </View>
      )}
      <PageSheet sheets={page.sheets} name="delete" label="Delete This Address">
        {(address) => (
          <DeleteAddressContainer
            selectedItem={address}
            titles={salutationObj}
            camelAddressType
            onPressOK={() => page.delete(address)}
          />
        )}
      </PageSheet>
      <ProgressLoader isVisible={showLoader} />
    </View>
  );
};

/** The addresses that a gift of the cart can go to. */
export const CartAddressListScreen = () => (
  <MembersOnly title={Texts.saved_address} invitation="Log in to see your addresses.">
    <AddressList />
  </MembersOnly>
);

/**
 * The automatic width lets the line shrink by its side margins. In the footer paddingVertical wins
 * over padding: 8 above and below, 16 at the sides.
 */
const styles = StyleSheet.create({
  line: { marginHorizontal: 16, width: 'auto', backgroundColor: Color.GREY_2 },
  footer: { padding: 16, paddingVertical: 8, borderTopWidth: 1, borderTopColor: Color.GREY_2 },
});
