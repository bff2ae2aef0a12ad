/*
 * Shows the shopper's orders as a growing list, or a loader, a failure with a retry, or an empty
 * message while there is nothing to list. All of its state lives in the `MyOrdersModel` of the
 * context, and each component selects the pieces it needs. Reaching the end of the list calls
 * `loadMore`; the model then fetches a page, and the longer `subOrders` comes back as new rows
 * while the footer tells how that fetch stands.
 */
import { FlatList, StyleSheet } from 'react-native';
import { leaveToHome } from '@/base/navigation';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { useScreen } from '@/components/useScreen';
import { EmptyList } from '@/components/waiting/EmptyList';
import { ErrorBoundary } from '@/components/waiting/ErrorBoundary';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoaderFooter } from '@/components/waiting/LoaderFooter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { String } from '@/config/texts';
import { appWindow } from '@/platform/window';
import { useMyOrders, useMyOrdersState } from './myOrdersContext';
import { OrderCard } from './OrderCard';

const Empty = () => {
  const { navigation } = useScreen<'MyOrderPage'>();
  // Read from the model because `startOver` sets it in the same step that empties the list, so the
  // message fits the list it stands for.
  const isLoggedIn = useMyOrdersState((state) => state.isLoggedIn);
  // The login opens by itself.
  if (!isLoggedIn) return <EmptyList message="Please login to see your orders" />;
  return (
    <EmptyList message="Your Order list is empty">
      <ButtonVLR look="second" title={String.continue_shopping} onPress={() => leaveToHome(navigation)} />
    </EmptyList>
  );
};

const Footer = () => {
  const { loadPage } = useMyOrders();
  const isLoading = useMyOrdersState((state) => state.isLoading);
  const hasFailed = useMyOrdersState((state) => state.hasFailed);
  if (isLoading) return <LoaderFooter />;
  // The retry calls `loadPage` and not `loadMore`, which does nothing as long as `hasFailed` is
  // set.
  return hasFailed && <LoadFailed part="The other orders" onRetry={loadPage} />;
};

/** The list of orders, or what stands in its place. */
export const MyOrderPage = () => {
  const { loadPage, loadMore } = useMyOrders();
  const subOrders = useMyOrdersState((state) => state.subOrders);
  const isLoading = useMyOrdersState((state) => state.isLoading);
  const hasFailed = useMyOrdersState((state) => state.hasFailed);

  // Loading and failure take the whole page only while no order is known. With 50 orders on show
  // and a second page that fails, the 50 stay and the footer reports it.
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
});
