import { FlashList, type FlashListRef, type ViewToken } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFeature } from '@/config/useFeature';
import { giftStyle } from '@/theme/giftStyle';
import { useGiftList, useGiftListState } from '../giftListContext';
import type { ListRow } from '../records';
import { GridRow } from './GridRow';
import { ItemCounter } from './ItemCounter';
import { ListFooter } from './ListFooter';
import { ListHeader } from './ListHeader';

/** Milliseconds without a movement after which the list rests. */
const REST = 100;
/** Milliseconds for which the counter stays while the list rests; then it would only hide names and prices. */
const COUNTER_STAYS = 2500;
/** How many screens before its end the next page is asked for: nobody waits there, and rows are drawn one by one. */
const SCREENS_AHEAD = 1;
/** So near to the top nobody needs a way back to it. */
const FIRST_GIFTS = 4;
const WHOLLY_VISIBLE = { itemVisiblePercentThreshold: 100 };

/** The place of a row's last gift, from 1; 0 for a strip. */
const lastGift = (row: ListRow | undefined): number =>
  row?.kind === 'tiles' ? (row.tiles.at(-1)?.index ?? -1) + 1 : 0;

const renderRow = ({ item }: { item: ListRow }) => <GridRow row={item} />;
const kindOf = ({ kind }: ListRow) => kind;

interface GiftGridProps {
  /** Told when the list begins to move and when it rests again. */
  onMove: (isMoving: boolean) => void;
}

/** The gifts, two by two, with what stands above and among them. */
export const GiftGrid = ({ onMove }: GiftGridProps) => {
  const { pages } = useGiftList();
  const rows = useGiftListState((state) => state.rows);
  const total = useGiftListState((state) => state.totalResults);
  const isCounting = useFeature((features) => features.isItemCountOnPLPEnable);
  const [position, setPosition] = useState(0);
  const [isCounterOut, setCounterOut] = useState(false);

  const list = useRef<FlashListRef<ListRow>>(null);
  const isReturning = useRef(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A list that is loaded anew while it moves will not come to rest.
  useEffect(
    () => () => {
      clearTimeout(rest.current);
      onMove(false);
    },
    [onMove],
  );

  const noteMove = () => {
    onMove(true);
    setCounterOut(true);
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      onMove(false);
      rest.current = setTimeout(() => setCounterOut(false), COUNTER_STAYS);
    }, REST);
  };

  const count = ({ viewableItems }: { viewableItems: ViewToken<ListRow>[] }) => {
    const reached = lastGift(viewableItems.at(-1)?.item);
    if (!reached) return;
    if (reached <= FIRST_GIFTS) isReturning.current = false;
    setPosition(isReturning.current ? 0 : reached);
  };

  const returnToTop = () => {
    isReturning.current = true;
    setPosition(0);
    list.current?.scrollToOffset({ offset: 0, animated: true });
  };

  return (
    <View style={styles.page}>
      <FlashList
        ref={list}
        data={rows}
        renderItem={renderRow}
        getItemType={kindOf}
        ListHeaderComponent={ListHeader}
        ListFooterComponent={ListFooter}
        onEndReached={pages.loadMore}
        onEndReachedThreshold={SCREENS_AHEAD}
        onScroll={noteMove}
        scrollEventThrottle={32}
        onTouchStart={() => {
          isReturning.current = false;
        }}
        onViewableItemsChanged={isCounting ? count : undefined}
        viewabilityConfig={WHOLLY_VISIBLE}
        maintainVisibleContentPosition={{ disabled: true }}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={giftStyle.listContentContainer}
      />
      {isCounting && isCounterOut && position > FIRST_GIFTS && (
        <ItemCounter position={position} total={total} onPress={returnToTop} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
