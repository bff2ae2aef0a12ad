/*
 * Builds the screen of a gift list around one GiftListModel, which the provider shares with all
 * views. Each view picks its own piece of the state and calls the model, so no data is passed down
 * as props except whether the grid is moving. The state decides what fills the middle: a loading
 * grid, the gifts, an empty view or a microsite. Sheets and the loader lie beside that area, not
 * in it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { ErrorBoundary } from '@/components/waiting/ErrorBoundary';
import { ProgressLoader } from '@/components/waiting/ProgressLoader';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { giftStyle } from '@/theme/giftStyle';
import { DeliveryUrgencyToast } from '../../home/overlays/DeliveryUrgencyToast';
import { useScreenModel } from '../../screenModel';
import { GiftListProvider, useGiftList, useGiftListState } from './giftListContext';
import { GiftListModel } from './giftListModel';
import { EmptyView } from './views/EmptyView';
import { GiftGrid } from './views/GiftGrid';
import { LoadingGrid } from './views/LoadingGrid';
import { LocationStrip } from './views/LocationStrip';
import { MicrositePage } from './views/MicrositePage';
import { PlaceSheet } from './views/PlaceSheet';
import { QuickFilters } from './views/QuickFilters';
import { QuickInfoSheet } from './views/QuickInfoSheet';
import { FilterSheet, SortSheet } from './views/Sheets';
import { SortFilterBar } from './views/SortFilterBar';

const ListTitle = () => {
  const { back, handOffs, params } = useGiftList();
  // The name from the list comes first, then the title it was opened with, then the words for a
  // search. Opened with the title "Cakes" and the search "chocolate", it reads "Cakes" until
  // dataType is set, and the words for a search after that if there is no category name.
  const title = useGiftListState(({ categoryName, dataType, pageType }) => {
    // Later on the list may show other gifts than it was opened for.
    const openedAs = dataType ? '' : params.title;
    return categoryName || openedAs || (params.searchString || pageType ? String.search_results : '');
  });
  return (
    <Header
      leftIcon="back"
      rightSecondIcon="search"
      rightOneIcon="cart"
      headerTitle={title}
      onPressBack={back}
      onPressSearchIcon={handOffs.openSearch}
      onPressCart={handOffs.openCart}
    />
  );
};

const Gifts = () => {
  const isLoading = useGiftListState((state) => state.showProgress);
  const hasGifts = useGiftListState((state) => state.rows.length > 0);
  // Set by the grid and read by the bar, which are siblings, so it is kept here in their parent.
  const [isMoving, setMoving] = useState(false);
  // Loading comes first: while showProgress is set, rows that are already there are hidden, and
  // the empty view cannot flash up before a reply. The boundary around the quick filters keeps an
  // error in them from taking the gifts down too.
  return (
    <>
      <ErrorBoundary name="QuickFilters">
        <QuickFilters />
      </ErrorBoundary>
      {isLoading ? <LoadingGrid /> : hasGifts ? <GiftGrid onMove={setMoving} /> : <EmptyView />}
      <SortFilterBar isAway={isMoving} />
    </>
  );
};

const Content = () => {
  const isMicrosite = useGiftListState((state) => state.dataType === AppConstant.HTML_PAGE);
  const isLoading = useGiftListState((state) => state.showProgress);
  // While loading, even a microsite falls back to Gifts, since dataType may still be that of the
  // page before and Gifts has the loading grid.
  return isMicrosite && !isLoading ? <MicrositePage /> : <Gifts />;
};

const Notice = () => useGiftListState((state) => state.locationNotice) && <DeliveryUrgencyToast top={40} />;

/**
 * Unlike showProgress, showLoader leaves the gifts drawn and shows the loader in addition.
 */
const Waiting = () => <ProgressLoader isVisible={useGiftListState((state) => state.showLoader)} />;

/** The gifts of a category or a search. */
export const GiftListScreen = () => {
  const { navigation, params } = useScreen<'GiftListScreen'>();
  const list = useScreenModel(() => new GiftListModel(params, navigation));
  return (
    <GiftListProvider value={list}>
      <View style={[giftStyle.giftListContainer, giftStyle.rootContainer]}>
        <ListTitle />
        <View style={styles.content}>
          <LocationStrip />
          <Content />
          <Notice />
        </View>
        <SortSheet />
        <FilterSheet />
        <QuickInfoSheet />
        <PlaceSheet />
        <Waiting />
      </View>
    </GiftListProvider>
  );
};

/**
 * What slides out of this area is clipped; the sheets are drawn outside it, so the clipping does
 * not touch them.
 */
const styles = StyleSheet.create({ content: { flex: 1, overflow: 'hidden' } });
