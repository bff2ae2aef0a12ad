/*
 * Fixed looks for the date, photo and text boxes, each a full set of colours and flags that is put
 * into the state as a whole, so that a colour never changes without its flag.
 */
import { Color } from '@/theme/color';

/** How the box for the delivery date abroad draws itself. */
export interface DateBox {
  borderColor: string;
  allColor: string;
  deliveryOnColor: string;
  arrowColor: string;
  isDisabled: boolean;
  isError: boolean;
}

/**
 * `satisfies` checks that no field of DateBox is missing and still keeps the exact keys, so a
 * mistyped set name fails to compile.
 */
export const dateBox = {
  disabled: {
    borderColor: Color.SIMILAR_DIVIDER_D5,
    allColor: Color.VLR_GRAY,
    deliveryOnColor: Color.VLR_GRAY,
    arrowColor: Color.SIMILAR_DIVIDER_D5,
    isDisabled: true,
    isError: false,
  },
  enabled: {
    borderColor: Color.ORANGE,
    allColor: Color.MED_GRAY,
    deliveryOnColor: Color.BLACK,
    arrowColor: Color.VLR_GRAY,
    isDisabled: false,
    isError: false,
  },
} satisfies Record<string, DateBox>;

/** How the box for uploading a photo draws itself. */
export interface PhotoBox {
  borderColor: string;
  uploadPhotoText: string;
  allColor: string;
  isDisabled: boolean;
}

/**
 * The last two sets differ in the border alone: it is yellow while a photo is awaited and goes
 * back to the grey of the first set once it is there.
 */
export const photoBox = {
  initial: {
    borderColor: Color.SIMILAR_DIVIDER_D5,
    uploadPhotoText: Color.VLR_GRAY,
    allColor: Color.VLR_GRAY,
    isDisabled: true,
  },
  awaitingPhoto: {
    borderColor: Color.VLR_YELLOW,
    uploadPhotoText: Color.BLACK,
    allColor: Color.BLACK,
    isDisabled: false,
  },
  photoInPlace: {
    borderColor: Color.SIMILAR_DIVIDER_D5,
    uploadPhotoText: Color.BLACK,
    allColor: Color.BLACK,
    isDisabled: false,
  },
} satisfies Record<string, PhotoBox>;

/** How the box for a text on the gift draws itself. */
export interface TextBox {
  borderColor: string;
  pTextHeader: string;
  isDisabled: boolean;
  isError: boolean;
}

/**
 * Lacks `isDisabled`, so it is no TextBox by itself; the locked and unlocked sets below add it.
 */
const awaitingText = { borderColor: Color.VLR_YELLOW, pTextHeader: Color.BLACK, isError: false };
const textInPlace = { borderColor: Color.SIMILAR_DIVIDER_D5, pTextHeader: Color.BLACK, isError: false };

export const textBox = {
  initial: {
    borderColor: Color.SIMILAR_DIVIDER_D5,
    pTextHeader: Color.VLR_GRAY,
    isDisabled: false,
    isError: false,
  },
  awaitingTextLocked: { ...awaitingText, isDisabled: true },
  textInPlaceLocked: { ...textInPlace, isDisabled: true },
  awaitingText: { ...awaitingText, isDisabled: false },
  textInPlace: { ...textInPlace, isDisabled: false },
} satisfies Record<string, TextBox>;
