/*
 * Puts a line on the product page about how many others bought the gift. The text and the limits
 * come from a fetched document, the draws from one entry in the preferences. A run reads that
 * entry, drops what is too old, reuses or makes the draw for this gift, writes the list back and
 * only then dispatches the message.
 */
import { parseJson } from '@/base/json';
import type { ProductDetails } from '@/base/product';
import { randomBetween } from '@/base/randomBetween';
import { asNumber, asRecord, asRecords, asText } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { fetchDocument } from '@/network/operations/content';
import { ActionTypes } from '../actionTypes';
import { load } from './loads';
import { pdpChange } from './reducer';

const HOUR = 3_600_000;

/** The number of buyers that was drawn for a gift; the shopper sees the same one for a day. */
interface Draw {
  number: number;
  date: string;
  productId: string;
}

const isFresh = ({ date }: Draw): boolean =>
  Date.now() - Date.parse(date) <= AppConstant.SOCIAL_EXPIRE_TIME * HOUR;

const readDraws = async (): Promise<Draw[]> =>
  asRecords(parseJson(await Preferences.getItem(Preferences.SOCIAL_PROOF), 'SOCIAL_PROOF', [])).map(
    ({ number, date, productId }) => ({
      number: asNumber(number),
      date: asText(date),
      productId: asText(productId),
    }),
  );

/** Tells how many others have bought the gift lately. */
export const generateRandomNumber = ({ productId = '', bestSellerProduct }: ProductDetails) =>
  load('socialProof', async (dispatch) => {
    const config = asRecord(await fetchDocument(AppConstant.APP_SOCIAL_PROOF_CONFIG));
    const limits = bestSellerProduct
      ? [config.llimitbestseller, config.ulimitbestseller]
      : [config.llimit, config.ulimit];

    const draws = (await readDraws()).filter(isFresh);
    // A kept draw goes on with its old date, so it runs out counted from when it was drawn, not
    // from the last visit.
    const draw = draws.find((known) => known.productId === productId) ?? {
      number: randomBetween(asNumber(limits[0]), asNumber(limits[1])),
      date: new Date().toISOString(),
      productId,
    };
    // The draw is taken out here and appended below, which makes it the newest. With a limit of 49
    // the slice starts at -48, so 49 others lose their first.
    const others = draws.filter((known) => known !== draw).slice(1 - AppConstant.SOCIAL_NUMBER);
    Preferences.setItem(Preferences.SOCIAL_PROOF, JSON.stringify([...others, draw]));

    // The number travels apart from the text, hence X is just removed; without a text nothing is
    // dispatched.
    const msg = asText(config.msg).replace('X', '').replace('Y', asText(config.numberofdays));
    if (msg) dispatch(pdpChange(ActionTypes.SOCIAL_PROOF, { msg, number: draw.number }));
  });
