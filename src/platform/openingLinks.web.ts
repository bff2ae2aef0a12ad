/** The page's own address opens no screen; a link for the app stands in its parameter "link". */
export const openingLinks = {
  mayComeLate: false,

  first: async (): Promise<string | null> => new URLSearchParams(location.search).get('link'),

  /** From now on a reload finds the pages that are open. */
  followed: (): void => {
    const address = new URL(location.href);
    if (!address.searchParams.has('link')) return;
    address.searchParams.delete('link');
    history.replaceState(history.state, '', address);
  },

  /** Another address is another page, and starts the app anew. */
  onLater: (_hear: (link: string) => void) => (): void => undefined,
};
