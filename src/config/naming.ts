/** The rules by which most constants get their value from their key. Each keeps the exact text as its type. */

type Words<Key extends string> = Key extends `${infer First}_${infer Rest}` ? `${First} ${Words<Rest>}` : Key;

const named = <Value>(keys: string[], valueOf: (key: string) => string) =>
  Object.fromEntries(keys.map((key) => [key, valueOf(key)])) as Value;

/** The value is the key itself. */
export const ownNames = <Key extends string>(...keys: Key[]) =>
  named<{ readonly [Name in Key]: Name }>(keys, (key) => key);

/** The value is the key with a blank for each underscore. */
export const words = <Key extends string>(...keys: Key[]) =>
  named<{ readonly [Name in Key]: Words<Name> }>(keys, (key) => key.replaceAll('_', ' '));

/** The value is the key in lower case. */
export const lowerCase = <Key extends string>(...keys: Key[]) =>
  named<{ readonly [Name in Key]: Lowercase<Name> }>(keys, (key) => key.toLowerCase());
