/*
 * Draws the heading row of a delivery step, with a back arrow in front where the step has
 * something to go back to.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { row, square, tapRoom } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface SheetTitleProps {
  title: string;
  /**
   * Leaving it out removes the arrow altogether; the first step of the sheet does so, while day
   * and slot pass their way back.
   */
  onBack?: () => void;
}

export const SheetTitle = ({ title, onBack }: SheetTitleProps) => (
  <View style={styles.title}>
    {onBack && (
      <Pressable role="button" aria-label="Back" onPress={onBack} style={tapRoom}>
        <Image source={icons.arrowBack} style={square(20)} />
      </Pressable>
    )}
    <Text role="heading" style={textStyle.lPrimaryBlackBold}>
      {title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  title: {
    ...row,
    columnGap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: Color.GREY_2,
  },
});
