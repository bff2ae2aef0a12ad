/*
 * Draws a campaign as links laid over a background picture, with a row of gifts below when it has
 * some. Links and gifts take separate paths on a tap, but both reports start from the same
 * campaign fields. The widget's position ties it to the shared nearWidgets list, which tells the
 * gift row when it may load.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { asText, type LooseRecord } from '@/base/records';
import { AppConstant } from '@/config/constants';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { homeStyles } from '@/theme/homeStyles';
import { scaled } from '@/theme/scaling';
import { textStyle } from '@/theme/textStyle';
import { getInternalCampaign } from '@/utils/queries';
import { Chevron } from '../Chevron';
import { useHome, useHomeState } from '../homeContext';
import type { HomeWidgetItem } from '../homeWidget';
import { GiftRow } from './GiftRow';
import { reportEntry, reportWidgetClick, type WidgetProps } from './widgetTaps';

/** A campaign: its links on a picture, and a row of its gifts, which are loaded when the widget comes near. */
export const HomeSgpBanner = (props: WidgetProps) => {
  const { leadTo } = useHome();
  const { widget, widgetPosition } = props;
  // The empty default for bannerStyle makes the colour lookups below give undefined instead of
  // throwing. Their fallbacks use ||, so an empty colour string is replaced too. The sequence
  // number goes into the names of link campaigns and is the group of a gift.
  const {
    category_Name: title,
    list = [],
    productDetails,
    bannerStyle = {},
    sgp_sequence_no: number,
  } = widget;
  // Nearness is looked up by position, not by id or type, so widgetPosition has to be the same
  // index that nearWidgets holds.
  const isNear = useHomeState(({ nearWidgets }) => nearWidgets.includes(widgetPosition));
  // When productDetails is there it decides alone: an empty array hides the row even if products
  // has three entries. Until then a filled products list is enough, so the row takes its place
  // before the details have come.
  const hasGifts = productDetails ? productDetails.length > 0 : Boolean(widget.products?.length);

  /** What a report says of every tap on a campaign. */
  const campaign = { widget_name: title, is_having_product: true, is_having_cta: true, is_sgp: true };

  const openEntry = (entry: HomeWidgetItem, index: number): void => {
    // Worked out once, as both the report and the navigation below need it.
    const entryCampaign = getInternalCampaign(entry.category_link);
    reportEntry(props, entry, index);
    reportWidgetClick(widget, {
      ...campaign,
      action_type: AppConstant.CLEVERTAP.CTA_CLICKED,
      cta_name: entry.category_Name,
      cta_position: index + 1,
      product_id: entryCampaign,
    });
    // With sequence number 2 and an entry named "Cakes" this gives "app_hp_sgp_2_pos_Cakes"; a
    // missing name leaves the end blank.
    leadTo.banner(entry, entryCampaign, `app_hp_sgp_${number}_pos_${entry.category_Name ?? ''}`);
  };

  // The fields of a gift are loosely typed, so the id and the url go through asText for the
  // navigation, while the report takes the id and the name as they came. The index counts from 0
  // and both positions from 1. The row is fixed at 1 because the gifts stand in a single row.
  const openGift = ({ productId, productName, url }: LooseRecord, index: number): void => {
    leadTo.gift({
      productId: asText(productId),
      url: asText(url),
      group: number,
      position: index + 1,
      tag: 'sgp',
    });
    reportWidgetClick(widget, {
      ...campaign,
      product_position: index + 1,
      product_row: 1,
      product_name: productName,
      pid: productId,
    });
  };

  return (
    <View style={homeStyles.homeBannersSeparator}>
      <View style={styles.block}>
        <View style={homeStyles.homeSgpBannerHeader}>
          <Text
            numberOfLines={2}
            role="heading"
            style={[textStyle.xlBlackBold, { color: bannerStyle.category_Title_Color || Color.BLACK }]}
          >
            {title}
          </Text>
        </View>
        <View style={homeStyles.sgpBackgroundImage}>
          <Image source={widget.backGroundImage} style={styles.ground} />
          <View style={styles.entries}>
            {list.map((entry, index) => (
              <TouchableOpacity
                key={`${entry.category_Name} ${entry.banner_image_url}`}
                accessibilityRole="button"
                activeOpacity={0.8}
                onPress={() => openEntry(entry, index)}
              >
                <LinearGradient
                  colors={[
                    bannerStyle.gradient1 || Color.SGP_BG_GRADIENT1,
                    bannerStyle.gradient2 || Color.SGP_BG_GRADIENT2,
                  ]}
                  start={{ x: 0, y: 0 }}
                  end={{ x: 1, y: 1 }}
                  style={homeStyles.sgpCategoryView}
                >
                  <Image source={entry.banner_image_url} style={homeStyles.sgpBannerCategoryImage} />
                  {entry.category_Name && (
                    <View style={[homeStyles.sgpCategoryText, styles.entryText]}>
                      <Text
                        numberOfLines={2}
                        style={[
                          textStyle.sBlackBold,
                          styles.entryName,
                          { color: bannerStyle.category_Name_Color || Color.BLACK },
                        ]}
                      >
                        {entry.category_Name}
                      </Text>
                      <Chevron size={18} color={bannerStyle.category_Name_Color || Color.BLACK} />
                    </View>
                  )}
                </LinearGradient>
              </TouchableOpacity>
            ))}
          </View>
        </View>
        <Image source={widget.leftImage} style={[homeStyles.leftSGPImage, styles.left]} />
      </View>
      {hasGifts && (
        <View style={{ backgroundColor: bannerStyle.widgetBackground || undefined }}>
          <GiftRow gifts={productDetails} isLoading={isNear} onPress={openGift} />
        </View>
      )}
    </View>
  );
};

/**
 * The entries' width of 57% and left margin of 43% add up to the full width, which keeps the left
 * part free for the picture laid there; change them together. That picture has an automatic width,
 * so its width follows from its height: 234 high gives 136 wide.
 */
const styles = StyleSheet.create({
  block: { justifyContent: 'flex-end', minHeight: scaled(234) },
  ground: { ...StyleSheet.absoluteFill, borderRadius: 16 },
  entries: { justifyContent: 'center', width: '57%', marginLeft: '43%', paddingRight: 8 },
  // So much room that long words stay whole on small phones; the chevron has blank sides.
  entryText: { paddingLeft: 8, paddingRight: 0 },
  entryName: { flex: 1, marginRight: -6 },
  left: { bottom: 0, width: 'auto', aspectRatio: 136 / 234 },
});
