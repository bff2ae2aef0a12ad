import { FlatList, StyleSheet, Text, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import type { ScreenNavigation } from '@/components/useScreen';
import { rowApart } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import type { SubOrderItem } from '../records';
import { EmptyCart } from './EmptyCart';

interface CartPncViewProps {
  subOrders: SubOrderItem[];
  /** There is no further page. */
  completeOrderFetched: boolean;
  /** No page is being loaded. */
  isOrderFecthed: boolean;
  fetchPNCOrders: () => void;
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
    ListHeaderComponent={<EmptyCart navigation={navigation} fromScreen="CartPnc" />}
    onEndReached={() => {
      if (!completeOrderFetched && isOrderFecthed) fetchPNCOrders();
    }}
    renderItem={({ item }) => (
      <View style={styles.order}>
        <Text style={textStyle.mPrimaryBlack}>{item.productName}</Text>
        <ButtonVLR look="second" title="Retry Payment" onPress={() => onSubmitClick(item)} />
      </View>
    )}
  />
);

const styles = StyleSheet.create({ order: { ...rowApart, padding: 16 } });
