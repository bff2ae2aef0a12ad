/*
 * Mounts the sheets that the cart can open: the question before a removal, the choice of a slot
 * abroad and the terms of store credit. They share the cart's `sheets` object, which opens them by
 * name and supplies what their content needs.
 */
import { PageSheet } from '@/components/sheets/PageSheet';
import { String } from '@/config/texts';
import { ItemSlotIntl } from '../../daysAndSlots/abroad/ItemSlotIntl';
import { useCart } from '../cartContext';
import { VlrWalletsTnc } from '../costs/VlrWalletsTnc';
import { CartConfrmationPopUp } from './CartConfrmationPopUp';

export const CartSheets = () => {
  const { sheets, dates } = useCart();
  // The slot abroad is returned with the `cart` and `index` the sheet was opened with, not with
  // what the state holds by then. The category is ignored. Product and category are those of the
  // group's first item, with empty text where one is missing.
  return (
    <>
      <PageSheet sheets={sheets} name="removal" label="Remove Gift ?">
        {(removal) => <CartConfrmationPopUp {...removal} />}
      </PageSheet>
      <PageSheet
        sheets={sheets}
        name="slotAbroad"
        label={String.Select_Date_Time}
        onClosed={dates.abroadClosed}
      >
        {({ cart, index, group, forEvents }) => (
          <ItemSlotIntl
            item={{
              productId: group.items[0]?.productId ?? '',
              pinCode: group.pincode ?? '',
              productPrimaryCategoryId: group.items[0]?.primaryProductCategoryId ?? '',
              shippingMethodId: group.shippingMethodId,
            }}
            about={{ page: 'CartPage', group: forEvents }}
            returnData={(choice, _category, slotIndex) =>
              dates.takeFromAbroad({ cart, index }, choice, slotIndex)
            }
            close={() => sheets.close('slotAbroad')}
          />
        )}
      </PageSheet>
      <PageSheet sheets={sheets} name="creditTerms" label={String.vlrUsableBalanceTitle}>
        {() => <VlrWalletsTnc />}
      </PageSheet>
    </>
  );
};
