import { inRupees } from '../money';
import { type ClassicOperations, failure } from '../operation';

const logInFirst = () => failure(401, 'Please log in again');

export const profileOperations: ClassicOperations = {
  customerAccount: ({ visitor: { person } }) => {
    if (!person) return logInFirst();
    const { partyId, email, firstName, lastName, phone, countryCode } = person;
    return {
      data: {
        customerId: partyId,
        customerName: `${firstName} ${lastName}`.trim(),
        firstName,
        lastName,
        emailAddress: email,
        phoneNum: phone,
        countryCode: countryCode.replace('+', ''),
      },
    };
  },

  /** Store credit: any order may use all of it. */
  gwb: ({ visitor: { person } }) => {
    if (!person) return logInFirst();
    const balance = inRupees(person.credit);
    return { data: { balance, usableBalance: balance } };
  },
};
