/*
 * Draws the gift finder, with its two tabs, the options of the open tab and the buttons for a
 * choice, and below it a note when an app update is available. The open tab, the choices and the
 * error flag live in the shared home state; this code reads them and changes them only through the
 * giftFinder actions. A tap on a tab opens it, a tap on an option is passed to choose, and the new
 * state then draws the card again. Whether an update is available comes from a separate store.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useStore } from 'zustand';
import { icons } from '@/assets/icons';
import { fadeNextChange } from '@/components/fadeNextChange';
import { AppConstant } from '@/config/constants';
import { VLRConstants } from '@/config/widgetKeys';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { homeStyles } from '@/theme/homeStyles';
import { outline, row, square } from '@/theme/layout';
import { lifted } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import { appUpdates } from '../appUpdates';
import { Chevron } from '../Chevron';
import { useHome, useHomeState } from '../homeContext';
import type { FinderTab } from '../homeState';
import type { HomeWidgetItem } from '../homeWidget';
import { Label } from './Label';
import type { WidgetProps } from './widgetTaps';

/** Lets what the change moves glide to its new place. */
const glide = (change: () => void): void => {
  // The fade is asked for first because it applies to the change that follows; after the change it
  // would come too late for it.
  fadeNextChange();
  change();
};

interface TabProps {
  tab: FinderTab;
  /** The picture of the tab, and what it says without a choice. */
  entry?: HomeWidgetItem;
  /**
   * Left undefined when nothing is chosen: the tab then shows the entry's name and has no dot.
   */
  choice?: string;
}

/**
 * The empty default for the entry lets a tab be drawn even when the widget's list has fewer than
 * two entries.
 */
const Tab = ({ tab, entry = {}, choice }: TabProps) => {
  const { giftFinder } = useHome();
  // Each tab compares its own name with the one shared openTab, so the two cannot be open at the
  // same time.
  const isOpen = useHomeState((state) => state.giftFinder.openTab === tab);
  return (
    <TouchableOpacity
      accessibilityRole="tab"
      aria-selected={isOpen}
      activeOpacity={0.8}
      onPress={() => glide(() => giftFinder.openTab(tab))}
      style={styles.tab}
    >
      <Image source={entry.banner_image_url} style={styles.tabPicture} />
      <View style={styles.tabName}>
        <Text
          numberOfLines={1}
          style={[isOpen ? textStyle.mPrimaryGreenDarkBold : textStyle.mBlackMedium, styles.text]}
        >
          {choice ?? entry.category_Name}
        </Text>
        {choice !== undefined && <View style={homeStyles.quickSearchDot} />}
      </View>
      <View style={[styles.underline, isOpen && styles.openUnderline]} />
    </TouchableOpacity>
  );
};

