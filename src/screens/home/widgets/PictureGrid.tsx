/*
 * Lays pictures out in a wrapping grid whose column width is worked out once per render from the
 * window, the side margins and the gaps. A tap hands back the entry together with its index in
 * `entries`, counted from 0.
 */
import { StyleSheet, View } from 'react-native';
import { appWindow } from '@/platform/window';
import type { HomeWidgetItem } from '../homeWidget';
import { EntryPicture } from './EntryPicture';

const MARGIN = 16;
const GAP = 12;

interface PictureGridProps {
  entries?: HomeWidgetItem[];
  columns: number;
  onPress: (entry: HomeWidgetItem, index: number) => void;
  aspectRatio?: number;
  /** The words under a picture; without it the pictures stand alone. */
  captionOf?: (entry: HomeWidgetItem) => string;
  captionLines?: number;
}

/** Pictures in columns of the same width. */
export const PictureGrid = ({
  entries = [],
  columns,
  onPress,
  aspectRatio,
  captionOf,
  captionLines,
}: PictureGridProps) => {
  // Rounded down so that a full row never exceeds the space and wraps early. With a window of 390
  // and 3 columns: 390 - 32 - 24 = 334, a third of it is 111, and 3 * 111 + 24 = 357 fits into
  // 358.
  const width = Math.floor((appWindow.width - 2 * MARGIN - (columns - 1) * GAP) / columns);
  return (
    <View style={styles.grid}>
      {entries.map((entry, index) => (
        <EntryPicture
          key={`${entry.category_Name} ${entry.banner_image_url}`}
          entry={entry}
          onPress={() => onPress(entry, index)}
          aspectRatio={aspectRatio}
          caption={captionOf?.(entry)}
          captionLines={captionLines}
          style={{ width }}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, paddingHorizontal: MARGIN },
});
