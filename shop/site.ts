/** A page of the mobile site by its path, as HTML; nothing when there is none. */
export const sitePage = (_path: string, _origin: string): string | undefined => undefined;
