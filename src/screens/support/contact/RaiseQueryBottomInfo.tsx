/*
 * Lists the offices with their addresses and, where known, a link to the map. The texts come from
 * the customer-care information, and a tap hands the office's map back to the page, which opens
 * it.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Color } from '@/theme/color';
import { outline } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import type { CustomerCareInfo } from '../../account/customerCare';
import type { ContactModel } from './contactModel';

/**
 * The names are fixed in the code; the address and the map come from the shop and may be "".
 */
interface OfficeProps {
  name: string;
  address: string;
  /** "" for none. */
  map: string;
  /**
   * Gets the office's own `map`. The page's method is passed here without its page, so it has to
   * work without being called on it.
   */
  onOpenMap: (map: string) => void;
}

/**
 * Without an address nothing is drawn, even if there is a map. With an address but no map, only
 * the link is left out. The link's label adds the office's name, since both links read the same.
 */
const Office = ({ name, address, map, onOpenMap }: OfficeProps) =>
  address ? (
    <View style={styles.office}>
      <MaterialIcons aria-hidden name="place" size={22} color={Color.NEW_BLUE} />
      <View style={styles.texts}>
        <Text style={textStyle.mPrimaryBlackBold}>{name}</Text>
        <Text style={[textStyle.mGrey5, styles.address]}>{address}</Text>
        {map !== '' && (
          <Pressable
            role="link"
            aria-label={`View on Map: ${name}`}
            onPress={() => onOpenMap(map)}
            style={styles.link}
          >
            <Text style={[textStyle.mPrimaryBlackMedium, styles.linkText]}>View on Map</Text>
          </Pressable>
        )}
      </View>
    </View>
  ) : null;

/** Where the offices are. */
export const RaiseQueryBottomInfo = ({ page, info }: { page: ContactModel; info: CustomerCareInfo }) => (
  <View style={styles.section}>
    <Text role="heading" style={textStyle.lPrimaryBlackBold}>
      Our Offices
    </Text>
    <Office
      name="Corporate Office"
      address={info.del_office_address}
      map={info.del_map}
      onOpenMap={page.openMap}
    />
    <Office
      name="Centre of Excellence in Technology"
      address={info.hyd_office}
      map={info.hyd_map}
      onOpenMap={page.openMap}
    />
  </View>
);

/**
 * `outline` is spread first, so the entries after it win. The bottom padding is 4 and not 12
 * because the link, 44 high, brings space of its own. `flex: 1` makes a long address wrap beside
 * the icon.
 */
const styles = StyleSheet.create({
  section: { gap: 12, padding: 16 },
  office: {
    ...outline(Color.GREY_3),
    flexDirection: 'row',
    gap: 8,
    padding: 12,
    paddingBottom: 4,
    borderRadius: 8,
    backgroundColor: Color.WHITE,
  },
  texts: { flex: 1, gap: 4 },
  address: { lineHeight: 20 },
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44 },
  linkText: { color: Color.NEW_BLUE },
});
