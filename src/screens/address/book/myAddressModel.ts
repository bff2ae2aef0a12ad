import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import type { SavedAddress } from '@/base/addresses';
import type { CommonObject } from '@/base/options';
import type { MyAddressScreenParams } from '@/base/routes/deliveryDetails';
import { PageSheets } from '@/components/sheets/pageSheets';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { showNotice } from '@/platform/alert';
import { system } from '@/platform/system';
import { AddressAction, type AddressBookState } from '@/store/addressBook';
import { noteShopper } from '@/store/shopper';
import store from '@/store/store';
import { getSalutationIds } from '@/utils/salutations';
import { ScreenModel } from '../../screenModel';
import { MR, titleOf } from '../titles';

const { ADDRESS, CLEVERTAP, MYACCOUNT, NEW_ADDRESS_REQUEST, TryAfterSomeTime } = AppConstant;

/** The server's page. */
const PAGE = 5;

interface MyAddressState {
  salutationObj: CommonObject[];
  /** Place of the card that can be edited and deleted. */
  focus: number;
  /** An address is asked for before its form opens. */
  isOpening: boolean;
}

/** The server has more addresses than are listed. A few always come at once. */
export const hasMore = ({ addressList, totalResults }: AddressBookState): boolean =>
  totalResults > PAGE && addressList.length < totalResults;

/** The shopper's own addresses, page by page. */
export class MyAddressModel extends ScreenModel<MyAddressState> {
  readonly sheets = new PageSheets<{ delete: SavedAddress }>();

  constructor({ salutationObj = [] }: MyAddressScreenParams, navigation: ScreenNavigation) {
    super({ salutationObj, focus: 0, isOpening: false }, navigation);
    this.untilClosed(this.empty);
  }

  protected override get pageName(): string {
    return ADDRESS;
  }

  protected override onOpen(): void {
    // What the sheet for the place has loaded stands here meanwhile.
    store.dispatch(AddressAction.fetchAddresses({ viewIndex: 0 }));
    this.loadTitles();
    AnalyticsTracker.setUserScreen(FirebaseConstant.Screen_My_Address, 'address_list', 'my_account');
    CleverTapTracker.common.pageViewed(CLEVERTAP.SavedAddress_Page_Viewed, {
      page_type: AppConstant.saved_address,
      platform: system,
    });
  }

  protected override onFocus(): void {
    this.highlight(0);
  }

  /** A page above has changed addresses, and emptied the book. */
  protected override onReturn(): void {
    if (!store.getState().addressReducer.addressFetched) this.reload();
  }

  private async loadTitles(): Promise<void> {
    if (!this.state.salutationObj.length) this.set({ salutationObj: await getSalutationIds() });
  }

  readonly highlight = (focus: number): void => this.set({ focus });

  /** It loads anew when the page is back in front. */
  private readonly empty = (): void => {
    store.dispatch(AddressAction.resetData());
  };

  readonly reload = (): void => {
    store.dispatch(AddressAction.resetList({ viewIndex: 0 }));
    this.loadTitles();
  };

  /** The end of the list has come into view. */
  readonly loadMore = (): void => {
    const book = store.getState().addressReducer;
    if (!book.loading && !book.error && hasMore(book)) this.loadNextPage();
  };

  readonly loadNextPage = (): void => {
    const { page } = store.getState().addressReducer;
    store.dispatch(AddressAction.fetchMoreAddresses({ viewIndex: page + 1 }));
  };

  readonly add = (): void =>
    this.navigation.navigate('UpdateAddressScreen', {
      from: MYACCOUNT,
      action: NEW_ADDRESS_REQUEST,
      item: { countryGeoId: 'IND', countryName: 'India', countryCode: '91', contactMechId: '' },
      isDigitalProduct: false,
      sInfo: MR,
      salutationObj: this.state.salutationObj,
      onAddNewAddress: this.empty,
    });

  /** Another phone may have changed it: the form would put back what is on show here. */
  readonly edit = async ({ postalAddress }: SavedAddress): Promise<void> => {
    const address = await this.whileBusy('isOpening', () =>
      store.dispatch(AddressAction.findAddress(postalAddress)),
    );
    if (!this.navigation.isFocused()) return;
    if (address) this.openForm(address);
    else if (address === undefined) showNotice(TryAfterSomeTime);
    else {
      showNotice('This address has been deleted');
      this.reload();
    }
  };

  private openForm(address: SavedAddress): void {
    const { salutationObj } = this.state;
    this.navigation.navigate('EditAddressScreen', {
      item: address,
      sInfo: titleOf(address, salutationObj),
      salutationObj,
      onAddressEdited: this.empty,
    });
  }

  readonly delete = async ({ postalAddress = '' }: SavedAddress): Promise<void> => {
    this.sheets.close('delete');
    const { addressList, page } = store.getState().addressReducer;
    const viewIndex = addressList.length < PAGE ? 0 : page;
    const isSameShopper = noteShopper();
    const isDeleted = await store.dispatch(AddressAction.deleteAddress({ viewIndex, postalAddress }));
    if (!isDeleted && isSameShopper()) showNotice(TryAfterSomeTime);
  };
}
