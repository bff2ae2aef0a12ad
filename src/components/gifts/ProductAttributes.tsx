/*
 * Looks up the first attribute of a gift in a table of looks and draws it as a badge, on a
 * gradient if the look has one and on a plain colour otherwise. The text and the moving strip are
 * built once and put into either background.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { asList, asRecord, asText, isRecord, type LooseRecord } from '@/base/records';
import { AnimatedStrip } from '@/components/buttons/AnimatedStrip';
import { giftStyle } from '@/theme/giftStyle';
import { textStyle } from '@/theme/textStyle';

interface ProductAttributesProps {
  /** An entry of a product list. */
  listItem: LooseRecord;
  /** How the badge of each attribute looks. */
  productAttrs?: LooseRecord;
  mainStyle?: StyleProp<ViewStyle>;
}

/** The badge of a gift's first attribute, such as "Bestseller"; nothing when the shop has no look for it. */
export const ProductAttributes = ({ listItem, productAttrs, mainStyle }: ProductAttributesProps) => {
  // Later attributes are not tried, even when the first one has no look.
  const [tag] = asList(listItem.productAttributes);
  // `hasOwn` keeps an attribute named like an inherited member, such as "constructor", from
  // passing as a look.
  if (!tag || !productAttrs || !Object.hasOwn(productAttrs, asText(tag))) return null;

  const look = asRecord(productAttrs[asText(tag)]);
  const style = [giftStyle.productAttrText, mainStyle];
  const content = (
    <>
      {Boolean(look.isAnimation) && <AnimatedStrip stripWidth={8} stripHeight={22} duration={1700} />}
      <Text
        numberOfLines={1}
        style={[
          textStyle.xsWhiteSemiBold,
          { color: `#${asText(look['text-color'])}` },
          Boolean(look.isAnimation) && styles.heavy,
        ]}
      >
        {asText(look.description)}
      </Text>
    </>
  );
  // The plain colours come without "#", so "FFFFFF" becomes "#FFFFFF"; gradient colours are used
  // as they come.
  if (!isRecord(look.gradientColors)) {
    return (
      <View style={[style, { backgroundColor: `#${asText(look['background-color'])}` }]}>{content}</View>
    );
  }
  const { startColor, endColor } = look.gradientColors;
  // Runs from the top left corner to the bottom right one.
  return (
    <LinearGradient
      colors={[asText(startColor), asText(endColor)]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={style}
    >
      {content}
    </LinearGradient>
  );
};

const styles = StyleSheet.create({ heavy: { fontWeight: '600' } });
