import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { pause } from '@/base/pause';
import type { PersonalizedOption } from '@/base/product';
import { system } from '@/platform/system';
import store from '@/store/store';
import type { PdpPage } from '../pdpPage';
import type { GiftPlace } from '../place';
import { isPhoto, isText, mostOf } from './fields';
import { giveFile, givePhoto, mayReadPhotos, type PhotoSource } from './picking';
import { reportGiven } from './reportGiven';
import { givenFor, keep, pictureAt } from './uploading';

/** Milliseconds in which a sheet leaves an iPhone; the system opens no picker before. */
const SHEET_TIME = 500;

const gift = () => store.getState().pdp.productDetails;
const giftId = () => store.getState().pdp.productDetailsMain?.productId ?? '';

/** Photos, films and recordings for the gift on the page. */
export class GiftFiles {
  constructor(
    private readonly page: PdpPage,
    private readonly place: GiftPlace,
  ) {}

  /** The button of a field, or of all fields of a gift that has many. */
  onPressUploadAndCustomizeButton = async (fields: readonly PersonalizedOption[]): Promise<void> => {
    const [field] = fields;
    if (!field || !this.place.isPincodeSelected()) return;
    if (fields.length > 1 || mostOf(field) > 1) this.openFields(fields, field);
    else if (isPhoto(field)) await this.givePhoto(field);
    else await this.give(field, (id) => giveFile(id, field));
  };

  /** The sheet of a photo that is there: shows it large. */
  showImagePreview = (field: PersonalizedOption): void => {
    this.page.sheets.close('photo');
    this.page.state.setState({ shownPhoto: pictureAt(givenFor(giftId(), field)[0] ?? '') });
  };

  closeImagePreview = (): void => this.page.state.setState({ shownPhoto: undefined });

  /** The sheet of a photo that is there: asks for another one. The old one stays until that has come. */
  replace = (field: PersonalizedOption): void => {
    if (!gift()?.hasPersonalizableUI) {
      this.page.sheets.open('photoSource', field);
      return;
    }
    this.page.sheets.close('photo');
    this.openTool(field);
  };

  pick = (field: PersonalizedOption, source: PhotoSource): Promise<void> => {
    this.page.sheets.close('photoSource');
    return this.give(field, async (id) => {
      if (system === 'ios') await pause(SHEET_TIME);
      return givePhoto(id, field, source);
    });
  };

  /** The sheet with the texts of a gift is done. */
  finishTexts = (): void => {
    this.page.sheets.close('digital');
    this.page.say('sucessToast', 'Changes saved successfully');
  };

  private async givePhoto(field: PersonalizedOption): Promise<void> {
    if (!(await mayReadPhotos())) return;
    if (givenFor(giftId(), field).length > 0) this.page.sheets.open('photo', field);
    else if (gift()?.hasPersonalizableUI) this.openTool(field);
    else this.page.sheets.open('photoSource', field);
  }

  private openFields(fields: readonly PersonalizedOption[], field: PersonalizedOption): void {
    const { navigation, reports, sheets, state } = this.page;
    // The page that opens reports the gift itself.
    if (gift()?.personalizedInfo?.personalizedOptions?.length !== 2) state.setState({ callCDP: false });
    if (fields.every(isText)) {
      sheets.open('digital', fields);
      return;
    }
    const shippingDetail = reports.deliveryFacts();
    const { next_available_date_difference } = shippingDetail;
    const facts = {
      price: store.getState().pdp.productPrice?.price ?? 0,
      shippingDetail,
      next_available_date_difference,
    };
    navigation.navigate(
      'DigitalProductScreen',
      fields.length > 1
        ? { ...facts, customizedProduct: true, personalizedDetails: fields }
        : { ...facts, customizedProduct: false, personalizedDetails: field },
    );
  }

  /** The picture goes to the gift that the tool was opened for. */
  private openTool(field: PersonalizedOption): void {
    const id = giftId();
    this.page.navigation.push('PersonalizedImageScreen', {
      productTitle: gift()?.urlIdentifier ?? '',
      productId: gift()?.productId ?? '',
      setServerImage: (url, prv) => keep(id, field, url, prv),
    });
  }

  /** The file belongs to the gift that is on the page now; its event does if the gift still is there in the end. */
  private async give(field: PersonalizedOption, store: (giftId: string) => Promise<boolean>): Promise<void> {
    const id = giftId();
    if (!(await store(id)) || id !== giftId()) return;
    const { shippingDisplayOptions, skuCode, productPrice } = gift() ?? {};
    CleverTapTracker.pdp.uploadPhotoDone(this.page.reports.giftWithDelivery(), 1, true);
    if (shippingDisplayOptions?.showPincodeOrCity || !skuCode?.includes('_DG')) return;
    reportGiven({ giftId: id, price: productPrice?.price ?? 0, places: mostOf(field) });
  }
}
