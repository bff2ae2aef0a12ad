/*
 * Draws a text field that can hide its text and offer an eye to reveal it. The text belongs to the
 * caller, while hiding, the eye and the focus are state of the field. Each change or focus reports
 * the field's `name`, so one handler can serve a whole form, and brings `enableEyeIcon`, with
 * which the caller decides when the eye appears.
 */
import { useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { ShowPasswordIcon } from '@/components/fields/ShowPasswordIcon';
import { useFocus } from '@/components/fields/useFocus';
import { AppConstant } from '@/config/constants';
import { TextBox } from '@/platform/textBox';
import { Color } from '@/theme/color';
import { commonStyle } from '@/theme/commonStyle';
import { row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

/**
 * These are spread after `returnKeyType="next"`, so a caller's key replaces it. `autoComplete`
 * also decides `textContentType`: without it the type is 'none', which keeps iOS from guessing
 * what to fill in.
 */
type PassedOn =
  | 'autoComplete'
  | 'autoFocus'
  | 'keyboardType'
  | 'maxLength'
  | 'multiline'
  | 'numberOfLines'
  | 'returnKeyType';

interface VlrTextInputProps<Name> extends Pick<TextInputProps, PassedOn> {
  name: Name;
  value?: string;
  handleChangeText: (name: Name, text: string, enableEyeIcon: () => void) => void;
  handleOnFocus?: (name: Name, enableEyeIcon: () => void) => void;
  handleOnBlur?: (name: Name) => void;
  /** A password, hidden at first. */
  showPassword?: boolean;
  /** Offers to show the password from the start; otherwise once the caller has called `enableEyeIcon`. */
  isShowEyeIcon?: boolean;
  /** The placeholder. */
  showText?: string;
  style?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
}

/** A plain text or password field. */
export const VlrTextInput = <Name,>({
  name,
  value,
  handleChangeText,
  handleOnFocus,
  handleOnBlur,
  showPassword = false,
  isShowEyeIcon = false,
  showText,
  style,
  styleText,
  ...boxProps
}: VlrTextInputProps<Name>) => {
  // Takes `showPassword` at the first render only; later changes of the prop have no effect, and
  // from then on the eye alone flips it.
  const [isHidden, setHidden] = useState(showPassword);
  // Also read once. Nothing sets it back to false, so an eye that has appeared stays until the
  // field unmounts.
  const [hasEye, setEye] = useState(isShowEyeIcon);
  const enableEyeIcon = () => setEye(true);
  // The wrapped handlers add the name, which the events of the text box do not carry.
  const [hasFocus, focusHandlers] = useFocus({
    onFocus: () => handleOnFocus?.(name, enableEyeIcon),
    onBlur: () => handleOnBlur?.(name),
  });

  return (
    <View style={[styles.field, style, hasFocus && styles.focused]}>
      <TextBox
        returnKeyType="next"
        {...boxProps}
        {...focusHandlers}
        accessibilityLabel={showText}
        placeholder={showText}
        placeholderTextColor={Color.LIGHT_BLACK}
        value={value}
        onChangeText={(text) => handleChangeText(name, text, enableEyeIcon)}
        secureTextEntry={isHidden}
        autoCapitalize="none"
        autoCorrect={false}
        textContentType={boxProps.autoComplete ? undefined : 'none'}
        style={[textStyle.lPrimaryBlack, styles.text, styleText]}
      />
      {hasEye && (
        <ShowPasswordIcon
          password={value}
          visibility={isHidden ? AppConstant.Visibility_Off : AppConstant.Visibility}
          changePwdType={() => setHidden(!isHidden)}
        />
      )}
    </View>
  );
};

/**
 * `focused` sets a colour but no width, so it shows only where `row` or the caller's `style` gives
 * a border. It comes last in the list and therefore wins over the caller's border colour.
 */
const styles = StyleSheet.create({
  field: { ...row, minHeight: commonStyle.customtextinput.height },
  focused: { borderColor: Color.PRIMARY_BLACK },
  text: { flex: 1, minWidth: 0, minHeight: 44, paddingVertical: 0 },
});
