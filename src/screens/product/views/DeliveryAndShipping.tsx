/*
 * Shows where the gift goes as a pressable field, with the typed pincode and an error strip below
 * it when they apply. The text, the icon and the error are all derived from the `pdp` part of the
 * store, and nothing is kept here but the last variant looked at for a report. Pressing the
 * heading or the field hands over to the page model's `place`, so this view never changes the
 * place itself.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { ErrorMsgStrip } from '@/components/texts/ErrorMsgStrip';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import type { PdpState } from '@/store/pdp/state';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { pdpStyles } from '@/theme/pdpStyles';
import { textStyle } from '@/theme/textStyle';
import { getLocationDefaultName } from '@/utils/locationNames';
import { isInternationalProduct } from '@/utils/productKinds';
import { usePdp } from '../pdpContext';
import { typedPincode } from '../place';

const { INDIA_CATALOG, Location_Field, Please_enter_delivery_location } = AppConstant;

/** The place, or a prompt for it. */
const placeText = ({ pinCode, productDetails, productDetailsMain, ...place }: PdpState): string => {
  // A gift without a catalogue, or with an empty one, counts as Indian.
  const catalogId = productDetails?.catalogId || INDIA_CATALOG;
  if (!pinCode) return catalogId === INDIA_CATALOG ? String.enterReceiverPincodeArea : 'Enter city name';
  // The city is passed on only if the place was chosen in the gift's own catalogue. With a gift of
  // 'uk' and a place of 'india' it becomes '', so an Indian city is not shown for a gift sent
  // abroad.
  return getLocationDefaultName(
    place.delivery_location_name,
    isInternationalProduct(productDetailsMain),
    String.select_delivery_location,
    catalogId === place.catalogId ? place.delivery_city : '',
  );
};

/** What the field first says of a variant is reported when the gift does not reach the place; other places are not. */
const useReportOfVariants = (isWrong: boolean, isOutOfReach: boolean): void => {
  const { reports } = usePdp();
  const variant = useAppSelector(({ pdp }) => pdp.productDetails?.productId);
  const last = useRef<string>(undefined);
  useEffect(() => {
    // The ref starts undefined, so nothing is reported before a gift with an id has come. It
    // remembers one variant only: going from 1 to 2 and back to 1 while the error stands reports 1
    // again.
    if (!isWrong || variant === last.current) return;
    // Set before the check of reach: a variant first seen with a missing place is used up, and
    // stays unreported if it turns out of reach later.
    last.current = variant;
    if (isOutOfReach) reports.validation(String.cannot_delivered_note, Location_Field);
  }, [isWrong, isOutOfReach, variant, reports]);
};

/** Where the gift goes. */
export const DeliveryAndShipping = () => {
  const { place } = usePdp();
  const text = useAppSelector(({ pdp }) => placeText(pdp));
  const isKnown = useAppSelector(({ pdp }) => Boolean(pdp.pinCode));
  const isMissing = useAppSelector(({ pdp }) => pdp.delivery_location_error);
  const isOutOfReach = useAppSelector(({ pdp }) => pdp.isNoDateAvailable);
  const typed = useAppSelector(({ pdp }) => typedPincode(pdp));

  // Both errors can hold at once; the strip below then names the reach, not the missing place.
  const isWrong = isMissing || isOutOfReach;
  useReportOfVariants(isWrong, isOutOfReach);
  return (
    <View style={styles.block}>
      <Text role="heading" onPress={place.onClickGate} style={textStyle.lPrimaryBlackBold}>
        {String.giftReceiverLocation}
      </Text>
      <Pressable
        role="button"
        aria-label={`${String.giftReceiverLocation}: ${text}`}
        onPress={place.onClickGate}
        style={[pdpStyles.pincodeValueContainer, styles.box, isWrong && styles.wrong]}
      >
        <Image source={isKnown ? icons.locationFilled : icons.location} style={pdpStyles.locationIcon} />
        <Text
          numberOfLines={1}
          style={[isKnown ? textStyle.mPrimaryBlackMedium : textStyle.mGrey5, styles.text]}
        >
          {text}
        </Text>
        <MaterialIcons aria-hidden name="chevron-right" size={22} color={Color.GREY_5} />
      </Pressable>
      {typed !== '' && <Text style={[textStyle.sGrey5, pdpStyles.pinMappingStyle]}>{`PIN- ${typed}`}</Text>}
      {isWrong && (
        <ErrorMsgStrip msg={isOutOfReach ? String.cannot_delivered_note : Please_enter_delivery_location} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { gap: 8, paddingHorizontal: 16 },
  box: { borderColor: Color.SIMILAR_DIVIDER_D5 },
  wrong: { borderColor: Color.ERROR_RED },
  text: { flex: 1 },
});
