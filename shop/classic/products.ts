/*
 * Serves what a product page asks for: the gift itself, its stock, surge prices, addons and the
 * time left for delivery today. Most operations find the gift by its id first and then hand it to
 * a record builder, or to offeredWith for the addons. Nothing is stored here; the countdown
 * depends on the clock of the request alone.
 */
import { addons, findGift, gifts } from '../catalogue';
import type { Gift } from '../catalogue/gift';
import type { ShopClock } from '../clock';
import { sameDayCutOff } from '../delivery';
import { addonItem } from '../giftItems';
import { type ClassicOperation, type ClassicOperations, failure } from '../operation';
import { productRecord, surgeRecord } from '../productRecord';
import { catalogOf } from '../shelves';
import { uploadAddress } from '../storage';
import { addonsByCategory } from './cartRecords';

/** "india/red-roses", "uk/gift/red-roses" or only "red-roses". */
const findByPath = (path = ''): Gift | undefined => {
  // The query is cut off first, so "uk/gift/red-roses?x=1" becomes uk, gift and red-roses. The
  // last word is the slug and the first one names the catalogue; words between them are ignored.
  const words = path
    .replace(/[?#].*$/, '')
    .split('/')
    .filter(Boolean);
  const slug = words.at(-1);
  // For a bare "red-roses" the first word is the slug itself, so catalogOf has to cope with words
  // that name no catalogue.
  const catalogId = catalogOf(words[0]);
  return gifts.find((gift) => gift.slug === slug && gift.catalogId === catalogId);
};

/**
 * An unknown gift and a digital one both get an empty list, so callers need only look at its
 * length.
 */
const offeredWith = (gift: Gift | undefined) => (gift && !gift.isDigital ? addons : []);

/**
 * Only the colons of the time change: "18:30:00" becomes "18-30-00" behind the day.
 */
const daysAndTime = (day: string, time: string): string => `${day} ${time.replaceAll(':', '-')}`;

/** How long today's delivery can still be ordered; after that it is tomorrow's. */
const timeLeft = (clock: ShopClock) => {
  // The clock is moved on by five and a half hours and then read as UTC, so the server's own time
  // zone plays no part. At 14:00 UTC the text is "19:30:00".
  const timeInIndia = new Date(clock.now() + 5.5 * 3_600_000).toISOString().slice(11, 19);
  // Times are compared as text, which works only while both are written HH:mm:ss with leading
  // zeros. Exactly at the cut-off the day is already tomorrow.
  const day = clock.dayText(timeInIndia < sameDayCutOff ? 0 : 1);
  return {
    isDeliveryTimeAvailable: true,
    currentTimestamp: daysAndTime(clock.dayText(), timeInIndia),
    cutoffTimestamp: daysAndTime(day, sameDayCutOff),
    deliveryDate: daysAndTime(day, '00:00:00'),
  };
};

const countdown: ClassicOperation = ({ clock }) => ({ data: timeLeft(clock) });

export const productOperations: ClassicOperations = {
  getProductDetails: (request) => {
    const { productId, urlIdentifier } = request.fields;
    // The id goes first; the address of the page is tried only when the id is absent or finds
    // nothing.
    const gift = findGift(productId ?? '') ?? findByPath(urlIdentifier);
    return gift ? { data: productRecord(gift, request) } : failure(404, 'This gift is no longer available.');
  },

  // Takes several ids with commas between them and answers in the same order, one row for each. An
  // id that no gift has counts as out of stock.
  isProductStockAvailable: ({ fields }) => ({
    data: (fields.productId ?? '').split(',').map((productId) => ({
      productId,
      isProductStockAvailable: findGift(productId)?.inStock ? 'Y' : 'N',
    })),
  }),

  getPriceSurgeDetails: (request) => {
    const gift = findGift(request.fields.productId ?? '');
    return gift ? { data: surgeRecord(gift, request) } : failure(404);
  },

  getFBTAddons: ({ fields, origin }) => {
    const offered = offeredWith(findGift(fields.productId ?? ''));
    return {
      isFBTAddonAvialable: offered.length > 0,
      data: {
        // Like the pictures of the gift, theirs stand below its image domain.
        addonsDetails: JSON.stringify(
          offered.map((addon) => ({ ...addonItem(addon, origin), productImage: addon.picture })),
        ),
      },
    };
  },

  // Offers the same addons as getFBTAddons, but as an object with categories instead of JSON text.
  // With nothing to offer, the "N" stands alone and the lists are left out.
  productAddons: ({ fields, origin }) => {
    const gift = findGift(fields.productId ?? '');
    const offered = offeredWith(gift);
    if (!gift || offered.length === 0) return { data: { addonDetails: { isAddonsAvailable: 'N' } } };
    return {
      data: {
        addonDetails: {
          isAddonsAvailable: 'Y',
          isBuyNow: 'N',
          isSuccess: true,
          masterProductId: fields.productId,
          addonsList: [
            { addonCategoryId: 'addons', products: offered.map((addon) => addonItem(addon, origin)) },
          ],
          allOrganizedAddonsList: addonsByCategory(),
        },
      },
    };
  },

  productDeliveryTimeLeft: countdown,
  sameDayDeliveryTimeLeft: countdown,

  getAWSPreSignedUrl: ({ fields, origin }) =>
    fields.fileName
      ? { data: { presignedUrl: uploadAddress(origin, fields.fileName, fields.isBeacon === 'Y') } }
      : failure(400, 'A file needs a name.'),
};
