import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { logError } from '@/base/errorLog';
import type { CommonObject } from '@/base/options';
import { asList, asRecord, asText } from '@/base/records';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { PageSheets } from '@/components/sheets/pageSheets';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { fetchDocument, getSystemProperty } from '@/network/operations/content';
import { showNotice } from '@/platform/alert';
import { ContactPicker } from '@/platform/contactPicker';
import { AddressAction } from '@/store/addressBook';
import { noteShopper } from '@/store/shopper';
import store from '@/store/store';
import { getSalutationIds } from '@/utils/salutations';
import { isValidAddress } from '@/utils/validation';
import { ScreenModel } from '../../screenModel';
import { plainText } from '../plainText';
import { titleOf } from '../titles';
import {
  AddressForm,
  type AddressFormSetup,
  type AddressName,
  type AddressTextName,
  type AddressValues,
  type Asked,
  INDIA,
} from './addressForm';
import { AreaSuggestions } from './areaSuggestions';

const { APP_DOORBELL_CONFIG, TryAfterSomeTime } = AppConstant;

export interface ReceiverState extends Asked {
  /** How many requests cover the page. */
  pending: number;
  /** The titles to choose from. */
  salutationObj: CommonObject[];
  isEmailShown: boolean;
  showAlternativeNumField: boolean;
  /** About the name on the doorbell, as HTML. */
  info_message: string;
}

interface ReceiverSetup
  extends Pick<AddressFormSetup, 'initial' | 'order' | 'checked'>,
    Pick<ReceiverState, 'isDigital' | 'hasPincode' | 'isEmailShown'> {
  salutationObj?: CommonObject[];
}

/** What the two address forms share: who receives a gift, and where. */
export abstract class ReceiverModel extends ScreenModel<ReceiverState> {
  readonly sheets = new PageSheets<{
    salutations: undefined;
    doorbell: undefined;
    changePincode: undefined;
  }>();
  readonly form: AddressForm;
  readonly areas: AreaSuggestions;

  constructor(
    { initial, order, checked, salutationObj = [], ...asked }: ReceiverSetup,
    navigation: ScreenNavigation,
  ) {
    super(
      {
        ...asked,
        salutationObj,
        hasHouseNumber: false,
        isDoorbell: false,
        isGermanAddress: false,
        info_message: '',
        pending: 0,
        // Out of sight, it would go with another receiver.
        showAlternativeNumField: initial.altPhone !== '',
      },
      navigation,
    );
    this.form = new AddressForm({
      initial,
      order,
      checked,
      asked: () => this.state,
      onFault: (name, message) => this.onFault(name, message),
      onTyped: (name, text) => this.onTyped(name, text),
    });
    this.areas = new AreaSuggestions(this.form);
    this.untilClosed(this.areas.close);
    this.followFeature(
      ({ enableHouseNumberLocality }) => enableHouseNumberLocality,
      (isOn) => this.set({ hasHouseNumber: isOn && initial.countryGeoId === INDIA }),
    );
  }

  protected override onOpen(): void {
    this.loadTitles();
    // In India nothing on the page hangs on these, and the shopper can begin at once.
    const isCovering = this.form.values.countryGeoId !== INDIA;
    for (const work of this.settingsOfCountry()) {
      if (isCovering) this.cover(work);
    }
  }

  protected settingsOfCountry(): Promise<void>[] {
    return this.state.isDigital ? [] : [this.loadStreetCountries(), this.loadDoorbell()];
  }

  /** Covers the page until the work is done. */
  protected async cover<Result>(work: Promise<Result>): Promise<Result> {
    this.set({ pending: this.state.pending + 1 });
    try {
      return await work;
    } finally {
      this.set({ pending: this.state.pending - 1 });
    }
  }

  private async loadStreetCountries(): Promise<void> {
    const reply = await getSystemProperty({ resource: 'vlr', name: 'ADDR_VALID_COUNTRY_GG' });
    const countries = isSuccess(reply) ? asText(asRecord(reply.data).value) : '';
    const { countryGeoId } = this.form.values;
    if (countryGeoId && countries.includes(countryGeoId)) this.set({ isGermanAddress: true });
  }

