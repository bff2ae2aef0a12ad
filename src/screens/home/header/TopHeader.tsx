/*
 * Draws the fixed row at the top of the home page: the place, a search button that comes and goes,
 * and the cart. The search button and the line under the header both follow the store's mark that
 * the search bar has scrolled away, so they change together while the page scrolls.
 */
import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { icons } from '@/assets/icons';
import { CartButton } from '@/components/header/CartButton';
import { HeaderButton } from '@/components/header/HeaderButton';
import { StatusArea } from '@/components/header/StatusArea';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { commonComponentStyle } from '@/theme/commonComponentStyle';
import { row, square } from '@/theme/layout';
import { useHome, useHomeState } from '../homeContext';
import { LocationTitle } from './LocationTitle';

const FADE_IN = 1000;

/** Stands in for the search bar while that is scrolled away. It fades in the first time only. */
const SearchButton = () => {
  const { leadTo } = useHome();
  // A country page brings the button at any scroll position.
  const isVisible = useHomeState((state) => state.isSearchBarGone || state.countryPage !== '');
  // The value outlives the times when nothing is drawn, because the component itself stays
  // mounted. Once it has reached 1, the button comes back at full strength.
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isVisible) return;
    // The web has no native driver for animations, so they run in JavaScript there.
    const fade = { toValue: 1, duration: FADE_IN, useNativeDriver: Platform.OS !== 'web' };
    Animated.timing(opacity, fade).start();
  }, [isVisible, opacity]);

  if (!isVisible) return null;
  return (
    <Animated.View style={{ opacity }}>
      <HeaderButton name="Search" onPress={() => leadTo.search('header')}>
        <Image source={icons.searchIcon} style={square(25)} />
      </HeaderButton>
    </Animated.View>
  );
};

/** Stays on top of the home page, which scrolls beneath it. */
export const TopHeader = () => {
  const { leadTo } = useHome();
  const isScrolled = useHomeState((state) => state.isSearchBarGone);
  return (
    <View style={[commonComponentStyle.topHeaderContainer, styles.header, isScrolled && styles.edge]}>
      <StatusArea />
      <View style={styles.row}>
        <LocationTitle />
        <SearchButton />
        <CartButton onPress={leadTo.cart} />
      </View>
    </View>
  );
};

/**
 * The border is there from the start in white, so that scrolling changes its colour but not the
 * height of the header.
 */
const styles = StyleSheet.create({
  header: { borderBottomWidth: 1, borderBottomColor: Color.WHITE },
  edge: { borderBottomColor: Color.GREY_3 },
  row: { ...row, minHeight: 48, paddingHorizontal: 16 },
});
