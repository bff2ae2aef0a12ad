/*
 * Shows one tracked sub-order, or what a look-up found when the route's params are such a result.
 * Tracking creates the model, provides it to its views through TrackOrderContext and reads three
 * slices of its state: details, failure and waiting. The body is the details, the retry view or
 * the loader, while the edit sheets, the invoice sheet and the progress overlay are mounted beside
 * it in all three cases.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { ErrorBoundary } from '@/components/waiting/ErrorBoundary';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { ProgressLoader } from '@/components/waiting/ProgressLoader';
import { String } from '@/config/texts';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';
import { orderStatus } from '@/utils/orderStatuses';
import { MembersOnly } from '../../account/MembersOnly';
import { useModelState, useScreenModel } from '../../screenModel';
import { InvoiceSheet } from '../DownloadInvoice';
import { OrderStatusIndicator } from './OrderStatusIndicator';
import type { SubOrderDetails } from './trackingRecord';
import { TrackOrderContext } from './trackOrderContext';
import { isLookUp, TrackOrderModel } from './trackOrderModel';
import { DeliveryTo } from './views/DeliveryTo';
import { EditSheets } from './views/EditSheets';
import { GiftMessages } from './views/GiftMessages';
import { LookUp } from './views/LookUp';
import { NeedHelp } from './views/NeedHelp';
import { OrderCard } from './views/OrderCard';
import { PriceBreakup } from './views/PriceBreakup';

/**
 * An error while one wrapped section renders stays inside its own boundary, so the rest of the
 * order remains readable. A status whose step is 'hidden' leaves the indicator out altogether.
 */
const Details = ({ subOrderDetails }: { subOrderDetails: SubOrderDetails }) => {
  const { subOrderStatus } = subOrderDetails;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <ErrorBoundary name="OrderCard">
        <OrderCard subOrderDetails={subOrderDetails} />
      </ErrorBoundary>
      <View style={styles.bar} />
      <ErrorBoundary name="DeliveryTo">
        <DeliveryTo recipient={subOrderDetails.recipientDetails} />
      </ErrorBoundary>
      {orderStatus(subOrderStatus).step !== 'hidden' && (
        <ErrorBoundary name="OrderStatusIndicator">
          <OrderStatusIndicator fromOrderDetails status={subOrderStatus} subOrderDetails={subOrderDetails} />
        </ErrorBoundary>
      )}
      <ErrorBoundary name="GiftMessages">
        <GiftMessages />
      </ErrorBoundary>
      <View style={styles.bar} />
      <PriceBreakup prices={subOrderDetails.priceDetails} />
      <View style={styles.bar} />
      <NeedHelp />
    </ScrollView>
  );
};

const Tracking = () => {
  const { navigation, params } = useScreen<'TrackOrder'>();
  // The model comes from a factory, so that useScreenModel decides when to construct it; a bare
  // `new` here would build another on each render.
  const model = useScreenModel(() => new TrackOrderModel(params as TrackOrderModel['params'], navigation));
  const subOrderDetails = useModelState(model, (state) => state.subOrderDetails);
  // Matters only while there are no details: an order already in the state stays on screen even if
  // this is true.
  const hasFailed = useModelState(model, (state) => state.hasFailed);
  const isWaiting = useModelState(model, (state) => state.isWaiting);
  return (
    <TrackOrderContext value={model}>
      <View style={styles.page}>
        <Header leftIcon="back" headerTitle={String.orderDetials} onPressBack={model.back} />
        {subOrderDetails ? (
          <Details subOrderDetails={subOrderDetails} />
        ) : hasFailed ? (
          <LoadFailed onRetry={model.load} />
        ) : (
          <LoaderCenter />
        )}
        <EditSheets />
        <InvoiceSheet invoice={model.invoice} />
        <ProgressLoader isVisible={isWaiting} />
      </View>
    </TrackOrderContext>
  );
};

/** Follows a gift to the door; or lists what an order look-up has found. */
export const TrackOrder = () => {
  const { params } = useScreen<'TrackOrder'>();
  // Decided before MembersOnly is rendered, so a look-up result is shown without that wrapper and
  // no TrackOrderModel is constructed for it.
  if (isLookUp(params)) return <LookUp found={params} />;
  return (
    <MembersOnly title={String.orderDetials} invitation="Log in to see where your gift is.">
      <Tracking />
    </MembersOnly>
  );
};

/**
 * The bottom padding grows with the window's bottom bar, so the last section can scroll clear of
 * it: a bar of 34 gives 58.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  content: { paddingBottom: 24 + appWindow.bottomBar },
  bar: { height: 8, backgroundColor: Color.GREY_1 },
});
