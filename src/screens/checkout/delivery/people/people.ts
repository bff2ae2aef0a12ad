import { CleverTapTracker } from '@/analytics/engagement/tracker';
import type { DAMessageDetail, DeliveryGroup } from '@/base/deliveryGroups';
import { keyOfGroup } from '@/base/giftKey';
import { latestOnly } from '@/base/latestOnly';
import type { SenderDetails, SenderInfo } from '@/base/routes/deliveryDetails';
import { showToast } from '@/components/toasts/toasts';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { setItemAttributeForOrderItem } from '@/network/operations/cart';
import { updateMessageCard } from '@/network/operations/checkout';
import { ParameterBuilder } from '@/network/parameterBuilder';
import { system } from '@/platform/system';
import { MR } from '../../../address/titles';
import { unsentSender } from '../../sender/unsentSender';
import { type CartReading, type DeliveryPage, isCovered } from '../deliveryPage';
import { type DeliveryCart, type DeliveryState, NO_SENDER, type SeenGift } from '../deliveryState';
import { awaitedReceivers } from './awaitedReceivers';
import { savedOnCakes, typedOnCakes } from './cakeMessages';
import { renamed, renamings, suggestedNames } from './cardNames';

const { DA, RESULT_OK, NEW_ADDRESS_REQUEST, CLEVERTAP } = AppConstant;

/** What the address screens need to know of a gift. */
const placeOf = (group: DeliveryGroup, isDigital: boolean) => ({
  contactMechId: group.addressDetails.contactMechId ?? '',
  city: isDigital ? '_NA_' : (group.addressInfo.city ?? ''),
  countryGeoId: group.addressInfo.countryGeoId ?? '',
  countryName: group.addressInfo.countryName ?? '',
  postalcode: group.addressInfo.pinCode ?? '',
  countryCode: group.addressInfo.teleCode ?? '',
});

interface GiftOnShow {
  cart: DeliveryCart;
  group: DeliveryGroup;
}

/** Who sends a gift, who receives it, and what is written for them. */
export class People {
  private readonly takeTurn = latestOnly();

  constructor(private readonly page: DeliveryPage) {}

  // The sender

  /** Asks for the sender's number when the shop has none. */
  isMobileNumber = (): void => {
    const { senderDetails } = this.page.read();
    if (senderDetails === NO_SENDER || senderDetails.primaryContactNumber) return;
    this.page.set({ visibleMobileNumber: true, updateCleverTapMobile: true });
  };

  handleMobilePopUp = (): void => this.page.set({ visibleMobileNumber: false });

  saveMobileNumber = (senderInfo: SenderInfo, senderDetails: SenderDetails): void => {
    this.changeSender(senderInfo, senderDetails);
    this.handleMobilePopUp();
    CleverTapTracker.trackCustomEvent(CLEVERTAP.Mobile_Added_on_DA, {
      page_name: DA,
      page_type: DA,
      platform: system,
      mobile_number: senderDetails.primaryContactNumber,
      country_code: senderDetails.primaryCountryCode,
    });
  };

  /** For what bears the sender's name: false when nobody knows it, or when the shopper has gone on meanwhile. */
  private async hasSender(): Promise<boolean> {
    const isLatest = this.takeTurn();
    const isKnown = await this.page.awaitSender();
    if (!isLatest() || isCovered(this.page) || this.page.read().showLogin) return false;
    if (!isKnown) showToast({ type: 'infoToast', text1: AppConstant.TryAfterSomeTime });
    return isKnown;
  }

  showSenderPopUp = async (): Promise<void> => {
    if (!(await this.hasSender())) return;
    const { senderDetails, senderInfo, cart, countryList, salutationObj } = this.page.read();
    this.page.navigation.navigate('SendersInfoPopUp', {
      senderDetails,
      senderInfo,
      productDetails: cart?.productDetails ?? [],
      countryList,
      salutationObj,
      updateSenderDetails: this.updateSenderDetails,
    });
  };

  private updateSenderDetails = (senderInfo: SenderInfo, senderDetails: SenderDetails): void => {
    this.changeSender(senderInfo, senderDetails);
    this.page.navigation.goBack();
  };

