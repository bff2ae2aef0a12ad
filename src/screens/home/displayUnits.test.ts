/*
 * Checks how entries are placed into the lists of widgets: one icon for everybody through
 * withIcon, and banners and icons for one shopper through DisplayUnits, which changes the widgets
 * in the home state. linksOf shortens each widget to its links in a row, so "aNbc" reads as N in
 * second place.
 */
import { AppConstant } from '@/config/constants';
import { engagementSdk } from '@/platform/engagementSdk';
import { testNavigation } from '../../../scripts/testNavigation';
import { DisplayUnits, withIcon } from './displayUnits';
import { HomeModel } from './homeModel';
import type { HomeWidget } from './homeWidget';

const named = (...names: string[]) =>
  names.map((category_Name) => ({ category_Name, category_link: category_Name }));
const page: HomeWidget[] = [
  { type: 'categoryDoubleDecker', list: named('a', 'b', 'c') },
  { type: 'heroBannerCarouselDynamic', list: named('x', 'y') },
];
const linksOf = (widgets: HomeWidget[]) =>
  widgets.map(({ list = [] }) => list.map(({ category_link }) => category_link).join(''));

// Position 2 becomes index 1. 0 is held at the front, while 9 lies beyond the three entries and
// "x" is no number, so both go to the end.
test.each([
  ['"2"', 'aNbc'],
  ['0', 'Nabc'],
  ['3', 'abNc'],
  ['"9"', 'abcN'],
  ['"x"', 'abcN'],
])('an icon for everybody, position %s', (position, icons) => {
  const icon = `{"position":${position},"appIcon":{"category_link":"N"}}`;
  AppConstant.ClevertapVariables = { squariclesBanner: JSON.stringify(icon) };
  expect(linksOf(withIcon(page))).toEqual([icons, 'xy']);
  // Encoded only once.
  AppConstant.ClevertapVariables = { squariclesBanner: icon };
  // The second decoding then finds no text to read, and the page stays as it was.
  expect(linksOf(withIcon(page))).toEqual(['abc', 'xy']);
});

test('banners and icons for this shopper join the page once', () => {
  const { store } = new HomeModel({}, testNavigation().navigation);
  store.setState({ widgets: page });
  const end = new DisplayUnits(store).listen();
  const banner = (link: string) => ({
    topic: 'custom_hero_banner',
    hero_banner_redirection_url: link,
    hero_banner_position: '1',
  });
  const icons = (...links: string[]) => ({
    squaricleData: JSON.stringify({
      type: 'categoryDoubleDecker',
      items: links.map((redirection_url) => ({ position: 1, data: { redirection_url } })),
    }),
  });
  const deliver = (...units: object[]) => {
    const displayUnits = units.map((custom_kv) => ({ custom_kv }));
    engagementSdk.deliver('CleverTapDisplayUnitsLoaded', { displayUnits });
    return linksOf(store.getState().widgets);
  };

  // Both icons ask for place 1 and go in one after the other: "1abc", then "21abc". The broken
  // unit between them adds nothing and does not stop the rest.
  expect(deliver(banner('H'), { squaricleData: '{' }, icons('1', '2'))).toEqual(['21abc', 'Hxy']);
  // The same delivery again matches the remembered texts and adds nothing.
  expect(deliver(banner('H'), { squaricleData: '{' }, icons('1', '2'))).toEqual(['21abc', 'Hxy']);
  // Only the first unit can be a banner.
  expect(deliver(icons('3'), banner('I'))).toEqual(['321abc', 'Hxy']);
  end();
  // Once end has been called, a delivery no longer reaches the page.
  expect(deliver(banner('J'))).toEqual(['321abc', 'Hxy']);
});
