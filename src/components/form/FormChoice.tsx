import { use, useEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { CustomAnimatedDropDown } from '@/components/fields/CustomAnimatedDropDown';
import { RevealContext } from './FormScroll';
import type { Form, NameIn } from './form';
import { useFormState } from './useFormField';

interface FormChoiceProps<Values extends object> {
  form: Form<Values>;
  name: NameIn<Values>;
  label: string;
  /** The chosen value as the shopper reads it; "" while there is none. */
  text: string;
  /** Opens what it is chosen from, which then calls `form.set`. */
  onPress: () => void;
  style?: ViewProps['style'];
}

/** A field of a form whose value is chosen from a sheet or on another page. */
export const FormChoice = <Values extends object>({
  form,
  name,
  label,
  text,
  onPress,
  style,
}: FormChoiceProps<Values>) => {
  const error = useFormState(form, ({ errors }) => errors[name]);
  const field = useRef<View>(null);
  const reveal = use(RevealContext);

  useEffect(
    () => form.place(name, { isTyped: false, show: () => field.current && reveal(field.current) }),
    [form, name, reveal],
  );

  return (
    <View ref={field} style={style}>
      <CustomAnimatedDropDown
        label={text ? label : null}
        value={text}
        placeholder={label}
        error={error}
        handlePress={onPress}
      />
    </View>
  );
};
