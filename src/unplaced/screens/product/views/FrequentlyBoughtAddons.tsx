/*
 * Shows the gift of the product page as a short heading, with one tickable row below it for each
 * entry of `freqAddons`. All of it is read from the `pdp` part of the store, and nothing is kept
 * here. A tap comes back from a row as its index and is dispatched as `updateFreqProducts`; the
 * info button hands over its text for the `addOnInfo` sheet instead.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/gifts/Picture';
import { Divider } from '@/components/texts/Divider';
import { usePdp } from '@/screens/product/pdpContext';
import { PdpAction } from '@/store/pdp/pdpAction';
import store, { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { FrequentlyBoughtItem } from './FrequentlyBoughtItem';

/** What others take with the gift; what is ticked goes on to the add-ons step. */
export const FrequentlyBoughtAddons = () => {
  const { sheets } = usePdp();
  const gift = useAppSelector(({ pdp }) => pdp.productDetails);
  const imageDomain = useAppSelector(({ pdp }) => pdp.productDetailsMain?.imageDomain ?? '');
  // A row's place in this list is what its tap dispatches, so filtering or sorting the list before
  // the `map` would send a different index.
  const addOns = useAppSelector(({ pdp }) => pdp.freqAddons);
  // Without a gift or images `picture` is undefined, and the uri below becomes empty rather than
  // the bare domain.
  const [picture] = gift?.productContent?.productImages ?? [];
  return (
    <View style={styles.block}>
      <View style={styles.gift}>
        <Picture uri={picture ? imageDomain + picture : ''} style={styles.picture} />
        <View style={styles.about}>
          <Text role="heading" style={textStyle.lPrimaryBlackBold}>
            Frequently Bought Together
          </Text>
          <Text numberOfLines={1} style={textStyle.mGrey5}>{`With ${gift?.productName ?? ''}`}</Text>
        </View>
      </View>
      {addOns.map((item, index) => (
        <View key={item.productId}>
          {index > 0 && <Divider />}
          <FrequentlyBoughtItem
            item={item}
            index={index}
            imageDomain={imageDomain}
            onClick={(place) => store.dispatch(PdpAction.updateFreqProducts(place))}
            onClickInfo={(info) => sheets.open('addOnInfo', info)}
          />
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { paddingHorizontal: 16, backgroundColor: Color.WHITE },
  gift: { ...row, gap: 12, paddingVertical: 12 },
  picture: { ...square(60), borderRadius: 8, backgroundColor: Color.GREY_1 },
  about: { flex: 1, gap: 4 },
});
