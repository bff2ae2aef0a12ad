import { CleverTapTracker } from '@/analytics/engagement/tracker';
import type { PersonalizedOption } from '@/base/product';
import { AppConstant } from '@/config/constants';
import { PdpAction } from '@/store/pdp/pdpAction';
import type { PdpState } from '@/store/pdp/state';
import store from '@/store/store';
import { filledValues, setPersonalizedOption } from '@/utils/pickedFiles';
import { ownEntries } from './missing';
import type { PdpPage } from './pdpPage';
import type { GiftPlace } from './place';

/** The text that is saved for a field of the gift on the page. */
export const savedText = (pdp: PdpState, { fieldName }: PersonalizedOption): string =>
  filledValues(ownEntries(pdp).find((entry) => entry.fieldName === fieldName))[0] ?? '';

/** Points at an empty field, after an order that lacked a text. */
export const isTextMissing = (pdp: PdpState, field: PersonalizedOption): boolean =>
  pdp.personalizedText.isError && savedText(pdp, field).trim() === '';

/** Only what can be printed may be typed. */
export const isPrintable = (text: string): boolean => AppConstant.INPUT_MESSAGE_REGEX.test(text);

/** What makes the gift personal: texts, photos and films. */
export class Personal {
  constructor(
    private readonly page: PdpPage,
    private readonly place: GiftPlace,
  ) {}

  /** Opens the field for a text. */
  personalisedMessagePress = (field: PersonalizedOption): void => {
    if (this.place.isPincodeSelected()) this.page.sheets.open('text', field);
  };

  /** Keeps a text for the gift. */
  setpersonalisedMessage = (field: PersonalizedOption, text: string): void => {
    const { pdp } = store.getState();
    store.dispatch(
      PdpAction.setPersonalizedDetails({
        personalizedOptions: setPersonalizedOption(field, text),
        productId: pdp.productDetailsMain?.productId ?? '',
        personalizedText: text,
      }),
    );
    const gift = this.page.reports.giftWithDelivery();
    if (field.fieldName === 'msgOnCake') CleverTapTracker.pdp.messageOnCakeEntered(gift, text);
    if (field.fieldName === 'PersonalizedText') CleverTapTracker.pdp.nameToPrintEntered(gift, text);
    this.page.sheets.close('text');
    this.page.say('sucessToast', 'Changes saved successfully');
  };
}
