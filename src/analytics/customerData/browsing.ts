/*
 * Tells the customer-data platform what a shopper does while browsing: signing in, using menus and
 * widgets, searching, sorting, opening gifts and going back. Each exported function is wrapped by
 * guarded under an operation name, sorts its arguments into a place and a details object, and
 * hands both to report together with an event type, or to reportPage without one. Some take the
 * tapped widget or the page left behind from runValues at the moment of the call, so those values
 * have to be set before the function runs.
 */
import { parseJson } from '@/base/json';
import { asRecord, asText, type LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { shownPrice } from '@/utils/prices';
import { guarded } from '../guarded';
import type { Known } from '../known';
import { OTHER } from './envelope';
import { CDP_EVENTS } from './eventTypes';
import { gridPlace } from './productRecords';
import { report, reportPage } from './sending';
import { parseLoginData } from './shopperRecords';

const { HOME, PDP, PLP, CDP_HOME, CDP_PDP } = AppConstant;

/**
 * A login type without a row here looks up as undefined, which cdp_login turns into 'normallogin'.
 * A further provider therefore needs its own row, or its logins count as normal ones.
 */
const LOGIN_KINDS: Record<string, string | undefined> = {
  [AppConstant.FACEBOOK_LOGIN]: 'facebooklogin',
  [AppConstant.GOOGLE_LOGIN]: 'googlelogin',
};

/**
 * The shopper is read from Preferences, not passed in, so the login has to be stored before this
 * is called; otherwise the event carries whatever was there before.
 */
export const cdp_login = guarded('cdp_login', async (from?: Known, to?: Known) => {
  const { USER_ID, LOGIN_TYPE, USER_DATA } = Preferences;
  // The items arrive as pairs of key and value; the Map lets the lines below look them up by key,
  // whatever their order.
  const stored = new Map(await Preferences.getMultipleItems([USER_ID, LOGIN_TYPE, USER_DATA]));
  const kind = LOGIN_KINDS[asText(stored.get(LOGIN_TYPE))] ?? 'normallogin';
  const account = parseLoginData(parseJson(stored.get(USER_DATA), 'cdp_login'));
  return report(
    CDP_EVENTS.LOGIN,
    { from, to, clicked: kind, pageName: OTHER },
    { login: { from: kind, id: asText(stored.get(USER_ID)), resjson: account } },
  );
});

/**
 * The tap itself goes into the place as clicked, while clickedName becomes menu.clicked. Omitted
 * menu levels are sent as "", but an omitted pos stays undefined; a null is passed on, since
 * defaults replace only undefined.
 */
export const cdp_hamburger = guarded(
  'cdp_hamburger',
  (
    from: Known,
    to: Known,
    clicked: Known,
    grgParent: Known = '',
    gParent: Known = '',
    parent: Known = '',
    clickedName: Known = '',
    pos?: Known,
  ) =>
    reportPage(
      { from, to, clicked, pageName: OTHER },
      { menu: { pos, grgParent, gParent, parent, clicked: clickedName } },
    ),
);

/**
 * Two origins are told: from is the page, and menuFrom ends up as item.from.
 */
export const cdp_occMenu = guarded(
  'cdp_occMenu',
  (from: Known, to: Known, clicked: Known, menuFrom: Known, name: Known, position: Known, pageName: Known) =>
    reportPage({ from, to, clicked, pageName }, { item: { from: menuFrom, name, position } }),
);

/** The shopper got to see a widget. */
export const cdp_widget = guarded(
  'cdp_widget',
  (
    from: Known,
    to: Known,
    clicked: Known,
    tyCat: Known,
    tyNam: Known,
    wdpos: Known,
    attr: unknown,
    pageName: Known,
  ) => report(CDP_EVENTS.WIDGET, { from, to, clicked, pageName }, { widg: { tyCat, tyNam, wdpos, attr } }),
);

/** An entry of a widget was tapped. */
export const cdp_product = guarded(
  'cdp_product',
  (
    from: Known,
    to: Known,
    clicked: Known,
    tyCat: Known,
    tyNam: Known,
    wdpos: Known,
    productId: Known,
    /** As the shop sent it. */
    pri: unknown,
    pos: Known,
    label: Known,
    freeflow: Known,
    pageName: Known,
  ) =>
    reportPage(
      { from, to, clicked, pageName },
      { item: { tyCat, tyNam, wdpos, Id: productId, pri, pos, label, freeflow } },
    ),
);

/**
 * Only the name PdpPage is translated, to PDP; other origins pass unchanged. The spot where the
 * search began travels apart from the page, as search.from.
 */
export const cdp_search = guarded(
  'cdp_search',
  (
    from: Known,
    to: Known,
    clicked: Known,
    searchFrom: Known = '',
    inputvalue: Known = '',
    value: Known = '',
    pos: Known = '',
    pageName?: Known,
  ) =>
    reportPage(
      { from: from === AppConstant.PdpPage ? PDP : from, to, clicked, pageName },
      { search: { inputvalue, from: searchFrom, value, pos } },
    ),
);

/** Suggestions were shown for what the shopper typed. */
export const cdp_searchlist = guarded(
  'cdp_searchlist',
  (from: Known, to: Known, clicked: Known, searchValue: Known, searchjson: unknown) =>
    report(
      CDP_EVENTS.SEARCHLIST,
      { from, to, clicked, pageName: OTHER },
      { searchList: { searchValue, searchjson } },
    ),
);

export const cdp_findGift = guarded(
  'cdp_findGift',
  (
    from: Known,
    to: Known,
    clicked: Known,
    occtype: Known,
    gftype: Known,
    date: Known,
    city: Known,
    pageName: Known,
  ) => reportPage({ from, to, clicked, pageName }, { findGift: { occtype, gftype, date, city } }),
);

/**
 * What was clicked is not an argument but the widget last noted in runValues. The gifts go beside
 * the product counts, not inside them.
 */
export const cdp_pagination = guarded(
  'cdp_pagination',
  (from: Known, to: Known, shown: Known, totProduct: Known, productList: unknown, pageName: Known) =>
    report(
      CDP_EVENTS.PRODUCTLIST,
      { from, to, clicked: runValues.widgetClicked, pageName },
      { product: { totProduct, shown }, productList },
    ),
);

/**
 * Sorting leaves the shopper on the list, so both ends of the move are PLP.
 */
export const cdp_sorting = guarded('cdp_sorting', (sortby: Known, pageName: Known) =>
  report(CDP_EVENTS.SORT, { from: PLP, to: PLP, clicked: 'sort', pageName }, { sortby }),
);

/** A gift was opened from a list; the list knows its place as `index`, from 0. */
export const cdp_productSend = guarded('cdp_productSend', (from: Known, gift: unknown, pageName: Known) => {
  const known = asRecord(gift);
  const { productId, productName, index } = known;
  const price = shownPrice(known);
  // Counts from 1, as gridPlace expects: index 4 becomes pos 5 and grid "3X1". Without a numeric
  // index pos is undefined, and the check before gridPlace then keeps "NaNXNaN"-like text out of
  // the grid.
  const pos = typeof index === 'number' ? index + 1 : undefined;
  // One tap is told from two sides: item is the entry in the list, productDetail the gift being
  // opened. Both must carry the same id and price.
  return reportPage(
    { from, to: PDP, clicked: runValues.widgetClicked, pageName },
    {
      item: {
        Id: productId,
        pri: price,
        pos,
        label: productName,
        grid: pos && gridPlace(pos),
        freeflow: '',
      },
      productDetail: { Id: productId, price, currency: 'INR', freeflow: '' },
    },
  );
});

/**
 * The target joins the list's name and the category with "~", so category 12 gives PLP's value
 * followed by "~12". pageGroup still recognises such a name because it searches for PLP within it.
 */
export const cdp_plpBanner = guarded(
  'cdp_plpBanner',
  (from: Known, src: Known, alt: Known, position: Known, categoryId: Known, pageName: Known) =>
    reportPage(
      { from, to: `${PLP}~${asText(categoryId)}`, clicked: runValues.widgetClicked, pageName },
      { item: { position, src, alt } },
    ),
);

/**
 * Home and gift pages must match exactly, while a list only has to contain PLP, in the same case.
 */
const pageGroup = (page: string): string => {
  if (page === HOME) return CDP_HOME;
  if (page === PDP) return CDP_PDP;
  // The whole name is put in capitals, including any category after the "~".
  return page.includes(PLP) ? page.toUpperCase() : 'other';
};

/** The shopper is back on a page. */
export const cdp_onBack = guarded('cdp_onBack', (page?: Known) =>
  reportPage({ from: runValues.fromBack, to: page, clicked: 'back', pageName: pageGroup(asText(page)) }, {}),
);

/** An event that its caller names and describes. */
const plainEvent = (operation: string) =>
  guarded(operation, (page: Known, details?: LooseRecord, name?: string) =>
    report(name ?? '', { from: page }, details ?? {}),
  );

/**
 * For this and the functions below, the fixed text is only the operation name for guarded. The
 * event type is the caller's third argument and is "" when left out; the page becomes from, and
 * the other parts of the place stay unset.
 */
export const onFilterClick = plainEvent('onFilterClick');
export const onFilterApply = plainEvent('onFilterApply');
export const onFilterClose = plainEvent('onFilterClose');
export const onFilterDiscard = plainEvent('onFilterDiscard');
export const onFilterNoDataReceived = plainEvent('onFilterNoDataReceived');
export const onFilterReset = plainEvent('onFilterReset');
export const cdp_gateClickEvent = plainEvent('cdp_gateClickEvent');
export const cdp_ClickEvents = plainEvent('cdp_ClickEvents');
