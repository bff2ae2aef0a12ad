/*
 * Shows the first entry of a widget's list as one wide picture, and reports a tap before following
 * it.
 */
import { StyleSheet } from 'react-native';
import { homeStyles } from '@/theme/homeStyles';
import { useHome } from '../homeContext';
import { EntryPicture } from './EntryPicture';
import { reportEntry, type WidgetProps } from './widgetTaps';

export const HomeSingleBanner = (props: WidgetProps) => {
  const { leadTo } = useHome();
  const [entry] = props.widget.list ?? [];
  // A missing or empty list ends here, after the hook has run.
  if (!entry) return null;
  return (
    <EntryPicture
      entry={entry}
      onPress={() => {
        reportEntry(props, entry, 0, 'singleBanner');
        // The position, counted from 1 and given as text.
        leadTo.banner(entry, '1');
      }}
      aspectRatio={2.75}
      style={[homeStyles.homeBannersSeparator, styles.banner]}
    />
  );
};

const styles = StyleSheet.create({ banner: { marginHorizontal: 16 } });
