import { runValues } from '@/base/runValues';
import { String } from '@/config/texts';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import { capitalizeFirstChar } from '@/utils/texts';
import type { PdpPage } from './pdpPage';
import type { GiftPlace } from './place';

/** "with egg" as "With Egg". */
export const capitalized = (featureName: string): string =>
  featureName.split(' ').map(capitalizeFirstChar).join(' ');

/** Weight, kind and flavour of the gift. */
export class Variants {
  constructor(
    private readonly page: PdpPage,
    private readonly place: GiftPlace,
  ) {}

  /** The first level reports the place of the tapped variant, from 0. For the one on the page only lost days are asked for. */
  onVariantSelect = async (key: string, position?: number): Promise<void> => {
    const { reports, state } = this.page;
    const { variantKey, failedLoads } = store.getState().pdp;
    if (key === variantKey && !failedLoads.dates) return;
    // A size of the form on the page stays with that form.
    state.setState({ pressed: undefined, formAskedFor: undefined });
    runValues.widgetClicked = String.varient;
    // Known before the variant is shown, which reports it.
    if (position !== undefined && key !== variantKey) reports.variantPicked(position);
    await store.dispatch(PdpAction.updateVariantInfo(key));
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