  private async loadDoorbell(): Promise<void> {
    const { doorbell_countries, info_message } = asRecord(await fetchDocument(APP_DOORBELL_CONFIG));
    if (asList(doorbell_countries).includes(this.form.values.countryGeoId))
      this.set({ isDoorbell: true, info_message: asText(info_message) });
  }

  private async loadTitles(): Promise<void> {
    if (this.state.salutationObj.length) return;
    const salutationObj = await getSalutationIds();
    const { sInfo } = this.form.values;
    this.set({ salutationObj });
    if (!sInfo.salutationValue)
      this.form.refresh({ sInfo: titleOf({ salutationId: sInfo.salutationKey }, salutationObj) });
  }

  readonly openTitles = (): void => {
    this.loadTitles();
    this.sheets.open('salutations');
  };

  readonly updateSalutation = ({ key, value }: CommonObject): void =>
    this.form.set({ sInfo: { salutationKey: key, salutationValue: value } });

  readonly chooseAddressType = (addressType: string): void => this.form.set({ addressType });

  readonly showAlternative = (): void => {
    this.set({ showAlternativeNumField: true });
    this.focusSoon('altPhone');
  };

  /** A check has failed. */
  protected abstract onFault(name: AddressName, message: string): void;

  /** For a field that comes onto the page with this change. */
  protected focusSoon(name: AddressTextName): void {
    setTimeout(() => this.form.focus(name));
  }

  /** Whether a name that was typed gives way to that of a contact picked for the first number. */
  protected get replacesTypedName(): boolean {
    return false;
  }

  /** Came with the last contact, who may have been the wrong one. */
  private pickedName = '';

  readonly selectContact = async (target: 'phone' | 'altPhone'): Promise<void> => {
    try {
      const contact = await ContactPicker.selectContact();
      const { toName } = this.form.values;
      const name = [...plainText(contact.name)].filter(isValidAddress).join('').trim();
      this.form.type(target, contact.contactNumber);
      const isReplaced = toName === this.pickedName || (name !== '' && this.replacesTypedName);
      // A second number is often somebody else's.
      if (toName.trim() && !(target === 'phone' && isReplaced)) return;
      this.pickedName = name;
      this.form.set({ toName: name });
    } catch (error) {
      logError('ContactPicker.selectContact', error);
    }
  };

  protected onTyped(name: AddressTextName, text: string): void {
    if (name === 'addressLine2') this.areas.follow(text);
  }

  /** Takes away what was found for a field that is no longer typed into. */
  protected closeFound(): void {
    this.areas.close();
  }

  readonly leaveField = (name: AddressTextName): void => {
    this.closeFound();
    CDPAnalyticsTracker.cdp_focusOut(this.pageOfField(name), this.form.values[name]);
  };

  protected abstract pageOfField(name: AddressTextName): string;

  readonly save = (): Promise<void> =>
    this.form.submit(async () => {
      const userId = (await Preferences.getItem(Preferences.USER_ID)) ?? '';
      const isSameShopper = noteShopper();
      const refusal = await this.send(userId);
      if (refusal && isSameShopper()) showNotice(refusal);
    });

  /** Sends the address, and does what follows when the server has taken it; else tells why not, or "" when that shows. */
  protected abstract send(userId: string): Promise<string>;

  /** Why an address of the book is not saved. It may be gone, or without an answer saved all the same: the book loads anew. */
  protected refusalOf({ errorMessage }: ServerResponse): string {
    store.dispatch(AddressAction.resetData());
    return asText(errorMessage) || TryAfterSomeTime;
  }

  /** The values as they are sent. */
  protected get written(): AddressValues {
    const trimmed = Object.entries(this.form.values).map(([name, value]) => [
      name,
      typeof value === 'string' ? value.trim() : value,
    ]);
    return Object.fromEntries(trimmed) as AddressValues;
  }
}
