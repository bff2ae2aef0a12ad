/*
 * Turns each entry of a widget's list into a page for a pager, and a tap on a picture leads to
 * that entry's target.
 */
import { StyleSheet, View } from 'react-native';
import { appWindow } from '@/platform/window';
import { homeStyles } from '@/theme/homeStyles';
import { useHome } from '../homeContext';
import { EntryPicture } from './EntryPicture';
import { Pager } from './Pager';
import type { WidgetProps } from './widgetTaps';

/** Low offers that take turns. */
export const HomeOfferBanner = ({ widget }: WidgetProps) => {
  const { leadTo } = useHome();
  const pages = (widget.list ?? []).map((entry) => ({
    key: `${entry.category_Name} ${entry.banner_image_url}`,
    content: <EntryPicture entry={entry} onPress={() => leadTo.banner(entry)} aspectRatio={4.6} />,
  }));
  return (
    <View style={[homeStyles.homeBannersSeparator, styles.frame]}>
      {pages.length > 0 && <Pager pages={pages} width={PAGE_WIDTH} />}
    </View>
  );
};

/**
 * Twice the frame's side padding of 16 comes off the window, so a window 390 wide gives pages of
 * 358; the two numbers must change together.
 */
const PAGE_WIDTH = appWindow.width - 32;

const styles = StyleSheet.create({ frame: { paddingHorizontal: 16 } });
