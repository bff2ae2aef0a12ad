/*
 * Builds the record behind a product page from a gift of the catalogue. The shared part is made
 * once for the gift and once more for each of its variants, which differ in id and prices; around
 * it productRecord adds the choice of variants and the twin offered as a substitute. Texts on care
 * and delivery are ready-made HTML lists, looked up by the gift's type and kind. Gifts that are
 * digital take other branches in several places, such as delivery notes, card message and care.
 */
import { findGift } from './catalogue';
import type { CatalogId, Gift, Variant } from './catalogue/gift';
import { countries } from './content/countries';
import { giftUrl, priceRecord, urlIdentifier } from './giftItems';
import type { ShopRequest } from './operation';

/**
 * Points go into the HTML as they are, so a point may hold markup and must be valid HTML.
 */
const bullets = (...points: string[]): string =>
  `<ul>${points.map((point) => `<li>${point}</li>`).join('')}</ul>`;

/**
 * Keyed by the gift's type. A type without an entry falls back on otherCare, and a digital gift
 * gets an empty text instead.
 */
const care: Record<string, string> = {
  cakes: bullets(
    'Keep it in the fridge, and take it out half an hour before you cut it.',
    'Eat it within a day.',
    'Remove sticks and candles before you serve it.',
  ),
  flowers: bullets(
    'Cut the stems at an angle and put them in fresh water at once.',
    'Change the water every day.',
    'Keep them away from the sun and from fruit.',
  ),
  plants: bullets(
    'Give it light, but no midday sun.',
    'Water it when the soil feels dry a finger deep.',
    'Turn it a little every week.',
  ),
  chocolates: bullets('Store them cool and dry, below 20 degrees.', 'Best within two weeks.'),
};
const otherCare = bullets('Wipe it with a soft dry cloth.', 'Keep it away from heat and damp.');

/**
 * Keyed by kind, not type. The Record over Gift['kind'] makes the type checker ask for an entry
 * when a kind is added.
 */
const deliveryNotes: Record<Gift['kind'], string> = {
  EXPRESS: bullets(
    'Brought by hand by our rider.',
    'The pot, vase or wrapping may differ a little from the picture.',
  ),
  CAKE: bullets('Brought by hand in a cooled box.', 'Decoration may differ a little from the picture.'),
  COURIER: bullets('Sent by courier in a sturdy box.', 'You can follow the parcel once it has left us.'),
  PERSONALIZED: bullets('Made for you after the order, then sent by courier.', 'It cannot be sent back.'),
  INTERNATIONAL: bullets(
    'Prepared by our partner in the country.',
    'Times are those of the place of delivery.',
  ),
};
const digitalNotes = bullets('Sent as a link by e-mail.', 'Nothing to wait at home for.');

/**
 * Being digital is tested first and outweighs the kind. A courier gift "mugs-1" gives "mugs-1_CR".
 * The id is passed separately because a variant brings its own.
 */
const skuCode = (gift: Gift, id: string): string =>
  `${id}_${gift.isDigital ? 'DG' : gift.kind === 'COURIER' || gift.kind === 'PERSONALIZED' ? 'CR' : 'EX'}`;

/**
 * Photos are added up while texts are not: image fields that take 1 and 3 pictures give noOfImgs
 * 4, but text fields of 20 and 40 characters give maxTextLength 40. The 0 in Math.max matters for
 * gifts without text fields, where the result would otherwise be -Infinity. A web tool makes a
 * gift personalized even if it has no fields.
 */
const personalParts = ({ personalFields, hasWebTool }: Gift) => {
  const photos = personalFields.filter((field) => field.type === 'IMAGE');
  const texts = personalFields.filter((field) => field.type === 'TEXT');
  return {
    hasPersonalizableUI: hasWebTool === true,
    personalizedDetails: {
      noOfImgs: photos.reduce((sum, field) => sum + field.most, 0),
      personalizedImgs: photos.length > 0,
      personalizedText: texts.length > 0,
      maxTextLength: Math.max(0, ...texts.map((field) => field.most)),
    },
    personalizedInfo: {
      personalizedProduct: personalFields.length > 0 || hasWebTool === true,
      personalizedOptions: personalFields.map((field) => ({
        fieldName: field.name,
        label: field.label,
        contentType: field.type,
        required: field.required ? 'Y' : 'N',
        value: [],
        ...(field.type === 'TEXT'
          ? { maxSize: `${field.most}`, textCount: field.most }
          : {
              ...fileLimits[field.type],
              minInputRequired: field.least ?? 1,
              maxInputRequired: field.most,
            }),
      })),
    },
  };
};

/**
 * Spread into each personal field that is not a text, by its type. Sizes are texts, as is the
 * maxSize of a text field. The constant may stand below personalParts because that function reads
 * it only when called, after the module has loaded.
 */
const fileLimits = {
  IMAGE: {
    allowedMediaType: 'image/jpeg,image/png',
    minSize: '100',
    minUnit: 'KB',
    maxSize: '10',
    maxUnit: 'MB',
  },
  VIDEO: { allowedMediaType: 'video/mp4', minSize: '10', minUnit: 'KB', maxSize: '50', maxUnit: 'MB' },
  AUDIO: { allowedMediaType: 'audio/mpeg', minSize: '10', minUnit: 'KB', maxSize: '10', maxUnit: 'MB' },
};

/**
 * A feature missing here is shown under its own key.
 */
const featureNames: Record<string, string> = {
  WEIGHT: 'Weight',
  EGG: 'Type',
  FLAVOUR: 'Flavour',
  PACK: 'Pack',
  STEMS: 'Stems',
  SIZE: 'Size',
};

