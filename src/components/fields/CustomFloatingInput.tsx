import type { ReactNode, Ref } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { icons } from '@/assets/icons';
import { Image, type ImageSource, type ImageStyle } from '@/platform/image';
import { TextBox } from '@/platform/textBox';
import { Color } from '@/theme/color';
import { commonStyle } from '@/theme/commonStyle';
import { square } from '@/theme/layout';
import { scaled } from '@/theme/scaling';
import { textStyle } from '@/theme/textStyle';
import { FieldButton } from './FieldButton';
import type { ErrorDescription } from './FieldError';
import { FieldGlyph, type GlyphName } from './FieldGlyph';
import { FloatingLabel, restingLabel } from './FloatingLabel';
import { useFocus } from './useFocus';

type PassedOn =
  | 'autoCapitalize'
  | 'autoComplete'
  | 'autoFocus'
  | 'editable'
  | 'keyboardType'
  | 'maxLength'
  | 'multiline'
  | 'numberOfLines'
  | 'onSubmitEditing'
  | 'returnKeyType'
  | 'secureTextEntry'
  | 'submitBehavior';

interface CustomFloatingInputProps<Name = string, ErrorName = string>
  extends Pick<TextInputProps, PassedOn>,
    ErrorDescription {
  label?: string;
  placeholder?: string;
  /** Held by the caller. A field that is given none counts as filled. */
  value?: string;
  name: Name;
  /** What the caller calls the error of this field. */
  errorName?: ErrorName;
  handleChangeText: (name: Name, text: string, errorName?: ErrorName) => void;
  /** Hears of the Backspace key in the field "expiryDate", and of nothing else. */
  onKeyPress?: TextInputProps['onKeyPress'];
  onFocus?: TextInputProps['onFocus'];
  onBlur?: TextInputProps['onBlur'];
  inputRef?: Ref<TextInput>;
  isFocused?: boolean;
  /** Draws no label; the placeholder stands in for it. */
  disableAnimation?: boolean;
  /** The resting label's distance from the top edge, for a field of many lines. */
  topOutputRange?: number;
  from?: 'messageTemplate' | 'PDP';
  leftIcon?: GlyphName;
  leftIconColor?: string;
  leftIconSize?: number;
  /** "clear" and "contacts" are pictures of our own, any other name is a glyph. */
  rightIcon?: GlyphName | '' | null;
  rightIconColor?: string;
  rightIconSize?: number;
  /** What a press on the right icon does, for screen readers; the icon’s own name without it. */
  rightIconLabel?: string;
  onPressClear?: () => void;
  onPressRightIcon?: () => void;
  rightImage?: ImageSource | number;
  rightImageStyle?: StyleProp<ImageStyle>;
  onPressRightImmage?: () => void;
  showLoader?: boolean;
  /** Drawn last, at the right end. */
  end?: ReactNode;
  mainViewstyle?: StyleProp<ViewStyle>;
  viewstyle?: StyleProp<ViewStyle>;
  style?: StyleProp<TextStyle>;
  labelTextStyle?: StyleProp<TextStyle>;
}

const boxHeight = (from: string | undefined, viewstyle: StyleProp<ViewStyle>) => {
  if (from === 'messageTemplate') return 100;
  if (from === 'PDP') return scaled(38);
  return StyleSheet.flatten(viewstyle)?.height ?? commonStyle.customtextinput.height;
};

const OWN_PICTURES = { clear: icons.clearSearch, contacts: icons.contacts };

const TEXT_INSET = commonStyle.customtextinputtext.paddingHorizontal;

/** Half the height of a line, which takes the resting label from its top edge to its middle. */
const HALF_A_LINE = 8;

