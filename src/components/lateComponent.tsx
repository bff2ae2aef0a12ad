import { type ComponentType, useEffect, useState } from 'react';

/** Code that loads when it is first needed; after a failure it can be asked for again. */
export const lateCode = <Code,>(load: () => Promise<Code>) => {
  let loaded: Code | undefined;
  return {
    loaded: () => loaded,
    fetch: async (): Promise<Code> => {
      loaded ??= await load();
      return loaded;
    },
  };
};

interface LateProps<Props> {
  code: ReturnType<typeof lateCode<ComponentType<Props>>>;
  props: Props;
}

const Late = <Props extends object>({ code, props }: LateProps<Props>) => {
  const [Loaded, setLoaded] = useState(code.loaded);
  useEffect(() => {
    if (!Loaded) code.fetch().then((arrived) => setLoaded(() => arrived));
  }, [code, Loaded]);
  return Loaded && <Loaded {...props} />;
};

/**
 * A component that the start does not wait for; until its code is there, its place is empty. Not React's `lazy`: it
 * draws what has arrived only once nothing else moves, and a page may never rest. `load` has to catch its failures.
 */
export const lateComponent = <Props extends object>(load: () => Promise<ComponentType<Props>>) => {
  const code = lateCode(load);
  return (props: Props) => <Late code={code} props={props} />;
};
