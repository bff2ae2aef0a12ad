import { AppConstant } from '@/config/constants';
import { getCategoryIdForRedirection } from '@/utils/deepLinks';
import { getMobileLink } from '@/utils/queries';
import { inFont } from '@/utils/texts';

export const getHtmlMessageMedium = (text: string): string => inFont('Roboto-Medium', text);

/** Whether one of the keys that "|" joins is the value. */
export const iskeyMatched = (keys: string, value: string): boolean =>
  keys === value || keys.split('|').includes(value);

/** The same, but no keys at all match nothing. */
export const getSecondVariantButton = (keys: string, value: string): boolean =>
  keys !== '' && iskeyMatched(keys, value);

export const getCategoryId = (text: string): string => {
  const link = getMobileLink(text);
  return link.match(AppConstant.DEEPLINK_CATEGORY) ? getCategoryIdForRedirection(link) : text;
};
