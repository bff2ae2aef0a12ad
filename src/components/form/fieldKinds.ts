import type { TextInputProps } from 'react-native';

type BoxProps = Pick<
  TextInputProps,
  'autoCapitalize' | 'autoComplete' | 'keyboardType' | 'multiline' | 'secureTextEntry'
>;

const kinds = <Kind extends string>(table: Record<Kind, BoxProps>): Record<Kind, BoxProps> => table;

/** What a field is for decides its keyboard and what the phone or the browser offers to fill in. */
export const fieldKinds = kinds({
  text: { autoComplete: 'off' },
  message: { autoComplete: 'off', autoCapitalize: 'sentences', multiline: true },
  name: { autoComplete: 'name', autoCapitalize: 'words' },
  email: { autoComplete: 'email', keyboardType: 'email-address' },
  phone: { autoComplete: 'tel-national', keyboardType: 'number-pad' },
  street: { autoComplete: 'street-address', autoCapitalize: 'words' },
  postalCode: { autoComplete: 'postal-code' },
  number: { autoComplete: 'off', keyboardType: 'number-pad' },
  oneTimeCode: { autoComplete: 'one-time-code', keyboardType: 'number-pad' },
  password: { autoComplete: 'current-password', secureTextEntry: true },
  newPassword: { autoComplete: 'new-password', secureTextEntry: true },
  cardNumber: { autoComplete: 'cc-number', keyboardType: 'number-pad' },
  cardName: { autoComplete: 'cc-name', autoCapitalize: 'words' },
  cardExpiry: { autoComplete: 'cc-exp', keyboardType: 'number-pad' },
  cardCode: { autoComplete: 'cc-csc', keyboardType: 'number-pad', secureTextEntry: true },
});

export type FieldKind = keyof typeof fieldKinds;

const PLAIN: Partial<Record<string, string>> = {
  '‘': "'",
  '’': "'",
  '“': '"',
  '”': '"',
  '–': '-',
  '—': '-',
};

/** Phones write ’ for ' and “ for ", which the servers, and whoever writes on a cake, do not know. */
export const plainMarks = (text: string): string => text.replace(/[‘’“”–—]/g, (mark) => PLAIN[mark] ?? mark);

/** Takes a typed text as it is meant. */
export const readTyped = (text: string, kind: FieldKind): string => {
  if (fieldKinds[kind].secureTextEntry) return text;
  const plain = plainMarks(text);
  return kind === 'email' ? plain.trim() : plain;
};
