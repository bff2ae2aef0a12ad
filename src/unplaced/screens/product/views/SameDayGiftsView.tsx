import { Animated, Easing, Pressable, StyleSheet } from 'react-native';
import type { ScreenNavigation } from '@/components/useScreen';
import { useSwing } from '@/components/useSwing';
import store from '@/store/store';
import { centred } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { sameDayListParams } from '@/utils/sameDayList';

interface SameDayGiftsViewProps {
  navigation: ScreenNavigation;
  /** Of the list that it leads to. */
  categoryId: string;
  msg: string;
}

const PULSE = Easing.out(Easing.ease);

/** A pulsing link to gifts that still arrive today; it leads nowhere while there is no place in India. */
export const SameDayGiftsView = ({ navigation, categoryId, msg }: SameDayGiftsViewProps) => {
  const pulse = useSwing(1, 500, PULSE);
  const open = () => {
    const list = sameDayListParams(store.getState().pdp.locationDetailsList, categoryId);
    if (list) navigation.replace('GiftListScreen', list);
  };
  return (
    <Pressable role="link" onPress={open} style={styles.row}>
      <Animated.Text
        style={[
          textStyle.mRedMedium,
          { opacity: pulse.interpolate({ inputRange: [0, 1], outputRange: [1, 0.4] }) },
        ]}
      >
        {` ${msg}`}
      </Animated.Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({ row: { ...centred, minHeight: 44, paddingHorizontal: 16 } });
