import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import type { HomeWidgetItem } from '../homeWidget';

interface EntryPictureProps {
  entry: HomeWidgetItem;
  onPress: () => void;
  /** Width to height. Many pictures have their words drawn on them, so none may be cut or squeezed much. */
  aspectRatio?: number;
  /** Words under the picture. */
  caption?: string;
  captionLines?: number;
  style?: StyleProp<ViewStyle>;
}

/** An entry of a widget as a picture to tap. Its place is there before the picture is. */
export const EntryPicture = ({
  entry,
  onPress,
  aspectRatio = 1,
  caption,
  captionLines = 1,
  style,
}: EntryPictureProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={entry.category_Name}
    activeOpacity={0.8}
    onPress={onPress}
    style={style}
  >
    <Image source={entry.banner_image_url} style={[styles.picture, { aspectRatio }]} />
    {caption !== undefined && (
      <View style={styles.caption}>
        <Text numberOfLines={captionLines} style={[textStyle.sBlackMedium, styles.centred]}>
          {caption}
        </Text>
      </View>
    )}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  picture: { width: '100%', backgroundColor: Color.GREY_1, borderRadius: 12 },
  // Wider than the picture, so that long words stay whole on small phones.
  caption: { marginTop: 6, marginHorizontal: -8 },
  centred: { textAlign: 'center' },
});
