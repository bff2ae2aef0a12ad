import { getString } from '@/base/getString';
import type { Amount, PersonalizedEntry, PriceRecord, ProductDetails } from '@/base/product';
import { shippingAmount } from '@/base/shipping';
import type { RequestParams } from '../urls';
import { filled } from './fields';
import { getSalesChannel } from './salesChannel';

/** An entry of which several photos may still stand in a list inside its own. */
type FilledOption = Omit<PersonalizedEntry, 'value'> & { value: readonly unknown[] };

const withPlainPhotos = (option: FilledOption): FilledOption => {
  const [photos] = option.value;
  if (option.contentType !== 'IMAGE' || !Array.isArray(photos)) return option;
  return { ...option, value: photos.flat().filter((photo) => photo !== null && photo !== undefined) };
};

/** What the shopper has written and uploaded, as JSON text. */
export const getPersonalizedOptions = (options?: readonly FilledOption[]): string | undefined =>
  getString(options?.map(withPlainPhotos));

/** The value as the answer to a gift's first personal field. */
export const getImagePersonalization = (value: unknown, product: ProductDetails): FilledOption[] => {
  const [option] = product.personalizedInfo?.personalizedOptions ?? [];
  if (!option) return [];
  const { contentType = 'IMAGE', fieldName = '', label } = option;
  return [{ contentType, fieldName, label, value: [value] }];
};

/** The free message card. */
interface MessageCard {
  sendername_card?: string;
  cardMsg?: string;
  occasion?: string;
  recipientname_card?: string;
  /** "Y" hides who sends the gift. */
  dontShowSName?: string;
}

/** A gift on its way into the cart. Where, when and how it goes was chosen on the page that sends it. */
interface AddToCartChoice {
  productId?: string;
  variantProductId?: string;
  price?: Amount;
  countryGeoId?: string;
  pinCode?: string;
  catalogId?: string;
  deliveryLocation?: string;
  /** As the chosen method has it: an amount or a record around it. */
  shippingCost?: Amount | PriceRecord;
  /** The category that the gift was found in. */
  categoryId?: string;
  personalizedOptions?: readonly FilledOption[];
  /** Takes the place of the card's. */
  occasion?: string;
  /** A saved address. */
  contactMechId?: string;
  /** The text on a cake. */
  itemMessage?: string;
  messageCard?: MessageCard;
  /** Category of the add-ons that go along. */
  addonCategoryId?: string;

  /** The day is chosen at checkout; what follows is then not sent. */
  estimatedDate?: boolean;
  /** "DD-MM-YYYY" */
  deliveryDate?: string;
  shippingMethodId?: string;
  timeSlotId?: string;
  isMultiOrderProduct?: boolean;
  /** Days joined by ",". */
  deliveryDatesList?: string;
  /** "Y": the slot has hours of its own. */
  isDynamic?: string;
  dynamicStartTime?: string;
  dynamicEndTime?: string;
}

const deliveryFields = (choice: AddToCartChoice): RequestParams =>
  choice.estimatedDate
    ? { estimatedDateEnabled: 'Y' }
    : {
        itemDesiredDeliveryDate: choice.deliveryDate,
        ...(choice.isMultiOrderProduct && { itemDesiredDeliveryDatesList: choice.deliveryDatesList }),
        shippingMethodId: choice.shippingMethodId,
        timeSlotId: choice.timeSlotId,
        ...(choice.isDynamic === 'Y' && {
          dynamicStartTime: choice.dynamicStartTime,
          dynamicEndTime: choice.dynamicEndTime,
        }),
      };

/** The form of "add to cart" and "buy now" alike. */
export const getAddToCart = (choice: AddToCartChoice): RequestParams => {
  const { messageCard: card = {} } = choice;
  return filled({
    product_id: choice.productId,
    add_product_id: choice.variantProductId,
    price: choice.price,
    quantity: 1,
    countryGeoId: choice.countryGeoId,
    vlrSalesChannelEnumId: getSalesChannel(),
    pinCode: choice.pinCode,
    catalogId: choice.catalogId,
    CURRENT_CATALOG_ID: choice.catalogId,
    deliveryLocation: choice.deliveryLocation,
    shippingCost: shippingAmount(choice.shippingCost),
    itemMessage: choice.itemMessage,
    add_category_id: choice.categoryId || 'gift',
    personalizedOptions: getPersonalizedOptions(choice.personalizedOptions),
    occasion: choice.occasion || card.occasion,
    contactMechId: choice.contactMechId,
    sendername_card: card.sendername_card,
    cardMsg: card.cardMsg,
    recipientname_card: card.recipientname_card,
    wish_card: '',
    dontShowSName: card.dontShowSName,
    ...deliveryFields(choice),
    ...(choice.addonCategoryId && { addonCategoryId: choice.addonCategoryId }),
  });
};
