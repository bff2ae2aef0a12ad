import type { PersonalizedOption } from '@/base/product';
import { asList, asRecord, asRecords, asText } from '@/base/records';

/** What the order itself knows of a tracked sub-order. */
export interface OrderedPart {
  recipientName: string;
  recipientNumber: string;
  /** Of the recipient's number, without "+". */
  countryCode: string;
  /** The gift in its order. */
  orderItemSeqId: string;
  /** What makes the gift personal; missing when nothing can. */
  personalizedOptions?: PersonalizedOption[];
}

/** As long as the order has not arrived, and when it does not. */
export const UNKNOWN_PART: OrderedPart = {
  recipientName: '',
  recipientNumber: '',
  countryCode: '',
  orderItemSeqId: '',
  personalizedOptions: [],
};

/** The sub-order in the `data` of the reply with its order. */
export const findOrderedPart = (order: unknown, subOrderId: string): OrderedPart => {
  const part = asRecords(asRecord(order).allSubOrders).find((entry) => entry.subOrderId === subOrderId);
  if (!part) return UNKNOWN_PART;
  const recipient = asRecord(part.recipientInfo);
  const [item] = asRecords(part.allOrderItems);
  const [options] = asList(item?.personalizedOptions);
  return {
    recipientName: asText(recipient.recipientName),
    recipientNumber: asText(recipient.recipientNumber),
    countryCode: asText(recipient.countryCode).replace('+', ''),
    orderItemSeqId: asText(item?.orderItemSeqId),
    personalizedOptions: options ? (asRecords(options) as PersonalizedOption[]) : undefined,
  };
};

/** What is written on the gift. */
export const textsAmong = (options: PersonalizedOption[] = []): PersonalizedOption[] =>
  options.filter(({ contentType }) => contentType === 'TEXT');

export const textOf = ({ value }: PersonalizedOption): string => asText(asList(value)[0]);
