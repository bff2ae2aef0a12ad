/*
 * Draws two tabs and reports the screen of the pressed one; which is marked comes from `selected`,
 * so a press changes nothing here until the caller renders anew.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Color } from '@/theme/color';
import { centred } from '@/theme/layout';
import { tsParent } from '@/theme/textStyle';

interface MyOrderRaiseQueryTopBarProps {
  /** 0 for the orders. */
  selected: number;
  onClick: (screen: 'MyOrderScreen' | 'FAQScreen') => void;
}

/**
 * `as const` keeps the screen names as literal types, which `onClick` demands.
 */
const TABS = [
  { title: 'Orders', screen: 'MyOrderScreen' },
  { title: "FAQ's", screen: 'FAQScreen' },
] as const;

/** Leads from the orders to the questions about them, and back. */
export const MyOrderRaiseQueryTopBar = ({ selected, onClick }: MyOrderRaiseQueryTopBarProps) => (
  <View role="tablist" style={styles.bar}>
    {TABS.map(({ title, screen }, index) => {
      // Any `selected` other than 0 marks the second tab: with 2, index 0 gives true === false and
      // index 1 gives false === false. A third entry would be marked together with the second.
      const isSelected = (index === 0) === (selected === 0);
      return (
        <Pressable
          key={screen}
          role="tab"
          aria-selected={isSelected}
          onPress={() => onClick(screen)}
          style={[styles.tab, isSelected && styles.selected]}
        >
          <Text style={[tsParent.lBold, styles.text, isSelected && styles.selectedText]}>{title}</Text>
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: {
    ...centred,
    flex: 1,
    minHeight: 48,
    borderBottomWidth: 2,
    borderBottomColor: Color.TRANSPARENT,
  },
  selected: { borderBottomColor: Color.PRIMARY_GREEN_DARK },
  text: { color: Color.PRIMARY_GREEN },
  selectedText: { color: Color.PRIMARY_GREEN_DARK },
});