  private changeSender(senderInfo: SenderInfo, senderDetails: SenderDetails): void {
    const before = this.page.read();
    this.page.set({ senderInfo, senderDetails });
    unsentSender.keep(senderDetails.emailAddress, { senderInfo, senderDetails });
    this.renameOnCards(before);
  }

  // Receivers

  /** Leads to the saved addresses, or to the form when the gift can go to none of them. */
  changeAddress = (cartIndex: number, isDigitalProduct: boolean): void => {
    const { cart } = this.page.read();
    const group = cart?.productDetails[cartIndex];
    if (!cart || !group) return;
    this.page.note((other, index) =>
      index === cartIndex
        ? { ...other, addressDetails: { ...other.addressDetails, noAddress: false } }
        : other,
    );
    const params = {
      item: placeOf(group, isDigitalProduct),
      gift: this.page.giftInCart(cart, group),
      isDigitalProduct,
      productInfo: group.products,
      deliveryDetails: group.deliveryDetails,
      salutationObj: this.page.read().salutationObj,
      onResultReceived: this.onAddressChange(keyOfGroup(group)),
      isMobileNumber: this.isMobileNumber,
    };
    if (group.addressDetails.hasSaved) this.page.navigation.navigate('CartAddressListScreen', params);
    else
      this.page.navigation.navigate('UpdateAddressScreen', {
        ...params,
        action: NEW_ADDRESS_REQUEST,
        from: 'CheckOut',
        sInfo: MR,
      });
  };

  /** The gift that the shopper is asked about unbidden: the only one, while nothing is open in which they read or type. */
  private onlyGift(): DeliveryGroup | undefined {
    const [gift, another] = this.page.read().cart?.productDetails ?? [];
    return another || isCovered(this.page) ? undefined : gift;
  }

  askForAddress = (): void => {
    const gift = this.onlyGift();
    if (gift && !gift.addressDetails.contactMechId)
      this.changeAddress(0, gift.products[0]?.addressPurposeType === 'DIGITAL_LOCATION');
  };

  askForNumber = (): void => {
    if (this.onlyGift()?.addressDetails.contactMechId) this.isMobileNumber();
  };

  askForMissing = ({ skipAddressPrompt }: CartReading = {}): void => {
    if (!skipAddressPrompt) this.askForAddress();
    this.askForNumber();
  };

  /** For the address pages of a gift. They stay open when an address was only deleted. */
  private onAddressChange =
    (gift: string) =>
    (resultCode: number, skipAddressPrompt = false, isClosing = true) => {
      if (resultCode === RESULT_OK) {
        if (isClosing) awaitedReceivers.drop(gift);
        const before = this.page.read();
        this.page.getCartItem({ skipAddressPrompt }).then(() => this.renameOnCards(before));
        if (isClosing) this.page.navigation.goBack();
      }
      this.isMobileNumber();
    };

  // Words

  /** A gift that goes to somebody else must not greet the last receiver, when the shopper never wrote that name. */
  private renameOnCards(before: DeliveryState): void {
    const { cart } = this.page.read();
    if (!cart) return;
    for (const { group, rename } of renamings(before, this.page.read()))
      this.writeOnCard({ cart, group }, (card) => ({ ...card, ...rename(card) }));
  }

  private async writeOnCard(
    { cart, group }: GiftOnShow,
    write: (card: DAMessageDetail) => DAMessageDetail,
  ): Promise<void> {
    const partyId = (await Preferences.getItem(Preferences.USER_ID)) ?? '';
    const send = (cartItemIndex: number) => {
      // The card as it is by then: another change may have come first.
      const groups = this.page.read().cart?.productDetails ?? [];
      const known = groups.find((other) => other.cartItemIndex === cartItemIndex) ?? group;
      const card = write(known.messageDetails);
      return updateMessageCard(
        ParameterBuilder.updateMessageCard({
          receipientsName: card.recipientname_card ?? '',
          sendersName: card.sendername_card ?? '',
          messagecard: card.cardMsg ?? '',
          occasion: card.occasion ?? '',
          checked: card.dontShowSName === 'Y',
          cartItemIndex,
          partyId,
        }),
      );
    };
    const seen = { cart, index: group.cartItemIndex };
    this.page.change({ seen, isQuiet: true, isFreshNeeded: true, send });
  }

