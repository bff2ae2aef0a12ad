import { memo } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { cdp_product } from '@/analytics/customerData/browsing';
import { asRecord, asText, type LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { String } from '@/config/texts';
import { useAppSelector } from '@/store/store';
import { commonComponentStyle } from '@/theme/commonComponentStyle';
import { textStyle } from '@/theme/textStyle';
import { getTagForPage } from '@/utils/engagementTexts';
import { GiftItemHorizontal } from './GiftItemHorizontal';

interface RecentlyViewedProps {
  /** Given the tapped gift and its place in the strip, from 1. */
  onClick?: (gift: LooseRecord, position: number) => void;
  /** The page that the strip stands on. */
  from: string;
  /** The gift that the product page shows, which the strip leaves out. */
  productId?: string;
  widgetPosition: number;
  pageName: string;
}

interface TappedPlace extends Pick<RecentlyViewedProps, 'from' | 'widgetPosition' | 'pageName'> {
  position: number;
}

/** Tells the next page and the trackers where the gift was found. */
const noteTap = async (
  gift: LooseRecord,
  { from, widgetPosition, pageName, position }: TappedPlace,
): Promise<void> => {
  const title = String.recently_viewed_by_you;
  await Preferences.setItem(Preferences.MS_CATEGORY, `${getTagForPage(from)}_RVBY_P${position}`);
  runValues.widgetClicked = title;
  cdp_product(
    from,
    AppConstant.PDP,
    title,
    'products',
    title,
    widgetPosition,
    asText(gift.productId),
    asText(asRecord(gift.price).price),
    position,
    asText(gift.productName),
    '',
    pageName,
  );
};

/** The gifts that the shopper looked at lately; nothing when there are none. */
export const RecentlyViewed = memo(
  ({ onClick, from, productId, widgetPosition, pageName }: RecentlyViewedProps) => {
    const { recentlyViewedList, productAttrs } = useAppSelector(({ recentlyViewed }) => recentlyViewed);
    const gifts =
      from === AppConstant.PdpPage
        ? recentlyViewedList.filter((gift) => gift.productId !== productId)
        : recentlyViewedList;
    if (!gifts.length) return null;

    const open = async (gift: LooseRecord, position: number) => {
      await noteTap(gift, { from, widgetPosition, pageName, position });
      onClick?.(gift, position);
    };
    return (
      <View>
        <Text role="heading" style={[textStyle.lPrimaryBlackBold, commonComponentStyle.quickSearchTextStyle]}>
          {` ${String.recently_viewed_by_you}`}
        </Text>
        <FlatList
          horizontal
          data={gifts}
          extraData={productAttrs}
          keyExtractor={(gift) => asText(gift.productId)}
          initialNumToRender={3}
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.strip}
          renderItem={({ item, index }) => (
            <GiftItemHorizontal
              listItem={item}
              productAttrs={productAttrs}
              onClick={() => open(item, index + 1)}
            />
          )}
        />
      </View>
    );
  },
);

const styles = StyleSheet.create({ strip: { paddingHorizontal: 8 } });
