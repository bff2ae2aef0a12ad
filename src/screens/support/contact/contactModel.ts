/*
 * Holds the state and the actions of the contact page: two forms, the sheets, the types of
 * questions and the care details. A press on a submit button passes through `submitWhole`, which
 * lets the handler send only when no field is wrong; the handler then reads the reply and either
 * tells of a failure or resets the form and goes on. Opening starts the loads, and each focus
 * fills in what the login knows. Whatever outlives a single call is handed to `untilClosed`, so
 * that it ends with the page.
 */
import { Keyboard, LayoutAnimation } from 'react-native';
import { CleverTapTracker } from '@/analytics/engagement/tracker';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { asRecord, asText } from '@/base/records';
import { runValues } from '@/base/runValues';
import { isSuccess } from '@/base/serverResponse';
import { waitAtMost } from '@/base/waitAtMost';
import { Form } from '@/components/form/form';
import { PageSheets } from '@/components/sheets/pageSheets';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { submitRaiseQueryParams, trackOrderParam } from '@/network/forms/support';
import { submitUsersRaisedQuery, trackOrderWith } from '@/network/operations/support';
import { showAlert } from '@/platform/alert';
import { openOutside } from '@/platform/links';
import { system } from '@/platform/system';
import { noteShopper, shopperChanges } from '@/store/shopper';
import { isLoggedIn } from '@/store/user';
import { CustomerCare } from '../../account/customerCare';
import { InfoPages, tellMissing } from '../../account/infoPages';
import { openLogin } from '../../login/openLogin';
import { readStoredLogin } from '../../login/storedLogin';
import { ScreenModel } from '../../screenModel';
import { QueryTypes, type TicketType } from './queryTypes';
import { required, submitWhole } from './submitWhole';

const { MyOrderPage, CONTACTUS, Raise_Query_From_ContactUs_Pressed } = AppConstant;

const ORDER_NUMBER_LENGTH = 8;

/** Milliseconds from the emptied form to the thanks. */
const THANKS_AFTER = 400;

interface ContactState {
  isGeneralQuriesClicked: boolean;
  isTrackOrderClicked: boolean;
  /** The shopper as the login knows them; "" for what it does not know, and for a guest. */
  known: { name: string; email: string; phone: string };
}

/**
 * Stands for a guest and for a login not read yet; with three empty texts no field is locked.
 */
const NOBODY = { name: '', email: '', phone: '' };

/** The ways to customer care: a question, an order looked up by its number, and how to call, write or visit. */
export class ContactModel extends ScreenModel<ContactState> {
  readonly care = new CustomerCare();
  readonly types = new QueryTypes();
  readonly sheets = new PageSheets<{ types: undefined; raised: { seqId: string } }>();
  /**
   * Field initialisers run in the order written, after `super`, so `sheets` has to stay above this
   * line and `navigation` is already set.
   */
  readonly info = new InfoPages(this.navigation, this.sheets);

  /**
   * `type` starts as undefined and needs its own check, since `required` trims a text. The keys
   * here are also the names by which the fields on screen find their values.
   */
  readonly question = new Form(
    { name: '', email: '', phone: '', type: undefined as TicketType | undefined, comment: '' },
    {
      name: { kind: 'name', check: required('Name is required') },
      email: { kind: 'email', check: required('Email is required') },
      phone: { kind: 'phone', check: required('Phone is required') },
      type: { check: (type) => (type ? '' : 'Please select query type') },
      comment: { kind: 'message', check: required('Message is required') },
    },
  );

  readonly lookUp = new Form(
    { orderNo: '', email: '' },
    {
      orderNo: { kind: 'number', tidy: (text) => text.trim(), check: required('OrderNo is required') },
      email: { kind: 'email', check: required('Email is required') },
    },
  );

  constructor(navigation: ScreenNavigation) {
    super({ isGeneralQuriesClicked: false, isTrackOrderClicked: false, known: NOBODY }, navigation);
  }

  protected override get analyticsScreen(): string {
    return `${FirebaseConstant.Screen_Raise_Query}Without Login`;
  }

  protected override markLeft(): void {
    runValues.fromBack = CONTACTUS;
  }

  protected override onOpen(): void {
    this.untilClosed(this.question.keepDraft('question'));
    // A change of shopper unlocks the fields at once, so that nobody is held to the name or
    // address of the login before.
    this.untilClosed(shopperChanges.add(() => this.set({ known: NOBODY })));
    this.care.load();
    this.types.load();
  }

  /** The shopper may have logged in on another page meanwhile. */
  protected override onFocus(): void {
    this.setInputFields();
  }

  /** What was being written is there again after a login. Everything else here is for guests, too. */
  protected override onLoginEnded(): void {
    if (this.state.isGeneralQuriesClicked) openLogin();
  }

  /**
   * Does nothing for a guest. Only texts that are there are written to the form: with a stored
   * name and phone but an e-mail of "", the first two are filled in and an address already typed
   * is kept. `known` takes all three, because its empty ones keep their fields editable.
   */
  private async setInputFields(): Promise<void> {
    if (!isLoggedIn()) return;
    const { name, email, phoneNum: phone } = await readStoredLogin();
    const known = { name, email, phone };
    this.set({ known });
    this.question.set(Object.fromEntries(Object.entries(known).filter(([, text]) => text)));
  }

