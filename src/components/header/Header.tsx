/*
 * Lays out a bar from keys: one icon on the left, up to two on the right, and between them a title
 * with a count of products, or on the home screen a search box. `Header` gathers the taps and
 * `disable` once and hands them to each `HeaderIcon`, which picks the button for its key and the
 * one tap that belongs to it. Nothing is kept here between drawings; the number on the cart comes
 * from the store through `CartButton`.
 */
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { icons } from '@/assets/icons';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { commonComponentStyle } from '@/theme/commonComponentStyle';
import { square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { CartButton } from './CartButton';
import { HeaderButton } from './HeaderButton';
import { SearchInvitation, type SearchInvitationProps } from './SearchInvitation';
import { StatusArea } from './StatusArea';

interface HeaderTaps {
  onPressBack?: () => void;
  onPressCart?: () => void;
  onPressSearchIcon?: () => void;
  /**
   * Called even while the header is disabled.
   */
  onPressClearAll?: () => void;
}

interface HeaderProps extends HeaderTaps, SearchInvitationProps {
  /** "back", "cart", "search" or "clear"; any other key draws nothing. */
  leftIcon?: string;
  /**
   * Drawn before `rightOneIcon`, so it is the inner one of the two.
   */
  rightSecondIcon?: string;
  rightOneIcon?: string;
  /**
   * An empty title, the default, draws no heading at all, so that screen readers meet no blank
   * one.
   */
  headerTitle?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Number of products, as a line under the title. */
  plpCount?: number | string;
  /**
   * With `fromHome` this shows the search box, otherwise a search icon after the title; both call
   * `onPressSearchIcon`. With `fromHome` alone there is neither a box nor a title.
   */
  searchVisible?: boolean;
  /** A search box takes the place of the title. */
  fromHome?: boolean;
  /** Greys the header out and ignores its taps. */
  disable?: boolean;
  /**
   * The background, white unless given.
   */
  color?: string;
  /**
   * Applied last, so a background in here wins over `color`.
   */
  headerContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * Takes the taps of all icons, though one icon uses one at most; so `Header` can spread the same
 * object into each.
 */
interface HeaderIconProps extends HeaderTaps {
  icon: string;
  disable?: boolean;
}

const HeaderIcon = ({
  icon,
  disable,
  onPressBack,
  onPressCart,
  onPressSearchIcon,
  onPressClearAll,
}: HeaderIconProps) => {
  switch (icon) {
    case 'back':
      return (
        <HeaderButton name="Back" disabled={disable} onPress={onPressBack}>
          <Image source={icons.arrowBack} style={styles.backIcon} />
        </HeaderButton>
      );
    case 'cart':
      return <CartButton disabled={disable} onPress={onPressCart} />;
    case 'search':
      return (
        <HeaderButton name="Search" disabled={disable} onPress={onPressSearchIcon}>
          <Image source={icons.searchIcon} style={styles.icon} />
        </HeaderButton>
      );
    // `disable` is left out here, so "Clear All" can still be pressed in a disabled header.
    case 'clear':
      return (
        <HeaderButton name="Clear All" onPress={onPressClearAll}>
          <Text style={textStyle.mWhiteBold}>Clear All</Text>
        </HeaderButton>
      );
    // The defaults end here too: "menu" on the left and the empty keys on the right take no place
    // in the bar.
    default:
      return null;
  }
};

/** The bar on top of most screens. */
export const Header = ({
  leftIcon = 'menu',
  rightSecondIcon = '',
  rightOneIcon = '',
  headerTitle = '',
  titleStyle,
  plpCount,
  searchVisible = false,
  fromHome = false,
  disable = false,
  color = Color.WHITE,
  headerContainerStyle,
  onPressBack,
  onPressCart,
  onPressSearchIcon,
  onPressClearAll,
  ...invitation
}: HeaderProps) => {
  // Bundled for all icons of the bar. The search box is no `HeaderIcon` and takes `disable` and
  // its tap directly.
  const taps = { disable, onPressBack, onPressCart, onPressSearchIcon, onPressClearAll };
  return (
    <View style={[commonComponentStyle.headerContainer, { backgroundColor: color }, headerContainerStyle]}>
      <StatusArea />
      <View style={commonComponentStyle.headerSubContainer}>
        {fromHome && searchVisible && (
          <TouchableOpacity
            accessibilityRole="button"
            aria-label="Search"
            disabled={disable}
            onPress={() => onPressSearchIcon?.()}
            style={[commonComponentStyle.headerSearchContainer, styles.filling]}
          >
            <Image source={icons.searchIcon} tintColor={Color.PRIMARY_GREEN} style={styles.icon} />
            <SearchInvitation {...invitation} />
          </TouchableOpacity>
        )}
        <HeaderIcon icon={leftIcon} {...taps} />
        {!fromHome && (
          <View style={[styles.filling, leftIcon !== 'back' && styles.titleAlone]}>
            {headerTitle !== '' && (
              <Text role="heading" numberOfLines={1} style={[textStyle.lPrimaryBlackBold, titleStyle]}>
                {headerTitle}
              </Text>
            )}
            {Boolean(plpCount) && (
              <Text numberOfLines={1} style={textStyle.xsGrey9Medium}>
                {`${plpCount} Products`}
              </Text>
            )}
          </View>
        )}
        {!fromHome && searchVisible && <HeaderIcon icon="search" {...taps} />}
        <HeaderIcon icon={rightSecondIcon} {...taps} />
        <HeaderIcon icon={rightOneIcon} {...taps} />
      </View>
      {disable && <View style={[StyleSheet.absoluteFill, styles.greyedOut]} />}
    </View>
  );
};

/**
 * `titleAlone` makes up for the space that a back icon would give the title. `greyedOut` lies over
 * the whole bar, and without `pointerEvents: 'none'` it would swallow the tap on "Clear All".
 */
const styles = StyleSheet.create({
  backIcon: square(22),
  icon: square(25),
  filling: { flex: 1 },
  titleAlone: { paddingLeft: 16 },
  greyedOut: { backgroundColor: Color.TRANS_BLACK, pointerEvents: 'none' },
});