/** The boxed text field of most forms. Its frame turns dark with the focus unless `viewstyle` colours it. */
export const CustomFloatingInput = <Name, ErrorName = string>({
  label = '',
  placeholder,
  value,
  name,
  errorName,
  handleChangeText,
  onKeyPress,
  onFocus,
  onBlur,
  inputRef,
  isFocused = false,
  disableAnimation = false,
  topOutputRange = 10,
  from,
  leftIcon,
  leftIconColor,
  leftIconSize,
  rightIcon,
  rightIconColor,
  rightIconSize,
  rightIconLabel,
  onPressClear,
  onPressRightIcon,
  rightImage,
  rightImageStyle,
  onPressRightImmage,
  showLoader = false,
  end,
  mainViewstyle,
  viewstyle,
  style,
  labelTextStyle,
  ...boxProps
}: CustomFloatingInputProps<Name, ErrorName>) => {
  const [hasFocus, focusHandlers] = useFocus({ onFocus, onBlur });
  const isRaised = isFocused || hasFocus || value !== '';
  const isLocked = boxProps.editable === false;

  return (
    <View style={mainViewstyle}>
      <View
        style={[
          commonStyle.customtextinput,
          hasFocus && styles.focused,
          isLocked && styles.locked,
          viewstyle,
          boxProps['aria-invalid'] && styles.wrong,
          { height: boxHeight(from, viewstyle), paddingVertical: 0 },
        ]}
      >
        {leftIcon && (
          <View style={styles.leftIcon}>
            <FieldGlyph name={leftIcon} color={leftIconColor} size={leftIconSize} />
          </View>
        )}
        <View style={styles.room}>
          <TextBox
            autoCapitalize="none"
            {...boxProps}
            {...focusHandlers}
            ref={inputRef}
            accessibilityLabel={label.trim() || placeholder}
            placeholder={disableAnimation || isRaised ? placeholder : undefined}
            placeholderTextColor={Color.GREY_5}
            value={value}
            onChangeText={(text) => handleChangeText(name, text, errorName)}
            onKeyPress={(event) => {
              if (name === 'expiryDate' && event.nativeEvent.key === 'Backspace') onKeyPress?.(event);
            }}
            autoCorrect={false}
            textContentType={boxProps.autoComplete ? undefined : 'none'}
            style={[
              textStyle.lPrimaryBlack,
              commonStyle.customtextinputtext,
              boxProps.multiline && styles.lines,
              isLocked && textStyle.lLightBlack,
              style,
            ]}
          />
          {!disableAnimation && label !== '' && (
            <FloatingLabel
              label={label}
              inset={TEXT_INSET}
              isRaised={isRaised}
              restingAt={boxProps.multiline ? topOutputRange + HALF_A_LINE : undefined}
              style={[
                styles.label,
                isRaised && styles.raisedLabel,
                isLocked && styles.lockedLabel,
                labelTextStyle,
              ]}
            />
          )}
        </View>
        {rightIcon && (
          <FieldButton
            label={rightIconLabel ?? rightIcon.replaceAll('-', ' ')}
            onPress={rightIcon === 'clear' ? onPressClear : onPressRightIcon}
          >
            {rightIcon === 'clear' || rightIcon === 'contacts' ? (
              <Image source={OWN_PICTURES[rightIcon]} contentFit="contain" style={styles.picture} />
            ) : (
              <FieldGlyph name={rightIcon} color={rightIconColor} size={rightIconSize} />
            )}
          </FieldButton>
        )}
        {rightImage && (
          <FieldButton label={`${label} picture`} onPress={onPressRightImmage}>
            <Image source={rightImage} contentFit="contain" style={[styles.picture, rightImageStyle]} />
          </FieldButton>
        )}
        {showLoader && <ActivityIndicator size={20} color={Color.COLOR_PRIMARY} style={styles.loader} />}
        {end && <View style={styles.end}>{end}</View>}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  focused: { borderColor: Color.PRIMARY_BLACK },
  wrong: { borderColor: Color.ERROR_RED },
  locked: { backgroundColor: Color.LL_GRAY },
  // The grey of other labels is hard to read on this ground.
  lockedLabel: { backgroundColor: Color.LL_GRAY, color: Color.LIGHT_BLACK },
  leftIcon: { marginLeft: 8 },
  room: { flex: 1, height: '100%' },
  lines: { paddingTop: 10, textAlignVertical: 'top' },
  label: restingLabel,
  raisedLabel: { fontFamily: 'Inter-SemiBold', fontSize: scaled(10) },
  picture: square(scaled(16)),
  loader: { marginHorizontal: 8 },
  end: { paddingRight: 8 },
});