  private show(open: Partial<Pick<ContactState, 'isGeneralQuriesClicked' | 'isTrackOrderClicked'>>): void {
    // Applies to the next layout change only, so it has to come before the state is set.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    this.set(open);
  }

  // A question

  readonly onClickGeneralQuries = (): void => {
    Keyboard.dismiss();
    this.question.forgive();
    this.show({ isGeneralQuriesClicked: !this.state.isGeneralQuriesClicked });
  };

  readonly handleSelectedText = (type: TicketType): void => {
    // True means that the type has types of its own: the sheet stays open for the next level and
    // the form is not touched. Only a type without any is set and closes the sheet.
    if (this.types.enter(type)) return;
    this.sheets.close('types');
    this.question.set({ type });
  };

  readonly raiseQueryFromContactUsPressed = (): Promise<void> =>
    submitWhole(this.question, async ({ name, email, phone, type, comment }) => {
      // The form has checked `type` by now, so the fallback to {} is there for the compiler. The
      // chosen `value` is sent twice, as `commType` and as `subject`, and its `key` as
      // `incidenceType`.
      const { key: incidenceType = '', value: subject } = type ?? {};
      // Taken before the request, so that the answer can be matched with whoever pressed the
      // button.
      const isSameShopper = noteShopper();
      const reply = await submitUsersRaisedQuery(
        true,
        submitRaiseQueryParams({
          isFromContactUs: true,
          phone,
          name,
          email,
          incidenceType,
          commMsg: comment,
          commType: subject,
          subject,
        }),
      );
      if (isSuccess(reply)) {
        this.thank(asText(asRecord(reply.data).seqId));
        return;
      }
      // After a change of shopper, a refusal is neither tracked nor shown to the one who is there
      // now. The form is not reset on this path, so the text can be sent again.
      if (!isSameShopper()) return;
      CleverTapTracker.cleverTapValidationCallForErrrMsg({
        page_name: MyOrderPage,
        page_type: MyOrderPage,
        validation_for: Raise_Query_From_ContactUs_Pressed,
      });
      showAlert('Message', String.Something_Went_Wrong_Please_try_Again);
    });

  private thank(seqId: string): void {
    // Read before the reset, which would empty them. A logged-in shopper keeps name, e-mail and
    // phone for a next question; a guest starts from blank fields.
    const { name, email, phone } = this.question.values;
    this.question.reset(isLoggedIn() ? { name, email, phone } : {});
    this.types.showGeneral();
    const timer = setTimeout(() => {
      this.show({ isGeneralQuriesClicked: false });
      this.sheets.open('raised', { seqId });
    }, THANKS_AFTER);
    // Without this, a page closed within the 400 milliseconds would still have its state changed
    // and a sheet opened.
    this.untilClosed(() => clearTimeout(timer));
  }

  /** A question about an order begins at the order. */
  readonly checkLogin = (): void => {
    // Both parts are closed before leaving, so they are not open when the shopper comes back.
    this.show({ isGeneralQuriesClicked: false, isTrackOrderClicked: false });
    if (isLoggedIn()) {
      this.navigation.navigate('MyOrderPage');
      return;
    }
    openLogin(MyOrderPage);
  };

  // An order by its number

  readonly onClickTrackOrder = (): void => {
    Keyboard.dismiss();
    this.lookUp.forgive();
    this.show({ isTrackOrderClicked: !this.state.isTrackOrderClicked });
  };

  readonly onTrackOrderPressed = (): Promise<void> =>
    submitWhole(this.lookUp, async ({ orderNo, email }) => {
      // The form has only made sure that there is some number. One of seven characters, such as
      // '1234000', ends here without a request.
      if (orderNo.length !== ORDER_NUMBER_LENGTH) {
        showAlert('Message', 'Please enter valid order no.');
        return;
      }
      const response = await trackOrderWith(trackOrderParam(email, orderNo));
      // The shopper may have left while the request ran; then neither a message nor a new screen
      // may interrupt the page they are on now.
      if (!this.navigation.isFocused()) return;
      if (!response.data) {
        await tellMissing();
        return;
      }
      // The reply carries this as text: only 'true' passes, and a missing value or a boolean true
      // counts as not valid.
      if (asRecord(response.data).valid !== 'true') {
        showAlert('Message', 'Order id/ email is not valid.');
        return;
      }
      this.show({ isTrackOrderClicked: false });
      this.lookUp.reset();
      // The reply goes along as a parameter. Closing and emptying come first, so the look-up is
      // blank on return.
      this.navigation.navigate('TrackOrder', { response, fromRaiseQueryTrackOrder: true });
    });

  // Care and offices

  readonly callNumber = (number: string): void => {
    // On iOS `telprompt:` asks before it dials; elsewhere the plain `tel:` is used.
    waitAtMost('callNumber', openOutside(`${system === 'ios' ? 'telprompt:' : 'tel:'}${number}`));
  };

  readonly composeMail = (address: string): void => {
    waitAtMost('composeMail', openOutside(`mailto:${address}`));
  };

  readonly openMap = (address: string): void => {
    // Opened as it stands, with no scheme put before it, so `address` has to be a complete link.
    waitAtMost('openMap', openOutside(address));
  };
}
