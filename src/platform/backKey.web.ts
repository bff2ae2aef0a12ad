const handlers: (() => void)[] = [];

const depthOf = (state: unknown): number => (state as { depth?: number } | null)?.depth ?? 0;

/** Entries of the history above the one of the home page; a reload finds them again. */
let depth = depthOf(window.history?.state);
let openPages = depth;
let openSheets = 0;
/** The depth to which the app itself goes back. */
let awaited: number | undefined;
let closePage = (): void => undefined;

/** The history has one entry for each open page and sheet, made by the tap that opened it: browsers skip all others. */
const adapt = (): void => {
  if (awaited !== undefined) return;
  const wanted = openPages + openSheets;
  if (wanted < depth) {
    awaited = wanted;
    window.history.go(wanted - depth);
  }
  while (wanted > depth) {
    depth += 1;
    window.history.pushState({ depth }, '');
  }
};

/** What closes often makes room for something else, which then has its entry already. */
const adaptSoon = (): unknown => setTimeout(adapt, 100);
const follow = (): unknown => (openPages + openSheets > depth ? adapt() : adaptSoon());

/** Sheets and dialogs close with Escape; the topmost one hears it. */
const closeDialog = (): boolean => {
  if (!document.querySelector('[aria-modal="true"]')) return false;
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return true;
};

window.addEventListener?.('popstate', ({ state }) => {
  const isBack = depthOf(state) < depth;
  depth = depthOf(state);
  if (depth === awaited) awaited = undefined;
  else if (isBack && !closeDialog()) (handlers.at(-1) ?? closePage)();
  // A page may stay open, and there is nothing to go forward to.
  adaptSoon();
});

export const backKey = {
  take: (onBack: () => void): (() => void) => {
    handlers.push(onBack);
    return () => {
      const index = handlers.lastIndexOf(onBack);
      if (index >= 0) handlers.splice(index, 1);
    };
  },
  leaveApp: (): void => window.history.back(),
  follow: (pages: number, goBack: () => void): void => {
    openPages = pages;
    closePage = goBack;
    follow();
  },
  coverPage: (): (() => void) => {
    openSheets += 1;
    follow();
    return () => {
      openSheets -= 1;
      follow();
    };
  },
};
