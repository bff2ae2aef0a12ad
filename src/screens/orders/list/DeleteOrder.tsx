/*
 * Asks for confirmation before a sub-order is deleted from the list of orders. The sheet named
 * "deletion" is opened elsewhere with the sub-order as its value, and hands that value to the
 * question. The model and its state come from the context of the orders page, so this has to be
 * drawn inside that provider.
 */
import { Text, View } from 'react-native';
import type { SubOrderReference } from '@/base/routes/ordersAndAccount';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { PageSheet } from '@/components/sheets/PageSheet';
import { Divider } from '@/components/texts/Divider';
import { String } from '@/config/texts';
import { myAccountStyle } from '@/theme/myAccountStyle';
import { textStyle } from '@/theme/textStyle';
import { useMyOrders, useMyOrdersState } from './myOrdersContext';

const { deletePopUpMainView, deleteTextStyle, deleteButtonView } = myAccountStyle;

/**
 * A component of its own, so that the state of the deletion is read where the question is drawn
 * and not in DeleteOrder.
 */
const Question = ({ subOrder }: { subOrder: SubOrderReference }) => {
  const { sheets, deleteOrder } = useMyOrders();
  // Shows the main button as busy while the deletion runs. The other button only closes the sheet
  // and leaves the order alone; closing after a deletion is left to deleteOrder, as nothing here
  // does it.
  const isDeleting = useMyOrdersState((state) => state.isDeleting);
  return (
    <View style={deletePopUpMainView}>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, { margin: 16 }]}>
        {String.Delete_Order}
      </Text>
      <Divider />
      <Text style={[textStyle.mPrimaryBlackBold, deleteTextStyle, { marginTop: 16 }]}>
        {String.Are_you_sure_you_want_to_delete_this_order}
      </Text>
      <Text style={[textStyle.mGrey5, deleteTextStyle, { marginBottom: 16 }]}>{String.deletePopUpText}</Text>
      <Divider />
      <View style={deleteButtonView}>
        <ButtonVLR
          look="second"
          title={String.NO}
          onPress={() => sheets.close('deletion')}
          style={{ flex: 1 }}
        />
        <ButtonVLR
          look="main"
          title={String.Delete_Order}
          isBusy={isDeleting}
          onPress={() => deleteOrder(subOrder)}
          style={{ flex: 1 }}
        />
      </View>
    </View>
  );
};

/** Asks before an order leaves the list for good. */
export const DeleteOrder = () => (
  <PageSheet sheets={useMyOrders().sheets} name="deletion" label={String.Delete_Order}>
    {(subOrder) => <Question subOrder={subOrder} />}
  </PageSheet>
);
