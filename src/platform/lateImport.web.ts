type LoadFile = (address: string) => Promise<void>;

const load = require('expo/internal/async-require-module');

/** Names the file of what several pages share. The bundler of `npm run dev` has no such file. */
const shared = document.querySelector<HTMLLinkElement>('link[rel="shared-code"]');

/** What `import()` becomes: the first page brings along what it shares with others, so that the start goes without. */
const lateImport = async (...module: unknown[]): Promise<unknown> => {
  const { __loadBundleAsync: loadFile } = globalThis as unknown as { __loadBundleAsync: LoadFile };
  if (shared) await loadFile(shared.href);
  return load(...module);
};

module.exports = Object.assign(lateImport, load);
