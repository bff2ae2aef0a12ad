/*
 * Chooses one of three bars: the way to other gifts when the place has no delivery date, the
 * footer when the gift is in stock, and otherwise a note that it is sold out.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { String } from '@/config/texts';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { centred } from '@/theme/layout';
import { scaled } from '@/theme/scaling';
import { textStyle } from '@/theme/textStyle';
import { usePdp } from '../pdpContext';
import { PdpFooter } from './PdpFooter';
import { useIsInStock } from './useIsInStock';

const OtherGifts = () => {
  const { handOffs } = usePdp();
  // The pincode names the place for the Indian catalogue, the city for others. Until the product
  // is loaded its catalogue is undefined, so the city is used.
  const place = useAppSelector(({ pdp: { locationDetails, productDetailsMain, pinCode } }) =>
    productDetailsMain?.catalogId === 'india' ? pinCode : (locationDetails?.cityName ?? ''),
  );
  return (
    <View>
      <Text style={[textStyle.mPrimaryBlack, styles.elsewhere]}>
        {`${String.see_all_available_products_at} `}
        <Text style={textStyle.mPrimaryBlackBold}>{place}</Text>
      </Text>
      <View style={styles.buttonRoom}>
        <ButtonVLR
          look="main"
          title={String.view_available_gifts_no_data}
          onPress={handOffs.showOtherGifts}
        />
      </View>
    </View>
  );
};

const OutOfStock = () => {
  const { reports } = usePdp();
  // Runs when this bar appears and not on each render, so a sold-out gift is reported once per
  // appearance as long as reports stays the same object.
  useEffect(() => reports.outOfStock(), [reports]);
  return (
    <View style={styles.outOfStock}>
      <Text style={textStyle.lWhiteBold}>{String.OUT_OF_STOCK}</Text>
    </View>
  );
};

/** Stands under the page and says what can be done next. */
export const BottomBar = () => {
  // Asked before the stock: a gift that is both out of reach and sold out shows the other gifts,
  // and no report of missing stock is sent.
  const isOutOfReach = useAppSelector(({ pdp }) => pdp.isNoDateAvailable);
  const isInStock = useIsInStock();
  return (
    <View style={styles.bar}>
      {isOutOfReach ? <OtherGifts /> : isInStock ? <PdpFooter /> : <OutOfStock />}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { borderTopWidth: 1, borderTopColor: Color.GREY_2, backgroundColor: Color.WHITE },
  elsewhere: { padding: 12, textAlign: 'center', backgroundColor: Color.BLUE_BG },
  buttonRoom: { padding: 12 },
  outOfStock: { ...centred, height: scaled(50), opacity: 0.5, backgroundColor: Color.GREY_6 },
});
