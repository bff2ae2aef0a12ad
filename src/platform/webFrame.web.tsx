/*
 * Shows a page in an iframe and, where the browser allows a look inside, works on it after
 * loading. `finishLoading` decides between entering the page, only reporting it as loaded, and
 * failing. Entering adds the scripts and keeps the document as state, from which come the frame's
 * title and the watch over clicked links.
 */
import { type SyntheticEvent, useEffect, useEffectEvent, useState } from 'react';
import type { PageSource, WebFrameProps } from './webFrame';

/**
 * A page given as text is never foreign, as it gets the app's origin. An address must be absolute,
 * or `new URL` throws.
 */
const isForeign = (source: PageSource): boolean =>
  'uri' in source && new URL(source.uri).origin !== location.origin;

/**
 * A browser that does not tell the status gives 0, which is below the usual 500: the page counts
 * as arrived.
 */
const statusOf = (page: Window): number => {
  const [loading] = page.performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  return loading?.responseStatus ?? 0;
};

const nameOf = (page?: Document): string =>
  page?.title || page?.querySelector('h1, h2')?.textContent?.trim() || 'Web page';

/** A browser lets the app look only into pages of its own origin; others are shown as they are. */
export const WebFrame = ({
  source,
  earlyScript = '',
  script = '',
  showsVerticalScrollIndicator = true,
  mayLoad,
  onAddress,
  onMessage,
  onLoad,
  failsFrom = 500,
  onFail,
}: WebFrameProps) => {
  const [shownPage, setShownPage] = useState<Document>();

  // An effect event sees the latest `mayLoad` without the listener being added again.
  const followLink = useEffectEvent((event: MouseEvent) => {
    const link = (event.target as Element).closest<HTMLAnchorElement>('a[href]');
    // A click that the page has handled itself leads nowhere, and a "javascript:" link stays on
    // the page.
    if (!link || event.defaultPrevented || link.protocol === 'javascript:') return;
    if (mayLoad?.({ url: link.href, navigationType: 'click' }) === false) event.preventDefault();
  });
  useEffect(() => {
    shownPage?.addEventListener('click', followLink);
    return () => shownPage?.removeEventListener('click', followLink);
  }, [shownPage]);

  const enterPage = (page: Window, content: Document): void => {
    // Must come before the script is added, since that runs at once and may already post a
    // message.
    Object.assign(page, { ReactNativeWebView: { postMessage: onMessage } });
    if (!showsVerticalScrollIndicator) content.documentElement.style.scrollbarWidth = 'none';
    const element = content.createElement('script');
    // The line break keeps a comment at the end of the early script from swallowing the other one.
    element.textContent = `${earlyScript}\n${script}`;
    content.body.append(element);
    setShownPage(content);
    onAddress?.(page.location.href);
  };

  const finishLoading = ({ currentTarget }: SyntheticEvent<HTMLIFrameElement>): void => {
    const { contentWindow: page, contentDocument: content } = currentTarget;
    // The document is null for a page of another origin, so such a page is not entered but still
    // counts as loaded.
    const isOpen = page && content && statusOf(page) < failsFrom;
    if (isOpen) enterPage(page, content);
    // In place of a page that did not arrive stands one of the browser's own.
    if (isOpen || isForeign(source)) onLoad?.();
    else onFail();
  };

  // The base goes right behind the head's opening tag, ahead of the links that start from it.
  const given =
    'uri' in source
      ? { src: source.uri }
      : { srcDoc: source.html.replace(/<head[^>]*>/i, (head) => `${head}<base href="${source.baseUrl}">`) };
  return (
    <iframe
      {...given}
      title={nameOf(shownPage)}
      onLoad={finishLoading}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
};
