import { icons } from '@/assets/icons';
import { asRecord, asRecords, asText, isRecord } from '@/base/records';
import { FeatureControl } from '@/config/featureControl';
import { String } from '@/config/texts';
import type { ImageSource } from '@/platform/image';
import { system } from '@/platform/system';

/** An app on the phone that pays by UPI. */
export interface UpiApp {
  /** Its package on Android, its key elsewhere: "phonepe". */
  id: string;
  name: string;
  icon: ImageSource | number;
}

const KNOWN_APPS: Record<string, Pick<UpiApp, 'name' | 'icon'> | undefined> = {
  google_pay: { name: String.googlePay, icon: icons.googlepay },
  phonepe: { name: 'PhonePe', icon: icons.phonepay },
  paytm: { name: 'Paytm', icon: icons.paytm },
  BHIM: { name: 'BHIM', icon: icons.anyUpi },
};

export const knownApp = (id: unknown) => KNOWN_APPS[asText(id)];

/** What Razorpay finds on the phone. On iPhones the name of an app is a record, or its key. */
export const readUpiApps = (entries: unknown): UpiApp[] =>
  asRecords(entries).map(({ appName, packageName, iconBase64 }) => {
    const { appPackageName, appIconBase64, appLogo, ...app } = isRecord(appName)
      ? appName
      : { appName, appPackageName: packageName ?? appName, appIconBase64: iconBase64 };
    const known = knownApp(appPackageName);
    const uri = asText(appIconBase64) || asText(appLogo);
    return {
      id: asText(appPackageName),
      name: known?.name ?? asText(asRecord(app).appName),
      icon: uri ? { uri } : (known?.icon ?? icons.anyUpi),
    };
  });

/** Where an iPhone opens an app to pay; "" for an app whose address nobody knows. */
export const getIntentUrl = (appId: string, redirect: string): string => {
  const scheme = FeatureControl.appSchemeMapping[appId];
  return scheme ? encodeURI(`${scheme}?${redirect}`) : '';
};

/** Whether the orchestrated road can hand a payment to the app. */
export const canOpen = ({ id }: UpiApp): boolean => system !== 'ios' || getIntentUrl(id, '') !== '';
