/*
 * Draws a picture, a heading, the reason why a location is needed and one button. It keeps no
 * state and reads none: the press goes straight to `onPress`, which `PlaceSheets` fills with
 * `place.onPressDeliveryLocation`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { ButtonPage } from '@/components/buttons/ButtonPage';
import { ErrorMsgStrip } from '@/components/texts/ErrorMsgStrip';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

/** Asks where the gift goes, before anything that hangs on it. */
export const PdpGateMandatoryPopUp = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.box}>
    <Image source={icons.pdpMandatoryPopup} contentFit="contain" style={styles.picture} />
    <View style={styles.title}>
      <Image source={icons.location} style={square(24)} />
      <Text role="heading" style={textStyle.lPrimaryBlackBold}>
        {String.gift_receivers_location}
      </Text>
    </View>
    <Text style={textStyle.mGrey5}>{String.check_availability_by_sharing_location}</Text>
    <ErrorMsgStrip type="info" msg={String.location_is_mandatory} />
    <ButtonPage look="main" status={String.enter_delivery_location} handlePress={onPress} />
  </View>
);

/**
 * The picture box has a fixed height, and "contain" fits the whole picture into it, so on a wide
 * screen space stays free at the sides instead of the picture being cut.
 */
const styles = StyleSheet.create({
  box: { rowGap: 12, padding: 16, backgroundColor: Color.WHITE },
  picture: { width: '100%', height: 200 },
  title: { ...row, columnGap: 8 },
});
