import { type ComponentType, createElement } from 'react';

type Props = Record<string, unknown>;
type Components = Record<string, ComponentType<Props>>;

const withFixedSize = (Original: ComponentType<Props>): ComponentType<Props> =>
  Object.assign((props: Props) => createElement(Original, { allowFontScaling: false, ...props }), Original);

const replace = (components: Components, ...names: string[]): void => {
  for (const name of names) {
    const Original = components[name];
    if (Original) Object.defineProperty(components, name, { value: withFixedSize(Original) });
  }
};

/**
 * Texts and inputs keep the sizes of their styles whatever font size the phone is set to: the layouts are made for
 * them. React Native has no such default, so its components are replaced before any screen is loaded.
 */
export const ignoreSystemFontSize = (): void => {
  const reactNative = require('react-native');
  replace(reactNative, 'Text', 'TextInput');
  // It is not made of the text above.
  replace(reactNative.Animated, 'Text');
};
