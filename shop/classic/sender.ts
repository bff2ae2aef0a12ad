import type { ClassicOperations, ShopRequest } from '../operation';
import type { Person, Sender } from '../people';
import { LOGIN_FIRST } from './cart';

/**
 * Who sends gifts as long as nothing else is typed: whoever is logged in. A profile has no city, and may lack a number: the
 * last order tells them, or else the first address.
 */
const usualSender = ({ lastSender = {}, ...person }: Person): Sender => ({
  senderName: `${person.firstName} ${person.lastName}`.trim(),
  primaryContactNumber: person.phone || (lastSender.primaryContactNumber ?? ''),
  primaryCountryCode: (!person.phone && lastSender.primaryCountryCode) || person.countryCode,
  senderCity: lastSender.senderCity || (person.addresses[0]?.city ?? ''),
  // "Ms." is "MS" here.
  salutationId: person.details.salutation?.replace('.', '').toUpperCase() ?? '',
});

/** What the shopper has typed for one order; all else follows the profile. */
export const typedSender = (fields: ShopRequest['fields'], person: Person): Partial<Sender> => {
  const { sname, sTel, sCountryCode, sCity, salutation, makeProfileCity } = fields;
  const usual = usualSender(person);
  const isOwnNumber = sTel === usual.primaryContactNumber && sCountryCode === usual.primaryCountryCode;
  return {
    ...(sname !== usual.senderName && { senderName: sname }),
    ...(!isOwnNumber && { primaryContactNumber: sTel, primaryCountryCode: sCountryCode }),
    ...(makeProfileCity === 'Y' && sCity !== usual.senderCity && { senderCity: sCity }),
    ...(salutation !== usual.salutationId && { salutationId: salutation }),
  };
};

export const senderOperations: ClassicOperations = {
  getCurrentSenderInfo: ({ visitor: { person } }) =>
    person ? { data: { emailAddress: person.email, ...usualSender(person), ...person.sender } } : LOGIN_FIRST,
};
