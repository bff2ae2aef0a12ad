import type { PersonalizedImageScreenParams } from '@/base/routes/productAndCart';
import { runValues } from '@/base/runValues';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { FeatureControl } from '@/config/featureControl';
import { settings } from '@/config/settings';
import { askForCamera } from '@/platform/camera';
import { system } from '@/platform/system';
import { getUrlParameters } from '@/utils/queries';
import { ScreenModel } from '../../screenModel';

interface WebToolState {
  /** The shopper is asked whether to give up the picture. */
  isDialogVisible: boolean;
}

/** The page on which the shopper lays out the picture that is printed on the gift. */
export class WebTool extends ScreenModel<WebToolState> {
  readonly address: string;
  private hasEnded = false;

  constructor(
    private readonly params: PersonalizedImageScreenParams,
    navigation: ScreenNavigation,
  ) {
    super({ isDialogVisible: false }, navigation);
    const { imagePersonalizeDomain, imagePersonalizePath } = FeatureControl;
    this.address = `${imagePersonalizeDomain}${imagePersonalizePath}${params.productTitle}?pid=${params.productId}`;
  }

  /** Whether the page may go to an address. The one that names the finished picture is for the app alone. */
  mayLoad = (url: string): boolean => {
    const { bucket, prv } = getUrlParameters(url);
    if (!bucket || !prv) return true;
    if (this.hasEnded) return false;
    this.hasEnded = true;
    const host = settings.designStorage.replace('*', encodeURIComponent(bucket));
    this.params.setServerImage(`${host}/pz/${encodeURIComponent(prv)}`, prv);
    this.leave();
    return false;
  };

  onMessage = (message: string): void => {
    if (message === 'camera' && system === 'android') askForCamera();
  };

  keepOn = (): void => this.set({ isDialogVisible: false });

  discard = (): void => {
    this.keepOn();
    this.leave();
  };

  protected override onBack(): void {
    this.set({ isDialogVisible: true });
  }

  protected override markLeft(): void {
    runValues.fromBack = AppConstant.PLP;
  }
}
