/*
 * Draws each step as an icon between two half lines, coloured by comparing the step's place with
 * that of the current screen. Neighbouring halves meet to form one connecting line, so their two
 * conditions have to agree.
 */
import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { centred, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface CheckoutHeaderProps {
  /** Route of the screen that shows it. */
  formScreen: string;
}

/**
 * The order counts twice: it is the order on screen and the measure of progress.
 */
const STEPS = [
  { route: 'CartScreen', name: 'Cart', icon: icons.cart },
  { route: 'DeliveryAddress', name: 'Delivery Details', icon: icons.truckFastGrey },
  { route: 'PaymentPage', name: 'Payment', icon: icons.rupee },
];

const colorOf = (isReached: boolean): string => (isReached ? Color.GREEN_OFFER : Color.GREY_4);

/** The three steps of the checkout, and how far the shopper has come. */
export const CheckoutHeader = ({ formScreen }: CheckoutHeaderProps) => {
  // On DeliveryAddress this is 1: the line from Cart to Delivery Details is green in both halves
  // (0 < 1 and 1 <= 1), the one to Payment grey (1 < 1 and 2 <= 1 both fail). A route not in the
  // list gives -1, which turns all icons green but leaves the lines grey.
  const present = STEPS.findIndex(({ route }) => route === formScreen);
  return (
    <View style={styles.steps}>
      {STEPS.map(({ route, name, icon }, place) => (
        <View key={route} style={styles.step}>
          <View style={styles.marks}>
            <View
              style={[
                styles.line,
                styles.before,
                place > 0 && { backgroundColor: colorOf(place <= present) },
              ]}
            />
            <Image source={icon} tintColor={colorOf(present < 0 || place <= present)} style={square(20)} />
            <View
              style={[
                styles.line,
                styles.after,
                place < STEPS.length - 1 && { backgroundColor: colorOf(place < present) },
              ]}
            />
          </View>
          <Text
            numberOfLines={1}
            style={place === present ? textStyle.sPrimaryBlackMedium : textStyle.sPrimaryGreenDark}
          >
            {name}
          </Text>
        </View>
      ))}
    </View>
  );
};

/**
 * The outermost halves get no colour but still take their space, which keeps the first and last
 * icons centred above their names.
 */
const styles = StyleSheet.create({
  steps: { flexDirection: 'row', alignSelf: 'center', width: '90%', paddingVertical: 12 },
  step: { ...centred, flex: 1, rowGap: 4 },
  marks: { ...row, alignSelf: 'stretch' },
  line: { flex: 1, height: 1.5 },
  before: { marginRight: 6 },
  after: { marginLeft: 6 },
});
