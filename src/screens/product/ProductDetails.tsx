/*
 * Lays out the product page around one PdpModel, which the provider hands to everything below it.
 * Content picks between the gift, a notice that it is gone and a retry, from flags in the app
 * store and the model's own state. The header, sheets and order loader stand beside Content, so
 * they stay whichever of these is shown. Whatever calls usePdp or usePdpState has to be rendered
 * inside the provider.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { ErrorBoundary } from '@/components/waiting/ErrorBoundary';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { ProgressLoader } from '@/components/waiting/ProgressLoader';
import { keyboardDismissal } from '@/platform/keyboardDismissal';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { aboveBottomBar } from '@/theme/layout';
import { useScreenModel } from '../screenModel';
import { PdpProvider, usePdp, usePdpState } from './pdpContext';
import { PdpModel } from './pdpModel';
import { BottomBar } from './views/BottomBar';
import { GiftBody } from './views/GiftBody';
import { PDPBottomPopUp } from './views/PDPBottomPopUp';
import { PersonalSheets } from './views/PersonalSheets';
import { PlaceSheets } from './views/PlaceSheets';
import { ProductImageDetails } from './views/ProductImageDetails';
import { ProductInfo } from './views/ProductInfo';
import { ProductNoLongerAvailable } from './views/ProductNoLongerAvailable';
import { SocialProofStripComponent } from './views/SocialProofStripComponent';
import { useShownGift } from './views/useShownGift';
import { Waiting } from './views/Waiting';

const PageHeader = () => {
  const { back, handOffs } = usePdp();
  return (
    <Header
      leftIcon="back"
      searchVisible
      rightOneIcon="cart"
      onPressBack={back}
      onPressSearchIcon={handOffs.openSearch}
      onPressCart={handOffs.openCart}
    />
  );
};

/** From the first moment on it shows what the list knew; the gift itself then fills the page from the top down. */
const Gift = () => {
  // The model scrolls to blocks through these two refs: positions are measured against the content
  // view and then used as offsets of the scroller. The content view therefore has to stay the one
  // that wraps everything inside the ScrollView.
  const { blocks } = usePdp();
  // Only the body waits for the gift. Pictures and price are rendered without it, each in its own
  // error boundary, so that one failing leaves the other standing.
  const { gift } = useShownGift();
  return (
    <>
      <ScrollView
        ref={blocks.keepScroller}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={keyboardDismissal}
        style={styles.filling}
      >
        <View ref={blocks.keepContent}>
          <ErrorBoundary name="product pictures">
            <ProductImageDetails />
          </ErrorBoundary>
          <SocialProofStripComponent />
          <ErrorBoundary name="product price">
            <ProductInfo />
          </ErrorBoundary>
          {gift ? <GiftBody /> : <Waiting widths={['100%', '60%', '80%', '40%']} lineHeight={24} />}
        </View>
      </ScrollView>
      <BottomBar />
    </>
  );
};

const Content = () => {
  const { load } = usePdp();
  // The flags for a gone gift and a failed load lie in the app store, not in this page's model.
  // They count only while this page is in charge; otherwise it goes on showing its gift.
  const isInCharge = usePdpState((state) => state.isInCharge);
  const isGone = useAppSelector(({ pdp }) => pdp.showProductNoLongerAvailableView);
  const hasFailed = useAppSelector(({ pdp }) => Boolean(pdp.failedLoads.product));
  // Comes before the failure, so no retry is offered for a gift that is gone.
  if (isInCharge && isGone) return <ProductNoLongerAvailable />;
  if (isInCharge && hasFailed) return <LoadFailed onRetry={load} />;
  return <Gift />;
};

/**
 * A component of its own, because ProductDetails stands above the provider and cannot read the
 * model's state through the hook. It also keeps a change of isOrdering from rendering the whole
 * page again.
 */
const Ordering = () => <ProgressLoader isVisible={usePdpState((state) => state.isOrdering)} />;

/** The page of one gift, on which the shopper decides. */
export const ProductDetails = () => {
  const { navigation, params } = useScreen<'Pdp'>();
  const page = useScreenModel(() => new PdpModel(params, navigation));
  return (
    <PdpProvider value={page}>
      <View style={styles.page}>
        <PageHeader />
        <Content />
        <PDPBottomPopUp />
        <PlaceSheets />
        <PersonalSheets />
        <Ordering />
      </View>
    </PdpProvider>
  );
};

const styles = StyleSheet.create({
  page: { ...aboveBottomBar, flex: 1, backgroundColor: Color.WHITE },
  filling: { flex: 1 },
});
