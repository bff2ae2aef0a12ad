import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { logError } from '@/base/errorLog';
import type { CommonObject } from '@/base/options';
import type { CartMessageCard, MessageCardDetails } from '@/base/routes/deliveryDetails';
import { isSuccess } from '@/base/serverResponse';
import { Form, type TextNameIn } from '@/components/form/form';
import type { ScreenNavigation } from '@/components/useScreen';
import type { MessageCardState } from '@/network/forms/deliveryDetails';
import { updateMessageCard } from '@/network/operations/checkout';
import { ParameterBuilder } from '@/network/parameterBuilder';
import { showAlert } from '@/platform/alert';
import { ScreenModel } from '@/screens/screenModel';
import { fetchOccasions, fetchTemplates } from './cardContent';
import { unsentCards } from './unsentCards';

export interface Card extends Omit<MessageCardState, 'cartItemIndex' | 'partyId'> {
  /** The ready-made text that was taken; "" once the message is the shopper's own. */
  templateMessage: string;
}

export type CardText = Exclude<TextNameIn<Card>, 'occasion' | 'templateMessage'>;

export interface CardState {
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
  private isRefused = false;
  private isDone = false;

  constructor(
    private readonly item: Partial<MessageCardDetails>,
    /** Tells the cards of one visit apart. */
    private readonly gift: string,
    navigation: ScreenNavigation,
  ) {
    const unsent = unsentCards.get(gift);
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
    this.untilClosed(() => {
      this.isOpen = false;
      this.keepUnsent();
    });
  }

  protected override onOpen(): void {
    this.load();
  }

  /** Asks for what is still missing. */
  readonly load = async (): Promise<void> => {
    if (this.state.isLoading) return;
    const { occasionList, templates } = this.state;
    this.set({ isLoading: true });
    await Promise.all([
      occasionList ?? fetchOccasions().then((loaded) => this.set({ occasionList: loaded })),
      templates ?? fetchTemplates().then((loaded) => this.set({ templates: loaded })),
    ]);
    this.set({ isLoading: false });
  };

  get chosenOccasion(): CommonObject | undefined {
    return findOccasion(this.state.occasionList, this.form.values.occasion);
  }

  readonly handleChangeText = (name: CardText, text: string): void => {
    // Not by `type`, which writes apostrophes for servers: these are read by people.
    this.form.set(name === 'messagecard' ? { messagecard: text, templateMessage: '' } : { [name]: text });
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

  private keepUnsent(): void {
    const { isRefused } = this;
    const card = this.form.values;
    const isNew = this.isOwn(card.messagecard) && card.messagecard !== this.item.cardMsg;
    if (!this.isDone && (isRefused || isNew)) unsentCards.set(this.gift, { card, isRefused });
  }

  /** The card is in other hands. */
  protected finish(): void {
    this.isDone = true;
    unsentCards.delete(this.gift);
  }

  /** Saves the card with its gift of the cart, then leaves. */
  protected saveToCart(
    { cartItemIndex, partyId }: CartMessageCard,
    onSaved: (card: Card) => void,
  ): Promise<void> {
    return this.form.submit(async (card) => {
      const reply = await updateMessageCard(
        ParameterBuilder.updateMessageCard({ ...card, cartItemIndex, partyId }),
      );
      if (!isSuccess(reply)) {
        logError('Message Card Screen- response', reply);
        this.isRefused = true;
        this.keepUnsent();
        showAlert('Alert', SAVE_FAILED, [{ text: 'OK', onPress: this.leaveOnce }]);
        return;
      }
      const { occasion, templateMessage, receipientsName, messagecard, sendersName } = card;
      CDPAnalyticsTracker.cdp_cardMess(occasion, templateMessage, receipientsName, messagecard, sendersName);
      this.finish();
      onSaved(card);
      this.leaveOnce();
    });
  }

  /** The shopper may have left while the shop was still answering. */
  private readonly leaveOnce = (): void => {
    if (this.isOpen) this.leave();
  };
}
