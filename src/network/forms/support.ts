/*
 * Builds the request fields for support queries: opening one, adding to one, listing them and
 * looking up an order. The two kinds of new query share their four basic fields, and one flag
 * decides which others join them.
 */
import { getString } from '@/base/getString';
import type { RequestParams } from '../urls';
import { filled } from './fields';

interface Query {
  /** Code of the chosen kind of query; the other two are its name. */
  incidenceType: string;
  commType: unknown;
  subject: unknown;
  commMsg: string;
}

interface ContactQuery extends Query {
  isFromContactUs: true;
  phone: string;
  name: string;
  email: string;
}

interface OrderQuery extends Query {
  /**
   * May be left out: a query without the flag counts as one about an order.
   */
  isFromContactUs?: false;
  orderId: string;
  subOrderId: string;
  attachments: unknown[];
}

/** A new ticket: from the contact page, or about an order. */
export const submitRaiseQueryParams = (query: ContactQuery | OrderQuery): RequestParams => {
  const { incidenceType, commMsg, commType, subject } = query;
  const asked = { incidenceType, commMsg, commType, subject };
  // Returning here narrows the type, so the order fields can be read below.
  if (query.isFromContactUs) return { phone: query.phone, name: query.name, email: query.email, ...asked };
  const { orderId, subOrderId, attachments } = query;
  // Attachments travel as text; if there is none, filled sends an empty string.
  return filled({ orderId, subOrderId, attachments: getString(attachments), ...asked });
};

export const raiseQueryUpdateParams = (ticket: {
  ticketId: string;
  attachments: unknown[];
  commMsg: string;
}) => ({ ticketId: ticket.ticketId, attachments: getString(ticket.attachments), commMsg: ticket.commMsg });

export const getParamForRaisedQueryList = (pageno: number) => ({ pageno, size: 10, isVendor: 'false' });

export const trackOrderParam = (emailAddress: string, orderId: string) => ({ emailAddress, orderId });
