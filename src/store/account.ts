/*
 * Asks the server about the shopper's profile and reminders, and keeps the latest outcomes in one
 * slice. Each request is a thunk: it awaits the answer, dispatches one of two actions depending on
 * success, and returns the answer to its caller. The reducer treats both actions of a pair alike,
 * so whoever reads the slice must look into the outcome it holds to tell them apart.
 */
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { customer, customerAccount, deleteReminders, saveReminder } from '@/network/operations/account';
import { MyAccountConstants } from './actionTypes';
import { type ActionsOf, createReducer } from './createReducer';
import { noteShopper } from './shopper';
import type { AppThunk } from './store';

interface ReminderOutcome {
  renderUpcomingOccasion: boolean;
}

export interface AccountState {
  /** The last answer to loading or saving the profile; its `data` holds the fields. */
  customerAccountResponse?: ServerResponse;
  saveReminderResponse?: ReminderOutcome;
  /** An answer has come. */
  valid?: boolean;
}

/**
 * The first call fixes the action's type as a literal, which lets the reducer's table match each
 * type to its payload. The answer is optional, as `resetUserData` sends none.
 */
const customerAction =
  <Type extends string>(type: Type) =>
  (customerAccountResponse?: ServerResponse) => ({ type, customerAccountResponse });

const reminderAction =
  <Type extends string>(type: Type) =>
  (saveReminderResponse: ReminderOutcome) => ({ type, saveReminderResponse });

const actions = {
  /** Without an answer it forgets the shopper. */
  customerAccountResponse: customerAction(MyAccountConstants.CUSTOMER_ACCOUNT_EXISTS),
  customerAccountResponseExistsNot: customerAction(MyAccountConstants.CUSTOMER_ACCOUNT_NOT_EXISTS),
  customerResponse: customerAction(MyAccountConstants.CUSTOMER_EXISTS),
  customerResponseExistsNot: customerAction(MyAccountConstants.CUSTOMER_NOT_EXISTS),
  saveReminderResponse: reminderAction(MyAccountConstants.SAVE_REMINDER_RESPONSE),
  saveReminderResponseNot: reminderAction(MyAccountConstants.SAVE_REMINDER_RESPONSE_NOT),
};

/** `valid`: the server did what it was asked. */
type CustomerReply = ServerResponse & { valid: boolean };

const askForCustomer =
  (
    ask: () => Promise<ServerResponse>,
    exists: (reply: ServerResponse) => ActionsOf<typeof actions>,
    existsNot: (reply: ServerResponse) => ActionsOf<typeof actions>,
  ): AppThunk<Promise<CustomerReply>> =>
  async (dispatch) => {
    // Noted before the request goes out, so the shopper who asked can be compared with the one
    // present when the answer comes.
    const isSameShopper = noteShopper();
    const reply = await ask();
    const valid = isSuccess(reply);
    // An answer that comes after the shopper has changed is not stored, so one shopper's profile
    // does not land in another's slice. The caller still gets it.
    if (isSameShopper()) dispatch(valid ? exists(reply) : existsNot(reply));
    // `valid` is added to a copy after the dispatch: for a 404 the slice holds { status: 404 } and
    // the caller gets { status: 404, valid: false }.
    return { ...reply, valid };
  };

/**
 * Saving and deleting end in the same two actions, so the slice tells whether the latest change
 * worked, but not which kind it was. Unlike the profile requests, this does not check that the
 * shopper is still the same.
 */
const changeReminders =
  (ask: () => Promise<ServerResponse>): AppThunk<Promise<ServerResponse>> =>
  async (dispatch) => {
    const reply = await ask();
    dispatch(
      isSuccess(reply)
        ? actions.saveReminderResponse({ renderUpcomingOccasion: true })
        : actions.saveReminderResponseNot({ renderUpcomingOccasion: false }),
    );
    return reply;
  };

/** None of the requests fails: each gives the server's answer, whatever it was. */
export const MyAccountAction = {
  ...actions,

  /** Loads the shopper's profile. */
  customerAccount: () =>
    askForCustomer(
      customerAccount,
      actions.customerAccountResponse,
      actions.customerAccountResponseExistsNot,
    ),

  /** Saves the profile. The slice then holds the answer to that: load the profile again. */
  customerSaveDetails: (profile: Parameters<typeof customer>[0]) =>
    askForCustomer(() => customer(profile), actions.customerResponse, actions.customerResponseExistsNot),

  // The same action as for a loaded profile, but without an answer, so the reducer writes
  // `undefined` over the one held.
  resetUserData: () => actions.customerAccountResponse(),

  saveReminder: (reminder: Parameters<typeof saveReminder>[0]) =>
    changeReminders(() => saveReminder(reminder)),
  deleteReminders: (reminder: Parameters<typeof deleteReminders>[0]) =>
    changeReminders(() => deleteReminders(reminder)),
};

/**
 * Sets `valid` for a refusal too. Whether the request succeeded has to be read from the answer's
 * own status.
 */
const keepCustomer = (
  state: AccountState,
  { customerAccountResponse }: Pick<AccountState, 'customerAccountResponse'>,
): AccountState => ({ ...state, customerAccountResponse, valid: true });

/**
 * Leaves the profile's answer and `valid` as they are, so a change of reminders does not disturb a
 * loaded profile.
 */
const keepReminder = (
  state: AccountState,
  { saveReminderResponse }: Pick<AccountState, 'saveReminderResponse'>,
): AccountState => ({ ...state, saveReminderResponse });

/**
 * Starts empty, so each field is undefined until an action sets it. Loading and saving share
 * `keepCustomer`, which is why the answer to a save takes the place of the loaded profile.
 */
export const MyAccountReducer = createReducer<AccountState, ActionsOf<typeof actions>>(
  {},
  {
    [MyAccountConstants.CUSTOMER_ACCOUNT_EXISTS]: keepCustomer,
    [MyAccountConstants.CUSTOMER_ACCOUNT_NOT_EXISTS]: keepCustomer,
    [MyAccountConstants.CUSTOMER_EXISTS]: keepCustomer,
    [MyAccountConstants.CUSTOMER_NOT_EXISTS]: keepCustomer,
    [MyAccountConstants.SAVE_REMINDER_RESPONSE]: keepReminder,
    [MyAccountConstants.SAVE_REMINDER_RESPONSE_NOT]: keepReminder,
  },
);
