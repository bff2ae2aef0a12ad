/*
 * Puts a title with an optional subtitle at the left and an optional link with a chevron at the
 * right, and holds no state of its own.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Color } from '@/theme/color';
import { row, rowApart, tapRoom } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { Chevron } from '../Chevron';

interface WidgetHeadingProps {
  title?: string;
  subtitle?: string;
  /** A link at the right, such as "View All". */
  link?: string;
  onPressLink?: () => void;
}

/**
 * The link appears whenever `link` has text, whether or not `onPressLink` is given; without a
 * handler a press does nothing.
 */
export const WidgetHeading = ({ title = '', subtitle, link, onPressLink }: WidgetHeadingProps) => (
  <View style={styles.heading}>
    <View style={styles.texts}>
      <Text role="heading" style={textStyle.xlBlackBold}>
        {title}
      </Text>
      {subtitle && <Text style={[textStyle.mGrey5, styles.subtitle]}>{subtitle}</Text>}
    </View>
    {link && (
      <TouchableOpacity accessibilityRole="button" onPress={onPressLink} style={styles.link}>
        <Text style={textStyle.mNewGreenBold}>{link}</Text>
        <Chevron color={Color.VLR_GREEN_NEW} />
      </TouchableOpacity>
    )}
  </View>
);

/**
 * `flexShrink` on the texts lets a long title wrap within the room that is left instead of pushing
 * the link off the edge.
 */
const styles = StyleSheet.create({
  heading: { ...rowApart, columnGap: 12, paddingHorizontal: 16, paddingBottom: 12 },
  texts: { flexShrink: 1 },
  link: { ...row, ...tapRoom },
  subtitle: { marginTop: 4 },
});
