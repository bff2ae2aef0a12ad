import { onReconnect } from './reachability';

const addFont = (name: string, address: unknown): void => {
  const font = new FontFace(name, `url(${address})`, { display: 'swap' });
  document.fonts.add(font);
  font.loaded.catch(() => {
    const end = onReconnect(() => {
      end();
      document.fonts.delete(font);
      addFont(name, address);
    });
  });
};

/** The glyphs of icons are fonts, too, which a style sheet names. */
const renewGlyphs = (): void => {
  if (![...document.fonts].some(({ status }) => status === 'error')) return;
  for (const sheet of document.styleSheets) {
    [...sheet.cssRules].forEach((rule, index) => {
      if (!(rule instanceof CSSFontFaceRule)) return;
      sheet.deleteRule(index);
      sheet.insertRule(rule.cssText, index);
    });
  }
};

/**
 * Names font files to the browser. It loads those that a text on the page needs, and shows the text meanwhile; one that
 * did not come it does not ask for again by itself.
 */
export const loadFonts = async (files: Record<string, unknown>): Promise<void> => {
  for (const [name, address] of Object.entries(files)) addFont(name, address);
  onReconnect(renewGlyphs);
};
