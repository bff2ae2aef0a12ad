const handlers: (() => void)[] = [];

const depthOf = (state: unknown): number => (state as { depth?: number } | null)?.depth ?? 0;

/** Entries of the history above the one of the home tabs; a reload finds them again. */
let depth = depthOf(window.history?.state);
let openScreens = depth;
/** The depth to which the app itself goes back. */
let awaited: number | undefined;
let closeScreen = (): void => undefined;

/** The history has one entry for each open screen, made by the tap that opened it: browsers skip all others. */
const adapt = (): void => {
  if (awaited !== undefined) return;
  if (openScreens < depth) {
    awaited = openScreens;
    window.history.go(openScreens - depth);
  }
  while (openScreens > depth) {
    depth += 1;
    window.history.pushState({ depth }, '');
  }
};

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
  else if (isBack && !closeDialog()) (handlers.at(-1) ?? closeScreen)();
  // A screen may stay open, and there is nothing to go forward to.
  setTimeout(adapt, 100);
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
  follow: (screens: number, goBack: () => void): void => {
    openScreens = screens;
    closeScreen = goBack;
    adapt();
  },
};
