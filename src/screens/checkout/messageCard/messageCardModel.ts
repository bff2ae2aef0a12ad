/*
 * Drives a card editor that saves to the cart and reports success to its opener as a plain result
 * code. The form, lists and drafts come from `CardModel`, while the sheets here hold the lists,
 * the preview and the question before discarding. A single handler takes choices from both lists
 * and tells them apart by the sheet that is open.
 */
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import type { CommonObject } from '@/base/options';
import type { MessageCardParams } from '@/base/routes/deliveryDetails';
import { PageSheets } from '@/components/sheets/pageSheets';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { showAlert } from '@/platform/alert';
import { CardModel } from './cardModel';
import { unsentCards } from './unsentCards';

/** The older editor, for the card of a gift of the cart. */
export class MessageCardModel extends CardModel {
  readonly sheets = new PageSheets<{
    preview: undefined;
    occasion: undefined;
    msg: undefined;
    discard: undefined;
  }>();
  readonly MaxLength: number;

  constructor(
    private readonly params: MessageCardParams,
    navigation: ScreenNavigation,
  ) {
    const { item = {}, gift, textlength } = params;
    super(item, [unsentCards, gift.key], navigation);
    // Written into a string first, so that a number and a text are read alike: 250 and "250" both
    // give 250.
    this.MaxLength = Number.parseInt(`${textlength}`, 10);
  }

  protected override get analyticsScreen(): string {
    return FirebaseConstant.Screen_Message_Card;
  }

  readonly handlePressOccasion = (): void => {
    this.load();
    this.sheets.open('occasion');
  };

  readonly handlePressMsg = (): void => {
    this.load();
    if (this.chosenOccasion) this.sheets.open('msg');
    else showAlert('Select Occasion');
  };

  readonly onOptionSelection = (entry: CommonObject): void => {
    // The entry does not say which list it came from, so the open sheet has to be read before
    // `closeList` closes it.
    if (this.sheets.opened?.name === 'occasion') this.chooseOccasion(entry);
    else this.chooseTemplate(entry);
    this.closeList();
  };

  readonly closeList = (): void => {
    this.sheets.close('occasion');
    this.sheets.close('msg');
  };

  readonly showPreview = (): void => this.sheets.open('preview');

  /** Asks first, unless there is nothing to lose. */
  readonly discard = (): void => {
    // The message, its ready-made text and the occasion count here; names alone do not bring up
    // the question.
    const { messagecard, templateMessage, occasion } = this.form.values;
    if (messagecard || templateMessage || occasion) this.sheets.open('discard');
    else this.back();
  };

  readonly discardAll = (): void => {
    // Without this the words would be found again when the card of the same gift is next opened.
    this.dropDraft();
    this.back();
  };

  /**
   * The opener gets `RESULT_OK` instead of the text, and gets it just when the save has succeeded.
   */
  readonly updateMessageCardDetails = (): Promise<void> =>
    this.saveToCart(this.params.gift, this.params.item?.partyId ?? '', () =>
      this.params.onResultReceived?.(AppConstant.RESULT_OK),
    );
}
