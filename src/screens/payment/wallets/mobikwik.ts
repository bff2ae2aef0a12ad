import { createStore } from 'zustand/vanilla';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { latestOnly } from '@/base/latestOnly';
import { asNumber, asRecord, asText } from '@/base/records';
import type { PaymentOptionRow } from '@/base/routes/payment';
import { isSuccess } from '@/base/serverResponse';
import { waitAtMost } from '@/base/waitAtMost';
import { Preferences } from '@/config/preferences';
import { String } from '@/config/texts';
import {
  addWalletMoney,
  checkWalletBalance,
  sendWalletOtp,
  tokenRegenerateForMobikwik,
  withDrawWalletMoney,
} from '@/network/operations/payment';
import { noteLoginEnd } from '@/network/relogin';
import { showAlert } from '@/platform/alert';
import { addRupees } from '../../cart/costs/amounts';
import { createWaits } from '../../waits';
import { readContact } from '../paying/contact';
import { payOnPage } from '../paying/gatewayPage';
import type { Collect, MadeOrder } from '../paying/way';
import type { PaymentPage } from '../paymentPage';
import { isDone, readWalletReply } from './walletReply';

const { MOBIK_ACCESS_TOKEN, MOBIK_ACCESS_PHONE } = Preferences;

/** Nobody waits longer for a new token: without it the next payment begins with a code. */
const LONGEST_RENEWAL = 5000;

interface LinkedWallet {
  /** Whoever has it can spend the money. */
  ssotoken: string;
  phoneNum: string;
  /** In rupees, to the paisa. */
  balance: number;
  /** The same in whole rupees, as it is shown. */
  walletAmount: number;
}

/** The wallet that is linked to the shopper's account by a one-time code, and pays without a page of its own. */
export class Mobikwik {
  readonly store = createStore<{ linked?: LinkedWallet; isAsking: boolean }>(() => ({ isAsking: false }));
  private readonly whileAsking = createWaits((isAsking) => this.store.setState({ isAsking }));
  private readonly takeTurn = latestOnly();
  private walletNumber = '';

  constructor(private readonly page: PaymentPage) {}

  private get linked(): LinkedWallet | undefined {
    return this.store.getState().linked;
  }

  // Linking

  /** Asks for the balance of a wallet that has been linked. */
  readonly getWalletDetails = async (): Promise<void> => {
    const [token = '', phone = ''] = await Promise.all([
      Preferences.getItem(MOBIK_ACCESS_TOKEN),
      Preferences.getItem(MOBIK_ACCESS_PHONE),
    ]);
    // Older versions have left a blank in place of a token.
    if (token.trim()) await this.whileAsking(() => this.checkWalletBalance(phone, token));
  };

  private async checkWalletBalance(phoneNum: string, ssotoken: string): Promise<void> {
    const isLatest = this.takeTurn();
    const answer = readWalletReply(await checkWalletBalance({ token: ssotoken, phone: phoneNum }));
    if (!isLatest() || !isDone(answer)) return;
    const balance = asNumber(answer.balanceamount);
    this.store.setState({ linked: { ssotoken, phoneNum, balance, walletAmount: Math.round(balance) } });
  }

  /** Whether it can pay; its balance may have been lost on the way when the page opened. */
  readonly isLinked = async (): Promise<boolean> => {
    if (!this.linked) await waitAtMost('Mobikwik balance', this.getWalletDetails());
    return this.linked !== undefined;
  };

  readonly openLinking = async (item: PaymentOptionRow): Promise<void> => {
    this.walletNumber = (await readContact()).phoneNum;
    this.page.navigation.navigate('LinkWalletWithPhoneNumberScreen', {
      item,
      phoneNum: this.walletNumber,
      handleChangeText: (text) => {
        this.walletNumber = text;
      },
      handleonOk: this.onLinkWalletClick,
    });
  };

  /** Has a code sent, and leads to where it is typed. */
  private readonly onLinkWalletClick = async (isInFront: () => boolean): Promise<void> => {
    const { walletNumber, page } = this;
    AdobeAnalyticsTracker.onClickPay('Mobikwik wallet', page.read().cartResponse);
    const reply = await sendWalletOtp({ phone: walletNumber });
    // The shopper has turned back meanwhile, and may be paying in another way.
    if (!isInFront()) return;
    if (isDone(readWalletReply(reply)))
      page.navigation.navigate('Linkwallet', { walletNumber, onWalletLinked: this.getWalletDetails });
    else showAlert(reply.status ? 'Invalid/Blocked phone number' : String.Please_check_your_network);
  };

  readonly deLinkWallet = (): void => {
    this.takeTurn();
    this.store.setState({ linked: undefined });
    void Preferences.removeItem(MOBIK_ACCESS_TOKEN);
    void Preferences.removeItem(MOBIK_ACCESS_PHONE);
  };

  // Paying

  /** Pays from the balance. What is missing is added first, on the wallet's own page. */
  readonly collect =
    (hasLoginEnded = noteLoginEnd()): Collect =>
    async (order, { amount }, noteReturn) => {
      if (!this.linked) return 'not begun';
      const missing = this.missingFor(amount);
      if (missing > 0) {
        const outcome = await this.addMoney(order, missing);
        if (outcome === 'refused') {
          this.page.say('error', String.some_thing_went_wrong, 'Nothing was paid. Please try again.');
          return 'not begun';
        }
        if (outcome === 'left') return 'given up';
        noteReturn();
        await this.checkWalletBalance(this.linked.phoneNum, this.linked.ssotoken);
        if (this.missingFor(amount) > 0) return 'given up';
      }
      const { ssotoken: token, phoneNum: phone } = this.linked;
      noteReturn();
      await withDrawWalletMoney({ token, phone, orderId: order.orderId });
      const renewal = this.createNewToken(token, phone, hasLoginEnded);
      await waitAtMost('Mobikwik token', renewal, LONGEST_RENEWAL);
    };

  /** Whole rupees. */
  private missingFor(amount: number): number {
    return Math.ceil(addRupees(amount, 0 - (this.linked?.balance ?? 0)));
  }

  private async addMoney(
    { orderId, reply }: MadeOrder,
    amount: number,
  ): Promise<'refused' | 'left' | 'ended'> {
    const { ssotoken = '', phoneNum = '' } = this.linked ?? {};
    const txnId = asText(asRecord(reply.data).TxnId);
    const answer = await addWalletMoney({
      token: ssotoken,
      phone: phoneNum,
      amount,
      orderid: orderId,
      txnId,
    });
    const { mobiKwikRequestUrl, redirectUrl } = readWalletReply(answer);
    if (!isSuccess(answer) || !asText(mobiKwikRequestUrl)) return 'refused';
    const { navigation } = this.page;
    return payOnPage<'left' | 'ended'>(navigation, 'left', (end) =>
      navigation.navigate('WebViewWallet', {
        uri: asText(mobiKwikRequestUrl),
        method: 'GET',
        params: {},
        CALLBACK_URL: asText(redirectUrl),
        orderId,
        postAddMoneyWallet: () => end('ended'),
        backNavigationForWallet: () => end('left'),
      }),
    );
  }

  /** Each payment uses the token up. */
  private async createNewToken(token: string, phone: string, hasLoginEnded: () => boolean): Promise<void> {
    const newToken = asText(readWalletReply(await tokenRegenerateForMobikwik({ token, phone })).token);
    // With it the next shopper would pay from this wallet.
    if (newToken && !hasLoginEnded()) await Preferences.setItem(MOBIK_ACCESS_TOKEN, newToken);
  }
}
