import { gifts } from '../catalogue';
import { countries } from './countries';
import { pageContent, pageStyle } from './pages';

/** Gifts that arrive everywhere, because they travel by e-mail. */
const digitalGifts = (origin: string): string =>
  gifts
    .filter(({ isDigital, catalogId }) => isDigital && catalogId === 'india')
    .slice(0, 4)
    .map(
      ({ name, slug, picture }) =>
        `<a class="tile" href="/gift/${slug}"><img src="${origin}/pictures/${picture}" alt="">${name}</a>`,
    )
    .join('');

/**
 * The page that stands in place of the gifts of a country where the shop is not open yet, as the reply of its list;
 * nothing for any other category.
 */
export const micrositeReply = (origin: string, category: string) => {
  const country = countries.find((entry) => entry.isOpeningSoon && entry.category === category);
  if (!country) return undefined;
  const page = {
    title: `Velora Is Coming To ${country.name}`,
    body: `<p>Our first florists there are being trained right now. Until they open, these gifts arrive by e-mail within
      minutes:</p><div class="tiles">${digitalGifts(origin)}</div>
      <p><a class="button" href="/">Send a gift to India</a></p>`,
  };
  return {
    htmlDOM: `<!doctype html><html lang="en"><head><meta charset="utf-8">
      <meta name="viewport" content="width=device-width, initial-scale=1">${pageStyle}</head>
      <body>${pageContent(page)}</body></html>`,
    productCategoryName: country.name,
  };
};
