/*
 * Lists the offers as cards in a row that scrolls sideways. The cards come from the page state,
 * and a press on T&C hands the whole offer to the page model's `offers`, which is asked to show
 * the terms.
 */
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { centred } from '@/theme/layout';
import { pdpStyles } from '@/theme/pdpStyles';
import { textStyle } from '@/theme/textStyle';
import { usePdp, usePdpState } from '../pdpContext';

/** The offers of the shop that hold for this gift. */
export const OffersModule = () => {
  const { offers } = usePdp();
  // `GiftBody` mounts this view only once the list is defined. Cards are keyed by position, so a
  // card must not keep state of its own if offers can change places.
  const offersAvailable = usePdpState((state) => state.offersAvailable);
  return (
    <View>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, pdpStyles.OffersAvailableText, styles.title]}>
        {String.Offer_Available}
      </Text>
      <FlatList
        horizontal
        data={offersAvailable}
        keyExtractor={(_, index) => `${index}`}
        initialNumToRender={2}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={pdpStyles.offersListView}
        renderItem={({ item, index }) => (
          <View style={[pdpStyles.offersListItem, index === 1 ? styles.blue : styles.red]}>
            <Image source={item.logo || null} contentFit="contain" style={pdpStyles.offersListItemLogo} />
            <View style={pdpStyles.offersListDetails}>
              <Text numberOfLines={3} style={[textStyle.sPrimaryBlack, pdpStyles.offerInfoTextStyle]}>
                {item.offerInfo}
              </Text>
              <Pressable
                role="button"
                aria-label={`Terms and conditions: ${item.offerInfo}`}
                onPress={() => offers.showTerms(item)}
                style={({ pressed }) => [styles.terms, pressed && styles.pressed]}
              >
                <Text style={textStyle.sBlueMedium}>*T&C</Text>
              </Pressable>
            </View>
          </View>
        )}
      />
    </View>
  );
};

/**
 * Only the second card, index 1, is blue; the first and those from the third on are red. The last
 * two digits of the red border are its opacity: hex 33 is 51 of 255, or 20%. T&C keeps at least 44
 * by 44 to press, however small its text.
 */
const styles = StyleSheet.create({
  title: { paddingTop: 0 },
  red: { backgroundColor: Color.LIGHTEST_ORANGE, borderColor: '#d6492733' },
  blue: { backgroundColor: Color.INFO_BLUE, borderColor: Color.BLUE_BORDER },
  terms: { ...centred, minWidth: 44, minHeight: 44 },
  pressed: { opacity: 0.5 },
});
