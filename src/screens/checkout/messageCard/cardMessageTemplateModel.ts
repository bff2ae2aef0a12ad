/*
 * Drives the card editor, with `params.from` deciding where the words are kept, what is reported
 * and what saving does. The form, the loaded lists and the draft come from `CardModel`; this class
 * adds the sheets, the limit of letters and the marks for a missing occasion or message. A choice
 * from a sheet goes through `onSelectOption` into the form, which `updateMessageCardDetails` then
 * checks. With `from` set, the finished card goes straight to `onResultReceived`; without it, the
 * card is first saved with its gift in the cart.
 */
import { Keyboard } from 'react-native';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import type { CommonObject } from '@/base/options';
import { asRecord } from '@/base/records';
import type { CardMessageTemplateParams } from '@/base/routes/deliveryDetails';
import { PageSheets } from '@/components/sheets/pageSheets';
import { hideToast, showToast } from '@/components/toasts/toasts';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { writtenCard } from '@/network/forms/deliveryDetails';
import { CardModel } from './cardModel';
import { type CardDraft, unsentCards, unsentCardsElsewhere } from './unsentCards';

const { Blank_Card_Error_Message, CDP_PDP, Please_select_an_occasion } = AppConstant;

/** Letters on a card that names no limit. */
const USUAL_LENGTH = 250;

const say = (text1: string): void =>
  showToast({
    type: 'infoToast',
    text1,
    bottomOffset: 100,
  });

/**
 * Picks the store and the name under which unfinished words are kept. The words before the number
 * keep a product and an order apart: 12 becomes `product 12` for one and `order 12` for the other.
 */
const draftOf = (params: CardMessageTemplateParams): CardDraft => {
  // Has to be tested before the plain `from` below, which would take this case too and look for an
  // order.
  if (params.from === CDP_PDP) return [unsentCardsElsewhere, `product ${params.productDetails.productId}`];
  if (params.from) return [unsentCardsElsewhere, `order ${params.subOrderId}`];
  return [unsentCards, params.gift.key];
};

/** Writes the card of a gift: saved by itself for a gift of the cart, else handed back to the page that opened it. */
export class CardMessageTemplateModel extends CardModel {
  readonly sheets = new PageSheets<{ preview: undefined; occasions: undefined; templates: undefined }>();
  readonly textlength: number;

  constructor(
    private readonly params: CardMessageTemplateParams,
    navigation: ScreenNavigation,
  ) {
    const { item } = params;
    super(item, draftOf(params), navigation);
    // The limit of the card goes before that of the page. Missing, zero or unreadable limits end
    // as 250: an empty one on the card and "120" on the page give 120, while "abc" on the card
    // gives NaN and so 250.
    this.textlength = Number(item.textlength || params.textlength) || USUAL_LENGTH;
  }

  protected override onOpen(): void {
    super.onOpen();
    const { params } = this;
    if (params.from === CDP_PDP) {
      CleverTapTracker.pdp.freeMessageCardClicked({ ...params.productDetails, ...params.shippingDetails });
    } else CleverTapTracker.deliveryScreen.freeMessageCardClicked(this.cartLine);
  }

  /** The gift, as the delivery page reports it. */
  private get cartLine() {
    return asRecord(this.params.from ? undefined : this.params.productDataCT);
  }

  /** The card, as it is reported. */
  private get reported() {
    // The form may hold the key of the occasion, so its name is added from the list. It is
    // undefined until the list has arrived.
    return { ...this.form.values, occasionValue: this.chosenOccasion?.value };
  }

  /** The arrow of the header. The back key reports nothing. */
  readonly cancel = (): void => {
    this.back();
    if (this.params.from === CDP_PDP) CleverTapTracker.pdp.freeMessageCardCancelled(this.reported);
    else CleverTapTracker.deliveryScreen.freeMessageCardCancelled({ ...this.cartLine, ...this.reported });
  };

  readonly openOccasions = (): void => {
    // Not waited for: the sheet opens at once and the lists reach it through the state. Lists that
    // are already there are not fetched again.
    this.load();
    this.sheets.open('occasions');
  };

  readonly openTemplates = (): void => {
    // While the occasions have not arrived, an occasion on the card is enough to go on; once they
    // have, it must be found among them.
    this.load();
    // An occasion that the list does not have has no texts either.
    if (this.chosenOccasion || (this.form.values.occasion && !this.state.occasionList)) {
      this.sheets.open('templates');
      return;
    }
    this.set({ selectOccasionError: true });
    say(Please_select_an_occasion);
  };

  readonly openPreview = (): void => this.sheets.open('preview');

  readonly onSelectOption = (kind: 'occasion' | 'message', entry: CommonObject): void => {
    if (kind === 'message') {
      this.chooseTemplate(entry);
      this.sheets.close('templates');
      return;
    }
    this.chooseOccasion(entry);
    // The mark must be read before the next line clears it, since it tells whether the toast about
    // the occasion was asked for.
    if (this.state.selectOccasionError) hideToast();
    this.set({ selectOccasionError: false });
    this.sheets.close('occasions');
  };

  readonly onFocusText = (): void => {
    this.set({ emptyMessageError: false });
    hideToast();
  };

  readonly updateMessageCardDetails = async (): Promise<void> => {
    const { params } = this;
    const card = this.form.values;
    this.reportAdded();
    if (!card.messagecard) {
      Keyboard.dismiss();
      this.set({ emptyMessageError: true });
      say(Blank_Card_Error_Message);
      return;
    }
    // Nothing is sent from here in this case. The draft is dropped because the page that opened
    // the editor now holds the words.
    if (params.from) {
      this.dropDraft();
      params.onResultReceived(writtenCard(card));
      return;
    }
    // The callback runs after the shop has taken the card and before the editor leaves. When
    // saving fails it does not run, and `saveToCart` keeps the card as a refused draft.
    await this.saveToCart(params.gift, params.item.partyId, ({ messagecard }) => {
      params.handleToast?.();
      params.onResultReceived(messagecard);
    });
  };

  private reportAdded(): void {
    const { params } = this;
    if (params.from === CDP_PDP) {
      const gift = { ...params.productDetails, ...params.shippingDetails };
      CleverTapTracker.pdp.freeMessageCardAdded(gift, this.reported);
    } else CleverTapTracker.deliveryScreen.freeMessageCardAdded({ ...this.cartLine, ...this.reported });
  }
}
