import { parseJson } from '@/base/json';
import { asList, asRecords, asText, type LooseRecord } from '@/base/records';

/** One entry of a widget: a banner, an icon, a tab. */
export interface HomeWidgetItem extends LooseRecord {
  banner_image_url?: string;
  category_Name?: string;
  category_id?: string;
  /** A link; the text after "?promo=" in it is the entry's campaign. */
  category_link?: string;
  category_Description?: string;
  products?: string[];
  productId?: string;
  categoryId?: string;
  targetScreen?: string;
}

/** One widget of the home page, as the server lays it out. */
export interface HomeWidget extends LooseRecord {
  type: string;
  id?: string;
  list?: HomeWidgetItem[];
  category_Name?: string;
  category_id?: string;
  category_link?: string;
  title?: string;
  heading?: string;
  varities?: string;
  category_Sub_Name?: string;
  backGroundImage?: string;
  leftImage?: string;
  bannerStyle?: {
    category_Title_Color?: string;
    category_Name_Color?: string;
    gradient1?: string;
    gradient2?: string;
    widgetBackground?: string;
  };
  sgp_sequence_no?: number;
  isFullScreenBanner?: boolean;
  height?: number;
  width?: number;
  /** Ids of gifts that are loaded when the widget comes near: a list, or one text joined by commas. */
  products?: string[] | string;
  /** The gifts, once loaded; an empty list when none of them is there. */
  productDetails?: LooseRecord[];
  pageType?: string;
  isHideSection?: boolean;
  isHideButton?: boolean;
  isShowTitle?: boolean;
  isRectangular?: boolean;
}

/** The page as a server has laid it out. A damaged entry is left out, and its widget keeps the others. */
export const readWidgets = (text: unknown): HomeWidget[] =>
  asRecords(parseJson(text, 'setHomePageData', [])).map((widget) => ({
    ...widget,
    type: asText(widget.type),
    list: Array.isArray(widget.list) ? asRecords(widget.list) : undefined,
  }));

/** Those of a widget or of one of its entries, as the server wants them. */
export const idsOfGifts = ({ products }: HomeWidget | HomeWidgetItem): string =>
  asText(products) || asList(products).join(',');

/** One choice of the gift finder. */
export interface GiftFinderOption {
  label: string;
  value: string;
  image_url?: string;
}
