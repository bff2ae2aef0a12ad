/*
 * Puts the empty cart and a heading above a list of unpaid products that grows page by page. The
 * caller owns the list and both loading flags; this view only asks for the next page when the end
 * comes near and passes a chosen entry back.
 */
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { Divider } from '@/components/texts/Divider';
import type { ScreenNavigation } from '@/components/useScreen';
import { LoaderFooter } from '@/components/waiting/LoaderFooter';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import type { SubOrderItem } from '../records';
import { EmptyCart } from './EmptyCart';
import { SubOrderProductDetails } from './SubOrderProductDetails';

interface CartPncViewProps {
  subOrders: SubOrderItem[];
  /** There is no further page. */
  completeOrderFetched: boolean;
  /** No page is being loaded. */
  isOrderFecthed: boolean;
  /**
   * Has to turn isOrderFecthed false while it loads: that shows the loader and holds back further
   * calls.
   */
  fetchPNCOrders: () => void;
  /**
   * Gets the whole entry, of which several can belong to one order.
   */
  onSubmitClick: (subOrder: SubOrderItem) => void;
  navigation: ScreenNavigation;
}

/** The empty cart of somebody whose orders still wait for their payment. */
export const CartPncView = ({
  subOrders,
  completeOrderFetched,
  isOrderFecthed,
  fetchPNCOrders,
  onSubmitClick,
  navigation,
}: CartPncViewProps) => (
  <FlatList
    data={subOrders}
    keyExtractor={(_, index) => `SubOrder${index}`}
    ListHeaderComponent={
      <View>
        <EmptyCart navigation={navigation} fromScreen="CartPnc" />
        <Divider style={styles.rule} />
        <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.title]}>
          {String.retryPaymentBtn}
        </Text>
      </View>
    }
    ListFooterComponent={!completeOrderFetched && !isOrderFecthed ? <LoaderFooter /> : null}
    onEndReachedThreshold={0.5}
    onEndReached={() => {
      // The end can be reached again while a page is still on its way; without the second
      // condition the same page could be requested twice. The footer tests the opposite flag, so
      // the loader shows just when no request may start.
      if (!completeOrderFetched && isOrderFecthed) fetchPNCOrders();
    }}
    renderItem={({ item }) => (
      <SubOrderProductDetails subOrderDetail={item} navigateTo={() => onSubmitClick(item)} />
    )}
    contentContainerStyle={styles.list}
  />
);

const styles = StyleSheet.create({
  list: { rowGap: 16, paddingBottom: 24 },
  rule: { height: 8, backgroundColor: Color.GREY_2 },
  title: { marginTop: 16, marginLeft: 16 },
});
