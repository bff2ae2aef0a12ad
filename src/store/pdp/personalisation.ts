import type { PersonalizedEntry, ProductDetails } from '@/base/product';
import { Color } from '@/theme/color';
import { isSameSku } from '@/utils/twinGifts';
import { ActionTypes } from '../actionTypes';
import { actionsOf, type Changes } from './changes';
import { photoBox, textBox } from './colourSets';
import type { PdpState, PersonalState } from './state';

/** One field that was filled in, for the gift with this id, and how far the shopper has come with all of them. */
interface PersonalDetails
  extends Partial<
    Pick<PersonalState, 'uploadedDetailsSuccessfully' | 'enterOtherDetailsSuccessfully' | 'uploadImageCount'>
  > {
  /** "" when only the progress changes. */
  personalizedOptions: PersonalizedEntry | '';
  productId: string;
  /** The photo box need not call for attention any more. */
  borderColorTOshow?: unknown;
  /** The text on the gift. */
  personalizedText: string;
}

/** Whether this is the id of the gift or of its other form: what was entered for one holds for both. */
const isIdOf = (gift: ProductDetails | undefined, productId: string): boolean => {
  const twinId = isSameSku(gift) ? gift?.assocProductDetails?.substituteProduct?.productId : undefined;
  return productId !== '' && [gift?.productId, twinId].includes(productId);
};

/** Whether the photos and texts in the state were entered for the gift on the page, in any variant or form. */
export const isPersonalized = ({
  personalizedOptions,
  productDetailsMain,
  UpdatedProductID,
}: PdpState): boolean => personalizedOptions.length > 0 && isIdOf(productDetailsMain, UpdatedProductID);

/** The entries of the gift: one for each field, the latest. Those of another gift are dropped. */
const putEntry = (state: PdpState, { productId, personalizedOptions: entry }: PersonalDetails) => {
  const isSameGift =
    state.UpdatedProductID === productId ||
    (isPersonalized(state) && isIdOf(state.productDetailsMain, productId));
  const entries = isSameGift ? state.personalizedOptions : [];
  if (entry === '') return entries;
  const isKnown = entries.some(({ fieldName }) => fieldName === entry.fieldName);
  return isKnown
    ? entries.map((known) => (known.fieldName === entry.fieldName ? entry : known))
    : [...entries, entry];
};

const withoutTexts = (gift: ProductDetails | undefined): ProductDetails | undefined => {
  const options = gift?.personalizedInfo?.personalizedOptions;
  if (!options) return gift;
  return {
    ...gift,
    personalizedInfo: {
      ...gift.personalizedInfo,
      personalizedOptions: options.map((option) =>
        option.contentType === 'TEXT' ? { ...option, value: [], textCount: 0 } : option,
      ),
    },
  };
};

const takesPhoto = (gift: ProductDetails | undefined): boolean =>
  Boolean(gift?.personalizedInfo?.personalizedOptions?.some(({ contentType }) => contentType === 'IMAGE'));

const lockedTextBox = (text: string) =>
  text === '' ? textBox.awaitingTextLocked : textBox.textInPlaceLocked;

export const personalisationChanges = {
  [ActionTypes.SET_PERSONALIZED_DETAILS]: (state, details: PersonalDetails) => ({
    personalizedOptions: putEntry(state, details),
    UpdatedProductID: details.productId,
    uploadedDetailsSuccessfully: details.uploadedDetailsSuccessfully ?? false,
    enterOtherDetailsSuccessfully: details.enterOtherDetailsSuccessfully ?? false,
    uploadImageCount: details.uploadImageCount ?? '',
    imageUploadCompleted: false,
    uploadPhoto: {
      ...state.uploadPhoto,
      borderColor: details.borderColorTOshow ? Color.SIMILAR_DIVIDER_D5 : Color.ORANGE,
    },
    personalizedText: details.personalizedText === '' ? textBox.awaitingText : textBox.textInPlace,
  }),
  [ActionTypes.RESET_PERSONALIZED_IMAGE_TEXT]: (state) => ({
    productDetails: withoutTexts(state.productDetails),
    personalizedOptions: [],
    UpdatedProductID: '',
    uploadedDetailsSuccessfully: false,
    enterOtherDetailsSuccessfully: false,
    uploadImageCount: '',
    imageUploadCompleted: true,
    isAddToCart: true,
    uploadPhoto: photoBox.awaitingPhoto,
    personalizedText: takesPhoto(state.productDetails) ? textBox.initial : textBox.awaitingTextLocked,
  }),
  [ActionTypes.ORIENTATION]: (_, orientation: number) => ({
    orientation,
    imageUploadCompleted: false,
    isAddToCart: false,
  }),
  [ActionTypes.SELECTED_DEL_DATE_WITH_IMAGE]: (_, chosen: { date: string; personalizedMsg: string }) => ({
    selectedDeliveryDate: chosen.date,
    uploadPhoto: photoBox.photoInPlace,
    personalizedText: lockedTextBox(chosen.personalizedMsg),
  }),
  [ActionTypes.SELECTED_DEL_DATE_WITHOUT_IMAGE]: (
    _,
    chosen: { date: string; personalizedMsg: string; isPersonalizedImage: boolean },
  ) => ({
    selectedDeliveryDate: chosen.date,
    uploadPhoto: chosen.isPersonalizedImage ? photoBox.awaitingPhoto : photoBox.initial,
    personalizedText: chosen.isPersonalizedImage ? textBox.initial : lockedTextBox(chosen.personalizedMsg),
  }),
} satisfies Changes;

const action = actionsOf<typeof personalisationChanges>();

export const setPersonalizedDetails = (details: PersonalDetails) =>
  action(ActionTypes.SET_PERSONALIZED_DETAILS, details);

/** Forgets what was entered, once the gift is in the cart with it. */
export const resetPersonalizedImageAndText = () => action(ActionTypes.RESET_PERSONALIZED_IMAGE_TEXT);

export const setOrientation = (orientation: number) => action(ActionTypes.ORIENTATION, orientation);
