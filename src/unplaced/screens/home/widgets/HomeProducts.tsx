/*
 * Shows the widget's gifts under its name, in a single row for the page type "list" and otherwise
 * in a grid of pairs. Both layouts open a gift through the same function, which stores where the
 * tap happened, reports it to analytics and then hands the gift to the host's onClick. A widget
 * without gifts draws nothing.
 */
import { StyleSheet, View } from 'react-native';
import { CDPAnalyticsTracker } from '@/analytics/customerData/tracker';
import { asRecord, asText, type LooseRecord } from '@/base/records';
import { runValues } from '@/base/runValues';
import { GiftItem } from '@/components/gifts/GiftItem';
import { AppConstant } from '@/config/constants';
import { Preferences } from '@/config/preferences';
import type { TappedGift } from '@/screens/home/leadTo';
import { GiftRow } from '@/screens/home/widgets/GiftRow';
import { WidgetHeading } from '@/screens/home/widgets/WidgetHeading';
import type { WidgetProps } from '@/screens/home/widgets/widgetTaps';
import { useAppSelector } from '@/store/store';
import { homeStyles } from '@/theme/homeStyles';
import { getTagForPage } from '@/utils/engagementTexts';

/**
 * Adds to the common widget props what differs between the pages that host the widget.
 */
interface HomeProductsProps extends WidgetProps {
  /** The page that shows the widget. */
  from: string;
  /**
   * Called last, after the place of the tap is stored and reported.
   */
  onClick: (gift: TappedGift) => void;
}

/**
 * Starts a slice at each even index and drops the odd ones: [a, b, c] becomes [[a, b], [c]], and
 * an empty list stays empty.
 */
const inPairs = <Item,>(items: Item[]): Item[][] =>
  items.flatMap((_, index) => (index % 2 ? [] : [items.slice(index, index + 2)]));

/** Gifts in a row or in two columns. */
export const HomeProducts = ({ widget, widgetPosition, from, onClick }: HomeProductsProps) => {
  const productAttrs = useAppSelector(({ recentlyViewed }) => recentlyViewed.productAttrs);
  const { category_Name = '', category_id = '', pageType, productDetails = [] } = widget;

  // The index counts through the whole list from 0, whichever layout calls; in the grid, row 1 and
  // column 0 give 1 * 2 + 0 = 2.
  const open = async ({ productId, productName, url, price }: LooseRecord, index: number) => {
    // For the category "Mugs" and index 2 this is the page's tag followed by _'Mugs'_P3.
    const place = `${getTagForPage(from)}_'${category_Name}'_P${index + 1}`;
    // The next page reads it.
    await Preferences.setItem(Preferences.MS_CATEGORY, place);
    runValues.widgetClicked = category_Name;
    // The arguments go by position, so their order matters; widget and gift positions are both
    // sent counted from 1.
    CDPAnalyticsTracker.cdp_product(
      AppConstant.HOME,
      `plp~${category_id}`,
      category_Name,
      'products',
      category_Name,
      widgetPosition + 1,
      asText(productId),
      asRecord(price).price,
      index + 1,
      asText(productName),
      '',
      AppConstant.CDP_HOME,
    );
    onClick({ productId: asText(productId), group: category_Name, url: asText(url), position: index + 1 });
  };

  // Comes after the selector hook, so the hooks stay the same when the gifts arrive later.
  if (!productDetails.length) return null;
  return (
    <View style={homeStyles.homeBannersSeparator}>
      <WidgetHeading title={category_Name} />
      {pageType === 'list' ? (
        <GiftRow gifts={productDetails} onPress={open} />
      ) : (
        <View style={styles.grid}>
          {inPairs(productDetails).map((pair, row) => (
            <View key={asText(pair[0]?.productId)} style={styles.pair}>
              {pair.map((gift, column) => (
                <GiftItem
                  key={asText(gift.productId)}
                  listItem={gift}
                  productAttrs={productAttrs}
                  onClick={() => open(gift, row * 2 + column)}
                />
              ))}
            </View>
          ))}
        </View>
      )}
    </View>
  );
};

/**
 * A last pair with a single gift stays at the start of its row.
 */
const styles = StyleSheet.create({
  grid: { paddingHorizontal: 12 },
  pair: { flexDirection: 'row' },
});