/** Finds a gift by its occasion, by its kind, or by both. */
export const HomeQuickSearch = ({ widget }: WidgetProps) => {
  const { giftFinder } = useHome();
  const { openTab, occasions, giftTypes, occasion, giftType, isChoiceMissing } = useHomeState(
    (state) => state.giftFinder,
  );
  const isUpdateAvailable = useStore(appUpdates.state, ({ isAvailable }) => isAvailable);
  // The list is read by position: the first entry belongs to the occasion tab and the second to
  // the gift type tab. If the server swapped them, pictures and names would stand over the wrong
  // options.
  const [occasionEntry, giftTypeEntry] = widget.list ?? [];
  // Picks the options by the name of the open tab. With no tab open the key is "none", which gives
  // an empty list, so the mapping below has an array in every case.
  const options = { occasion: occasions, giftType: giftTypes, none: [] }[openTab ?? 'none'];
  // Compares labels, not values, and looks at both choices, so the same check serves whichever tab
  // is open. With no choice made the other side is undefined, which matches no label.
  const isChosen = (label: string): boolean => label === occasion?.label || label === giftType?.label;

  return (
    <View style={[homeStyles.homeBannersSeparator, styles.section]}>
      <View style={styles.title}>
        <Image source={icons.quickSearch} style={styles.titlePicture} />
        <Text role="heading" style={[textStyle.xlBlackBold, styles.text]}>
          {widget.title}
        </Text>
      </View>
      <View style={styles.card}>
        <View style={styles.heading}>
          <Image source={icons.giftFinderTitleIcon} style={styles.headingIcon} />
          <Text style={[textStyle.mGrey6, styles.text]}>{widget.heading}</Text>
        </View>
        {isChoiceMissing && (
          <Text role="alert" style={[textStyle.sRedMedium, styles.error]}>
            {AppConstant.GiftFinderError}
          </Text>
        )}
        <View role="tablist" style={styles.tabs}>
          <Tab tab="occasion" entry={occasionEntry} choice={occasion?.label} />
          <Tab tab="giftType" entry={giftTypeEntry} />
        </View>
        {openTab && (
          <View
            role="radiogroup"
            aria-label={(openTab === 'occasion' ? occasionEntry : giftTypeEntry)?.category_Name}
            style={styles.options}
          >
            {options.map((option) => (
              <TouchableOpacity
                key={option.value}
                accessibilityRole="radio"
                aria-checked={isChosen(option.label)}
                onPress={() => glide(() => giftFinder.choose(option))}
                style={[styles.option, isChosen(option.label) && styles.chosenOption]}
              >
                {option.image_url && <Image source={option.image_url} style={styles.optionPicture} />}
                <Text style={textStyle.sBlackMedium}>{option.label}</Text>
              </TouchableOpacity>
            ))}
          </View>
        )}
        {(occasion || giftType) && (
          <View style={styles.buttons}>
            <Label
              value={VLRConstants.k_CLEAR}
              onPress={() => glide(() => giftFinder.clear())}
              style={[styles.button, styles.clear]}
              textStyle={textStyle.mPrimaryGreenBold}
            />
            <Label value={VLRConstants.k_VIEW_GIFTS} onPress={giftFinder.showGifts} style={styles.button} />
          </View>
        )}
      </View>
      {isUpdateAvailable && (
        <View style={homeStyles.appUpdateView}>
          <Text style={[textStyle.sBlackMedium, styles.text]}>Get the latest updates and features</Text>
          <TouchableOpacity
            accessibilityRole="button"
            hitSlop={10}
            onPress={appUpdates.start}
            style={homeStyles.appUpdateButton}
          >
            <Text style={textStyle.sWhiteBold}>UPDATE APP</Text>
            <Chevron size={16} color={Color.WHITE} />
          </TouchableOpacity>
        </View>
      )}
    </View>
  );
};

/**
 * The underline is 3 high whether or not its tab is open and only its colour changes, so opening a
 * tab does not shift the row. An option's radius of 20 is half its least height of 40, which gives
 * round ends, and the option picture's 11 is half of 22, which gives a circle. The shrinking in
 * "text" is needed because React Native does not shrink children of a row by default, so a long
 * text would push past the edge instead of wrapping or being cut.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: 16, paddingVertical: 20, backgroundColor: Color.PRIMARY_GREY_BG },
  title: { ...row, columnGap: 10, marginBottom: 12 },
  titlePicture: square(44),
  card: { ...lifted(2), padding: 16, backgroundColor: Color.WHITE, borderRadius: 16 },
  heading: { ...row, columnGap: 8 },
  headingIcon: square(20),
  error: { marginTop: 10 },
  tabs: { flexDirection: 'row', marginTop: 12 },
  tab: { flex: 1, alignItems: 'center' },
  tabPicture: square(56),
  tabName: { ...row, marginTop: 8 },
  underline: { alignSelf: 'stretch', height: 3, marginTop: 10, backgroundColor: Color.GREY_2 },
  openUnderline: { backgroundColor: Color.PRIMARY_GREEN_DARK },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingTop: 16 },
  option: {
    ...row,
    ...outline(Color.DIVIDER),
    columnGap: 6,
    minHeight: 40,
    paddingHorizontal: 12,
    borderRadius: 20,
  },
  chosenOption: { backgroundColor: Color.PRIMARY_GREY_BG, borderColor: Color.PRIMARY_GREEN_DARK },
  optionPicture: { ...square(22), borderRadius: 11 },
  buttons: { flexDirection: 'row', columnGap: 12, marginTop: 16 },
  button: { flex: 1 },
  clear: { backgroundColor: Color.WHITE },
  text: { flexShrink: 1 },
});
