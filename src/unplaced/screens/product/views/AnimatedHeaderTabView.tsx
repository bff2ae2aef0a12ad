/*
 * Draws a bar of section tabs plus a "Top" button and reports presses by tab name. It holds no
 * state and does no scrolling itself: the caller says which tab is marked, how opaque the bar is
 * and whether it reacts. Which tabs there are is worked out by `getPDPHeaderTabs` from `header`.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Animated, Pressable, StyleSheet, Text, View } from 'react-native';
import { Color } from '@/theme/color';
import { centred } from '@/theme/layout';
import { lifted } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import { getPDPHeaderTabs, type SectionPositions } from '@/unplaced/utils/productPage';

interface AnimatedHeaderTabViewProps {
  header: Omit<SectionPositions, 'lastPos'>;
  /** Name of the marked tab; nothing is drawn while there is none. */
  selected: string;
  /** From 0, not to be seen, to 1. */
  fadeAnim: Animated.Value;
  /** Hears the name of a tab, and "" for the way back to the top. */
  handleOnPressTab: (tab: string) => void;
  /**
   * Turns off the tabs and the "Top" button and lays a shade over the bar.
   */
  disable?: boolean;
}

/** Leads to the sections of a long page, and back to its top. */
export const AnimatedHeaderTabView = ({
  header,
  selected,
  fadeAnim,
  handleOnPressTab,
  disable = false,
}: AnimatedHeaderTabViewProps) => {
  // Opacity 0 alone would leave the bar mounted and open to presses; this takes it away
  // altogether.
  if (selected === '') return null;
  return (
    <Animated.View style={[styles.bar, { opacity: fadeAnim }]}>
      <View role="tablist" style={styles.tabs}>
        {getPDPHeaderTabs(header).map(({ tab }) => {
          // The name is label, key and reported value at once, so the names have to be unique.
          const isSelected = tab === selected;
          return (
            <Pressable
              key={tab}
              role="tab"
              aria-selected={isSelected}
              disabled={disable}
              onPress={() => handleOnPressTab(tab)}
              style={[styles.tab, isSelected && styles.selected]}
            >
              <Text style={isSelected ? textStyle.mOrangeMedium : textStyle.mBlackMedium}>{tab}</Text>
            </Pressable>
          );
        })}
      </View>
      <Pressable role="button" disabled={disable} onPress={() => handleOnPressTab('')} style={styles.top}>
        <MaterialIcons aria-hidden name="keyboard-arrow-up" size={28} color={Color.BLACK} />
        <Text style={textStyle.xsBlack}>Top</Text>
      </Pressable>
      {disable && <View style={styles.cover} />}
    </Animated.View>
  );
};

/**
 * The transparent border keeps the text in place when a tab gets marked. `cover` lets touches
 * through, so it is `disabled` that stops the presses.
 */
const styles = StyleSheet.create({
  bar: { ...lifted(3), flexDirection: 'row', height: 48, backgroundColor: Color.WHITE },
  tabs: { flexDirection: 'row', flex: 1 },
  tab: { ...centred, flex: 1, borderBottomWidth: 2, borderBottomColor: Color.TRANSPARENT },
  selected: { borderBottomColor: Color.ORANGE },
  top: { ...centred, width: '15%', backgroundColor: Color.GREY_2 },
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none', backgroundColor: Color.TRANS_BLACK },
});
