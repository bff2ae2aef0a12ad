import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { AppConstant } from '@/config/constants';
import store from '@/store/store';
import type { PdpPage } from './pdpPage';

/** The slides of carousel and gallery: a film takes the second place, and stands there for the first picture. */
export const slidesOf = <Picture>(pictures: Picture[], film = ''): Picture[] =>
  film ? [...pictures.slice(0, 1), ...pictures] : pictures;

export const reportPicture = (address: string, position: number): void =>
  CDPAnalyticsTracker.cdp_imageTouch(address, position + 1, 'click', AppConstant.CDP_PDP);

/** The pictures of the gift. */
export class Pictures {
  constructor(private readonly page: PdpPage) {}

  /** Shows the pictures large, beginning with the tapped slide. */
  open = (path: string, position: number): void => {
    const { productDetails: gift, productDetailsMain } = store.getState().pdp;
    if (!gift) return;
    const imageDomain = productDetailsMain?.imageDomain ?? gift.imageDomain ?? '';
    AdobeAnalyticsTracker.productImage(`product image:${gift.catalogId}:${gift.productName}`, gift);
    reportPicture(imageDomain + path, position);
    this.page.navigation.navigate('PdpImage', {
      param: gift,
      imageDomain,
      productVideoLink: gift.productContent?.productVideoLink ?? '',
      selectedIndex: position,
    });
  };
}
