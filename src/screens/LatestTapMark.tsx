import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { Color } from '@/theme/color';
import { centred, square } from '@/theme/layout';
import { lifted } from '@/theme/shapes';
import type { LatestTap } from './latestTap';

/** Floats over the foot of the page while the last tap finds out where it leads. All else can still be tapped. */
export const LatestTapMark = ({ tap }: { tap: LatestTap }) =>
  useStore(tap.state, ({ isWaiting }) => isWaiting) && (
    <View pointerEvents="none" style={styles.mark}>
      <ActivityIndicator color={Color.PRIMARY_GREEN} accessibilityLabel="Loading" />
    </View>
  );

const styles = StyleSheet.create({
  mark: {
    ...centred,
    ...square(44),
    ...lifted(4),
    position: 'absolute',
    bottom: 24,
    alignSelf: 'center',
    borderRadius: 22,
    backgroundColor: Color.WHITE,
  },
});
