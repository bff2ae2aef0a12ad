/*
 * Binds the ticket, order tracking and feedback calls to their operations on the classic back end:
 * lookups send their fields in a query, changes post them as a form. Where field names are listed
 * they are the names on the wire; each is optional, so the compiler catches a misspelt field but
 * not a forgotten one.
 */
import type { ServerResponse } from '@/base/serverResponse';
import { ServiceApi } from '../serviceApi';
import type { RequestParams } from '../urls';
import { form, query } from './sending';

export const fetchTicketTypes = query(ServiceApi.raise_Query_Ticket_Types);
export const fetchRaisedQueryList = query<'pageno' | 'size' | 'isVendor'>(ServiceApi.raise_Query_MyTickets);
/** A question from the contact page, or one about an order. */
export const submitUsersRaisedQuery = (
  fromContactUs: boolean,
  ticket: RequestParams,
): Promise<ServerResponse> =>
  form<string>(
    fromContactUs ? ServiceApi.raiseQueryCreateTicketFromContactUs : ServiceApi.raiseQueryCreateTicket,
  )(ticket);
export const submitUpdatedQuery = form<'ticketId' | 'attachments' | 'commMsg'>(
  ServiceApi.RaiseQueryUpdateTickets,
);
export const trackOrderWith = query<'emailAddress' | 'orderId'>(ServiceApi.raiseQueryTrackOrder);

export const submitFeedBackDetails = form<string>(ServiceApi.appFeedbackSubmit);
