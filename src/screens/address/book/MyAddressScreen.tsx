import { Image } from 'expo-image';
import { FlatList, StyleSheet, View } from 'react-native';
import { icons } from '@/assets/icons';
import { Header } from '@/components/header/Header';
import { PageSheet } from '@/components/sheets/PageSheet';
import { useScreen } from '@/components/useScreen';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoaderFooter } from '@/components/waiting/LoaderFooter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { NoDataFound } from '@/components/waiting/NoDataFound';
import { ProgressLoader } from '@/components/waiting/ProgressLoader';
import { String as Texts } from '@/config/texts';
import { useAppSelector } from '@/store/store';
import { addressStyle } from '@/theme/addressStyle';
import { centred } from '@/theme/layout';
import { useModelState, useScreenModel } from '../../screenModel';
import { DeleteAddressContainer } from '../DeleteAddressContainer';
import { AddNewAddress } from './AddNewAddress';
import { AddressItem } from './AddressItem';
import { hasMore, MyAddressModel } from './myAddressModel';

const NoAddresses = () => (
  <View style={styles.none}>
    <Image source={icons.emptyList} contentFit="contain" style={styles.picture} />
    <NoDataFound message={Texts.address_list_empty} />
  </View>
);

/** The address book. */
export const MyAddressScreen = () => {
  const { navigation, params } = useScreen<'MyAddressScreen'>();
  const page = useScreenModel(() => new MyAddressModel(params, navigation));
  const { focus, salutationObj } = useModelState(page, (state) => state);
  const book = useAppSelector((state) => state.addressReducer);
  const { addressList, error, showProgress } = book;
  const hasNothing = addressList.length === 0;

  const end = () => {
    if (error) return <LoadFailed part="The other addresses" onRetry={page.loadNextPage} />;
    return hasMore(book) && <LoaderFooter />;
  };

  const content = () => {
    if (showProgress) return <LoaderCenter />;
    if (error && hasNothing) return <LoadFailed onRetry={page.reload} />;
    return (
      <FlatList
        data={addressList}
        extraData={[focus, salutationObj]}
        keyExtractor={({ postalAddress }, index) => postalAddress ?? `${index}`}
        ListHeaderComponent={<AddNewAddress onClick={page.add} />}
        ListEmptyComponent={NoAddresses}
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
      <ProgressLoader isVisible={book.progressLoaderVisible} />
    </View>
  );
};

const styles = StyleSheet.create({
  none: { ...centred, flex: 1, gap: 16 },
  picture: { width: 200, height: 150 },
  filling: { flexGrow: 1 },
  end: { minHeight: 16 },
});
