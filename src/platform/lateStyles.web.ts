import { StyleSheet } from 'react-native';

type Styles = Record<string, object>;

/** A browser needs rules for each style. They are written when the style is first read: a sheet serves many screens. */
export const makeStylesLate = (): void => {
  const createNow = StyleSheet.create as (styles: Styles) => Styles;
  const create = (styles: Styles): Styles => {
    const late: Styles = {};
    for (const [name, style] of Object.entries(styles)) {
      const define = (property: PropertyDescriptor) =>
        Object.defineProperty(late, name, { enumerable: true, configurable: true, ...property });
      define({
        get: () => {
          const { [name]: value } = createNow({ [name]: style });
          define({ value });
          return value;
        },
      });
    }
    return late;
  };
  Object.assign(StyleSheet, { create });
};
