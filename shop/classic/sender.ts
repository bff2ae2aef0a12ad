import type { ClassicOperations } from '../operation';
import { LOGIN_FIRST } from './cart';

export const senderOperations: ClassicOperations = {
  /** Whoever is logged in sends the gifts, from the city of their first address. */
  getCurrentSenderInfo: ({ visitor: { person } }) => {
    if (!person) return LOGIN_FIRST;
    const { firstName, lastName, phone, countryCode, email, addresses, details, sender } = person;
    return {
      data: {
        senderName: `${firstName} ${lastName}`.trim(),
        primaryContactNumber: phone,
        primaryCountryCode: countryCode,
        emailAddress: email,
        senderCity: addresses[0]?.city ?? '',
        // "Ms." is "MS" here.
        salutationId: details.salutation?.replace('.', '').toUpperCase() ?? '',
        ...sender,
      },
    };
  },
};
