import { FlatList, StyleSheet, Text, View } from 'react-native';
import { cdp_product } from '@/analytics/customerData/browsing';
import { asRecord, asText, type LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { useAppSelector } from '@/store/store';
import { commonComponentStyle } from '@/theme/commonComponentStyle';
import { textStyle } from '@/theme/textStyle';
import { GiftItemHorizontal } from './GiftItemHorizontal';

interface GiftStripProps {
  title: string;
  gifts: LooseRecord[];
  /** The page that the strip stands on, and how its events name it. */
  from: string;
  pageName: string;
  /** What orders remember of the strip in which their gift was found, such as "PDP_YML". */
  tag: string;
  widgetPosition: number;
  /** Given the tapped gift and its place in the strip, from 1. */
  onClick?: (gift: LooseRecord, position: number) => void;
}

/** Gifts side by side under a title. A tap tells the next page and the trackers where the gift was found. */
export const GiftStrip = ({ title, gifts, from, pageName, tag, widgetPosition, onClick }: GiftStripProps) => {
  const productAttrs = useAppSelector(({ recentlyViewed }) => recentlyViewed.productAttrs);

  const open = async (gift: LooseRecord, position: number) => {
    await Preferences.setItem(Preferences.MS_CATEGORY, `${tag}_P${position}`);
    runValues.widgetClicked = title;
    cdp_product(
      from,
      AppConstant.PDP,
      title,
      'products',
      title,
      widgetPosition,
      asText(gift.productId),
      asRecord(gift.price).price,
      position,
      asText(gift.productName),
      '',
      pageName,
    );
    onClick?.(gift, position);
  };

  return (
    <View>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, commonComponentStyle.quickSearchTextStyle]}>
        {` ${title}`}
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
};

const styles = StyleSheet.create({ strip: { paddingHorizontal: 8 } });
