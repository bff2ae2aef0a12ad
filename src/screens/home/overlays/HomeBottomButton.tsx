/*
 * Draws a button while the home state says that the end of the page is near, and hands its tap to
 * the home context, which does the scrolling.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Text, TouchableOpacity } from 'react-native';
import { Color } from '@/theme/color';
import { homeStyles } from '@/theme/homeStyles';
import { textStyle } from '@/theme/textStyle';
import { useHome, useHomeState } from '../homeContext';

/** Leads from the end of the page back to its top. */
export const HomeBottomButton = () => {
  const home = useHome();
  const isEndNear = useHomeState((state) => state.isEndNear);
  // Must stay below both hooks, since React needs the same hooks in the same order at each render.
  if (!isEndNear) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={10}
      onPress={home.scrollToTop}
      style={homeStyles.scrollToTopStyle}
    >
      <MaterialIcons aria-hidden name="arrow-upward" size={16} color={Color.WHITE} />
      <Text style={textStyle.sWhiteMedium}> Scroll to Top</Text>
    </TouchableOpacity>
  );
};
