import { asNumber, asRecord, asRecords, type LooseRecord } from '@/base/records';
import { gridPlace, orEmpty } from './productRecords';

/** The first group that the server offers with a gift. */
export const getAddonProducts = (reply: unknown): LooseRecord[] => {
  const { isAddonsAvailable, addonsList } = asRecord(asRecord(asRecord(reply).data).addonDetails);
  if (isAddonsAvailable !== 'Y') return [];
  return asRecords(asRecords(addonsList)[0]?.products).map(({ productId, price, productName }, index) => ({
    proId: orEmpty(productId),
    pri: orEmpty(price),
    pos: index + 1,
    label: orEmpty(productName),
    grid: gridPlace(index + 1),
    freeflow: '',
  }));
};

export const getAddonSelectedProducts = (addOns: unknown): LooseRecord[] =>
  asRecords(addOns)
    .filter(({ quantity }) => asNumber(quantity) > 0)
    .map(({ productId, quantity }) => ({ proId: orEmpty(productId), qty: quantity }));

/** How often an add-on was tapped beside a gift. */
export interface AddOnClicks {
  proId: unknown;
  addOnId: unknown;
  added: number;
  removed: number;
}

const counted = (clicks: AddOnClicks, action: string): AddOnClicks => ({
  ...clicks,
  added: clicks.added + (action === 'add' ? 1 : 0),
  removed: clicks.removed + (action === 'remove' ? 1 : 0),
});

/**
 * Hands on the clicks with one more tap. The first tap on an add-on counts as adding it. The add-on is given itself or
 * by its position in the group.
 */
export const getAddOnClicks = (
  clicks: readonly AddOnClicks[],
  groups: unknown,
  groupIndex: number,
  addOn: LooseRecord | number,
  action: string,
  callback: (clicks: AddOnClicks[]) => void,
): void => {
  const { products, addons } = asRecord(asRecords(groups)[groupIndex]);
  const proId = asRecords(products)[0]?.productId;
  const addOnId = (typeof addOn === 'number' ? asRecords(addons)[addOn] : addOn)?.productId;
  const isTapped = (entry: AddOnClicks) => entry.proId === proId && entry.addOnId === addOnId;
  callback(
    clicks.some(isTapped)
      ? clicks.map((entry) => (isTapped(entry) ? counted(entry, action) : entry))
      : [...clicks, { proId, addOnId, added: 1, removed: 0 }],
  );
};

/** Id of a line of a checkout group. */
export const getDeletedProductCheckout = (groups: unknown, groupIndex: number, index: number): unknown =>
  asRecords(asRecord(asRecords(groups)[groupIndex]).products)[index]?.productId;

/** Id of a line of a cart group. */
export const getDeletedProduct = (group: unknown, index: number): unknown =>
  asRecords(asRecord(group).items)[index]?.productId;

/** Each gift of the cart with the add-ons that go along. */
export const getCart = (groups: unknown): LooseRecord[] =>
  asRecords(groups).map(({ items }) => {
    const lines = asRecords(items);
    const gift = lines.filter(({ addOn }) => addOn === 'N').at(-1);
    return {
      proId: orEmpty(gift?.productId),
      pri: orEmpty(gift?.price),
      addOn: lines
        .filter(({ addOn }) => addOn !== 'N')
        .map(({ productId, quantity }) => ({ addOnId: orEmpty(productId), qty: orEmpty(quantity) })),
    };
  });
