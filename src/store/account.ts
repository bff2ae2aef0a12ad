import type { ServerResponse } from '@/base/serverResponse';
import { MyAccountConstants } from './actionTypes';
import { type ActionsOf, createReducer } from './createReducer';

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

const customerAction =
  <Type extends string>(type: Type) =>
  (customerAccountResponse?: ServerResponse) => ({ type, customerAccountResponse });

const reminderAction =
  <Type extends string>(type: Type) =>
  (saveReminderResponse: ReminderOutcome) => ({ type, saveReminderResponse });

export const MyAccountAction = {
  /** Without an answer it forgets the shopper. */
  customerAccountResponse: customerAction(MyAccountConstants.CUSTOMER_ACCOUNT_EXISTS),
  customerAccountResponseExistsNot: customerAction(MyAccountConstants.CUSTOMER_ACCOUNT_NOT_EXISTS),
  customerResponse: customerAction(MyAccountConstants.CUSTOMER_EXISTS),
  customerResponseExistsNot: customerAction(MyAccountConstants.CUSTOMER_NOT_EXISTS),
  saveReminderResponse: reminderAction(MyAccountConstants.SAVE_REMINDER_RESPONSE),
  saveReminderResponseNot: reminderAction(MyAccountConstants.SAVE_REMINDER_RESPONSE_NOT),
};

const keepCustomer = (
  state: AccountState,
  { customerAccountResponse }: Pick<AccountState, 'customerAccountResponse'>,
): AccountState => ({ ...state, customerAccountResponse, valid: true });

const keepReminder = (
  state: AccountState,
  { saveReminderResponse }: Pick<AccountState, 'saveReminderResponse'>,
): AccountState => ({ ...state, saveReminderResponse });

export const MyAccountReducer = createReducer<AccountState, ActionsOf<typeof MyAccountAction>>(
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
