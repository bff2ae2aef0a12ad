/*
 * Draws the receiver of an address in up to three lines: salutation and name with a badge for the
 * type, the address text, and the phone numbers. The cards of both address lists and the delete
 * sheet share it. Callers may hand in their own text; otherwise addressText builds it from the
 * record.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { CommonObject } from '@/base/options';
import { String as Texts } from '@/config/texts';
import { addressStyle } from '@/theme/addressStyle';
import { textStyle } from '@/theme/textStyle';
import { type AnyAddress, addressText } from './addressText';
import { titleOf } from './titles';

interface ReceiverLinesProps {
  address: AnyAddress;
  /** The titles to choose from, once they are there. */
  titles: CommonObject[];
  /** "Home" instead of "HOME". */
  camelAddressType?: boolean;
  /** Where the gift goes; the address without it. */
  text?: string;
}

/**
 * Changes just the first letter in the camel case and leaves the rest as it came: "home" gives
 * "Home", but "HOME" stays "HOME". Without it, "home" gives "HOME".
 */
const badgeText = (type: string, isCamel: boolean): string =>
  isCamel ? type.charAt(0).toUpperCase() + type.slice(1) : type.toUpperCase();

/** Who it is, where they live, and their numbers. */
export const ReceiverLines = ({
  address,
  titles,
  camelAddressType = false,
  text = addressText(address),
}: ReceiverLinesProps) => {
  // The numbers hang on phone: an address with altPhone alone shows no number line.
  const { toName, addressType, phone, altPhone } = address;
  return (
    <View style={styles.lines}>
      <View style={[addressStyle.nameContainer, styles.top]}>
        <Text numberOfLines={1} style={[textStyle.mPrimaryBlackBold, styles.name]}>
          {[titleOf(address, titles).salutationValue, toName].filter(Boolean).join(' ')}
        </Text>
        {Boolean(addressType) && (
          <View style={addressStyle.addressTypeStyle}>
            <Text style={textStyle.xsPrimaryBalckMedium}>
              {badgeText(addressType ?? '', camelAddressType)}
            </Text>
          </View>
        )}
      </View>
      <Text style={[textStyle.mGrey5, styles.text]}>{text}</Text>
      {Boolean(phone) && (
        <Text style={textStyle.mGrey5}>
          {`${Texts.mobile_colon} ${[phone, altPhone].filter(Boolean).join(', ')}`}
        </Text>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  lines: { gap: 6 },
  top: { alignItems: 'flex-start' },
  name: { flexShrink: 1, lineHeight: 20 },
  text: { lineHeight: 20 },
});
