import { StyleSheet, View } from 'react-native';
import { square } from '@/theme/layout';

interface ChevronProps {
  /** Of the room around it, like an icon's. */
  size?: number;
  color: string;
}

/** Points to the right. Drawn, for an icon font would weigh more than all else that the home page loads. */
export const Chevron = ({ size = 20, color }: ChevronProps) => {
  const side = size * 0.4;
  return (
    <View
      style={[styles.chevron, square(side), { marginHorizontal: (size - side) / 2, borderColor: color }]}
    />
  );
};

const styles = StyleSheet.create({
  chevron: { borderTopWidth: 1.5, borderRightWidth: 1.5, transform: [{ rotate: '45deg' }] },
});
