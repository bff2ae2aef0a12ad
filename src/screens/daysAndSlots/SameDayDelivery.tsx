/*
 * Draws a tappable banner with a colour gradient, an icon and up to two texts, and passes its
 * category id on when tapped. The look may come from the server; each part of it that is absent
 * falls back to the app's own.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { pdpStyles } from '@/theme/pdpStyles';
import { textStyle } from '@/theme/textStyle';

/** How the server wants the banner to look. */
export interface BannerLook {
  /**
   * Both colours are replaced together, running from the top left corner to the bottom right.
   */
  gradientColor?: { startColor: string; endColor: string };
  /**
   * An empty string counts as absent too, so the built-in icon is shown.
   */
  image?: string;
  /**
   * Applies to the description; the link name keeps its own colour.
   */
  textColor?: string;
}

interface SameDayDeliveryProps {
  description?: string;
  /**
   * Without it the second text is left out, but the banner can still be tapped.
   */
  linkName?: string;
  productCategoryId: string;
  contentData?: BannerLook;
  /**
   * Receives the id unchanged; where the tap leads is up to the caller.
   */
  onSameDayClick: (productCategoryId: string) => void;
}

/** Invites to gifts that still arrive today. */
export const SameDayDelivery = ({
  description = '',
  linkName,
  productCategoryId,
  contentData: { gradientColor, image, textColor } = {},
  onSameDayClick,
}: SameDayDeliveryProps) => (
  <Pressable role="link" onPress={() => onSameDayClick(productCategoryId)}>
    <LinearGradient
      colors={
        gradientColor
          ? [gradientColor.startColor, gradientColor.endColor]
          : [Color.GREEN_GRADIENT_1, Color.GREEN_GRADIENT_3]
      }
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={pdpStyles.sameDayDelivery}
    >
      <Image source={image || icons.sameDayIcon} contentFit="contain" style={pdpStyles.sameDayDeliveryIcon} />
      <View style={styles.texts}>
        <Text style={[textStyle.sPrimaryBlackMedium, Boolean(textColor) && { color: textColor }]}>
          {description}
        </Text>
        {Boolean(linkName) && <Text style={textStyle.mPrimaryBlackBold}>{linkName}</Text>}
      </View>
      <Ionicons aria-hidden name="chevron-forward" size={20} color={Color.PRIMARY_GREEN} />
    </LinearGradient>
  </Pressable>
);

const styles = StyleSheet.create({ texts: { flex: 1 } });
