import { type ComponentType, createElement } from 'react';

type Props = Record<string, unknown>;

const withFixedSize = (Original: ComponentType<Props>): ComponentType<Props> =>
  Object.assign((props: Props) => createElement(Original, { allowFontScaling: false, ...props }), Original);

/**
 * Texts and inputs keep the sizes of their styles whatever font size the phone is set to: the layouts are made for
 * them. React Native has no such default, so its two components are replaced before any screen is loaded.
 */
export const ignoreSystemFontSize = (): void => {
  const reactNative = require('react-native') as Record<string, ComponentType<Props>>;
  for (const name of ['Text', 'TextInput']) {
    const Original = reactNative[name];
    if (Original) Object.defineProperty(reactNative, name, { value: withFixedSize(Original) });
  }
};
