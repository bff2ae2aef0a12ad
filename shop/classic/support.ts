/*
 * Answers what shoppers send to customer care: feedback on the app, tickets with their messages,
 * and the tracking of an order without a login. Feedback and the count of tickets are shared by
 * all visitors, while tickets hang on a person and are reached through ticketsOf. A ticket starts
 * with one message in createTicketFromContactUs, and updateticket adds further ones. Several
 * answers carry their data as JSON text inside the JSON reply, so a reader has to parse twice.
 */
import { type ClassicOperations, failure } from '../operation';
import { type Ticket, ticketRecord, ticketsOf, ticketTypes } from '../tickets';
import { Visitor } from '../visitors';
import { trackingRecord } from './orderRecords';
import { ordersOf } from './orders';

const FIRST_FEEDBACK = 100_234;
const FIRST_TICKET = 500_100;
const PAGE_SIZE = 10;

const LOGIN_FIRST = failure(401, 'Please log in to see your questions.');

/**
 * A missing field counts as an empty list; otherwise the text must be a JSON array of objects with
 * a path.
 */
const picturesIn = (attachments = '[]'): string[] =>
  (JSON.parse(attachments) as { path: string }[]).map(({ path }) => path);

export const supportOperations: ClassicOperations = {
  /** A comment "fail" shows what the app does when its feedback is not taken. */
  appFeedbackSubmit: ({ fields: { comment = '' }, visitors }) => {
    if (!comment.trim()) return failure(400, 'comment is missing');
    if (comment.trim().toLowerCase() === 'fail') return failure(500);
    visitors.feedback.push(comment);
    // The comment is already in the list here, hence the minus 1: the first one gets 100234.
    return { seqId: `${FIRST_FEEDBACK + visitors.feedback.length - 1}` };
  },

  tickettypes: () => ({ data: JSON.stringify(ticketTypes) }),

  /** A guest finds the ticket in the account that has the same e-mail address. */
  createTicketFromContactUs: ({ fields, visitor, visitors, clock }) => {
    const { name, phone, email = '', subject = '', commMsg: text = '' } = fields;
    const isKnown = ticketTypes.some(({ key }) => key === fields.incidenceType);
    if (!name || !phone || !email || !text || !isKnown) return failure(400, 'Something is missing');
    // The number is taken before the count goes up, so the first ticket is 500100 and the next
    // 500101. The count also rises when no account is found for the ticket.
    const id = `${FIRST_TICKET + visitors.ticketCount}`;
    visitors.ticketCount += 1;
    const messages = [{ at: clock.now(), text, pictures: [] }];
    const ticket: Ticket = { id, subject, email, orderId: '', subOrderId: '', messages };
    // Whoever is logged in owns the ticket, even if another e-mail address was typed; the address
    // decides for guests only.
    const owner = visitor.person ?? visitors.people.find(email);
    // New tickets go to the front, so the first page of mytickets starts with the latest. This
    // relies on ticketsOf handing out the stored list itself.
    if (owner) ticketsOf(owner, clock).unshift(ticket);
    return { data: { seqId: id } };
  },

  mytickets: ({ fields: { pageno = '0' }, visitor: { person }, clock }) => {
    if (!person) return LOGIN_FIRST;
    const tickets = ticketsOf(person, clock);
    const start = Number(pageno) * PAGE_SIZE;
    const page = tickets.slice(start, start + PAGE_SIZE);
    return {
      data: JSON.stringify({
        data: page.map((ticket) => ticketRecord(ticket, clock.now())),
        pages: Math.ceil(tickets.length / PAGE_SIZE),
        totalTickets: tickets.length,
      }),
    };
  },

  updateticket: ({ fields: { ticketId, attachments, commMsg: text = '' }, visitor: { person }, clock }) => {
    if (!person) return LOGIN_FIRST;
    const ticket = ticketsOf(person, clock).find(({ id }) => id === ticketId);
    if (!ticket || !text) return failure(400);
    // Messages are added at the end and so stay in the order of time, unlike the tickets.
    ticket.messages.push({ at: clock.now(), text, pictures: picturesIn(attachments) });
    return {};
  },

  /** Whoever knows the number of an order and its e-mail address may see how far it is. */
  trackOrder: (request) => {
    const { emailAddress = '', orderId } = request.fields;
    const buyer = request.visitors.people.find(emailAddress);
    // ordersOf works for the visitor in the request, so the buyer is put in that place; the
    // caller's own login plays no part.
    const orders = buyer ? ordersOf({ ...request, visitor: new Visitor(buyer) }) : [];
    const order = orders.find((each) => each.orderId === orderId);
    if (!order) return { data: { valid: 'false' } };
    // A suborder may hold several products; each becomes an entry of its own with the status of
    // the whole suborder.
    const orderDetails = order.subOrders.flatMap((subOrder) => {
      const record = trackingRecord(order, subOrder, request.clock.now(), request.origin);
      return record.productDetails.map(({ productImageURL, productName, quantity }) => ({
        absoluteImageUrl: productImageURL,
        productName,
        productStatus: record.subOrderStatus,
        quantity,
      }));
    });
    return { data: { valid: 'true', orderDetails } };
  },
};
