import type { DeliveryGroup } from '@/base/deliveryGroups';
import { asList, asNumber, asRecord, asRecords, asText } from '@/base/records';
import { addRupees } from '../../cart/costs/amounts';

/**
 * The gifts with their numbers after an add-on has come or gone. The server counts the lines of the cart from 0; what was
 * added on this page follows the lines of its gift.
 */
export const getUpdatedProducts = (groups: readonly DeliveryGroup[]): DeliveryGroup[] => {
  let next = 0;
  return groups.map((group) => {
    const cartItemIndex = next;
    const added = group.addons.filter(({ productQty }) => productQty > 0);
    next += group.products.length + added.length;
    return {
      ...group,
      cartItemIndex,
      products: group.products.map((line, place) => ({ ...line, cartItemIndex: cartItemIndex + place })),
      addonsInfo: {
        addonsIndex: added.length,
        addonsQty: added.reduce((sum, { productQty }) => sum + productQty, 0),
        addonsPrice: addRupees(
          ...added.map(({ productPrice, productQty }) => asNumber(productPrice) * productQty),
        ),
      },
    };
  });
};

interface AddOnCategory {
  categoryName: string;
  addOnProductIds: string[];
}

const ALL = 'All';

/** What the offered add-ons can be narrowed down to. */
export const getFormattedAddonData = (addOnsData: DeliveryGroup['addOnsData']): AddOnCategory[] => [
  { categoryName: ALL, addOnProductIds: [] },
  ...asRecords(addOnsData).map((entry) => {
    const { categoryName, addOnProductIds } = asRecord(Object.values(entry)[0]);
    return { categoryName: asText(categoryName), addOnProductIds: asList(addOnProductIds).map(asText) };
  }),
];

/** The gift with the add-ons of one category on show, from the given ones. */
export const withOffers = (
  group: DeliveryGroup,
  addons = group.addons,
  selectedFilter = group.selectedFilter,
): DeliveryGroup => {
  const ids = getFormattedAddonData(group.addOnsData).find(
    ({ categoryName }) => categoryName === selectedFilter,
  )?.addOnProductIds;
  const filteredAddons =
    selectedFilter === ALL ? addons : addons.filter(({ productId }) => ids?.includes(productId));
  return { ...group, addons, filteredAddons, selectedFilter };
};