/** Where a digital gift is booked: it needs no place, yet its days are asked for one. */
const nowhere = { geoId: '110001', displayText: 'By E-mail' };

/**
 * Any gift of the india catalogue starts with the same fixed place, digital or not. Elsewhere it
 * is the first city listed for the country, with empty texts if there is none.
 */
const placeOf = (gift: Gift) => {
  if (gift.catalogId === 'india') return nowhere;
  const city = countryOf(gift.catalogId)?.cities[0];
  return { geoId: city?.id ?? '', displayText: city?.name ?? '' };
};

/**
 * Finds nothing for a catalogue without a country entry, so callers bring their own fallback:
 * 'IND' for the country's id, empty texts for the place.
 */
const countryOf = (catalogId: CatalogId) => countries.find((country) => country.catalogId === catalogId);

/** The four views of a gift: two settings, and two from close by. */
const views = ({ picture }: Gift): string[] => [
  picture,
  `${picture}-view2`,
  `${picture}-view3`,
  `${picture}-view4`,
];

/** Days on which a gift costs more. */
export const surgeRecord = ({ surge }: Gift, { clock }: Pick<ShopRequest, 'clock'>) => ({
  eventDates: surge ? [clock.dayText(surge.inDays)] : [],
  notificationMessage: surge ? 'Prices are higher on some days, when everybody wants this gift.' : '',
  legendMessage: surge ? 'Higher price' : '',
});

/** The record of a product page; with a variant that variant's own, in the same form. */
const ownRecord = (gift: Gift, request: ShopRequest, variant?: Variant) => {
  // The variant is spread last, so its id and prices replace the gift's. Without a variant the
  // spread adds nothing and the gift's own values stay.
  const { id, price, listPrice } = { ...gift, ...variant };
  // Kept aside because the record needs the days as one text: eventDates is overwritten after the
  // spread, and a gift without a surge ends up with an empty text.
  const surge = surgeRecord(gift, request);
  // Apart from id, SKU code and prices, a variant's record repeats the gift's values, stock and
  // pictures included. Parts of a combo that the catalogue does not know are dropped from the
  // list, and multiOrderProductDetails appears only for gifts with daysInARow.
  return {
    productId: id,
    productName: gift.name,
    skuCode: skuCode(gift, id),
    urlIdentifier: urlIdentifier(gift),
    url: giftUrl(gift),
    catalogId: gift.catalogId,
    countryGeoId: countryOf(gift.catalogId)?.id ?? 'IND',
    primaryCategoryId: gift.kind,
    productCategoryId: gift.type,
    primaryProductCategoryId: gift.type,
    primaryKeywordId: gift.type,
    productTypeId: gift.isDigital ? 'DIGITAL_GOOD' : 'GIFT',
    stockAvailable: gift.inStock,
    bestSellerProduct: gift.tags.includes('bestseller'),
    isRakhiProduct: gift.type === 'rakhi',
    productAttributes: gift.tags,
    productPrice: priceRecord({ price, listPrice }),
    productReviewsAndRatings: { ratingValue: gift.rating, totalReview: gift.ratingCount },
    imageDomain: `${request.origin}/pictures/`,
    productContent: {
      productImages: views(gift),
      productExtraLargeImages: views(gift),
      productVideoLink: gift.hasFilm ? `${request.origin}/site/film/${gift.picture}` : '',
      productDescription: `<p>${gift.description}</p>`,
      careInstructions: gift.isDigital ? '' : (care[gift.type] ?? otherCare),
      deliveryInfo: gift.isDigital ? digitalNotes : deliveryNotes[gift.kind],
    },
    shippingDisplayOptions: { showPincodeOrCity: !gift.isDigital, defaultGeoDetails: placeOf(gift) },
    cardMessageLength: gift.isDigital ? '0' : '250',
    dontShowSName: 'N',
    ...personalParts(gift),
    isMultiOrderProduct: gift.daysInARow !== undefined,
    ...(gift.daysInARow ? { multiOrderProductDetails: { noOfDays: gift.daysInARow } } : {}),
    surgePriceDetails: { ...surge, eventDates: surge.eventDates.join(',') },
    productComboComponents: gift.comboOf
      .flatMap((part) => findGift(part) ?? [])
      .map((part) => ({
        productId: part.id,
        productName: part.name,
        productImages: [part.picture],
        productPrice: priceRecord(part),
        url: giftUrl(part),
      })),
  };
};

export const productRecord = (gift: Gift, request: ShopRequest) => {
  // A twin id that is missing or unknown leaves assocProductDetails out of the record altogether.
  const twin = gift.twinId ? findGift(gift.twinId) : undefined;
  // The first variant is the standard one, so the order in the catalogue decides what is chosen at
  // first. Without variants the gift's own id is the default.
  const [standard] = gift.variants;
  // The outer record keeps the gift's own id and price even when a standard variant exists. Each
  // entry of variantProducts is an object with a single key, the variant's, and holds an
  // ownRecord, so variants do not nest further variants.
  return {
    ...ownRecord(gift, request),
    isVariant: standard ? 'Y' : 'N',
    defaultFeature: standard?.key ?? '',
    defaultProductId: standard?.id ?? gift.id,
    featureTypes: Object.fromEntries(
      gift.features.map((feature) => [feature, featureNames[feature] ?? feature]),
    ),
    featureSet: gift.features,
    variantProducts: gift.variants.map((variant) => ({ [variant.key]: ownRecord(gift, request, variant) })),
    ...(twin
      ? {
          assocProductDetails: {
            responseMessage: 'success',
            substituteProduct: { productId: twin.id, productPrice: { [twin.id]: priceRecord(twin) } },
          },
        }
      : {}),
  };
};
