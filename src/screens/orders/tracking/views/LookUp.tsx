/*
 * Lists the gifts that an order look-up has found, straight from the reply that came with the
 * route. `readLookUp` turns that reply into plain rows, and no request is made here. The model
 * holds no data; it is there for the way back and for reporting the visit.
 */
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { AnalyticsTracker } from '@/analytics/facade';
import type { TrackedReply } from '@/base/routes/ordersAndAccount';
import { Picture } from '@/components/gifts/Picture';
import { Header } from '@/components/header/Header';
import { type ScreenNavigation, useScreen } from '@/components/useScreen';
import { NoDataFound } from '@/components/waiting/NoDataFound';
import { String } from '@/config/texts';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';
import { centred, outline, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { ScreenModel, useScreenModel } from '../../../screenModel';
import { readLookUp } from '../trackOrderModel';

/**
 * Has an empty state, because all that is shown comes from the `found` reply.
 */
class LookUpModel extends ScreenModel<object> {
  constructor(navigation: ScreenNavigation) {
    super({}, navigation);
  }

  protected override onOpen(): void {
    // Reports the same screen as the tracking page does, so both count as one in the figures.
    AnalyticsTracker.setUserScreen('ticket_h', 'my_orders', 'my_account', false);
  }
}

/** The gifts of an order that was found by its number. */
export const LookUp = ({ found }: { found: TrackedReply }) => {
  const { navigation } = useScreen<'TrackOrder'>();
  const model = useScreenModel(() => new LookUpModel(navigation));
  // The rows carry no number of their own, so their place in the list serves as the key; that
  // holds as long as the list is not reordered. A reply without gifts gives an empty list, and the
  // message takes its place.
  return (
    <View style={styles.page}>
      <Header leftIcon="back" headerTitle={String.orderDetials} onPressBack={model.back} />
      <FlatList
        data={readLookUp(found)}
        keyExtractor={(_, index) => `${index}`}
        renderItem={({ item: { absoluteImageUrl, productName, productStatus, quantity } }) => (
          <View style={styles.card}>
            <Picture uri={absoluteImageUrl} style={styles.picture} />
            <View style={styles.texts}>
              <Text style={textStyle.mPrimaryBlackBold}>{productName}</Text>
              <Text style={textStyle.sGrey5}>{`${productStatus} `}</Text>
              <Text style={textStyle.sGrey5}>{`Qty : ${quantity}`}</Text>
            </View>
          </View>
        )}
        ListEmptyComponent={
          <View style={styles.empty}>
            <NoDataFound message="This order has no gifts" />
          </View>
        }
        contentContainerStyle={styles.list}
      />
    </View>
  );
};

/**
 * `paddingBottom` stands after `padding` and adds the height of the bottom bar, so the last card
 * can be scrolled clear of it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  list: { gap: 16, padding: 16, paddingBottom: 16 + appWindow.bottomBar },
  card: { ...row, ...outline(Color.GREY_3), gap: 12, padding: 12, borderRadius: 12 },
  picture: { ...square(72), borderRadius: 8 },
  texts: { flex: 1, gap: 4 },
  empty: { ...centred, padding: 32 },
});
