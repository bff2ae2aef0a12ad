import { Keyboard } from 'react-native';
import type { Form, NameIn } from '@/components/form/form';

/** Sends a short form, or shows at once all that is wrong with it. */
export const submitWhole = async <Values extends object>(
  form: Form<Values>,
  send: (values: Values) => Promise<unknown>,
): Promise<void> => {
  const names = Object.keys(form.values) as NameIn<Values>[];
  const wrong = names.filter((name) => form.mark(name));
  Keyboard.dismiss();
  if (!wrong.length) await form.submit(send);
};

/** For a field that must not stay empty. */
export const required =
  (message: string) =>
  (text: string): string =>
    text.trim() ? '' : message;
