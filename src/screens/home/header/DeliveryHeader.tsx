/*
 * Draws one pressable strip that has two faces. With a known place it names the place and offers a
 * change; without one it shows a green invitation whose words depend on the catalogue. The caller
 * decides which face is due, passes the words for the place and handles the press, since the strip
 * keeps no state of its own.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { icons } from '@/assets/icons';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';
import { row, square } from '@/theme/layout';
import { pdpLocationEntries } from '@/theme/pdpLocationEntries';
import { textStyle } from '@/theme/textStyle';
import { Chevron } from '../Chevron';

interface DeliveryHeaderProps {
  showPinCodeSelection?: boolean;
  /**
   * Chooses between the two faces. The text of the place is not looked at for this, so a true
   * value with an empty text shows the bare "deliver to" words.
   */
  isPinCodeAvailable?: boolean;
  /** The chosen place in the caller's words. */
  deliveryPinCode?: string;
  catalogId?: string;
  /**
   * Runs for a press anywhere on the strip; the word "Change" is plain text inside the same
   * button. Without a handler a press does nothing.
   */
  onSelectDeliveryHeader?: () => void;
  /** Darkens the strip and ignores its taps. */
  disable?: boolean;
}

/**
 * Stays outside the component, so that each render passes the same pair. The const assertion keeps
 * its type a pair of colours rather than a list of unknown length.
 */
const GRADIENT = [Color.LIGHT_GREY, Color.WHITE] as const;

/** A strip above a list of gifts: where they go, or the invitation to say so. */
export const DeliveryHeader = ({
  showPinCodeSelection = false,
  isPinCodeAvailable = false,
  deliveryPinCode = '',
  catalogId = '',
  onSelectDeliveryHeader,
  disable = false,
}: DeliveryHeaderProps) => {
  if (!showPinCodeSelection) return null;
  // A missing catalogue counts as India, which is asked for a location; other catalogues are asked
  // for a city.
  const isIndia = !catalogId || catalogId === AppConstant.INDIA_CATALOG;
  const invitation = isIndia ? String.enter_location_to_check_availability : String.select_delivery_city;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={disable}
      onPress={() => onSelectDeliveryHeader?.()}
    >
      <LinearGradient
        colors={GRADIENT}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={[pdpLocationEntries.deliveryHeaderContainer, pdpLocationEntries.deliveryHeader]}
      >
        <View style={pdpLocationEntries.deliveryHeaderLogoView}>
          <Image source={isPinCodeAvailable ? icons.location : icons.locationMissing} style={square(25)} />
          <Text
            numberOfLines={1}
            style={[
              pdpLocationEntries.deliveryToTextStyles,
              isPinCodeAvailable
                ? textStyle.mPrimaryBlackMedium
                : [textStyle.mPrimaryGreenBold, styles.invitation],
            ]}
          >
            {isPinCodeAvailable ? `${String.deliver_to} ${deliveryPinCode}` : invitation}
          </Text>
          {!isPinCodeAvailable && <Chevron color={Color.PRIMARY_GREEN} />}
        </View>
        {isPinCodeAvailable && (
          <View style={styles.change}>
            <Text style={textStyle.mPrimaryGreenBold}>Change</Text>
            <Chevron color={Color.PRIMARY_GREEN} />
          </View>
        )}
      </LinearGradient>
      {disable && <View style={pdpLocationEntries.disableDeliveryHeader} />}
    </TouchableOpacity>
  );
};

/**
 * The sizes are worked out once, when the module loads. A window 364 wide allows the invitation a
 * font size of at most 13; a wider one allows more, up to the theme's own size.
 */
const styles = StyleSheet.create({
  change: { ...row, marginLeft: 12 },
  // The whole sentence fits on one line of a small phone.
  invitation: { fontSize: Math.min(textStyle.mPrimaryGreenBold.fontSize, appWindow.width / 28) },
});
