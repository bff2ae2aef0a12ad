/*
 * Draws one menu entry as a tile and handles its tap. A tap reports the choice to Firebase, opens
 * the screen of subcategories and then reports to Adobe, all from the one entry passed in.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { FirebaseAnalyticsTracker, FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { openScreen } from '@/base/navigation';
import type { MenuCategory } from '@/base/routes/listsAndDates';
import { Image } from '@/platform/image';
import { textStyle } from '@/theme/textStyle';

/**
 * An entry without `childCategoryLists` still opens the screen, with an empty list; the default
 * covers undefined but not null.
 */
const open = ({ categoryName, shopByCat, childCategoryLists = [] }: MenuCategory): void => {
  FirebaseAnalyticsTracker.updateEvent(
    FirebaseConstant.Event_Select_Content,
    categoryName,
    categoryName,
    shopByCat,
  );
  openScreen('SubCategory', { categoryName, categoryDetails: childCategoryLists });
  // For a category named Cakes this gives "app_Cakes_menu_hm"; the name goes in as it is, spaces
  // and capitals included.
  const campaign = `app_${categoryName}_menu_hm`;
  AdobeAnalyticsTracker.onSelectCategory(campaign, campaign);
};

/** An entry of the menu as a tile with its picture; a tap shows what is under it. */
export const CategoryItem = ({ entry }: { entry: MenuCategory }) => (
  <Pressable role="button" onPress={() => open(entry)} style={styles.tile}>
    <Image source={entry.imageUrl} priority="high" contentFit="contain" style={styles.picture} />
    <Text style={[textStyle.mPrimaryBlack, styles.name]}>{entry.categoryName}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: 8, padding: 8 },
  picture: { width: '100%', aspectRatio: 1 },
  name: { textAlign: 'center' },
});
