/*
 * Turns the box of a missing entry red. The action type itself names the field, so no payload is
 * needed, and the mark stays until another change sets the same fields.
 */
import { Color } from '@/theme/color';
import { ActionTypes } from '../actionTypes';
import { actionsOf, type Changes } from './changes';

const error = { borderColor: Color.ERROR_RED, isError: true };

/** Each marks the box of something that is missing for an order. */
export const requiredFieldChanges = {
  [ActionTypes.LOCATION_ERROR]: () => ({
    delivery_location_borderColor: Color.ERROR_RED,
    delivery_location_error: true,
  }),
  // `error` is spread last to override the old colour and flag; the other settings of the box
  // stay.
  [ActionTypes.INTERNATIONAL_DATE_ERROR]: (state) => ({
    deliveryDateDisable: { ...state.deliveryDateDisable, ...error },
  }),
  [ActionTypes.PERSONALISED_TEXT_ERROR]: (state) => ({
    personalizedText: { ...state.personalizedText, ...error },
  }),
  [ActionTypes.PERSONALISED_IMAGE_ERROR]: (state) => ({
    uploadPhoto: { ...state.uploadPhoto, borderColor: Color.ERROR_RED },
  }),
} satisfies Changes;

const action = actionsOf<typeof requiredFieldChanges>();

export const setRequiredFieldError = (field: keyof typeof requiredFieldChanges) => action(field);
