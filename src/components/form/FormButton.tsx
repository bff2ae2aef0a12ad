/*
 * Joins a button to a form, so that it shows as busy while the form is. `isBusy` is set after the
 * caller's props and cannot be overridden, while `look` stands before them and can.
 */
import type { ComponentProps } from 'react';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import type { Form } from './form';
import { useFormState } from './useFormField';

interface FormButtonProps<Values extends object> extends ComponentProps<typeof ButtonVLR> {
  form: Form<Values>;
}

/** Sends a form, and shows the wait. */
export const FormButton = <Values extends object>({ form, ...button }: FormButtonProps<Values>) => (
  <ButtonVLR look="main" {...button} isBusy={useFormState(form, ({ isBusy }) => isBusy)} />
);
