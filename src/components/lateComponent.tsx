import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { logError } from '@/base/errorLog';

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
  onFail?: (props: Props) => void;
}

const Late = <Props extends object>({ code, props, onFail }: LateProps<Props>) => {
  const [Loaded, setLoaded] = useState(code.loaded);
  const fail = useEffectEvent((error: unknown) => {
    logError('late component', error);
    onFail?.(props);
  });
  useEffect(() => {
    if (!Loaded) code.fetch().then((arrived) => setLoaded(() => arrived), fail);
  }, [code, Loaded]);
  return Loaded && <Loaded {...props} />;
};

/**
 * A component that the start does not wait for; until its code is there, its place is empty. Not React's `lazy`: it
 * draws what has arrived only once nothing else moves, and a page may never rest. What did not arrive is asked for again
 * with the next one on a page, unless `load` gives something else in its place.
 */
export const lateComponent = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  onFail?: (props: Props) => void,
) => {
  const code = lateCode(load);
  return (props: Props) => <Late code={code} props={props} onFail={onFail} />;
};
