/*
 * Draws the search box around a text that the parent holds. Typing, submitting, clearing and the
 * microphone are all handed to the parent, and the new text comes back as value. That value also
 * decides the right end of the box: the voice button while it is empty, the clear button as soon
 * as there is a character, even a blank.
 */
import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { icons } from '@/assets/icons';
import { HeaderButton } from '@/components/header/HeaderButton';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { keepFocus } from '@/platform/keepFocus';
import { TextBox } from '@/platform/textBox';
import { Color } from '@/theme/color';
import { square } from '@/theme/layout';
import { searchStyles } from '@/theme/searchStyles';
import { textStyle } from '@/theme/textStyle';

interface SearchInputViewProps {
  value: string;
  onChangeText: (text: string) => void;
  onSearchPressed: () => void;
  onPressClear: () => void;
  onPressVoice: () => void;
}

/** The box of the search page. The keyboard is open when the page comes in. */
export const SearchInputView = ({
  value,
  onChangeText,
  onSearchPressed,
  onPressClear,
  onPressVoice,
}: SearchInputViewProps) => {
  const box = useRef<TextInput>(null);
  // Emptying the value replaces the clear button by the microphone, so the focus is put on the box
  // itself for the shopper to type on.
  const clear = () => {
    onPressClear();
    box.current?.focus();
  };
  return (
    <View style={[searchStyles.searchBarContainer, styles.box, value !== '' && styles.filled]}>
      <Image source={icons.searchIcon} tintColor={Color.PRIMARY_GREEN} style={square(22)} />
      <TextBox
        ref={box}
        autoFocus
        value={value}
        onChangeText={onChangeText}
        onSubmitEditing={onSearchPressed}
        aria-label="Search"
        placeholder=" Sending  good luck plant or more"
        placeholderTextColor={Color.GREY_5}
        returnKeyType="search"
        autoComplete="off"
        autoCorrect={false}
        autoCapitalize="none"
        spellCheck={false}
        style={[searchStyles.searchBarText, textStyle.mPrimaryBlack]}
      />
      {value === '' ? (
        <>
          <View style={styles.divider} />
          <HeaderButton name="Search by voice" onPress={onPressVoice}>
            <Image source={icons.microphone} style={square(24)} />
          </HeaderButton>
        </>
      ) : (
        <View {...keepFocus}>
          <HeaderButton name={String.clear} onPress={clear}>
            <Image source={icons.clearSearch} tintColor={Color.LIGHT_BLACK} style={square(20)} />
          </HeaderButton>
        </View>
      )}
    </View>
  );
};

/**
 * These come after the shared search bar styles in the array, and the later entry wins:
 * paddingRight 0 and the dark border of a filled box hold only in that order.
 */
const styles = StyleSheet.create({
  box: { minHeight: 48, marginTop: 12, paddingRight: 0 },
  filled: { borderColor: Color.PRIMARY_BLACK },
  divider: { width: 1, height: 24, backgroundColor: Color.DIVIDER },
});
