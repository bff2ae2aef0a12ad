import { openScreen } from '@/base/navigation';
import { asText } from '@/base/records';
import type { GiftListScreenParams } from '@/base/routes/listsAndDates';
import { fetchProductList } from '@/network/operations/catalogue';
import { ParameterBuilder } from '@/network/parameterBuilder';
import { openCountryPage } from '../home/countryPage';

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
  const query = { viewIndex: 0, viewSize: 20, catalogId: geoId, categoryId };
  const { htmlDOM } = await fetchProductList(ParameterBuilder.getR2GiftList(query));
  const page = { productCategoryId: categoryId, catalogId };
  return () =>
    htmlDOM
      ? openCountryPage(asText(htmlDOM), page)
      : openScreen('GiftListScreen', { ...page, ...openedFrom });
};
