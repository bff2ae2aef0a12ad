/*
 * Loads the add-ons for a gift and turns the server's loose reply into the offer that the store
 * keeps. The thunk marks the slice as requested, asks the server, has readOffer shape the answer
 * with the help of readAddOn and readGroup, and then stores either the offer or its absence. The
 * load is reported to the tracker last, in both cases.
 */
import { getAddonProducts } from '@/analytics/customerData/addOnRecords';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { latestOnly } from '@/base/latestOnly';
import type { AddOn } from '@/base/product';
import { asList, asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import * as operations from '@/network/operations/product';
import { type AddOnGroup, type AddOnOffer, AddOnsAction } from '@/store/addOns';
import type { AppThunk } from '@/store/store';

type Query = NonNullable<Parameters<typeof operations.fetchAddOns>[0]>;

/**
 * One for the whole module, so a request for another gift also outdates the one before it.
 */
const takeTurn = latestOnly();

/**
 * The keys stay as the server sent them; readers flatten the record with Object.values and go by
 * categoryName.
 */
const readGroup = (entry: LooseRecord): AddOnGroup =>
  Object.fromEntries(
    Object.entries(entry).map(([key, group]) => {
      const { categoryName, addOnProductIds } = asRecord(group);
      return [
        key,
        { categoryName: asText(categoryName), addOnProductIds: asList(addOnProductIds).map(asText) },
      ];
    }),
  );

const readAddOn = (product: LooseRecord, offeredBefore: AddOn[]): AddOn => {
  // A match gives both the starting quantity and the mark: one that had 2 on the product page
  // starts at 2 with isFBT true, one without a match starts at 0 with false. A match with quantity
  // 0 is still marked.
  const known = offeredBefore.find(({ productId }) => productId === product.productId);
  return {
    productId: asText(product.productId),
    productName: asText(product.productName),
    price: product.price as AddOn['price'],
    priceDetails: asRecord(product.priceDetails),
    addonInfo: asText(product.addonInfo),
    path: asText(asRecord(product.absoluteImageUrl).path),
    quantity: known?.quantity ?? 0,
    isFBT: known !== undefined,
  };
};

/** What the server offers; nothing when that is nothing. Only its first group holds add-ons. */
const readOffer = (
  details: LooseRecord,
  inCart: Record<string, number>,
  offeredBefore: AddOn[],
): AddOnOffer | undefined => {
  const [group] = asRecords(details.addonsList);
  if (details.isAddonsAvailable !== 'Y' || !group) return undefined;
  // A product is left out as soon as its id is a key of inCart, whatever the number beside it. The
  // list may therefore be empty although the offer counts as available.
  return {
    isAddonsAvailable: 'Y',
    isBuyNow: asText(details.isBuyNow),
    masterProductId: asText(details.masterProductId),
    addonCategoryId: asText(group.addonCategoryId),
    addonsList: asRecords(group.products)
      .filter(({ productId }) => !(asText(productId) in inCart))
      .map((product) => readAddOn(product, offeredBefore)),
    allOrganizedAddonsList: asRecords(details.allOrganizedAddonsList).map(readGroup),
  };
};

/**
 * Loads what is offered with a gift that has just gone into the cart. Add-ons that went along (`sAddons`) are left out;
 * those that the product page offered (`freqAddons`) are marked, and keep the quantity that they had there.
 */
export const fetchAddOns =
  (
    query: Query,
    isBuyNow: 'Y' | 'N',
    sAddons: Record<string, number> = {},
    freqAddons: AddOn[] = [],
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Taken before the request goes out, so that turns follow the order of asking and not the
    // order of answering.
    const isLatest = takeTurn();
    dispatch(AddOnsAction.addOnsRequested());
    const reply = await operations.fetchAddOns(query);
    // An outdated answer ends here: it neither overwrites the newer offer nor reaches the tracker.
    if (!isLatest()) return;
    const offer = readOffer(asRecord(asRecord(reply.data).addonDetails), sAddons, freqAddons);
    dispatch(offer ? AddOnsAction.addOnsFetched(offer) : AddOnsAction.addOnsNotAvailable());
    CDPAnalyticsTracker.cdp_addonload(
      AppConstant.PDP,
      AppConstant.AddonScreen,
      isBuyNow,
      asText(query.productId),
      getAddonProducts(reply),
    );
  };
