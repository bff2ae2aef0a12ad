import { journal } from './journal';

/** Android's store asks for a rating within the app; it alone decides whether it does, and tells nothing. */
export const InAppReview = {
  show: (): void => journal.write('inAppReview', 'show'),
};
