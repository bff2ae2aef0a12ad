import type { Page } from './content/pages';

/** Here one writes on a poster. The address that it ends on tells the app which finished picture to take. */
export const designPage: Page = {
  title: 'Make It Yours',
  body: `<form onsubmit="
      const id = Array.from(new TextEncoder().encode(words.value), (byte) => byte.toString(16).padStart(2, '0'));
      location.href = '/site/personalise/done?bucket=posters&amp;prv=' + id.join(''); return false">
    <p><label for="words">What shall we print on the poster?</label></p>
    <p><input id="words" maxlength="40" required placeholder="For Maya, with love"></p>
    <p><button class="button">That is it</button></p></form>`,
};

/** Lines of at most 14 characters; a longer word has one of its own. */
const linesOf = (text: string): string[] => text.match(/\S.{0,13}(?=\s|$)|\S+/g) ?? [];

/** The finished poster, as SVG text; its id is the hexadecimal text of what was written on it. */
export const drawPoster = (id: string): string => {
  const lines = linesOf(Buffer.from(id, 'hex').toString('utf8').replace(/[<&]/g, ''));
  const rows = lines.map(
    (line, index) => `<text x="200" y="${270 + (index - (lines.length - 1) / 2) * 52}">${line}</text>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 540"><rect width="400" height="540" fill="#f7f1e3"/>
    <rect x="20" y="20" width="360" height="500" fill="none" stroke="#737530" stroke-width="3"/>
    <g font-family="Georgia, serif" font-size="42" fill="#4c4d27" text-anchor="middle">${rows.join('')}</g></svg>`;
};
