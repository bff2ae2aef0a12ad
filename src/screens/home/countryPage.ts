import { resetToHome } from '@/base/navigation';
import { asText } from '@/base/records';
import type { HomeTabParams } from '@/base/routes/loginAndPlace';
import { waitAtMost } from '@/base/waitAtMost';
import { type GiftListQuery, getR2GiftList } from '@/network/forms/listing';
import { fetchProductList } from '@/network/operations/catalogue';

/** Milliseconds for which a way to a country waits for its page. */
const LONGEST_WAIT = 4000;

type Country = Pick<GiftListQuery, 'catalogId' | 'categoryId'>;

/** The page that a country abroad has of its own; "" when it has none. */
export const fetchCountryPage = async (country: Country): Promise<string> => {
  const { htmlDOM } = await fetchProductList(getR2GiftList({ viewIndex: 0, viewSize: 20, ...country }));
  return asText(htmlDOM);
};

/** For whoever can open a list instead: that finds the page as well, should it come later. */
export const fetchCountryPageSoon = async (country: Country): Promise<string> =>
  (await waitAtMost('country page', fetchCountryPage(country), LONGEST_WAIT)) ?? '';

let found = '';

/** Shows the page that a country abroad has of its own, in the place of the home page. Whoever leads there has it. */
export const openCountryPage = (html: string, page: HomeTabParams): void => {
  found = html;
  resetToHome({ ...page, fetchInternationalMicrosite: true });
};

/** The page that was found on the way; it serves once. */
export const takeCountryPage = (): string => {
  const html = found;
  found = '';
  return html;
};
