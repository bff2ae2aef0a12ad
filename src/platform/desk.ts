/** Phones have neither a mouse nor keys to care for. */
export const serveDesk = (): void => undefined;
