/**
 * For the SDK of an outside service: it is loaded with the first word to it, words arrive in their order, and none is
 * waited for. A service that fails is silent: it never reaches the app.
 */
export const tellLater =
  <Sdk>(service: string, load: () => Promise<Sdk>) =>
  (say: (sdk: Sdk) => unknown): void => {
    load()
      .then(say)
      .catch((error: unknown) => console.warn(service, error));
  };

/** Does it at the first call; after a failure, at the next one again. */
export const once = <Result>(work: () => Promise<Result>): (() => Promise<Result>) => {
  let result: Promise<Result> | undefined;
  return () => {
    result ??= work().catch((error: unknown) => {
      result = undefined;
      throw error;
    });
    return result;
  };
};