  /** What was written for a gift goes to the one that takes its place, where that has no words of its own. */
  handWordsOver = (from: DeliveryGroup, { cart, group }: GiftOnShow): void => {
    const [old, own] = [from.messageDetails, group.messageDetails];
    if (old.cakeMsg && !own.cakeMsg)
      this.writeOnCake({ cart, index: group.cartItemIndex, gift: keyOfGroup(group) }, old.cakeMsg);
    if (!old.cardMsg || own.cardMsg) return;
    const known = this.page.read();
    const names = renamed(old, suggestedNames(from, known), suggestedNames(group, known));
    this.writeOnCard({ cart, group }, () => ({ ...old, ...names }));
  };

  changeMessageCard = async (cartIndex: number): Promise<void> => {
    const { cart } = this.page.read();
    const group = cart?.productDetails[cartIndex];
    if (!cart || !group) return;
    if (!(await this.hasSender())) return;
    const { messageDetails: card } = group;
    const suggested = suggestedNames(group, this.page.read());
    const partyId = (await Preferences.getItem(Preferences.USER_ID)) ?? '';
    this.page.navigation.navigate('CardMessageTemplate', {
      gift: this.page.giftInCart(cart, group),
      item: {
        partyId,
        cardMsg: card.cardMsg ?? '',
        sendername_card: card.sendername_card || suggested.sendername_card,
        recipientname_card: card.recipientname_card || suggested.recipientname_card,
        occasion: card.occasion ?? '',
        dontShowSName: card.dontShowSName,
        textlength: group.cardMessageLength,
      },
      productDataCT: this.page.reports.giftAt(cartIndex),
      onResultReceived: this.onMessageCardChange,
    });
  };

  private onMessageCardChange = async (): Promise<void> => {
    await this.page.getCartItem();
    showToast({ type: 'sucessToast', text1: AppConstant.Free_message_card_added });
  };

  /** What was typed before stands there again, also when nobody saved it. */
  changeCakeMessage = (cartIndex: number, text: string): void => {
    const { cart } = this.page.read();
    const group = cart?.productDetails[cartIndex];
    if (!cart || !group) return;
    const gift = keyOfGroup(group);
    const typed = typedOnCakes.find(gift);
    this.page.sheets.open('cakeMessage', { cart, index: group.cartItemIndex, gift, text: typed ?? text });
  };

  typeCakeMessage = (text: string): void => {
    const { opened } = this.page.sheets;
    if (opened?.name !== 'cakeMessage') return;
    typedOnCakes.keep(opened.about.gift, text);
    // A login may take the place of the sheet for a while.
    this.page.sheets.open('cakeMessage', { ...opened.about, text });
  };

  /** The order brings the message once more; the shop gets it now for a shopper who leaves the page before. */
  saveCakeMessage = (cakeMsg: string): void => {
    const { opened } = this.page.sheets;
    if (opened?.name !== 'cakeMessage') return;
    const { about } = opened;
    this.page.sheets.close('cakeMessage');
    typedOnCakes.drop(about.gift);
    this.writeOnCake(about, cakeMsg);
  };

  private writeOnCake = (cake: SeenGift & { gift: string }, cakeMsg: string): void => {
    savedOnCakes.keep(cake.gift, cakeMsg);
    this.page.note((group) =>
      keyOfGroup(group) === cake.gift
        ? { ...group, messageDetails: { ...group.messageDetails, cakeMsg } }
        : group,
    );
    this.page.change({
      seen: cake,
      isQuiet: true,
      isFreshNeeded: true,
      send: (itemIndex) =>
        setItemAttributeForOrderItem({ attrName: 'ITEM_MESSAGE', attrValue: cakeMsg, itemIndex }),
    });
  };
}
