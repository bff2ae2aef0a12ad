import { openScreen } from '@/base/navigation';
import type { GiftListScreenParams } from '@/base/routes/listsAndDates';
import { fetchCountryPageSoon, openCountryPage } from '../home/countryPage';

interface CountryGifts {
  catalogId: string;
  /** Of all its gifts. */
  categoryId: string;
  /** What the listing is told of the country; it goes by the category. */
  geoId: string;
  /** For the list's analytics. */
  openedFrom?: Pick<GiftListScreenParams, 'isFromGate' | 'fromScreen'>;
}

/** Finds out what a country abroad has, and gives the way there: a page of its own on the home tab, or a list. */
export const findCountryPage = async (country: CountryGifts): Promise<() => void> => {
  const { catalogId, categoryId, geoId, openedFrom } = country;
  const html = await fetchCountryPageSoon({ catalogId: geoId, categoryId });
  const page = { productCategoryId: categoryId, catalogId };
  return () =>
    html ? openCountryPage(html, page) : openScreen('GiftListScreen', { ...page, ...openedFrom });
};
