/*
 * Lists what a sub-order cost, line by line, with the total beneath and, once a GST invoice
 * exists, a button to download it. The amounts arrive as a prop, while the invoice and the route
 * parameters come from the tracking context. A tap on the button calls `downloadInvoice`, and the
 * loading flag in the invoice's own store comes back as the button's busy state.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { Divider } from '@/components/texts/Divider';
import { String } from '@/config/texts';
import { textStyle } from '@/theme/textStyle';
import { priceText } from '@/utils/prices';
import type { PriceDetails } from '../trackingRecord';
import { useTrackOrder } from '../trackOrderContext';
import { RowItem } from './RowItem';

/** What the gift has cost; amounts that nobody knows are left out. */
export const PriceBreakup = ({ prices }: { prices: PriceDetails }) => {
  const { downloadInvoice, invoice, params } = useTrackOrder();
  const isLoading = useStore(invoice.store, (state) => state.isLoading);
  // An amount of `undefined` drops its row. `||` turns a discount of 0 into `undefined` as well,
  // so that row disappears, whereas a subtotal or shipping of 0 is still printed.
  const rows: [heading: string, amount: number | undefined][] = [
    ['Subtotal', prices.totalAmount],
    ['Discount', prices.totalDiscount || undefined],
    ['Shipping', prices.shippingSharges],
    ...prices.additionalPromoAdjustment.map(({ promoText, additionalAmount }): [string, number] => [
      promoText,
      additionalAmount,
    ]),
  ];
  const { totalAmountForSubOrder } = prices;
  return (
    <View style={styles.block}>
      <Text role="heading" style={textStyle.lPrimaryBlackBold}>
        {String.payment_details}
      </Text>
      {rows.map(
        ([heading, amount]) =>
          amount !== undefined && <RowItem key={heading} heading={heading} value={rupees(amount)} />,
      )}
      {totalAmountForSubOrder !== undefined && (
        <RowItem
          heading="Total Price"
          value={rupees(totalAmountForSubOrder)}
          textStyles={textStyle.lPrimaryBlackBold}
        />
      )}
      {params.subOrderDetailData?.isGSTGeneratedForSubOrder && (
        <>
          <Divider />
          <ButtonVLR
            look="second"
            title={String.download_invoice}
            isBusy={isLoading}
            onPress={downloadInvoice}
          />
        </>
      )}
    </View>
  );
};

/**
 * Two decimals are forced before formatting, so 499 goes to `priceText` as "499.00".
 */
const rupees = (amount: number): string => priceText(amount.toFixed(2), ' ');

const styles = StyleSheet.create({ block: { gap: 12, padding: 16 } });
