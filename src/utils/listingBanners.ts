import { logError } from '@/base/errorLog';
import { asRecords, asText, type LooseRecord } from '@/base/records';

interface PillColours {
  backGroundColor: string;
  textColor: string;
}

/** What stands above a product list; `type` tells how it is drawn. */
export type TopBanner =
  // The server's own spelling.
  | { type: 'caurosel'; list: LooseRecord[] }
  | {
      type: 'banners';
      categoryId: string;
      categoryName: string;
      backGroundDetail: { imageUrl: string };
    }
  | {
      type: 'capsules';
      categoryId: string;
      categoryName: string;
      backGroundDetail: PillColours;
    };

interface TopBanners {
  arrayOfBanners: TopBanner[];
  /** A carousel has none. */
  noOfColumns?: 2 | 3;
}

const SIGNS: Record<string, string | undefined> = {
  amp: '&',
  quot: '"',
  apos: "'",
  lt: '<',
  gt: '>',
  nbsp: ' ',
};

/** "Mother&#39;s Day" as people read it. */
const readable = (text: string): string =>
  text.replace(/&(?:#(\d{1,6})|([a-z]{2,4}));/g, (written, code, name) =>
    code ? String.fromCodePoint(Number(code)) : (SIGNS[name] ?? written),
  );

/**
 * The first match without the prefix and without its first and last character, which for an attribute are the quotes;
 * "" when nothing matches.
 */
export const parseHtmlData = (pattern: RegExp, html: unknown, prefix: string | RegExp): string =>
  (asText(html).match(pattern)?.[0] ?? '').replace(prefix, '').slice(1, -1);

const attribute = (html: string, name: string): string =>
  readable(parseHtmlData(new RegExp(`(?<=\\s)${name}=(["'])[^]*?\\1`, 'i'), html, /^[^=]*=/));

/**
 * The elements of a kind, each from its tag to its end or to the next one. Splitting takes one pass, however many
 * elements are never closed.
 */
const elements = (html: string, tag: string): string[] => {
  const start = new RegExp(`^<${tag}[\\s>]`, 'i');
  return html.split(new RegExp(`(?=<${tag}[\\s>])|</${tag}>`, 'i')).filter((piece) => start.test(piece));
};

const textOf = (element: string): string => readable(element.replace(/<[^<>]*>/g, '')).trim();

/** The category that a link opens: its path without the slash before it. */
const categoryOf = (link: string): string => link.split('?')[0]?.replace(/^\//, '') ?? '';

const readBanner = (item: string, colours: PillColours): TopBanner => {
  const categoryId = categoryOf(attribute(item, 'href'));
  const [label] = elements(item, 'span');
  return label === undefined
    ? {
        type: 'banners',
        categoryId,
        categoryName: attribute(item, 'alt'),
        backGroundDetail: { imageUrl: attribute(item, 'src') },
      }
    : { type: 'capsules', categoryId, categoryName: textOf(label), backGroundDetail: { ...colours } };
};

/**
 * The banners of a list: one carousel from a list of slides, or pictures and pills from the HTML of a list. Three
 * stand side by side only where pills fill all rows.
 */
export const parsePLPBanner = (input: unknown, isCarousel: boolean): TopBanners => {
  if (isCarousel) return { arrayOfBanners: [{ type: 'caurosel', list: asRecords(input) }] };
  if (typeof input !== 'string') {
    logError('parseHelper', 'no HTML text');
    return { arrayOfBanners: [] };
  }
  // All pills of a list share the colours that stand at its top.
  const colours = { backGroundColor: attribute(input, 'data-bg'), textColor: attribute(input, 'data-color') };
  const arrayOfBanners = elements(input, 'li').map((item) => readBanner(item, colours));
  const isFilledWithPills =
    arrayOfBanners.length > 0 &&
    arrayOfBanners.length % 3 === 0 &&
    arrayOfBanners.every(({ type }) => type === 'capsules');
  return { arrayOfBanners, noOfColumns: isFilledWithPills ? 3 : 2 };
};
