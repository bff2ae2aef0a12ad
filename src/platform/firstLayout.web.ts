/** A browser's window has no bars over the page. */
export const useFirstLayout = (): boolean => true;
