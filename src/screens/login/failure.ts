import { asText } from '@/base/records';
import type { ServerResponse } from '@/base/serverResponse';
import { showToast } from '@/components/toasts/toasts';
import { String } from '@/config/texts';

/** Tells why the server has not done what it was asked: in its own words, or that it could not be reached. */
export const tellFailure = ({ errorMessage, status }: ServerResponse): void => {
  const text = status ? String.some_thing_went_wrong : String.Please_check_your_network;
  showToast({
    type: 'errorToast',
    text1: asText(errorMessage) || text,
  });
};
