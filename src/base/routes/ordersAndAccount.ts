import type { ServerResponse } from '../serverResponse';

export interface MyOrderPageParams {
  /** Back leads to the first screen of the stack. */
  from?: 'payment';
  /** Back leads to the home tabs. */
  isFromDeepLink?: boolean;
  /** Calling code without "+"; handed on to "TrackOrder". */
  countryCode?: string;
}

/** What order tracking needs of a sub-order; openers pass theirs whole. */
export interface SubOrderReference {
  orderId: string;
  subOrderId: string;
  /** There is an invoice. */
  isGSTGeneratedForSubOrder?: boolean;
}

export interface TrackedSubOrder {
  subOrderId: string;
  /** Without it there are neither order details nor an invoice. */
  subOrderDetailData?: SubOrderReference;
  /** The recipient's calling code without "+", such as "91"; chooses the number that "Call Us" dials. */
  countryCode?: string;
  fromRaiseQueryTrackOrder?: false;
}

/** Only lists the gifts that the reply of `trackOrderWith` names. */
export interface TrackedReply {
  fromRaiseQueryTrackOrder: true;
  /** The whole reply; `data.orderDetails` holds the gifts. */
  response: ServerResponse;
}

export type TrackOrderParams = TrackedSubOrder | TrackedReply;

export interface MyAccountPageParams {
  /** Opens the chat at once, as the tile "Chat With Us" does. */
  openChatbot?: boolean;
}

export interface ChangePasswordParams {
  /** The whole reply of "validateCustomerOTP"; `data` is the shopper, who is logged in with the new password. */
  response: ServerResponse;
}

export interface DeleteVlrAccountParams {
  /** Called once, when the account is deleted; logs the shopper out and leads home. */
  handlePress: (label: 'Logout On Delete') => void;
}

export interface RaiseQueryListScreenParams {
  /** Back closes the screen beneath as well. */
  isFromRaiseQuery?: boolean;
}

/** One message of a ticket. */
export interface TicketMessage {
  from_type: string;
  commSourceValue: string;
  /** UTC */
  createdAt: string;
  comMsg: string;
  attachments?: { path: string }[];
}

/** A question to customer care, as the server sends it. */
export interface SupportTicket {
  seqId: string;
  subject: string;
  /** "open" or another. */
  status: string;
  customerEmailId: string;
  /** "" for none. */
  order_no: string;
  sub_order_no: string;
  /** UTC */
  created_at: string;
  last_modified_date: string;
  communications: TicketMessage[];
}

export interface RaiseQueryListDetailParams {
  item: SupportTicket;
  /** Called once, when the shopper has answered and the detail has closed itself. */
  listUpdate?: () => void;
}

export interface OrdersAndAccountRoutes {
  MyOrderPage: MyOrderPageParams | undefined;
  TrackOrder: TrackOrderParams;
  MyAccountPage: MyAccountPageParams | undefined;
  EditProfile: undefined;
  ChangePassword: ChangePasswordParams;
  DeleteVlrAccount: DeleteVlrAccountParams;
  WalletStatementScreen: undefined;
  RaiseQueryScreen: undefined;
  RaiseQueryListScreen: RaiseQueryListScreenParams | undefined;
  RaiseQueryListDetail: RaiseQueryListDetailParams;
}
