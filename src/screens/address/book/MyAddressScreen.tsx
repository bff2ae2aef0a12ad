/*
 * Shows the saved addresses as a list that grows page by page, with a tile to add one and a sheet
 * that confirms deletion. The addresses come from the store's address book, while the highlighted
 * place, the titles and the wait before a form come from the screen's model. Presses go to the
 * model, which dispatches to the store or navigates, and the changed state draws the screen again.
 * The list sits in a component of its own inside MembersOnly, so its hooks run only when that
 * renders its children.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { Header } from '@/components/header/Header';
import { PageSheet } from '@/components/sheets/PageSheet';
import { useScreen } from '@/components/useScreen';
import { EmptyList } from '@/components/waiting/EmptyList';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoaderFooter } from '@/components/waiting/LoaderFooter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { ProgressLoader } from '@/components/waiting/ProgressLoader';
import { String as Texts } from '@/config/texts';
import { useAppSelector } from '@/store/store';
import { addressStyle } from '@/theme/addressStyle';
import { MembersOnly } from '../../account/MembersOnly';
import { useModelState, useScreenModel } from '../../screenModel';
import { DeleteAddressContainer } from '../DeleteAddressContainer';
import { AddNewAddress } from './AddNewAddress';
import { AddressItem } from './AddressItem';
import { hasMore, MyAddressModel } from './myAddressModel';

const AddressBook = () => {
  const { navigation, params } = useScreen<'MyAddressScreen'>();
  const page = useScreenModel(() => new MyAddressModel(params, navigation));
  // focus is a place in the list, not the id of an address: when the list changes, the highlight
  // stays at the same index.
  const { focus, salutationObj, isOpening } = useModelState(page, (state) => state);
  const book = useAppSelector((state) => state.addressReducer);
  const { addressList, error, showProgress } = book;
  const hasNothing = addressList.length === 0;

  // The foot of a list that already has addresses. The failure comes first because the model's
  // loadMore does nothing while the book has an error; the retry calls loadNextPage directly and
  // gets past that check. With 10 of 12 addresses listed the loader shows, with 12 of 12 nothing
  // does.
  const end = () => {
    if (error) return <LoadFailed part="The other addresses" onRetry={page.loadNextPage} />;
    return hasMore(book) && <LoaderFooter />;
  };

  const content = () => {
    if (showProgress) return <LoaderCenter />;
    // A failure takes the whole place just when nothing is listed. With addresses on show they
    // stay, and the foot of the list reports it.
    if (error && hasNothing) return <LoadFailed onRetry={page.reload} />;
    // FlatList draws its rows again when data or extraData changes, so focus and the titles, which
    // are not part of the addresses, have to be named there. The index stands in as key for an
    // address without an id.
    return (
      <FlatList
        data={addressList}
        extraData={[focus, salutationObj]}
        keyExtractor={({ postalAddress }, index) => postalAddress ?? `${index}`}
        ListHeaderComponent={<AddNewAddress onClick={page.add} />}
        ListEmptyComponent={<EmptyList message={Texts.address_list_empty} />}
        ListFooterComponent={<View style={styles.end}>{!hasNothing && end()}</View>}
        onEndReached={page.loadMore}
        onEndReachedThreshold={0.1}
        contentContainerStyle={hasNothing && styles.filling}
        renderItem={({ item, index }) => (
          <AddressItem
            data={item}
            titles={salutationObj}
            isHighlighted={index === focus}
            handlePress={() => page.highlight(index)}
            onClickEdit={() => page.edit(item)}
            onClickDelete={() => page.sheets.open('delete', item)}
          />
        )}
      />
    );
  };

  // The address given to sheets.open comes back as the argument of the sheet's child, so the sheet
  // shows and deletes the same one. The loader covers two waits: one flagged in the store and the
  // model's own before a form opens.
  return (
    <View style={addressStyle.addressRootContainer}>
      <Header leftIcon="back" headerTitle={Texts.saved_address} onPressBack={page.back} />
      {content()}
      <PageSheet sheets={page.sheets} name="delete" label="Delete This Address">
        {(address) => (
          <DeleteAddressContainer
            selectedItem={address}
            titles={salutationObj}
            onPressOK={() => page.delete(address)}
          />
        )}
      </PageSheet>
      <ProgressLoader isVisible={book.progressLoaderVisible || isOpening} />
    </View>
  );
};

/** The address book. */
export const MyAddressScreen = () => (
  <MembersOnly title={Texts.saved_address} invitation="Log in to see your addresses.">
    <AddressBook />
  </MembersOnly>
);

/**
 * An empty list grows to the full height, which gives its message room; the foot keeps 16 even
 * when it has nothing to show.
 */
const styles = StyleSheet.create({
  filling: { flexGrow: 1 },
  end: { minHeight: 16 },
});
