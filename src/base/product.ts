import type { HashMap } from './hashMap';
import type { LooseRecord } from './records';

/** Rupees, as the servers send them: a number, or a text that holds one. */
export type Amount = number | string;

export interface PriceRecord extends LooseRecord {
  price?: Amount;
  /** The struck-through price. */
  listPrice?: Amount;
  currencyUsed?: string;
}

type PersonalContentType = 'TEXT' | 'IMAGE' | 'VIDEO' | 'AUDIO';

/** A field that the shopper fills in to make a gift personal. */
export interface PersonalizedOption extends LooseRecord {
  fieldName?: string;
  label?: string;
  contentType?: PersonalContentType;
  required?: 'Y' | 'N';
  maxInputRequired?: number;
  minInputRequired?: number;
  allowedMediaType?: string;
  maxSize?: number;
  minSize?: number;
  minUnit?: string;
  maxUnit?: string;
  textCount?: number;
  value?: unknown;
}

/** Addresses of photos by their places on the gift; `null` for a free place. */
export type PlacedPhotos = readonly (string | null)[];

/** What the shopper has put into such a field. */
export interface PersonalizedEntry {
  fieldName: string;
  label?: string;
  contentType: PersonalContentType;
  /** The typed text or the address of the uploaded file; of a gift that takes several photos, one list of them. */
  value: (string | PlacedPhotos)[];
  fileName?: string;
}

/** A gift as the product operation sends it; any field may be missing, and the server sends more. */
export interface ProductDetails extends LooseRecord {
  productId?: string;
  productName?: string;
  skuCode?: string;
  urlIdentifier?: string;
  catalogId?: string;
  countryGeoId?: string;
  primaryCategoryId?: string;
  productCategoryId?: string;
  primaryProductCategoryId?: string;
  primaryKeywordId?: string;
  productTypeId?: string;
  stockAvailable?: boolean;
  isRakhiProduct?: boolean;
  bestSellerProduct?: boolean;
  productPrice?: PriceRecord;
  imageDomain?: string;
  productContent?: {
    productImages?: string[];
    productExtraLargeImages?: string[];
    productVideoLink?: string;
    productDescription?: string;
    deliveryInfo?: string;
    careInstructions?: string;
  };
  productReviewsAndRatings?: { ratingValue?: number; totalReview?: number };
  productComboComponents?: LooseRecord[];
  isVariant?: string;
  variantProducts?: Record<string, ProductDetails>[];
  defaultFeature?: string;
  defaultProductId?: string;
  featureTypes?: Record<string, string>;
  featureSet?: string[];
  personalizedInfo?: { personalizedProduct?: unknown; personalizedOptions?: PersonalizedOption[] };
  personalizedDetails?: {
    personalizedImgs?: unknown;
    noOfImgs?: number;
    personalizedText?: unknown;
    maxTextLength?: number;
  };
  hasPersonalizableUI?: boolean;
  cardMessageLength?: Amount;
  dontShowSName?: string;
  /** "success" when the same gift is also sold the other way: by hand or by courier. */
  assocProductDetails?: {
    responseMessage?: string;
    /** Its price stands under its id. */
    substituteProduct?: { productId?: string; productPrice?: Record<string, PriceRecord> };
  };
  isMultiOrderProduct?: boolean;
  multiOrderProductDetails?: { noOfDays?: number };
  shippingDisplayOptions?: {
    showPincodeOrCity?: boolean;
    defaultGeoDetails?: { geoId?: string; displayText?: string };
  };
}

/** Variants by their key: feature names joined by "|", such as "Half Kg|Egg". */
export type VariantMap = HashMap<ProductDetails>;

/** One choice of a variant level on the product page. */
export interface VariantButton {
  featureName: string;
  variantKey: string;
  productImages: string;
  imageDomain: string;
  productName?: string;
  productPrice?: PriceRecord;
}

/** A small gift on offer beside the one that was chosen. */
export interface AddOn {
  productId?: string;
  productName?: string;
  /** Shown instead of its name. */
  altName?: string;
  price?: Amount | PriceRecord;
  priceDetails?: PriceRecord;
  /** HTML. */
  addonInfo?: string;
  /** Address of its picture. */
  path?: string;
  largeImageUrl?: string;
  /** 0 while it is not chosen. */
  quantity: number;
  /** The product page offered it already, as often bought together with the gift. */
  isFBT?: boolean;
}
