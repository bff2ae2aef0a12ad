/**
 * What the local forms of outside services were told: each call becomes one entry, which tests and developers
 * read. In the browser it is reachable as `window.journal`.
 */
export interface JournalEntry {
  service: string;
  call: string;
  details: unknown[];
}

const MOST_ENTRIES = 2000;
const entries: JournalEntry[] = [];

export const journal = {
  entries,
  write(service: string, call: string, ...details: unknown[]): void {
    entries.push({ service, call, details });
    if (entries.length > MOST_ENTRIES) entries.splice(0, entries.length - MOST_ENTRIES);
  },
  of: (service: string, call?: string): JournalEntry[] =>
    entries.filter((entry) => entry.service === service && (call === undefined || entry.call === call)),
  clear(): void {
    entries.length = 0;
  },
};

if (typeof window !== 'undefined') Object.assign(window, { journal });
