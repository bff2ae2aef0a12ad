/*
 * Draws one add-on as a checkbox with its picture, name and prices, and beside it an info button
 * if there is a text to show. Whether it is ticked comes from `item` alone: a tap only reports the
 * index to the parent, and the mark changes when a new `item` arrives. The one thing remembered
 * here is the time of the last tap that counted.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { AddOn } from '@/base/product';
import { Picture } from '@/components/gifts/Picture';
import { Color } from '@/theme/color';
import { centred, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { getListPriceCondition, priceText } from '@/utils/prices';

/** Milliseconds after a tap in which a second one does not count: it would give the add-on up again. */
const REST = 300;

interface FrequentlyBoughtItemProps {
  item: AddOn;
  /** Its place in the list, from 0. */
  index: number;
  imageDomain: string;
  onClick: (index: number) => void;
  /** Hears the text about the add-on, as HTML. */
  onClickInfo: (addonInfo: string) => void;
}

/** An add-on to tick, with its picture, name and price. */
export const FrequentlyBoughtItem = ({
  item,
  index,
  imageDomain,
  onClick,
  onClickInfo,
}: FrequentlyBoughtItemProps) => {
  // A ref, as the next tap must see the new time at once and nothing on screen depends on it.
  // Starting at minus infinity lets the first tap through however small the clock still is.
  const lastTap = useRef(Number.NEGATIVE_INFINITY);
  const { path, priceDetails, addonInfo } = item;
  // `||` rather than `??`, so an empty `altName` gives way to the product name too.
  const name = item.altName || item.productName;
  // Exactly 1 counts as ticked; a missing quantity, 0 or 2 shows an empty box.
  const isChosen = item.quantity === 1;
  const press = () => {
    const now = performance.now();
    // A dropped tap leaves `lastTap` as it was. Of taps at 1000, 1200 and 1350 ms the second is
    // dropped (200 < 300), while the third counts, being 350 ms after the first.
    if (now - lastTap.current < REST) return;
    lastTap.current = now;
    onClick(index);
  };
  return (
    <View style={row}>
      <Pressable
        role="checkbox"
        aria-checked={isChosen}
        onPress={press}
        style={({ pressed }) => [styles.choice, pressed && styles.pressed]}
      >
        <Ionicons
          aria-hidden
          name={isChosen ? 'checkbox' : 'square-outline'}
          size={22}
          color={isChosen ? Color.ORANGE : Color.GREY_5}
        />
        <Picture uri={path ? imageDomain + path : ''} style={styles.picture} />
        <View style={styles.about}>
          <Text numberOfLines={2} style={textStyle.mPrimaryBlackMedium}>
            {name}
          </Text>
          <View style={styles.prices}>
            {Boolean(priceDetails?.price) && (
              <Text style={textStyle.mPrimaryBlackBold}>{priceText(priceDetails?.price)}</Text>
            )}
            {getListPriceCondition(priceDetails) && (
              <Text style={[textStyle.sGrey5, styles.struck]}>{priceText(priceDetails?.listPrice)}</Text>
            )}
          </View>
        </View>
      </Pressable>
      {addonInfo && (
        <Pressable
          role="button"
          aria-label={`About ${name}`}
          onPress={() => onClickInfo(addonInfo)}
          style={({ pressed }) => [styles.info, pressed && styles.pressed]}
        >
          <MaterialIcons aria-hidden name="info-outline" size={20} color={Color.GREY_5} />
        </Pressable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  choice: { ...row, flex: 1, gap: 12, minHeight: 76, paddingVertical: 8 },
  pressed: { opacity: 0.6 },
  picture: { ...square(60), borderRadius: 8, backgroundColor: Color.GREY_1 },
  about: { flex: 1, gap: 4 },
  prices: { ...row, gap: 8 },
  struck: { textDecorationLine: 'line-through' },
  info: { ...centred, ...square(44) },
});
