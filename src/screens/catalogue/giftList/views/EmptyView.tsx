/*
 * Turns the reason for an empty list into a message and, in all cases but the plain one, a way on.
 * whyEmpty finds the reason from the list's state and the delivery place, and the actions come
 * from the list's context. Once mounted, the view also notes that it was seen.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { NoDataFound } from '@/components/waiting/NoDataFound';
import { String } from '@/config/texts';
import { centred } from '@/theme/layout';
import { whyEmpty } from '../emptyList';
import { useGiftList, useGiftListState } from '../giftListContext';
import { NoProductFound, NotServed } from './NoProductFound';
import { useDeliveryPlace } from './useDeliveryPlace';

const WayOut = () => {
  const { pages, gate, emptyList, filters } = useGiftList();
  const { text, place } = useDeliveryPlace();
  const reason = useGiftListState((state) => whyEmpty(state, text, place));
  // There is no default: a reason added to whyEmpty needs its own case here, or nothing is
  // returned to draw.
  switch (reason) {
    case 'failed':
      return <LoadFailed onRetry={pages.retry} />;
    case 'notServed':
      return <NotServed onPress={gate.open} />;
    case 'noneHere':
      return (
        <NoProductFound
          message={String.no_products_found_msg}
          label={`${String.see_all_available_products_at} ${place}`}
          onPress={emptyList.showAllGiftsHere}
        />
      );
    case 'emptyCategory':
      return (
        <NoProductFound
          message={String.no_products_found_category}
          label={String.view_available_gifts_no_data}
          onPress={emptyList.showAvailableGifts}
        />
      );
    case 'noMatch':
      return (
        <NoProductFound
          message={String.no_data_filters_msg}
          label={String.reset_filters}
          onPress={filters.reset}
        />
      );
    case 'plain':
      return (
        <View style={styles.plain}>
          <NoDataFound message={`${String.no_products_found}!`} />
        </View>
      );
  }
};

/** Stands in the place of the gifts when there are none: says why, and where to find some. */
export const EmptyView = () => {
  const { emptyList } = useGiftList();
  // Runs after mounting, and again only if the context hands out another emptyList. The arrow
  // passes on what noteSeen returns, which React takes for a cleanup, so it must be a function or
  // nothing.
  useEffect(() => emptyList.noteSeen(), [emptyList]);
  return <WayOut />;
};

const styles = StyleSheet.create({ plain: { ...centred, flex: 1 } });
