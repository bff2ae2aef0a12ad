import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { icons } from '@/assets/icons';
import { CartBadge } from '@/components/CartBadge';
import { StatusArea } from '@/components/StatusArea';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { commonComponentStyle } from '@/theme/commonComponentStyle';
import { row } from '@/theme/layout';
import { useHome, useHomeState } from '../homeContext';
import { HeaderButton } from './HeaderButton';
import { LocationTitle } from './LocationTitle';

const FADE_IN = 1000;

/** Stands in for the search bar while that is scrolled away. It fades in the first time only. */
const SearchButton = () => {
  const { leadTo } = useHome();
  const isVisible = useHomeState((state) => state.isSearchBarGone || state.countryPage !== '');
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isVisible) return;
    const fade = { toValue: 1, duration: FADE_IN, useNativeDriver: Platform.OS !== 'web' };
    Animated.timing(opacity, fade).start();
  }, [isVisible, opacity]);

  if (!isVisible) return null;
  return (
    <Animated.View style={{ opacity }}>
      <HeaderButton name="Search" icon={icons.searchIcon} onPress={() => leadTo.search('header')} />
    </Animated.View>
  );
};

const CartButton = () => {
  const { leadTo } = useHome();
  const count = useAppSelector(({ cartCount }) => cartCount.count);
  return (
    <HeaderButton name={count > 0 ? `Cart, ${count}` : 'Cart'} icon={icons.cart} onPress={leadTo.cart}>
      <CartBadge />
    </HeaderButton>
  );
};

/** Stays on top of the home page, which scrolls beneath it. */
export const TopHeader = () => {
  const isScrolled = useHomeState((state) => state.isSearchBarGone);
  return (
    <View style={[commonComponentStyle.topHeaderContainer, styles.header, isScrolled && styles.edge]}>
      <StatusArea />
      <View style={styles.row}>
        <LocationTitle />
        <SearchButton />
        <CartButton />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  header: { borderBottomWidth: 1, borderBottomColor: Color.WHITE },
  edge: { borderBottomColor: Color.GREY_3 },
  row: { ...row, minHeight: 48, paddingHorizontal: 16 },
});
