/*
 * Draws the foot of the add-ons page: a line with the number chosen, the running total and the
 * button that ends the step. Number and total are worked out from the store's list on each render,
 * so they follow a change in the grid or the sheet without any state here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import type { AddOnsScreenParams } from '@/base/routes/productAndCart';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { aboveBottomBar, row, rowApart, square } from '@/theme/layout';
import { lifted } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import { priceText } from '@/utils/prices';
import { useAddOns } from '../addOnsContext';
import { countOf, totalOf } from '../chosen';

/** How many were chosen, what it comes to, and the way on. */
export const ContinueBar = ({ gift }: { gift: AddOnsScreenParams }) => {
  const { onContinue } = useAddOns();
  // The list also holds add-ons with quantity 0, which add nothing to either figure. Quantities 2,
  // 0 and 1 give '3 items'; a gift of 500 with 99 for shipping and two add-ons of 50 comes to 699.
  const addOns = useAppSelector((state) => state.addOns.addonsList);
  // At 0 the button offers to skip, which fits onContinue: without a choice it posts nothing and
  // goes straight on.
  const count = countOf(addOns);
  return (
    <View style={styles.whole}>
      {count === 0 ? (
        <View style={styles.none} />
      ) : (
        <View role="status" style={styles.count}>
          <Image source={icons.blueBox} style={square(18)} />
          <Text style={textStyle.sPrimaryBlackMedium}>
            {`${count} ${count === 1 ? 'item' : 'items'} added to Gift`}
          </Text>
        </View>
      )}
      <View style={styles.bar}>
        <View style={styles.half}>
          <Text style={textStyle.xlBlackBold}>{priceText(totalOf(gift, addOns))}</Text>
          <Text style={textStyle.xsGrey5}>Inclusive of all taxes</Text>
        </View>
        <ButtonVLR
          look="main"
          title={count ? String.Continue : String.Skip_Continue}
          onPress={onContinue}
          style={styles.half}
        />
      </View>
    </View>
  );
};

/**
 * A thin grey strip stands in for the count line while nothing is chosen, so the bar keeps an
 * upper edge.
 */
const styles = StyleSheet.create({
  whole: { ...lifted(8), ...aboveBottomBar, backgroundColor: Color.WHITE },
  none: { height: 4, backgroundColor: Color.LIGHT_GREY },
  count: {
    ...row,
    justifyContent: 'center',
    columnGap: 8,
    paddingVertical: 8,
    backgroundColor: Color.BLUE_BG,
  },
  bar: { ...rowApart, columnGap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  half: { flex: 1 },
});
