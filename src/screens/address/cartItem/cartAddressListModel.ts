/*
 * Holds the state behind the list of addresses to which one gift in the cart can go, and carries
 * out choosing, saving, deleting, adding and editing. Each focus loads the list through
 * `params.gift.send`, which supplies the gift's index in the cart. `select` changes only the local
 * choice; `save` sends it. The delivery page learns of changes through `onResultReceived`: at once
 * after a save, but only on closing after a deletion, with `isDeleted` carrying that news in
 * between.
 */
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import type { CartAddressItem } from '@/base/addresses';
import { latestOnly } from '@/base/latestOnly';
import type { CommonObject } from '@/base/options';
import type { CartAddressListScreenParams, UpdateAddressScreenParams } from '@/base/routes/deliveryDetails';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { PageSheets } from '@/components/sheets/pageSheets';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { String as Texts } from '@/config/texts';
import { deleteAddress, fetchItemBasedAddress, storeAddressDetails } from '@/network/operations/addresses';
import { ParameterBuilder } from '@/network/parameterBuilder';
import { showNotice } from '@/platform/alert';
import { AddressAction } from '@/store/addressBook';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { parseCartAddressList } from '@/utils/addressLists';
import { getSalutationIds } from '@/utils/salutations';
import { ScreenModel } from '../../screenModel';
import { MR, titleOf } from '../titles';

const {
  Address_changed,
  Address_deleted,
  AddressList,
  EDIT_ADDRESS_REQUEST,
  NEW_ADDRESS_REQUEST,
  RESULT_OK,
  TryAfterSomeTime,
} = AppConstant;

interface CartAddressListState {
  /** Nothing until the first answer. */
  addressList?: CartAddressItem[];
  /**
   * Cleared when a load starts and set when its reply is no success. A list from an earlier load
   * stays in `addressList` meanwhile.
   */
  hasFailed: boolean;
  /** "" while no card is chosen. */
  selectedContactMechId: string;
  /**
   * True while a save or a deletion runs; `load` does not touch it.
   */
  showLoader: boolean;
  salutationObj: CommonObject[];
}

/** Chooses the receiver of one gift in the cart among the addresses that it can go to. */
export class CartAddressListModel extends ScreenModel<CartAddressListState> {
  /**
   * The `delete` sheet carries the address it asks about.
   */
  readonly sheets = new PageSheets<{ delete: CartAddressItem }>();
  /**
   * Numbers the loads, so that a slow reply cannot overwrite that of a later one.
   */
  private readonly takeTurn = latestOnly();
  /**
   * True from a deletion until the delivery page is next told of a save; `tellDelivery` reads it
   * on closing.
   */
  private isDeleted = false;

  constructor(
    private readonly params: CartAddressListScreenParams,
    navigation: ScreenNavigation,
  ) {
    // Read from the argument, since `this` cannot be used before `super` has returned.
    const { item, salutationObj = [] } = params;
    super(
      { selectedContactMechId: item.contactMechId, hasFailed: false, showLoader: false, salutationObj },
      navigation,
    );
    // `tellDelivery` is a field, set right after `super` returns, so it exists by now.
    this.untilClosed(this.tellDelivery);
  }

  protected override onOpen(): void {
    AnalyticsTracker.setUserScreen(FirebaseConstant.Screen_New_Address);
    this.loadTitles();
  }

  protected override onFocus(): void {
    // Runs on every focus, so the list is fresh again when the shopper comes back from the form.
    this.load();
  }

  /** The delivery page reads the cart again when one of its addresses may be gone, also when this page is swiped away. */
  private readonly tellDelivery = (): void => {
    if (this.isDeleted) this.params.onResultReceived(RESULT_OK, true, false);
    this.params.isMobileNumber?.();
  };

  /** It reads the cart again then, which shows deletions, too. */
  private tellSaved(): void {
    // Cleared first, or closing the page would report the same deletion a second time.
    this.isDeleted = false;
    this.params.onResultReceived(RESULT_OK);
  }

  private async loadTitles(): Promise<void> {
    // Asks for the titles only if the opener passed none.
    if (!this.state.salutationObj.length) this.set({ salutationObj: await getSalutationIds() });
  }

  readonly load = async (): Promise<void> => {
    const isLatest = this.takeTurn();
    this.set({ hasFailed: false });
    // Filled inside the callback, because the outcome of `send` serves only to tell whether the
    // gift is still there.
    let reply: ServerResponse = {};
    const outcome = await this.params.gift.send(async (cartItemIndex) => {
      reply = await fetchItemBasedAddress({ cartItemIndex, sdl: 'Y' });
      return reply;
    });
    // Checked before anything else, so an outdated load neither shows a notice nor leaves the
    // page.
    if (!isLatest()) return;
    if (!outcome.isDone && outcome.isGone) {
      showNotice(outcome.why);
      // The shopper may have moved on to another screen during the request; the page then stays
      // where it is.
      if (this.navigation.isFocused()) this.leave();
      return;
    }
    if (!isSuccess(reply)) {
      this.set({ hasFailed: true });
      return;
    }
    const addressList = parseCartAddressList(reply, this.state.salutationObj);
    // Compares with the choice as it is now, after the wait, so a card chosen during the load is
    // kept if it is still listed.
    const isListed = addressList.some(
      ({ contactMechId }) => contactMechId === this.state.selectedContactMechId,
    );
    // Spreading `false` adds nothing, so a listed choice stays untouched; one that is no longer
    // listed becomes "".
    this.set({ addressList, ...(!isListed && { selectedContactMechId: '' }) });
  };

