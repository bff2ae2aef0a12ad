/*
 * Loads the amounts and texts for a donation and a carry bag, and puts either into the order or
 * takes it out. The requests that load starts are independent: each writes its own fields into the
 * page's state whenever it arrives, in no fixed order. Additions and removals go through the
 * page's change, which runs them one after the other and then takes the new amounts. The text
 * about the bag is kept here once it was fetched.
 */
import { asRecord, asText } from '@/base/records';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { waitAtMost } from '@/base/waitAtMost';
import { getCartItem } from '@/network/operations/cart';
import * as operations from '@/network/operations/checkout';
import { fetchDocument, getJsonFromContentId, getSystemProperty } from '@/network/operations/content';
import { priceText } from '@/utils/prices';
import { type DeliveryPage, isCovered } from './deliveryPage';
import type { ExtrasState } from './deliveryState';

/** Milliseconds for which the page is blocked by a text that is only good to know. */
const LONGEST_WAIT = 4000;

/** What the shop calls a donation: "Add ₹10 to plant a tree". */
export const donationStripOf = ({ donationTextWithAmount, donationAmount }: ExtrasState): string =>
  donationAmount && donationTextWithAmount.replace('X', () => priceText(donationAmount));

/**
 * A reply without success gives empty text, which hides the donation strip's label and makes the
 * bag's price 0.
 */
const readProperty = async (name: string): Promise<string> => {
  const reply = await getSystemProperty({ resource: 'vlr', name });
  return isSuccess(reply) ? asText(asRecord(reply.data).value) : '';
};

/** What may go with the whole order: a donation and a carry bag. */
export class Extras {
  private carryBagInfo = '';

  constructor(private readonly page: DeliveryPage) {}

  load = (): void => {
    const { set } = this.page;
    readProperty('donation.ammount').then((donationAmount) => set({ donationAmount }));
    readProperty('carryBag.amount').then((price) => set({ carryBagAmount: price || 0 }));
    readProperty('enable.donation').then((enableDonationStrip) => set({ enableDonationStrip }));
    this.loadTexts();
  };

  private async loadTexts(): Promise<void> {
    const texts = asRecord(await fetchDocument('DONATION_LABLE', 'donationStrip'));
    this.page.set({
      donationTextWithAmount: asText(texts.donationTextWithAmount),
      carryBagWithAdd: asText(texts.carryBagWithAdded),
      carryBagWithoutAdd: asText(texts.carryBagWithOutAdd),
    });
  }

  private async change(operation: () => Promise<ServerResponse>): Promise<void> {
    await this.page.change({
      send: async () => {
        const reply = await operation();
        // It names no amounts.
        const cart = isSuccess(reply) ? await getCartItem() : undefined;
        // If only the cart read fails, the reply of the change goes on. It has no amounts, so
        // takeAmounts answers false and the page reads the cart again.
        return isSuccess(cart) ? cart : reply;
      },
      take: ({ cartAmountDetails }) => this.page.takeAmounts(cartAmountDetails),
    });
  }

  addDonationAmount = (): Promise<void> => this.change(operations.addDonation);
  removeDonationAmount = (): Promise<void> => this.change(operations.removeDonation);
  addCarryBagAmount = (): Promise<void> => this.change(operations.addCarryBag);
  removeCarryBagAmount = (): Promise<void> => this.change(operations.removeCarryBag);

  /**
   * Stores the text instead of returning it, so a reply that comes after the wait has ended still
   * serves the next opening.
   */
  private readonly loadCarryBagInfo = async (): Promise<void> => {
    this.carryBagInfo = asText((await getJsonFromContentId({ ctId: 'CARRY-BAG-INFO' })).data);
  };

  /** Without its text the sheet has a title only. */
  getCarryBagMessage = async (): Promise<void> => {
    if (!this.carryBagInfo)
      await this.page.whileLoading(() => waitAtMost('carry bag', this.loadCarryBagInfo(), LONGEST_WAIT));
    // Checked after the wait, since the shopper may have opened something else or left the page
    // meanwhile.
    if (!isCovered(this.page)) this.page.sheets.open('carryBag', this.carryBagInfo);
  };
}
