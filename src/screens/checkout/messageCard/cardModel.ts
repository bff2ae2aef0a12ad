import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { logError } from '@/base/errorLog';
import type { GiftInCart } from '@/base/giftInCart';
import type { CommonObject } from '@/base/options';
import type { MessageCardDetails } from '@/base/routes/deliveryDetails';
import { Form, type TextNameIn } from '@/components/form/form';
import type { ScreenNavigation } from '@/components/useScreen';
import type { MessageCardState } from '@/network/forms/deliveryDetails';
import { updateMessageCard } from '@/network/operations/checkout';
import { ParameterBuilder } from '@/network/parameterBuilder';
import { showAlert } from '@/platform/alert';
import { ScreenModel } from '@/screens/screenModel';
import { fetchOccasions, fetchTemplates } from './cardContent';
import type { CardDraft } from './unsentCards';

export interface Card extends Omit<MessageCardState, 'cartItemIndex' | 'partyId'> {
  /** The ready-made text that was taken; "" once the message is the shopper's own. */
  templateMessage: string;
}

export type CardText = Exclude<TextNameIn<Card>, 'occasion' | 'templateMessage'>;

interface CardState {
  /** Neither list is there until it has arrived. */
  occasionList?: CommonObject[];
  templates?: CommonObject[];
  isLoading: boolean;
  /** The shopper's own words, which something else has taken the place of. */
  ownWords?: Partial<Card>;
  /** Marks of what is missing. */
  selectOccasionError: boolean;
  emptyMessageError: boolean;
}

const readCard = (item: Partial<MessageCardDetails>): Card => ({
  receipientsName: item.recipientname_card ?? '',
  messagecard: item.cardMsg ?? '',
  sendersName: item.sendername_card ?? '',
  occasion: item.occasion ?? '',
  checked: item.dontShowSName === 'Y',
  templateMessage: item.cardMsg ?? '',
});

/** The entry of the list that a card means: some hold the name in the place of the key. */
export const findOccasion = (list: CommonObject[] = [], occasion = ''): CommonObject | undefined =>
  occasion ? list.find(({ key, value }) => key === occasion || value === occasion) : undefined;

/** The ready-made texts for the occasion of a card. */
export const templatesFor = (templates: CommonObject[] = [], occasion = ''): CommonObject[] =>
  templates.filter(({ key }) => key === occasion);

const SAVE_FAILED = 'Some problem happened while saving card messages. Please go back and try again';

/** What the editors of a message card share: the card, what it can be filled with, and how it is saved. */
export abstract class CardModel extends ScreenModel<CardState> {
  readonly form: Form<Card>;
  private isOpen = true;
  private readonly keepDraft: ReturnType<CardDraft[0]['keeper']>;

  constructor(
    private readonly item: Partial<MessageCardDetails>,
    private readonly draft: CardDraft,
    navigation: ScreenNavigation,
  ) {
    const [drafts, about] = draft;
    const unsent = drafts.find(about);
    super(
      {
        isLoading: false,
        selectOccasionError: false,
        emptyMessageError: false,
        ownWords: unsent?.isRefused ? undefined : unsent?.card,
      },
      navigation,
    );
    this.form = new Form(unsent?.isRefused ? unsent.card : readCard(item), {
      messagecard: { kind: 'message' },
    });
    this.keepDraft = drafts.keeper(about);
    this.untilClosed(() => {
      this.isOpen = false;
    });
  }

  protected override onOpen(): void {
    this.load();
  }

  /** Asks for what is still missing. */
  readonly load = async (): Promise<void> => {
    if (this.state.isLoading) return;
    const { occasionList, templates } = this.state;
    await this.whileBusy('isLoading', () =>
      Promise.all([
        occasionList ?? fetchOccasions().then((loaded) => this.set({ occasionList: loaded })),
        templates ?? fetchTemplates().then((loaded) => this.set({ templates: loaded })),
      ]),
    );
  };

  get chosenOccasion(): CommonObject | undefined {
    return findOccasion(this.state.occasionList, this.form.values.occasion);
  }

  readonly handleChangeText = (name: CardText, text: string): void => {
    // Not by `type`, which writes apostrophes for servers: these are read by people.
    this.form.set(name === 'messagecard' ? { messagecard: text, templateMessage: '' } : { [name]: text });
    const card = this.form.values;
    if (this.isOwn(card.messagecard) && card.messagecard !== this.item.cardMsg)
      this.keepDraft({ card, isRefused: false });
    else if (name === 'messagecard') this.dropDraft();
  };

  readonly toggleSender = (): void => this.form.set({ checked: !this.form.values.checked });

  /** Another occasion begins the message anew. */
  protected chooseOccasion({ key = '' }: CommonObject): void {
    this.replaceWords({ occasion: key, messagecard: '', templateMessage: '' });
  }

  protected chooseTemplate({ value = '' }: CommonObject): void {
    this.replaceWords({ messagecard: value, templateMessage: value });
  }

  readonly bringBackWords = (): void => {
    const { ownWords } = this.state;
    this.set({ ownWords: undefined });
    if (ownWords) this.replaceWords({ templateMessage: '', ...ownWords });
  };

  private replaceWords(changes: Partial<Card>): void {
    const { messagecard } = this.form.values;
    if (this.isOwn(messagecard)) this.set({ ownWords: { messagecard } });
    this.form.set(changes);
  }

  private isOwn(message: string): boolean {
    return message.trim() !== '' && !this.state.templates?.some(({ value }) => value === message);
  }

  /** The card is in other hands. */
  protected dropDraft(): void {
    const [drafts, about] = this.draft;
    drafts.drop(about);
  }

  /** Saves the card with its gift of the cart, then leaves. */
  protected saveToCart(gift: GiftInCart, partyId: string, onSaved: (card: Card) => void): Promise<void> {
    return this.form.submit(async (card) => {
      const outcome = await gift.send((cartItemIndex) =>
        updateMessageCard(ParameterBuilder.updateMessageCard({ ...card, cartItemIndex, partyId })),
      );
      if (!outcome.isDone) {
        logError('Message Card Screen- response', outcome);
        this.keepDraft({ card, isRefused: true });
        const why = outcome.isGone ? outcome.why : SAVE_FAILED;
        if (outcome.why) showAlert('Alert', why, [{ text: 'OK', onPress: this.leaveOnce }]);
        return;
      }
      const { occasion, templateMessage, receipientsName, messagecard, sendersName } = card;
      CDPAnalyticsTracker.cdp_cardMess(occasion, templateMessage, receipientsName, messagecard, sendersName);
      this.dropDraft();
      onSaved(card);
      this.leaveOnce();
    });
  }

  /** The shopper may have left while the shop was still answering. */
  private readonly leaveOnce = (): void => {
    if (this.isOpen) this.leave();
  };
}
