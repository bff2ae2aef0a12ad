import { ActionTypes } from './actionTypes';
import { type ActionsOf, createReducer } from './createReducer';

/** The coupon of the campaign whose link opened the app. */
interface DeliveryAddressState {
  /** "utm_campaign=" and the campaign's name. */
  campaignCode: string;
  /** The checkout applies the coupon by itself once a run. */
  campaignCouponApplied: boolean;
}

export const CampaignAction = {
  setCampaignCode: (code: string) => ({ type: ActionTypes.SET_CAMPAIGN_CODE, payload: code }),
  setCampaignCouponApplied: (isApplied: boolean) => ({
    type: ActionTypes.SET_CAMPAIGN_COUPON_APPLIED,
    payload: isApplied,
  }),
};

export const daReducer = createReducer<DeliveryAddressState, ActionsOf<typeof CampaignAction>>(
  { campaignCode: '', campaignCouponApplied: false },
  {
    [ActionTypes.SET_CAMPAIGN_CODE]: (state, { payload }) => ({ ...state, campaignCode: payload }),
    [ActionTypes.SET_CAMPAIGN_COUPON_APPLIED]: (state, { payload }) => ({
      ...state,
      campaignCouponApplied: payload,
    }),
  },
);
