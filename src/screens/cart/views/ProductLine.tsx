/*
 * Lays out picture, name, price and quantity of one line, and leaves the meaning of each action to
 * its caller. The price comes in as `children`, so a page can show it in its own way. Both
 * callbacks go straight to `QuantityView`, which decides between them.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/gifts/Picture';
import { Color } from '@/theme/color';
import { outline, row, rowApart, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { QuantityView } from './QuantityView';

interface ProductLineProps {
  name: string;
  image: string;
  /** Add-ons have a smaller picture. */
  isGift: boolean;
  quantity: number;
  /** Opens the gift's page. */
  onPress?: () => void;
  /**
   * Gets the new total, not the difference: "more" at 2 calls it with 3. At nine pieces that
   * button is disabled.
   */
  onChange: (quantity: number) => void;
  /**
   * Always given here, so at one piece the left button is a bin that calls this, and `onChange` is
   * not called with 0.
   */
  onRemove: () => void;
  /** The price. */
  children: ReactNode;
}

/** A gift or an add-on, in the cart and on the delivery page: what, how many, for how much. */
export const ProductLine = ({
  name,
  image,
  isGift,
  quantity,
  onPress,
  onChange,
  onRemove,
  children,
}: ProductLineProps) => {
  const picture = <Picture uri={image} style={[styles.picture, !isGift && styles.small]} />;
  return (
    <View style={styles.line}>
      {onPress ? (
        <Pressable role="link" aria-label={name} onPress={onPress}>
          {picture}
        </Pressable>
      ) : (
        picture
      )}
      <View style={styles.texts}>
        <Text numberOfLines={1} style={textStyle.mPrimaryBlackMedium}>
          {name}
        </Text>
        <View style={styles.foot}>
          {children}
          <QuantityView name={name} quantity={quantity} onChange={onChange} onRemove={onRemove} />
        </View>
      </View>
    </View>
  );
};

/**
 * A small picture takes 48 plus twice 12, the same 72 as a large one, so the names of gifts and
 * add-ons start at the same edge.
 */
const styles = StyleSheet.create({
  line: { ...row, columnGap: 12, padding: 12 },
  picture: { ...outline(Color.GREY_2), ...square(72), borderRadius: 8 },
  small: { ...square(48), marginHorizontal: 12 },
  texts: { flex: 1, rowGap: 8 },
  foot: { ...rowApart, columnGap: 8 },
});
