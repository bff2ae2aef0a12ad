/*
 * Lets the shopper choose an occasion and shows gifts for it, with a button to see them all. The
 * chosen index picks the entry, the entry gives the ids, and the ids are both what is fetched and
 * the key under which the reply is kept. Nothing is fetched until the home state lists this
 * widget's position as near. Taps on tabs, gifts and the button are each reported in their own
 * way.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { AdobeAnalyticsTracker } from '@/analytics/webAnalytics/tracker';
import { asRecord, asRecords, asText, type LooseRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { fetchRecentlyViewed } from '@/network/operations/catalogue';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { homeStyles } from '@/theme/homeStyles';
import { centred } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { getInternalCampaign } from '@/utils/queries';
import { Chevron } from '../Chevron';
import { useHome, useHomeState } from '../homeContext';
import { type HomeWidgetItem, idsOfGifts } from '../homeWidget';
import { GiftRow } from './GiftRow';
import { WidgetHeading } from './WidgetHeading';
import { reportEntry, reportWidgetClick, type WidgetProps } from './widgetTaps';

/**
 * The gifts of these ids; nothing while they load. Each reply is kept under its own ids, so one that comes late does not
 * take the place of what was chosen since.
 */
const useGifts = (ids: string, isWanted: boolean): LooseRecord[] | undefined => {
  // Replies of earlier tabs stay here, so going back to a tab that had gifts shows them at once
  // without a new request.
  const [loaded, setLoaded] = useState<Record<string, LooseRecord[]>>({});
  // True for an empty reply as well as for none. An empty reply does not cause a loop, since the
  // effect's dependencies stay the same, but choosing that tab again later asks once more.
  const isMissing = !loaded[ids]?.length;
  useEffect(() => {
    if (!isWanted || !isMissing) return;
    // The update builds on the state of that moment, so replies that arrive close together do not
    // wipe each other out.
    fetchRecentlyViewed({ productId: ids }).then(({ data }) =>
      setLoaded((before) => ({ ...before, [ids]: asRecords(asRecord(data).productResults) })),
    );
  }, [ids, isWanted, isMissing]);
  // Undefined means not loaded yet and an empty list means a reply without gifts; the banner draws
  // these two differently.
  return loaded[ids];
};

/** Occasions as tabs, and gifts for the chosen one. */
export const HomeOcasionBanner = (props: WidgetProps) => {
  const { leadTo } = useHome();
  const { widget, widgetPosition } = props;
  const { list = [] } = widget;
  // An index into the list, not a name, so it stays at the same position if the list changes.
  const [chosen, setChosen] = useState(0);
  const isNear = useHomeState(({ nearWidgets }) => nearWidgets.includes(widgetPosition));

  // Undefined when the list is empty or shorter than the chosen index; then no gifts are looked up
  // by entry and the button is not drawn.
  const entry = list[chosen];
  const occasion = entry?.category_Name ?? '';
  const gifts = useGifts(entry ? idsOfGifts(entry) : '', isNear);

  const chooseTab = (tab: HomeWidgetItem, index: number): void => {
    AdobeAnalyticsTracker.onSelectCategory(
      `app_hp_tfyo_occ_pos_${tab.category_Name ?? ''}`,
      getInternalCampaign(tab.category_link),
    );
    // The new index changes the ids, and with them the gifts; the fetch follows from that, not
    // from this handler.
    setChosen(index);
  };

  // Positions are sent counting from 1, so the third gift, index 2, goes out as 3. The group is
  // the tab's number, also from 1.
  const openGift = ({ productId, productName, url }: LooseRecord, index: number): void => {
    reportWidgetClick(widget, {
      is_having_product: true,
      product_name: productName,
      pid: productId,
      product_position: index + 1,
      product_row: 1,
      tab_name: occasion,
    });
    leadTo.gift({
      productId: asText(productId),
      url: asText(url),
      group: chosen + 1,
      position: index + 1,
      tag: 'tfyo_occ',
    });
  };

  const openAll = (): void => {
    // The button is drawn only with an entry; this check lets the compiler rely on it below.
    if (!entry) return;
    reportEntry(props, entry, chosen);
    reportWidgetClick(widget, {
      is_having_product: true,
      is_having_cta: true,
      product_row: 1,
      action_type: AppConstant.CLEVERTAP.CTA_CLICKED,
      cta_name: 'View All',
      tab_name: occasion,
    });
    // For the first tab, named Birthday, the two tags are `app_hp_tfyo_occ_pos_1_va` and
    // `app_hp_tfyo_occ_pos_all_Birthday`.
    leadTo.banner(entry, `app_hp_tfyo_occ_pos_${chosen + 1}_va`, `app_hp_tfyo_occ_pos_all_${occasion}`);
  };

  // While gifts are missing, the row shows its outlines, with a spinner only once the widget is
  // near. An empty reply takes the whole row away, so that no blank space is left, but the button
  // stays.
  return (
    <View style={homeStyles.homeBannersSeparator}>
      <WidgetHeading title={widget.category_Name} />
      <ScrollView
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tabs}
      >
        {list.map((tab, index) => (
          <TouchableOpacity
            key={tab.category_Name}
            accessibilityRole="tab"
            aria-selected={index === chosen}
            activeOpacity={0.8}
            onPress={() => chooseTab(tab, index)}
            style={[styles.tab, index === chosen && styles.chosenTab]}
          >
            <Image source={tab.banner_image_url} style={styles.icon} />
            <Text style={index === chosen ? textStyle.sBlackBold : textStyle.sGrey6Medium}>
              {tab.category_Name}
            </Text>
          </TouchableOpacity>
        ))}
      </ScrollView>
      <View style={styles.gifts}>
        {gifts?.length !== 0 && <GiftRow gifts={gifts} isLoading={isNear} onPress={openGift} />}
        {entry && (
          <TouchableOpacity accessibilityRole="button" onPress={openAll} style={styles.all}>
            <Text style={textStyle.mNewGreenBold}>{`View All ${occasion} Gifts`}</Text>
            <Chevron color={Color.VLR_GREEN_NEW} />
          </TouchableOpacity>
        )}
      </View>
    </View>
  );
};

/**
 * Each tab has the top border from the start, only transparent. Choosing one just colours it, so
 * the tabs keep their height.
 */
const styles = StyleSheet.create({
  tabs: { paddingHorizontal: 16 },
  tab: {
    ...centred,
    minWidth: 88,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderTopWidth: 3,
    borderTopColor: Color.TRANSPARENT,
  },
  chosenTab: { backgroundColor: Color.PRIMARY_GREY_BG, borderTopColor: Color.VLR_GREEN_NEW },
  icon: { width: 48, height: 48, marginBottom: 6, borderRadius: 24 },
  gifts: { backgroundColor: Color.PRIMARY_GREY_BG },
  all: { ...centred, flexDirection: 'row', minHeight: 44 },
});
