import { resetToHome } from '@/base/navigation';
import type { HomeTabParams } from '@/base/routes/loginAndPlace';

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