  readonly select = ({ contactMechId }: CartAddressItem): void =>
    this.set({ selectedContactMechId: contactMechId });

  /** Sends the gift to the chosen address. */
  readonly save = async (): Promise<void> => {
    // Read once, so the id that is sent, compared and reported is the same even if another card is
    // chosen during the request.
    const { selectedContactMechId } = this.state;
    if (!selectedContactMechId) {
      showNotice(Texts.Add_Address_Toast_Msg);
      return;
    }
    const userId = (await Preferences.getItem(Preferences.USER_ID)) ?? '';
    const choose = (cartItemIndex: number) =>
      storeAddressDetails(ParameterBuilder.getStoreAddress({ cartItemIndex, selectedContactMechId, userId }));
    const outcome = await this.whileBusy('showLoader', () => this.params.gift.send(choose));
    if (outcome.isDone) {
      // `params.item` keeps the address the page was opened with: saving that one again is sent
      // and told to the delivery page, but not reported as a choice.
      if (selectedContactMechId !== this.params.item.contactMechId) this.reportChoice(selectedContactMechId);
      this.tellSaved();
    }
    const notice = outcome.isDone ? Address_changed : outcome.why;
    // An outcome may come without a reason, and then no notice appears.
    if (notice) showNotice(notice);
  };

  private reportChoice(chosenId: string): void {
    const { item, productInfo, deliveryDetails } = this.params;
    CleverTapTracker.deliveryScreen.savedAddressSelected({
      item,
      countryGeoId: item.countryGeoId,
      selectedSavedAdd: this.state.addressList?.find(({ contactMechId }) => contactMechId === chosenId),
      productInfo,
      deliveryDetails,
    });
  }

  readonly delete = async ({ contactMechId: deleted }: CartAddressItem): Promise<void> => {
    this.sheets.close('delete');
    // The second question is asked only if the deletion was no success. Just `null` counts as
    // gone; with any other answer the list stays as it is and the shopper is asked to try again.
    const isGone = await this.whileBusy(
      'showLoader',
      async () =>
        isSuccess(await deleteAddress({ postalAddress: deleted })) ||
        // Another phone may have deleted it.
        (await store.dispatch(AddressAction.findAddress(deleted))) === null,
    );
    if (!isGone) {
      showNotice(TryAfterSomeTime);
      return;
    }
    this.isDeleted = true;
    // The store keeps its own copies: the address book is emptied, and the product page's state
    // drops this receiver.
    store.dispatch(AddressAction.resetData());
    store.dispatch(PdpAction.forgetReceiver(deleted));
    const { addressList = [] } = this.state;
    // Taken from the full list, as this index in the shortened one is the card that moves up. With
    // ids A, B, C, deleting B gives 1 and then C; deleting C gives 2, which is past the end, so B
    // is chosen.
    const place = addressList.findIndex(({ contactMechId }) => contactMechId === deleted);
    const left = addressList.filter(({ contactMechId }) => contactMechId !== deleted);
    // The one that moves up is chosen, or the last.
    this.set({ addressList: left, selectedContactMechId: (left[place] ?? left.at(-1))?.contactMechId ?? '' });
    showNotice(Address_deleted);
  };

  /**
   * The form starts with the gift's city and country but no id. Whatever result it returns, this
   * page closes too; only RESULT_OK is passed on first.
   */
  readonly add = (): void =>
    this.navigation.push('UpdateAddressScreen', {
      ...this.forForm,
      action: NEW_ADDRESS_REQUEST,
      item: { ...this.params.item, contactMechId: '' },
      sInfo: MR,
      onResultReceived: (resultCode) => {
        // The delivery page closes the form.
        if (resultCode === RESULT_OK) this.tellSaved();
        this.leave();
      },
    });

  /**
   * Unlike after `add`, the list stays open. An address without a country name, or with an empty
   * one, takes that of the gift.
   */
  readonly edit = (address: CartAddressItem): void => {
    const { countryName } = this.params.item;
    this.navigation.navigate('UpdateAddressScreen', {
      ...this.forForm,
      action: EDIT_ADDRESS_REQUEST,
      item: { ...address, countryName: address.countryGeoName || countryName },
      sInfo: titleOf(address, this.state.salutationObj),
      onResultReceived: (resultCode) => {
        if (resultCode === RESULT_OK) this.tellSaved();
      },
    });
  };

  /**
   * A getter, so the form receives the titles known when it opens, including those that
   * `loadTitles` fetched after construction.
   */
  private get forForm() {
    const { gift, isDigitalProduct, productInfo, deliveryDetails } = this.params;
    const { salutationObj } = this.state;
    return {
      from: AddressList,
      gift,
      isDigitalProduct,
      productInfo,
      deliveryDetails,
      salutationObj,
    } satisfies Partial<UpdateAddressScreenParams>;
  }
}
