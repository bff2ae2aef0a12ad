import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import type { WebViewWalletParams } from '@/base/routes/payment';
import type { ScreenNavigation } from '@/components/useScreen';
import { UrlBuilder } from '@/network/urls';
import { ScreenModel } from '../../../screenModel';

const pathOf = (address: string): string => /^[a-z]+:\/\/[^/?#]+([^?#]*)/i.exec(address)?.[1] ?? '';

/** Whether the wallet's pages have come to their end, perhaps on another host or with more in the query. */
export const isEndOf = (address: string, callback: string): boolean => {
  const path = pathOf(callback);
  const saysNothing = path === '' || path === '/';
  return address === callback || (!saysNothing && pathOf(address).includes(path));
};

/** The wallet's own pages, on which money is added. The payment page closes them. */
export class AddMoneyModel extends ScreenModel<{ isOver: boolean }> {
  readonly uri: string;

  constructor(
    private readonly params: WebViewWalletParams,
    navigation: ScreenNavigation,
  ) {
    super({ isOver: false }, navigation);
    const fields = UrlBuilder.getPostRequestBody(params.params);
    this.uri = fields ? `${params.uri}?${fields}` : params.uri;
    // It may be swiped away.
    this.untilClosed(this.back);
  }

  protected override get analyticsScreen(): string {
    return FirebaseConstant.Screen_Payment_Paytm_Wallet;
  }

  readonly follow = (address: string): void => {
    const { CALLBACK_URL, orderId, postAddMoneyWallet } = this.params;
    if (isEndOf(address, CALLBACK_URL)) this.end(() => postAddMoneyWallet(orderId));
  };

  protected override onBack(): void {
    this.end(this.params.backNavigationForWallet);
  }

  private end(tell: () => void): void {
    if (this.state.isOver) return;
    this.set({ isOver: true });
    tell();
  }
}
