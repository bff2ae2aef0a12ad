/*
 * Draws a strip whose single icon is chosen by a key. Three of the keys lead to a button with its
 * own name, picture, colour and tap, looked up in a map; "search" is a mere picture that cannot be
 * pressed. With an unknown key the strip stays, with its heading but without an icon.
 */
import { StyleSheet, View } from 'react-native';
import { icons } from '@/assets/icons';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { commonComponentStyle } from '@/theme/commonComponentStyle';
import { square } from '@/theme/layout';
import { UnseenHeading } from '../texts/UnseenHeading';
import { HeaderButton } from './HeaderButton';
import { StatusArea } from './StatusArea';

interface SearchHeaderProps {
  /** "back", "search", "clear" or "keyboard-voice"; any other key draws nothing. */
  leftIcon?: string;
  /**
   * Each tap belongs to one key, and is called only while that key's icon is shown.
   */
  onPressBack?: () => void;
  onPressClear?: () => void;
  onPressVoice?: () => void;
}

/** The grey strip on top of the search screen, with one icon. */
export const SearchHeader = ({
  leftIcon = 'back',
  onPressBack,
  onPressClear,
  onPressVoice,
}: SearchHeaderProps) => {
  // Built anew with each drawing, because it holds the callbacks of that drawing. "search" is
  // missing on purpose, as it has no tap.
  const buttons = new Map([
    ['back', { name: 'Back', picture: icons.arrowBack, color: Color.PRIMARY_BLACK, onPress: onPressBack }],
    ['clear', { name: 'Clear', picture: icons.clearSearch, color: Color.LIGHT_BLACK, onPress: onPressClear }],
    [
      'keyboard-voice',
      { name: 'Search by voice', picture: icons.microphone, color: Color.LIGHT_BLACK, onPress: onPressVoice },
    ],
  ]);
  // Undefined for "search" and for unknown keys, which then get no button.
  const button = buttons.get(leftIcon);
  return (
    <View style={[commonComponentStyle.headerContainer, styles.strip]}>
      <StatusArea />
      <UnseenHeading text="Search" />
      <View style={commonComponentStyle.headerSubContainer}>
        {leftIcon === 'search' && (
          <View style={commonComponentStyle.headerIconContainer}>
            <Image source={icons.searchIcon} tintColor={Color.LIGHT_BLACK} style={styles.icon} />
          </View>
        )}
        {button && (
          <HeaderButton
            name={button.name}
            onPress={button.onPress}
            style={leftIcon === 'keyboard-voice' && styles.voice}
          >
            <Image source={button.picture} tintColor={button.color} style={styles.icon} />
          </HeaderButton>
        )}
      </View>
    </View>
  );
};

/**
 * `voice` sets the microphone off from the grey strip with a white ground.
 */
const styles = StyleSheet.create({
  strip: { backgroundColor: Color.PRIMARY_GREY_BG },
  voice: { backgroundColor: Color.WHITE },
  icon: square(24),
});
