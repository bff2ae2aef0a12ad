/*
 * Passes the gift and any card already written to the CardMessageTemplate screen and takes the
 * finished card back. The gift comes from the shared store, the card from the page's own state.
 * The editor returns its result through the `save` callback, which writes to that same state, so a
 * second press opens with the text of the first.
 */
import type { WrittenMessageCard } from '@/base/routes/deliveryDetails';
import { AppConstant } from '@/config/constants';
import store from '@/store/store';
import { occasionOf } from './pageFacts';
import type { PdpPage } from './pdpPage';
import type { GiftPlace } from './place';

/** The free card that goes with the gift. */
export class MessageCard {
  constructor(
    private readonly page: PdpPage,
    private readonly place: GiftPlace,
  ) {}

  /** Opens the editor. */
  messageCardPress = (): void => {
    const { productDetails: gift } = store.getState().pdp;
    if (!gift || !this.place.isPincodeSelected()) return;
    const { navigation, reports, state } = this.page;
    const card = state.getState().messagecardDetails;
    // With `||` an empty text becomes null, while `??` keeps an empty dontShowSName. A length of 0
    // or NaN becomes undefined.
    navigation.navigate('CardMessageTemplate', {
      from: AppConstant.CDP_PDP,
      item: {
        cardMsg: card?.cardMsg || null,
        sendername_card: card?.sendername_card,
        recipientname_card: card?.recipientname_card || null,
        occasion: card?.occasion || occasionOf(state.getState().param) || null,
        dontShowSName: card?.dontShowSName ?? gift.dontShowSName,
        textlength: Number(gift.cardMessageLength) || undefined,
      },
      onResultReceived: this.save,
      productDetails: gift,
      shippingDetails: reports.deliveryFacts(),
    });
  };

  private save = (messagecardDetails: WrittenMessageCard): void => {
    this.page.state.setState({ messagecardDetails });
    this.page.navigation.goBack();
    this.page.say('sucessToast', AppConstant.Free_message_card_added);
  };
}
