import { FlatList, StyleSheet, Text, View } from 'react-native';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { asRecord, asText, type LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import { GiftItemHorizontal } from '@/components/gifts/GiftItemHorizontal';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import { useAppSelector } from '@/store/store';
import { commonComponentStyle } from '@/theme/commonComponentStyle';
import { textStyle } from '@/theme/textStyle';
import { usePdp } from '../pdpContext';

const { PDP, CDP_PDP, you_may_also_like, what_others_viewing } = AppConstant;

/** The strips by their place on the page. */
const strips = {
  1: { title: you_may_also_like, tag: 'YML' },
  2: { title: what_others_viewing, tag: 'WOAV' },
};

interface YouMayAlsoLikeProps {
  gifts: LooseRecord[];
  widgetPosition: keyof typeof strips;
}

/** Tells the next page and the trackers where the gift was found. */
const noteTap = async (
  gift: LooseRecord,
  position: number,
  widgetPosition: keyof typeof strips,
): Promise<void> => {
  const { title, tag } = strips[widgetPosition];
  await Preferences.setItem(Preferences.MS_CATEGORY, `PDP_${tag}_P${position}`);
  runValues.widgetClicked = title;
  CDPAnalyticsTracker.cdp_product(
    PDP,
    PDP,
    title,
    'products',
    title,
    widgetPosition,
    asText(gift.productId),
    asText(asRecord(gift.price).price),
    position,
    asText(gift.productName),
    '',
    CDP_PDP,
  );
};

/** A strip of other gifts; a tap shows one in place of the present gift. */
export const YouMayAlsoLike = ({ gifts, widgetPosition }: YouMayAlsoLikeProps) => {
  const { handOffs } = usePdp();
  const productAttrs = useAppSelector(({ recentlyViewed }) => recentlyViewed.productAttrs);
  const open = async (gift: LooseRecord, position: number) => {
    await noteTap(gift, position, widgetPosition);
    handOffs.openFromStrip(gift, widgetPosition);
  };
  return (
    <View>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, commonComponentStyle.quickSearchTextStyle]}>
        {` ${strips[widgetPosition].title}`}
      </Text>
      <FlatList
        horizontal
        data={gifts}
        extraData={productAttrs}
        keyExtractor={(gift) => asText(gift.productId)}
        initialNumToRender={3}
        showsHorizontalScrollIndicator={false}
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
