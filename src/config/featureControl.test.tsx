/*
 * Feeds server documents to the setters of FeatureControl and checks the switches that result, the
 * sign-in switches kept in Preferences, and a component that reads a switch through useFeature.
 * The tests share one FeatureControl object, so each starts from what the one before it left. The
 * built-in values show only until a setter runs, so the check on them has to stay first.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { FeatureControl } from './featureControl';
import { Preferences } from './preferences';
import { useFeature } from './useFeature';

const { setFeatureControl, setR2Configuration, setSameDayDataCutOffTime, setVlrWallet } = FeatureControl;

test('an empty document turns off what is on without one, but leaves the relay payment alone', () => {
  expect(FeatureControl).toMatchObject({
    isChatEnabled: true,
    istConversionEnabled: true,
    webviewRedirectUrl: '',
  });
  setFeatureControl({ relayConfig: { enableRelay: true, pollingCount: 5 } });

  // Without relayConfig, readRelay falls back on the current values: the switch stays true and the
  // count 5, while the duration, never given, is still the built-in 3000.
  setFeatureControl({});

  expect(FeatureControl).toMatchObject({
    isChatEnabled: false,
    istConversionEnabled: false,
    singaporeCategoryID: 'singapore/gifts',
    enableRelayForPayment: true,
    pollingCount: 5,
    pollingDuration: 3000,
  });
  expect(FeatureControl.webviewRedirectUrl).not.toBe('');

  // An explicit false is not nullish, so the ?? in readRelay lets it through.
  setFeatureControl({ relayConfig: { enableRelay: false } });
  expect(FeatureControl.enableRelayForPayment).toBe(false);
});

test('missing and misshapen records do not keep the other values from being taken', () => {
  // The system here is iOS: the Android timer of 7000 is passed over, and the iOS timer of 0
  // counts as missing, which gives 3000.
  setFeatureControl({
    appIcon: null,
    animationOnButton: 'yes',
    homeFooterOffers: { enabled: true },
    googleLoginAutoPopup: { android: { timer: 7000 }, ios: { timer: 0, showOnHomePage: true } },
    itemCountOnPLP: { android: true },
    socialProofOnPDP: { ios: true },
    occasionPopupThankyou: true,
  });
  setR2Configuration({ plp: { categoriesLive: ['cakes'] }, verdict: true });
  setSameDayDataCutOffTime(null);
  // With no wallet record the coupon switch becomes false, although it is built in as true.
  setVlrWallet({ vlrcashswitch: true });

  expect(FeatureControl).toMatchObject({
    appIcon: undefined,
    pdpAnimationButton: false,
    enableOfferNotification: true,
    offerNotification: [],
    timerForGoogleLoginPopup: 3000,
    showGoogleLoginPopupHome: true,
    isItemCountOnPLPEnable: false,
    socialProof: true,
    occasionPopupThankyou: true,
    categoriesLiveR2: ['cakes'],
    gateIntlEnable: false,
    verdictEnabled: true,
    defaultIndiaCategory: 'gifts',
    sameDayLinkCategory: 'same-day-delivery-gifts',
    vlrcashswitch: true,
    vlrcashwithgiftcoupon: false,
  });
});

test('the sign-in switches outlive a document without them', async () => {
  setFeatureControl({ enableSocialLogin: { enableGoogleLogIn: true } });
  // Without enableSocialLogin nothing is written, so the text stored by the call before stays.
  setFeatureControl({});

  expect(await Preferences.getItem(Preferences.SOCIAL_LOGIN_STATUS)).toBe('{"enableGoogleLogIn":true}');
});

const Help = () => <Text>{useFeature((features) => features.isChatEnabled) ? 'Chat' : 'Mail'}</Text>;

test('an open screen follows a switch', async () => {
  setFeatureControl({ isChatEnabled: true });
  await render(<Help />);
  expect(screen.getByText('Chat')).toBeOnTheScreen();

  // The listeners are told after the new value is in place; act lets the redraw finish before the
  // text is looked up.
  await act(async () => setFeatureControl({ isChatEnabled: false }));

  expect(screen.getByText('Mail')).toBeOnTheScreen();
});
