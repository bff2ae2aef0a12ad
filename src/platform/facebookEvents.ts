import { journal } from './journal';

/** What Facebook is told of the steps that its campaigns lead to. */
export const facebookEvents = {
  logEvent: (name: string, ...parameters: Record<string, unknown>[]): void =>
    journal.write('facebook', 'logEvent', name, ...parameters),
  logPurchase: (amount: number, currency: string, parameters: Record<string, unknown>): void =>
    journal.write('facebook', 'logPurchase', amount, currency, parameters),
  /** Under the service's own names: "fn", "em" and "ph" for first name, e-mail and telephone. */
  setUserData: (user: Record<string, unknown>): void => journal.write('facebook', 'setUserData', user),
};
