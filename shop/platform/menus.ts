import { countries } from '../content/countries';
import { menu } from '../content/menu';
import type { PlatformOperation, PlatformOperations } from '../operation';

/** The menu id is "default-menu-hm" at home and begins with the catalogue's id abroad: "uk/gifts-lp-hm". */
const platformMenu: PlatformOperation = ({ origin, path }) => {
  const catalogId = path.split('/menus-alt/')[1]?.split('/', 1)[0];
  const country = countries.find((entry) => entry.catalogId === catalogId);
  return { menu: JSON.stringify(menu(origin, country?.catalogId)) };
};

export const menus: PlatformOperations = {
  '/lantern/v1/menus-alt': platformMenu,
  '/lantern/v1/menus-alt/*': platformMenu,
};
