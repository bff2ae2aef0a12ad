import type { ShopClock } from './clock';
import type { Person } from './people';

/** A question to customer care, with what its writer has added later. */
export interface Ticket {
  id: string;
  subject: string;
  email: string;
  /** "" for none. */
  orderId: string;
  subOrderId: string;
  messages: { at: number; text: string; pictures: string[] }[];
}

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
/** Customer care answers every message after this time. */
export const ANSWER_TIME = 2 * MINUTE;

const REGULAR_BUYER = 'asha.rao@example.com';

export const ticketTypes = [
  { id: '1', key: 'PAYMENT', value: 'Payments and refunds', parent: '', soMandatory: false },
  { id: '2', key: 'ACCOUNT', value: 'Account and login', parent: '', soMandatory: false },
  { id: '3', key: 'ADVICE', value: 'Help with choosing a gift', parent: '', soMandatory: false },
  { id: '4', key: 'OTHER', value: 'Something else', parent: '', soMandatory: false },
  { id: '5', key: 'DELIVERY', value: 'Delivery of an order', parent: '', soMandatory: true },
  { id: '11', key: 'PAID_TWICE', value: 'I have paid twice', parent: '1', soMandatory: true },
  { id: '12', key: 'REFUND', value: 'My refund has not arrived', parent: '1', soMandatory: true },
  { id: '13', key: 'INVOICE', value: 'I need an invoice', parent: '1', soMandatory: true },
  { id: '21', key: 'LOGIN', value: 'I cannot log in', parent: '2', soMandatory: true },
  { id: '22', key: 'MAILS', value: 'Fewer mails, please', parent: '2', soMandatory: true },
].map((type) => ({ ...type, group: 'customer' }));

const answers = new Map([
  ['I have paid twice', 'You are right, and we are sorry. The second payment is on its way back to you.'],
  ['My refund has not arrived', 'Your bank has our refund. It takes up to five working days to show it.'],
  ['I need an invoice', 'We have sent it to you by e-mail. You also find it on the page of the order.'],
  ['Help with choosing a gift', 'Orchids last for weeks, and a small cake goes well with them.'],
  ['Delivery of an order', 'We have asked the florist. Your gift is on its way and will be there in time.'],
]);

type Row = [subject: string, daysAgo: number, text: string, orderId?: string, subOrderId?: string];

const rows: Row[] = [
  ['Delivery of an order', 2, 'Can the flowers come before noon? She leaves at one.', '12340002', '22340002'],
  ['I need an invoice', 9, 'Please send me the invoice with the name of my company.', '12340001'],
  [
    'Help with choosing a gift',
    21,
    'My mother has everything. What would you send her for her 60th birthday?',
  ],
  ['My refund has not arrived', 48, 'The roses were cancelled a week ago.'],
  ['Fewer mails, please', 90, 'One mail a week is enough for me.'],
  ['I cannot log in', 120, 'The code never arrives on my phone.'],
  ['I have paid twice', 151, 'My bank shows the same amount twice.'],
  ['Help with choosing a gift', 180, 'Which cakes are without eggs?'],
  ['Something else', 212, 'Do you also deliver to Leh in winter?'],
  ['I need an invoice', 260, 'The invoice of the Diwali hampers is missing.'],
  ['Help with choosing a gift', 301, 'What do you send somebody who has just moved?'],
  ['Something else', 340, 'The card was lovely. Thank you!'],
];

const earlierTickets = ({ email }: Person, clock: ShopClock): Ticket[] =>
  rows.map(([subject, daysAgo, text, orderId = '', subOrderId = ''], index) => ({
    id: `${500_099 - index}`,
    subject,
    email,
    orderId,
    subOrderId,
    messages: [{ at: clock.now() - daysAgo * DAY, text, pictures: [] }],
  }));

/** What somebody has asked customer care, the newest first. */
export const ticketsOf = (person: Person, clock: ShopClock): Ticket[] => {
  person.tickets ??= person.loginId === REGULAR_BUYER ? earlierTickets(person, clock) : [];
  return person.tickets;
};

/** A ticket as the app reads it, with the answers that have been written by now. */
export const ticketRecord = (ticket: Ticket, now: number) => {
  const written = ticket.messages.flatMap(({ at, text, pictures }) => [
    {
      at,
      from_type: 'Customer',
      commSourceValue: 'App',
      comMsg: text,
      attachments: pictures.map((path) => ({ path })),
    },
    {
      at: at + ANSWER_TIME,
      from_type: 'Customer Care',
      commSourceValue: 'E-mail',
      comMsg: answers.get(ticket.subject) ?? 'Thank you for writing to us. We have seen to it.',
    },
  ]);
  const communications = written
    .filter(({ at }) => at <= now)
    .toSorted((one, other) => one.at - other.at)
    .map(({ at, ...message }) => ({ ...message, createdAt: new Date(at).toISOString() }));
  return {
    seqId: ticket.id,
    subject: ticket.subject,
    status: communications.length === written.length ? 'answered' : 'open',
    customerEmailId: ticket.email,
    order_no: ticket.orderId,
    sub_order_no: ticket.subOrderId,
    created_at: communications[0]?.createdAt,
    last_modified_date: communications.at(-1)?.createdAt,
    communications,
  };
};
