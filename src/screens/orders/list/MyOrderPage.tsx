import { Image } from 'expo-image';
import { FlatList, StyleSheet, View } from 'react-native';
import { icons } from '@/assets/icons';
import { ErrorBoundary } from '@/components/waiting/ErrorBoundary';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoaderFooter } from '@/components/waiting/LoaderFooter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { NoDataFound } from '@/components/waiting/NoDataFound';
import { appWindow } from '@/platform/window';
import { centred } from '@/theme/layout';
import { useMyOrders, useMyOrdersState } from './myOrdersContext';
import { OrderCard } from './OrderCard';

const Empty = () => {
  const isLoggedIn = useMyOrdersState((state) => state.isLoggedIn);
  return (
    <View style={styles.empty}>
      <Image source={icons.emptyList} contentFit="contain" style={styles.picture} />
      <NoDataFound message={isLoggedIn ? 'Your Order list is empty' : 'Please login to see your orders'} />
    </View>
  );
};

const Footer = () => {
  const { loadPage } = useMyOrders();
  const isLoading = useMyOrdersState((state) => state.isLoading);
  const hasFailed = useMyOrdersState((state) => state.hasFailed);
  if (isLoading) return <LoaderFooter />;
  return hasFailed && <LoadFailed part="The other orders" onRetry={loadPage} />;
};

/** The list of orders, or what stands in its place. */
export const MyOrderPage = () => {
  const { loadPage, loadMore } = useMyOrders();
  const subOrders = useMyOrdersState((state) => state.subOrders);
  const isLoading = useMyOrdersState((state) => state.isLoading);
  const hasFailed = useMyOrdersState((state) => state.hasFailed);

  if (!subOrders.length) {
    if (isLoading) return <LoaderCenter />;
    return hasFailed ? <LoadFailed onRetry={loadPage} /> : <Empty />;
  }
  return (
    <FlatList
      data={subOrders}
      keyExtractor={({ subOrderId }) => subOrderId}
      renderItem={({ item }) => (
        <ErrorBoundary name="OrderCard">
          <OrderCard subOrder={item} />
        </ErrorBoundary>
      )}
      onEndReached={loadMore}
      onEndReachedThreshold={0.2}
      ListFooterComponent={Footer}
      contentContainerStyle={styles.list}
    />
  );
};

const styles = StyleSheet.create({
  list: { gap: 16, paddingTop: 16, paddingBottom: 16 + appWindow.bottomBar },
  empty: { ...centred, flex: 1, gap: 16, padding: 24 },
  picture: { width: 200, height: 150 },
});
