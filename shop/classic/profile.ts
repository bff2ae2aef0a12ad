/*
 * Shows and changes the account of the shopper who is logged in, and reports the store credit.
 * Each operation stops with LOGIN_FIRST when nobody is, and changes are written straight into the
 * person object that the visitor holds. Sums are kept as numbers and pass through inRupees on
 * their way out.
 */
import { inRupees } from '../money';
import { type ClassicOperations, failure } from '../operation';
import { freeCredit } from '../orders';
import type { Person } from '../people';
import { statementOf } from '../statement';
import { writtenDay } from '../writtenDay';

export const LOGIN_FIRST = failure(401, 'Please log in again');

/** A form filled in for one shopper, and sent when another had logged in beside it. */
export const isForSomebodyElse = (person: Person, partyId?: string): boolean =>
  Boolean(partyId) && partyId !== person.partyId;
/**
 * Kept apart from LOGIN_FIRST because a login exists here, only not the one the form was filled in
 * for.
 */
export const SOMEBODY_ELSE = failure(409, 'Somebody else has logged in. Please open this page again');

export const profileOperations: ClassicOperations = {
  customerAccount: ({ visitor: { person } }) => {
    if (!person) return LOGIN_FIRST;
    // The details are spread in last, so one of them with the name of a field above it would
    // replace that field.
    const { partyId, email, firstName, lastName, phone, countryCode, details } = person;
    return {
      data: {
        customerId: partyId,
        customerName: `${firstName} ${lastName}`.trim(),
        firstName,
        lastName,
        emailAddress: email,
        phoneNum: phone,
        countryCode: countryCode.replace('+', ''),
        ...details,
      },
    };
  },

  // All checks come before the first change, so a refused form leaves the person as it was. A form
  // without a customerId passes as the shopper's own.
  customer: ({ visitor: { person }, fields }) => {
    if (!person) return LOGIN_FIRST;
    if (isForSomebodyElse(person, fields.customerId)) return SOMEBODY_ELSE;
    const { customerName = '', phone = '', countryCode = '91', salutation, gender } = fields;
    // The first word is the first name and the rest is the last name: "Asha Devi Rao" gives "Asha"
    // and "Devi Rao". A blank name gives an empty first word, which the next line refuses.
    const [firstName = '', ...lastNames] = customerName.trim().split(/\s+/);
    if (!firstName || !phone) return failure(400, 'Please tell us your name and number');
    const { anniversaryDay, anniversaryMonth, anniversaryYear } = fields;
    // The details are replaced as a whole, so a salutation or gender that the form leaves out is
    // lost. The plus is put before the country code here and taken away again in customerAccount.
    Object.assign(person, {
      firstName,
      lastName: lastNames.join(' '),
      phone,
      countryCode: `+${countryCode}`,
      details: {
        salutation,
        gender,
        dateOfBirth: writtenDay(fields),
        anniversaryDate: writtenDay({ day: anniversaryDay, month: anniversaryMonth, year: anniversaryYear }),
      },
    });
    return {};
  },

  /** The account is closed at once; its bills have to be kept. */
  deleteUserLogin: ({ visitor: { person }, fields: { deletion_reason } }) => {
    if (!person) return LOGIN_FIRST;
    if (!deletion_reason) return failure(400, 'Please tell us why you leave');
    // Only this mark is set; orders and addresses stay with the person.
    person.isDisabled = true;
    return {};
  },

  /** Store credit: any order may use all that is free. */
  gwb: ({ visitor: { person }, visitors }) => {
    if (!person) return LOGIN_FIRST;
    const balance = inRupees(freeCredit(person, visitors.gateways));
    return { data: { balance, usableBalance: balance } };
  },

  /** What has happened to it; pages count from 1. */
  gws: ({ visitor: { person }, visitors, fields: { viewSize = '10', page = '1' }, clock }) => {
    if (!person) return LOGIN_FIRST;
    const movements = statementOf(person, visitors.gateways, clock);
    // Page 2 with 10 rows starts at 10 and ends before 20. A page past the end is empty, though
    // totalCount still tells the full number. Each amount has a sign, which decides whether it
    // shows as credit or as debit, with the other one at zero.
    const start = (Number(page) - 1) * Number(viewSize);
    return {
      data: {
        totalCount: movements.length,
        statements: movements
          .slice(start, start + Number(viewSize))
          .map(({ purpose, amount, subOrderId, at, expiresAt }) => ({
            purpose,
            credit: inRupees(Math.max(0, amount)),
            debit: inRupees(Math.max(0, -amount)),
            orderId: subOrderId,
            createdAt: at,
            expireAt: expiresAt,
          })),
      },
    };
  },
};
