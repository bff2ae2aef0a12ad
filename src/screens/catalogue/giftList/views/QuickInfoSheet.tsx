/*
 * Shows a gift's name, rating, price, earliest delivery and summary in a sheet over the list. The
 * gift is the subject of the page's "info" sheet, while the summary is read from the list state,
 * so the two can arrive at different times. Which fields hold prices and rating depends on the
 * kind of list. From here one either closes the sheet or goes on to the gift, both through the
 * hand-offs.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { useToday } from '@/base/clock';
import { asNumber, asRecord } from '@/base/records';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { readPrices } from '@/components/gifts/giftPrices';
import { Layer } from '@/components/sheets/Layer';
import { useSheet } from '@/components/sheets/pageSheets';
import { HtmlText } from '@/components/texts/HtmlText';
import { Image } from '@/platform/image';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';
import { square, tapRoom } from '@/theme/layout';
import { productInfoModalStyles } from '@/theme/productInfoModalStyles';
import { topCorners } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import { getEarliestDelivery } from '@/utils/dayTexts';
import { useGiftList, useGiftListState } from '../giftListContext';
import type { GiftListItem } from '../records';

/** Each point of a list begins with a check mark. */
const checked = (html: string): string =>
  html
    .replace(/<\/?[uo]l[^>]*>/gi, '')
    .replace(/<li[^>]*>/gi, '<p>✓ ')
    .replace(/<\/li>/gi, '</p>');

/**
 * A value of 0 yields `false`, which React does not draw, so a gift without ratings has no badge
 * and no "0 Reviews".
 */
const Rating = ({ value, count }: { value: number; count: number }) =>
  value > 0 && (
    <View style={productInfoModalStyles.ratingContainer}>
      <View style={productInfoModalStyles.ratingSubContainer}>
        <Text style={productInfoModalStyles.ratingText}>{value}</Text>
        <Image source={icons.starFilled} tintColor={Color.WHITE} style={square(12)} />
      </View>
      <Text style={productInfoModalStyles.reviewCountText}>{`${count} Reviews`}</Text>
    </View>
  );

const Content = ({ gift }: { gift: GiftListItem }) => {
  const { handOffs } = useGiftList();
  // Not a field of the gift: it may still be empty when the sheet opens, and the text then fills
  // in below the facts.
  const summary = useGiftListState((state) => state.infoSummary);
  const isR2 = useGiftListState((state) => state.isPlpListR2);
  // `listPrice` changes its role: it is the first field asked for in an R2 list and the second in
  // the others. Reading one kind of list with the other's fields would show the wrong amount as
  // the selling price.
  const { selling, struck, discount } = isR2
    ? readPrices(gift, 'listPrice', 'mrp')
    : readPrices(gift, 'price', 'listPrice');
  // The rating sits under another key in each kind of list, and its count has two names as well:
  // `ratingCount` is taken first, then `reviewCount`.
  const rating = asRecord(isR2 ? gift.rating : gift.review);
  // The record has the day under two spellings. Both are handed on, so neither may be tidied away
  // as a typing error.
  const { earliestDate, eariestDay, earliestDay } = gift;
  // `useToday` is a hook, so this call has to stay outside any condition. An empty result leaves
  // the delivery line out.
  const earliest = getEarliestDelivery({ earliestDate, eariestDay, earliestDay }, useToday());

  // The sheet is closed before the gift is opened, so that it does not stay open over the list one
  // comes back to.
  const proceed = () => {
    handOffs.closeInfo();
    handOffs.openGift(gift);
  };

  // An empty `struck` hides the discount along with the old price, since a saving means nothing
  // without the price it is taken from.
  return (
    <View style={styles.sheet}>
      <View style={productInfoModalStyles.productNameContainer}>
        <Text
          role="heading"
          numberOfLines={1}
          style={[textStyle.lPrimaryBlackBold, productInfoModalStyles.productNameSubContainer]}
        >
          {gift.productName}
        </Text>
        <Pressable role="button" aria-label="Close" onPress={handOffs.closeInfo} style={tapRoom}>
          <Image source={icons.crossIcon} tintColor={Color.PRIMARY_BLACK} style={square(20)} />
        </Pressable>
      </View>
      <Rating
        value={asNumber(rating.ratingValue)}
        count={asNumber(rating.ratingCount ?? rating.reviewCount)}
      />
      <View style={productInfoModalStyles.priceContainer}>
        <Text style={textStyle.xlBlackBold}>{selling}</Text>
        {struck !== '' && (
          <View style={productInfoModalStyles.discountContainer}>
            <Text style={productInfoModalStyles.savedAmountText}>{struck}</Text>
            <Text style={textStyle.mGreenOfferBold}>{` ${discount}`}</Text>
          </View>
        )}
      </View>
      {earliest !== '' && (
        <Text style={[textStyle.mGrey6, productInfoModalStyles.deliverByContainer]}>
          {`Earliest Delivery :  ${earliest}`}
        </Text>
      )}
      <ScrollView style={styles.summary}>{summary !== '' && <HtmlText html={checked(summary)} />}</ScrollView>
      <ButtonVLR
        title="CONTINUE"
        onPress={proceed}
        fontFamily="Inter-SemiBold"
        style={[productInfoModalStyles.continueButton, styles.button]}
      />
      <View style={productInfoModalStyles.bottomBarView} />
    </View>
  );
};

/** The main facts of a gift, for a look without leaving the list. */
export const QuickInfoSheet = () => {
  // The content is drawn only while there is a gift, so everything inside it can rely on having
  // one.
  const { isOpen, about: gift, close } = useSheet(useGiftList().sheets, 'info');
  return (
    <Layer isVisible={isOpen} onClose={close} duration={200} label="About this gift">
      {gift && <Content gift={gift} />}
    </Layer>
  );
};

/**
 * In a window 800 high the sheet grows to 400 at most. The summary is the part that scrolls, so a
 * long text does not push the button out of the sheet.
 */
const styles = StyleSheet.create({
  sheet: { ...topCorners(20), maxHeight: appWindow.height / 2, padding: 20, backgroundColor: Color.WHITE },
  // The words may still be on their way.
  summary: { flexGrow: 0, minHeight: 72, marginTop: 12 },
  button: { height: 48 },
});
