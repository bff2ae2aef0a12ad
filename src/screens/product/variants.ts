import { latestOnly } from '@/base/latestOnly';
import { runValues } from '@/base/runValues';
import { String } from '@/config/texts';
import { PdpAction } from '@/store/pdp/pdpAction';
import type { PdpState } from '@/store/pdp/state';
import store from '@/store/store';
import { capitalizeFirstChar } from '@/utils/texts';
import { keepSlot } from '../daysAndSlots/refreshOffer';
import type { PdpPage } from './pdpPage';
import type { GiftPlace } from './place';

/** "with egg" as "With Egg". */
export const capitalized = (featureName: string): string =>
  featureName.split(' ').map(capitalizeFirstChar).join(' ');

/** Weight, kind and flavour of the gift. */
export class Variants {
  private readonly takeTurn = latestOnly();
  /** What was chosen before the days of a variant began to load: until they are there, day and slot are out of sight. */
  private before?: PdpState;

  constructor(
    private readonly page: PdpPage,
    private readonly place: GiftPlace,
  ) {}

  /** The first level reports the place of the tapped variant, from 0. */
  onVariantSelect = async (key: string, position?: number): Promise<void> => {
    const { reports, state } = this.page;
    const { pdp } = store.getState();
    state.setState({ pressed: undefined });
    runValues.widgetClicked = String.varient;
    // Known before the variant is shown, which reports it.
    if (position !== undefined && key !== pdp.variantKey) reports.variantPicked(position);
    const before = (!pdp.sTimeSlotId && this.before) || pdp;
    this.before = before;
    const isLatest = this.takeTurn();
    await store.dispatch(PdpAction.updateVariantInfo(key));
    if (!isLatest()) return;
    this.before = undefined;
    if (store.getState().pdp.variantKey === key) store.dispatch(keepSlot(before));
  };

  /** The second level asks for the place first. */
  onSecondVarientPress = (key: string): void => {
    if (this.place.isPincodeSelected()) this.onVariantSelect(key);
  };

  /** From the list of flavours. */
  onFlavourPress = (key: string): void => {
    this.page.sheets.close('flavours');
    this.onVariantSelect(key);
  };

  /** From the list of the second level. */
  onKindPress = (key: string): void => {
    this.page.sheets.close('kinds');
    this.onVariantSelect(key);
  };

  openFlavours = (): void => this.page.sheets.open('flavours');
  openCombo = (): void => this.page.sheets.open('combo');
}
