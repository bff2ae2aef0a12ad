/*
 * Shows saved addresses as a radio group in a card that scrolls inside the page. The rows have a
 * fixed height, so the height of the list follows from their number and the room the page has
 * left. Scrolling near the end asks the owner for more through loadMoreAddress; this component
 * keeps no state, and longer data simply comes back as a prop.
 */
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { icons } from '@/assets/icons';
import type { SavedAddress } from '@/base/addresses';
import { RadioMark } from '@/components/choices/RadioMark';
import { Divider } from '@/components/texts/Divider';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { gateStyles } from '@/theme/gateStyles';
import { outline, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { ADDRESS_HEIGHT, heightOfList } from './addressesInIndia';

interface AddressListProps {
  data: readonly SavedAddress[];
  /**
   * The index is the row's place in `data`, counted from 0.
   */
  onAddressSelect: (address: SavedAddress, index: number) => void;
  /** Id of the address that gifts go to. */
  chosenId?: string;
  /**
   * Can be called several times for one approach to the end, since each scroll event there calls
   * it. The owner has to cope with repeats.
   */
  loadMoreAddress: () => void;
  /** How high the rows may stand; a few are shown in any case. */
  room?: number;
}

/** How far from the last address the next ones are asked for. */
const END = 60;

/**
 * True once the lower edge of the visible part is within END of the bottom. With content 500 high
 * and 200 visible, that is from an offset of 240 on, as 240 + 200 = 500 - 60.
 */
const isAtEnd = ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent): boolean =>
  contentOffset.y + layoutMeasurement.height >= contentSize.height - END;

/**
 * Name on one line, place on up to two, so the text keeps within the fixed height of a row.
 */
const Address = ({ address }: { address: SavedAddress }) => {
  // The record has a field `address` of its own, renamed here because the prop already has that
  // name. Missing parts are filtered out before joining, so an address without a second line
  // leaves no stray comma: '1 High Street', 'Leeds'.
  const { sInfo, toName, address: street, address2, city, postalcode } = address;
  return (
    <View style={styles.lines}>
      <Text numberOfLines={1} style={textStyle.mPrimaryBlackBold}>
        {[sInfo?.salutationValue, toName].filter(Boolean).join(' ')}
      </Text>
      <Text numberOfLines={2} style={textStyle.sGrey5}>
        {[street, address2, city, postalcode].filter(Boolean).join(', ')}
      </Text>
    </View>
  );
};

/** The shopper's own addresses; a tap sends the gift there. */
export const AddressList = ({
  data,
  onAddressSelect,
  chosenId,
  loadMoreAddress,
  room = 0,
}: AddressListProps) => (
  <View style={[gateStyles.addressView, styles.card]}>
    <View style={[gateStyles.addressHeader, styles.header]}>
      <Image source={icons.user} style={square(20)} />
      <Text role="heading" style={textStyle.mPrimaryBlackBold}>
        {String.saved_address}
      </Text>
    </View>
    <ScrollView
      role="radiogroup"
      aria-label={String.saved_address}
      nestedScrollEnabled
      scrollEventThrottle={100}
      onScroll={({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        // Events come at most about every 100 ms, by scrollEventThrottle; the margin of END lets
        // the next addresses be asked for before the last row is reached.
        if (isAtEnd(nativeEvent)) loadMoreAddress();
      }}
      style={{ height: heightOfList(data.length, room) }}
    >
      {data.map((address, index) => (
        <View key={address.postalAddress ?? index} style={styles.row}>
          {index > 0 && <Divider />}
          <Pressable
            role="radio"
            aria-checked={address.postalAddress === chosenId}
            onPress={() => onAddressSelect(address, index)}
            style={({ pressed }) => [
              gateStyles.addressListViewMain,
              styles.address,
              pressed && styles.pressed,
            ]}
          >
            <Address address={address} />
            <RadioMark isChosen={address.postalAddress === chosenId} />
          </Pressable>
        </View>
      ))}
    </ScrollView>
  </View>
);

/**
 * The row's height must stay ADDRESS_HEIGHT, from the same module as heightOfList. The divider
 * lies inside the row and adds nothing to it, and the pressable part takes what is left.
 */
const styles = StyleSheet.create({
  card: { ...outline(Color.GREY_2), marginTop: 0, marginBottom: 16, overflow: 'hidden' },
  header: { columnGap: 8, margin: 16, marginBottom: 4 },
  row: { height: ADDRESS_HEIGHT },
  address: { flex: 1, margin: 0, marginHorizontal: 0, paddingHorizontal: 16 },
  pressed: { backgroundColor: Color.VLR_LIGHT_GREEN },
  lines: { flex: 1, gap: 2, marginRight: 12 },
});
