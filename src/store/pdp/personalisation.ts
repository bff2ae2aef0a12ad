import type { PersonalizedEntry, ProductDetails } from '@/base/product';
import { Color } from '@/theme/color';
import { isPersonalizedImageError, isPersonalizedTextError } from '@/utils/personalisationChecks';
import { filledValues } from '@/utils/pickedFiles';
import { isSameSku } from '@/utils/twinGifts';
import { ActionTypes } from '../actionTypes';
import { actionsOf, type Changes } from './changes';
import { photoBox, textBox } from './colourSets';
import type { PdpState } from './state';

/** One field that was filled in, for the gift with this id. */
interface PersonalDetails {
  personalizedOptions: PersonalizedEntry;
  productId: string;
  /** The photo box need not call for attention any more. */
  borderColorTOshow?: unknown;
  /** The text on the gift. */
  personalizedText: string;
}

/** The ids of the gift and of its other form: what was entered for one holds for both. */
const idsOf = (gift: ProductDetails | undefined): string[] => {
  const twinId = isSameSku(gift) ? gift?.assocProductDetails?.substituteProduct?.productId : undefined;
  return [gift?.productId, twinId].filter((id) => id !== undefined && id !== '') as string[];
};

/** Whether this is an id of the gift on the page. */
export const isOnPage = (
  { productDetailsMain }: Pick<PdpState, 'productDetailsMain'>,
  productId: string,
): boolean => idsOf(productDetailsMain).includes(productId);

/** Whether the photos and texts in the state were entered for the gift on the page, in any variant or form. */
export const isPersonalized = (state: PdpState): boolean =>
  state.personalizedOptions.length > 0 && isOnPage(state, state.UpdatedProductID);

/** What was entered for a gift, whether it is on the page or not. */
export const entriesFor = (state: PdpState, productId: string): PersonalizedEntry[] => {
  const { UpdatedProductID, personalizedOptions, personalizedElsewhere } = state;
  const isSame = productId === UpdatedProductID || (isPersonalized(state) && isOnPage(state, productId));
  return isSame ? personalizedOptions : (personalizedElsewhere[productId] ?? []);
};

/** One entry for each field: the latest. */
const putEntry = (entries: PersonalizedEntry[], entry: PersonalizedEntry): PersonalizedEntry[] =>
  entries.some(({ fieldName }) => fieldName === entry.fieldName)
    ? entries.map((known) => (known.fieldName === entry.fieldName ? entry : known))
    : [...entries, entry];

/** Brings what was entered for a gift, and puts by what was entered for the last one. */
const turnTo = (state: PdpState, ids: string[]) => {
  const { UpdatedProductID, personalizedOptions, personalizedElsewhere } = state;
  if (ids.includes(UpdatedProductID)) return { UpdatedProductID, personalizedOptions, personalizedElsewhere };
  const others = { ...personalizedElsewhere };
  if (personalizedOptions.length > 0) others[UpdatedProductID] = personalizedOptions;
  const known = ids.filter((id) => others[id]);
  const entries = known.flatMap((id) => others[id] ?? []).reduce(putEntry, []);
  for (const id of known) delete others[id];
  return { UpdatedProductID: known[0] ?? '', personalizedOptions: entries, personalizedElsewhere: others };
};

/** How far the shopper has come with all that the gift takes. */
const progressOf = (gift: ProductDetails | undefined, entries: PersonalizedEntry[]) => {
  const photos = entries.filter(({ contentType }) => contentType === 'IMAGE').flatMap(filledValues);
  const hasFile = entries.some((entry) => entry.contentType !== 'TEXT' && filledValues(entry).length > 0);
  return {
    uploadedDetailsSuccessfully: hasFile && !isPersonalizedImageError(gift, entries),
    enterOtherDetailsSuccessfully: entries.length > 0 && !isPersonalizedTextError(gift, entries),
    uploadImageCount: photos.length || ('' as const),
  };
};

/** What was entered for a gift that comes on the page. */
export const bringEntries = (state: PdpState, gift: ProductDetails | undefined) => {
  const turned = turnTo(state, idsOf(gift));
  return { ...turned, ...progressOf(gift, turned.personalizedOptions) };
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
  [ActionTypes.SET_PERSONALIZED_DETAILS]: (state, details: PersonalDetails) => {
    const { productId, personalizedOptions: entry } = details;
    const entries = putEntry(entriesFor(state, productId), entry);
    // A photo may arrive when another gift has long been on the page.
    if (state.productDetailsMain && !isOnPage(state, productId))
      return { personalizedElsewhere: { ...state.personalizedElsewhere, [productId]: entries } };
    return {
      personalizedElsewhere: turnTo(state, [productId, ...idsOf(state.productDetailsMain)])
        .personalizedElsewhere,
      personalizedOptions: entries,
      UpdatedProductID: productId,
      ...progressOf(state.productDetails, entries),
      imageUploadCompleted: false,
      uploadPhoto: {
        ...state.uploadPhoto,
        borderColor: details.borderColorTOshow ? Color.SIMILAR_DIVIDER_D5 : Color.ORANGE,
      },
      personalizedText: details.personalizedText === '' ? textBox.awaitingText : textBox.textInPlace,
    };
  },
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
  /** Keeps what was entered for the gift on the page, and nothing for others. */
  [ActionTypes.FORGET_OTHER_GIFTS]: (state) => ({
    personalizedElsewhere: {},
    ...(!isPersonalized(state) && { personalizedOptions: [], UpdatedProductID: '' }),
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
