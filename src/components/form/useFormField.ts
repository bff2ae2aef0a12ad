import { use, useEffect, useId, useRef } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { useStore } from 'zustand';
import { describeError } from '@/components/fields/FieldError';
import { RevealContext } from './FormScroll';
import { fieldKinds } from './fieldKinds';
import type { Form, FormState, TextNameIn } from './form';

/** Something of a form's state for drawing with. `select` picks values and builds none. */
export const useFormState = <Values extends object, Picked>(
  form: Form<Values>,
  select: (state: FormState<Values>) => Picked,
): Picked => useStore(form.store, select);

/** One field of a form, for pieces that draw it in their own way. `FormField` is the usual one. */
export const useFormField = <Values extends object>(
  form: Form<Values>,
  name: TextNameIn<Values>,
  /** A locked field is no place to go to. */
  isTyped = true,
) => {
  const value = useFormState(form, ({ values }) => values[name]) as string;
  const error = useFormState(form, ({ errors }) => errors[name]);
  const isLast = useFormState(form, ({ lastField }) => lastField === name);
  const errorId = useId();
  const box = useRef<TextInput>(null);
  const reveal = use(RevealContext);

  useEffect(
    () =>
      form.place(name, {
        isTyped,
        show: () => {
          if (!box.current) return;
          box.current.focus();
          reveal(box.current);
        },
      }),
    [form, name, isTyped, reveal],
  );

  const kindProps = fieldKinds[form.kindOf(name)];
  const returnKey: Pick<TextInputProps, 'onSubmitEditing' | 'returnKeyType' | 'submitBehavior'> = {
    returnKeyType: isLast ? 'done' : 'next',
    // The keyboard would close and open again between two fields.
    submitBehavior: isLast ? 'blurAndSubmit' : 'submit',
    onSubmitEditing: () => form.next(name),
  };
  /** For the text box. */
  const boxProps = {
    ...kindProps,
    ...describeError(errorId, error),
    // In a text of many lines the key begins the next one.
    ...(kindProps.multiline ? {} : returnKey),
    value,
  };

  return { box, boxProps, error, errorId, onChangeText: (text: string) => form.type(name, text) };
};
