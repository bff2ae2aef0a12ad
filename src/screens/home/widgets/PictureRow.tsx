import { ScrollView, StyleSheet } from 'react-native';
import type { HomeWidgetItem } from '../homeWidget';
import { EntryPicture } from './EntryPicture';

interface PictureRowProps {
  entries?: HomeWidgetItem[];
  /** Width of each picture. */
  width: number;
  aspectRatio?: number;
  onPress: (entry: HomeWidgetItem, index: number) => void;
}

/** Pictures in one row that scrolls sideways; a cut one at the edge shows that there are more. */
export const PictureRow = ({ entries = [], width, aspectRatio, onPress }: PictureRowProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
    {entries.map((entry, index) => (
      <EntryPicture
        key={`${entry.category_Name} ${entry.banner_image_url}`}
        entry={entry}
        onPress={() => onPress(entry, index)}
        aspectRatio={aspectRatio}
        style={{ width }}
      />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({ row: { gap: 12, paddingHorizontal: 16 } });
