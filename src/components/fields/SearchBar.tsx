/*
 * Draws a search box with an icon in front. The text belongs to the caller: typing goes out
 * through `onChangeText` and is seen only when it comes back as `value`. The component itself
 * remembers just whether the box has the focus, for the colour of the border.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { icons } from '@/assets/icons';
import { Image } from '@/platform/image';
import { TextBox } from '@/platform/textBox';
import { Color } from '@/theme/color';
import { square } from '@/theme/layout';
import { searchStyles } from '@/theme/searchStyles';
import { textStyle } from '@/theme/textStyle';

interface SearchBarProps {
  value: string;
  onChangeText: (text: string) => void;
  /**
   * Also the name that a screen reader gives the box. Without one, or with an empty one, both say
   * "Search".
   */
  placeholder?: string;
}

export const SearchBar = ({ value, onChangeText, placeholder }: SearchBarProps) => {
  const [isFocused, setFocused] = useState(false);
  return (
    <View style={[searchStyles.searchBarContainer, isFocused && styles.focused]}>
      <Image source={icons.searchIcon} tintColor={Color.LIGHT_BLACK} style={styles.icon} />
      <TextBox
        value={value}
        onChangeText={onChangeText}
        placeholder={placeholder || 'Search'}
        aria-label={placeholder || 'Search'}
        autoComplete="off"
        autoCorrect={false}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[searchStyles.searchBarText, textStyle.mLightBlack]}
      />
    </View>
  );
};

/**
 * `focused` follows the container's style in the list, so its border colour wins while the box has
 * the focus.
 */
const styles = StyleSheet.create({
  focused: { borderColor: Color.ORANGE },
  icon: square(24),
});
