/*
 * Draws the two pages that can stand in for a list without gifts: one for a place that is not
 * delivered to, one for a list that came back empty. Both put their own way out below a shared
 * frame of picture and title. They hold no state and leave the action to the caller's `onPress`.
 * `String` is the app's table of texts here and hides the global of that name.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { icons } from '@/assets/icons';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { noProductFoundStyles } from '@/theme/noProductFoundStyles';
import { textStyle } from '@/theme/textStyle';

/**
 * The frame scrolls, so the way out can still be reached on a low screen or with large type.
 * `picture` is the number that a bundled image asset has, not a URL.
 */
const Page = ({ picture, title, children }: { picture: number; title: string; children: ReactNode }) => (
  <ScrollView contentContainerStyle={noProductFoundStyles.mainView}>
    <Image source={picture} contentFit="contain" style={styles.picture} />
    <Text role="heading" style={[textStyle.lPrimaryBlackBold, noProductFoundStyles.titleView]}>
      {title}
    </Text>
    {children}
  </ScrollView>
);

/** Nothing of what the shop sells gets there. */
export const NotServed = ({ onPress }: { onPress: () => void }) => (
  <Page picture={icons.notDeliverable} title={String.sorry_we_dont_deliver_here}>
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      style={noProductFoundStyles.differentLocationButton}
    >
      <Text style={textStyle.mPrimaryGreenBold}>{String.try_different_location}</Text>
      <MaterialIcons aria-hidden name="chevron-right" size={20} color={Color.PRIMARY_GREEN} />
    </TouchableOpacity>
  </Page>
);

interface NoProductFoundProps {
  /**
   * The caller words this, since the title above it is the same for every empty list.
   */
  message: string;
  /** Names what the button below it does. */
  label: string;
  /**
   * The button's own title is fixed, so `label` has to fit what this does.
   */
  onPress: () => void;
}

/** A list without gifts, and where to find some. */
export const NoProductFound = ({ message, label, onPress }: NoProductFoundProps) => (
  <Page picture={icons.noResults} title={String.no_products_found}>
    <Text style={[textStyle.mGrey5, noProductFoundStyles.msgView]}>{message}</Text>
    <View style={styles.wayOut}>
      <Text style={[textStyle.mPrimaryGreenDarkMedium, styles.label]}>{label}</Text>
      <ButtonVLR look="main" title={String.check_other_available_gifts} onPress={onPress} />
    </View>
  </Page>
);

const styles = StyleSheet.create({
  picture: { width: 240, height: 180, marginBottom: 16 },
  wayOut: {
    alignSelf: 'stretch',
    gap: 12,
    margin: 6,
    padding: 16,
    backgroundColor: Color.VLR_Light_BG,
    borderRadius: 12,
  },
  label: { textAlign: 'center' },
});
