/*
 * Draws one text field of a form with its error line. `useFormField` supplies the value, the ref
 * and the error, and typing goes back through `onChangeText`, so the only state kept here is
 * whether a password can be read. The caller's props are spread over `boxProps`, but the name, the
 * ref, the change handler and the hiding of the text come after both and cannot be overridden.
 */
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { CustomFloatingInput } from '@/components/fields/CustomFloatingInput';
import { FieldError } from '@/components/fields/FieldError';
import { ShowPasswordIcon } from '@/components/fields/ShowPasswordIcon';
import { AppConstant } from '@/config/constants';
import type { Form, TextNameIn } from './form';
import { useFormField } from './useFormField';

type InputProps = ComponentProps<typeof CustomFloatingInput>;

/**
 * Taken away from the caller's props because they are filled in here; `name` returns below with a
 * type that fits the form.
 */
type Held = 'name' | 'errorName' | 'value' | 'handleChangeText' | 'inputRef' | 'mainViewstyle';

interface FormFieldProps<Values extends object> extends Omit<InputProps, Held> {
  form: Form<Values>;
  name: TextNameIn<Values>;
  label: string;
  /** For the field with its error line: `{ flex: 1 }` for two fields side by side. */
  style?: InputProps['mainViewstyle'];
}

/** A text field of a form, with what is wrong with it in a line below. */
export const FormField = <Values extends object>({
  form,
  name,
  style,
  end,
  ...input
}: FormFieldProps<Values>) => {
  const { box, boxProps, error, errorId, onChangeText } = useFormField(form, name, input.editable);
  const [isReadable, setReadable] = useState(false);
  // A `cardCode` has `secureTextEntry` in `fieldKinds` too but is not counted here, so it gets no
  // icon and keeps the caller's `end`. For both password kinds the icon takes the place of `end`.
  const isPassword = form.kindOf(name) === 'password' || form.kindOf(name) === 'newPassword';

  return (
    <View style={style}>
      <CustomFloatingInput
        {...boxProps}
        {...input}
        name={name}
        inputRef={box}
        handleChangeText={(_, text) => onChangeText(text)}
        secureTextEntry={boxProps.secureTextEntry && !isReadable}
        viewstyle={[{ margin: 0 }, input.viewstyle]}
        end={
          isPassword ? (
            <ShowPasswordIcon
              password={boxProps.value}
              visibility={isReadable ? AppConstant.Visibility : AppConstant.Visibility_Off}
              changePwdType={() => setReadable(!isReadable)}
            />
          ) : (
            end
          )
        }
      />
      <FieldError id={errorId}>{error}</FieldError>
    </View>
  );
};
