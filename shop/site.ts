/*
 * Builds the HTML of the mobile site's pages by path, wrapping title and content in one common
 * frame.
 */
import { findPage, type Page, pageContent, pageStyle } from './content/pages';
import { filmPage } from './film';
import { designPage } from './poster';

/**
 * Stands in for any path that findPage does not know, so sitePage always has something to show.
 */
const lost: Page = {
  title: 'This Page Has Moved',
  body: `<p>We could not find what you were looking for, but there is plenty to discover.</p>
    <p><a class="button" href="/">To the front page</a></p>`,
};

/** A page of the mobile site by its path, as HTML. */
export const sitePage = (path: string): string => {
  // Film pages skip the frame below and are returned as filmPage makes them.
  if (path.startsWith('/film/')) return filmPage(path.slice('/film/'.length));
  const page = path.startsWith('/personalise/') ? designPage : (findPage(path) ?? lost);
  return `<!doctype html><html lang="en"><head><meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1"><title>${page.title}</title>
    ${pageStyle}<script>/* The app puts its own script before this one. */</script></head>
    <body>${pageContent(page)}</body></html>`;
};
