import { parseJson } from '@/base/json';
import { asList, asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { VLRConstants } from '@/config/widgetKeys';
import { engagementSdk } from '@/platform/engagementSdk';
import type { HomeStore } from './homeState';
import type { HomeWidget, HomeWidgetItem } from './homeWidget';

const { CATEGORY_DOUBLE_DECKER, HERO_BANNER_CAROUSEL_DYNAMIC } = VLRConstants;

interface Placed {
  entry: HomeWidgetItem;
  /** Counted from 1, as a number or its text; an entry without a place goes to the end. */
  position: unknown;
}

const insert = (list: HomeWidgetItem[], { entry, position }: Placed): HomeWidgetItem[] => {
  const place = Number.parseInt(asText(position), 10);
  const index = place <= list.length ? Math.max(0, place - 1) : list.length;
  return [...list.slice(0, index), entry, ...list.slice(index)];
};

/** The page with the entries in every widget of the type. They go in one after the other, and each counts the last. */
const withEntries = (widgets: HomeWidget[], type: string, entries: Placed[]): HomeWidget[] =>
  widgets.map((widget) =>
    widget.type === type && widget.list && entries.length
      ? { ...widget, list: entries.reduce(insert, widget.list) }
      : widget,
  );

/** The icon that the service sets for everybody; its text is encoded twice. */
export const withIcon = (widgets: HomeWidget[]): HomeWidget[] => {
  const { squariclesBanner } = AppConstant.ClevertapVariables;
  const icon =
    typeof squariclesBanner === 'string'
      ? parseJson(parseJson(squariclesBanner, 'squariclesBanner', ''), 'squariclesBanner')
      : squariclesBanner;
  const { position, appIcon } = asRecord(icon);
  return appIcon
    ? withEntries(widgets, CATEGORY_DOUBLE_DECKER, [{ entry: asRecord(appIcon), position }])
    : widgets;
};

const heroBanners = (unit: LooseRecord): Placed[] =>
  unit.topic === 'custom_hero_banner'
    ? [
        {
          entry: {
            banner_image_url: asText(unit.hero_banner_image_url),
            category_link: asText(unit.hero_banner_redirection_url),
          },
          position: unit.hero_banner_position,
        },
      ]
    : [];

const icons = (unit: LooseRecord): Placed[] => {
  const { type, items } = asRecord(parseJson(unit.squaricleData, 'squaricleData'));
  if (type !== CATEGORY_DOUBLE_DECKER) return [];
  return asRecords(items)
    .filter(({ data }) => data)
    .map(({ data, position }) => {
      const { category_Name, redirection_url, icon_image_url } = asRecord(data);
      const entry = {
        category_Name: asText(category_Name),
        category_link: asText(redirection_url),
        banner_image_url: asText(icon_image_url),
      };
      return { entry, position };
    });
};

/** Banners and icons that the engagement service has for this shopper. They join the page that is on show. */
export class DisplayUnits {
  private lastBanner = '';
  private lastUnits = '';

  constructor(private readonly home: HomeStore) {}

  /** Gives back the way to end it. */
  listen = (): (() => void) =>
    engagementSdk.addListener('CleverTapDisplayUnitsLoaded', ({ displayUnits }) =>
      this.add(asList(displayUnits).map((unit) => asRecord(asRecord(unit).custom_kv))),
    );

  /** The service brings the same units again and again. Of a delivery, only the first can be a hero banner. */
  private add(units: LooseRecord[]): void {
    const [first = {}] = units;
    const [banner, all] = [JSON.stringify(first), JSON.stringify(units)];
    const newBanners = banner === this.lastBanner ? [] : heroBanners(first);
    const newIcons = all === this.lastUnits ? [] : units.flatMap(icons);
    [this.lastBanner, this.lastUnits] = [banner, all];

    const widgets = withEntries(this.home.getState().widgets, HERO_BANNER_CAROUSEL_DYNAMIC, newBanners);
    this.home.setState({ widgets: withEntries(widgets, CATEGORY_DOUBLE_DECKER, newIcons) });
  }
}
