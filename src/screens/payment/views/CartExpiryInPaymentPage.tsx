/*
 * Draws a warning strip with a link for changing the delivery slot, or nothing at all. It keeps no
 * state: the caller's flag decides whether the strip is there, and a press on the link goes
 * straight to the caller's function. Stopping the payment itself is left to the page around it.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface CartExpiryInPaymentPageProps {
  /**
   * Has to be a real boolean, since `&&` returns it as it is: a 0 here would be drawn as bare text
   * outside `Text`, which React Native rejects.
   */
  isCartExpiry: boolean;
  cartExpiryNavigation: () => void;
}

/** The delivery slot has passed: nothing is paid until another one is chosen. */
export const CartExpiryInPaymentPage = ({
  isCartExpiry,
  cartExpiryNavigation,
}: CartExpiryInPaymentPageProps) =>
  isCartExpiry && (
    <View role="alert" style={styles.strip}>
      <View style={styles.text}>
        <Text style={[textStyle.mPrimaryBlackBold, styles.warning]}>
          Selected shipping method/time slot is not available.
        </Text>
        <Text style={textStyle.sPrimaryBlack}>Please change it to continue.</Text>
      </View>
      <Pressable role="button" onPress={cartExpiryNavigation} style={styles.link}>
        <Image source={icons.edit} style={square(16)} />
        <Text style={textStyle.mPrimaryGreenBold}>CHANGE DATE</Text>
      </Pressable>
    </View>
  );

const styles = StyleSheet.create({
  strip: { ...row, gap: 12, paddingVertical: 8, paddingHorizontal: 16, backgroundColor: Color.WARNING_RED },
  text: { flex: 1, gap: 2 },
  warning: { color: Color.ERROR_RED },
  link: { ...row, gap: 4, minHeight: 44 },
});
