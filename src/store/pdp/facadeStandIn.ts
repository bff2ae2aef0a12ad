/**
 * Gives the tracker's three methods as calls that do nothing.
 */
const silent = (..._given: unknown[]): void => undefined;
export const AnalyticsTracker = { pdpPage: silent, onLocationSelection: silent, deliveryDate: silent };
