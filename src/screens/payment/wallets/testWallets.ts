import type { WebViewWalletParams } from '@/base/routes/payment';
import { AppConstant } from '@/config/constants';
import type { TestShop } from '../../../../scripts/testShop';
import type { PaymentModel } from '../paymentModel';

/** What somebody does on the wallet's page for adding money. */
export type AtWallet = 'add' | 'fail' | 'leave';

/** Answers for the wallet's pages as `decide` says. Nobody links a wallet there. */
export const answerWallet = (
  { visitors }: TestShop,
  { navigation }: PaymentModel,
  decide: () => AtWallet,
): void => {
  const navigate = navigation.navigate as (name: string, params: object) => void;
  const visit = (params: WebViewWalletParams): void => {
    const does = decide();
    if (does === 'add') visitors.mobikwik.topUp(new URL(params.uri).searchParams.get('topUp') ?? '');
    if (does === 'leave') params.backNavigationForWallet();
    else params.postAddMoneyWallet(params.orderId);
  };
  Object.assign(navigation, {
    navigate: (name: string, params: object) => {
      if (name === 'WebViewWallet') visit(params as WebViewWalletParams);
      else if (name !== 'LinkWalletWithPhoneNumberScreen') navigate(name, params);
    },
  });
};

/** Asha's wallet is linked, as the page knows it after the right code. */
export const linkWallet = ({ visitors, asha }: TestShop, { ways }: PaymentModel): void => {
  const { phone } = asha();
  const ssotoken = visitors.mobikwik.renewToken(phone);
  const balance = visitors.mobikwik.account(phone).balance / 100;
  const linked = { ssotoken, phoneNum: phone, balance, walletAmount: Math.round(balance) };
  ways.Wallet.mobikwik.store.setState({ linked });
};

export const pickWallet = ({ choose, ways }: PaymentModel, paymentOption: string): void => {
  choose('Wallet');
  ways.Wallet.updateWalletOption({
    paymentOption,
    paymentMethodId: AppConstant.PAYU,
    bankCode: 'FREC',
    walletApp: paymentOption.toLowerCase(),
  });
};
