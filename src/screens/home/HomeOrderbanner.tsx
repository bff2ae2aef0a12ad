/*
 * Turns the recent orders in the confirmOrder state into a strip of pages, one for each order, and
 * shows nothing while there are none. A tap hands the order to openOrder from the home context, so
 * the strip has to be drawn inside HomeProvider.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { icons } from '@/assets/icons';
import { Image } from '@/platform/image';
import { useAppWidth } from '@/platform/window';
import type { RecentOrder } from '@/store/confirmOrder';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { orderStatus } from '@/utils/orderStatuses';
import { useHome } from './homeContext';
import { Pager } from './widgets/Pager';

const Order = ({ order }: { order: RecentOrder }) => {
  const { openOrder } = useHome();
  return (
    <TouchableOpacity accessibilityRole="button" onPress={() => openOrder(order)} style={styles.order}>
      <Image source={icons.prepareGift} tintColor={Color.PRIMARY_GREEN} style={square(24)} />
      <Text numberOfLines={2} style={[textStyle.sBlackMedium, styles.text]}>
        {orderStatus(order.subOrderStatus).home(order)}
      </Text>
      <Text style={textStyle.sBlackBold}>VIEW</Text>
    </TouchableOpacity>
  );
};

/** Under the page: how the gifts are doing that the shopper sent lately. */
export const HomeOrderbanner = () => {
  // A page is as wide as the app: the strip has no padding at its sides, and the 16 on either side
  // lies within the order.
  const width = useAppWidth();
  const orders = useAppSelector(({ confirmOrder }) => confirmOrder.confirmOrderData);
  // Stands after the hooks, which React needs in the same order on each render.
  if (!orders.length) return null;
  const pages = orders.map((order) => ({ key: order.subOrderId ?? '', content: <Order order={order} /> }));
  return (
    <View style={styles.strip}>
      <Pager pages={pages} width={width} />
    </View>
  );
};

const styles = StyleSheet.create({
  strip: { paddingTop: 4, paddingBottom: 8, backgroundColor: Color.LIGHT_YELLOW },
  order: { ...row, columnGap: 10, minHeight: 44, paddingHorizontal: 16 },
  text: { flex: 1 },
});
