import { onReconnect } from './reachability';

/** Fonts of the system: one of them shows what a font has no letters for, and everything until it is there. */
const STAND_INS = ['Roboto', 'Helvetica Neue', 'Arial', 'Liberation Sans'].map((name) => `local("${name}")`);

/** Of a font that comes in several files. */
interface FontPart {
  address: unknown;
  /** Those for which it is asked for, as in a style sheet; all by default. */
  letters?: string;
}

const addFont = (name: string, part: FontPart): void => {
  const { address, letters: unicodeRange } = part;
  const font = new FontFace(name, `url(${address})`, { display: 'swap', unicodeRange });
  document.fonts.add(font);
  font.loaded.catch(() => {
    const end = onReconnect(() => {
      end();
      document.fonts.delete(font);
      addFont(name, part);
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
 * did not come it does not ask for again by itself. Of several parts with the same letter the last one shows it.
 */
export const loadFonts = async (fonts: Record<string, FontPart[]>): Promise<void> => {
  for (const [name, parts] of Object.entries(fonts)) {
    document.fonts.add(new FontFace(name, STAND_INS.join()));
    for (const part of parts) addFont(name, part);
  }
  onReconnect(renewGlyphs);
};
