/*
 * Draws text links, a log-out row for those logged in, and the app version. Contact and log-out
 * only open a sheet by its name, so pressing the row logs nobody out yet. The privacy policy goes
 * through the info object instead, whose store tells whether that page is still awaited.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { runValues } from '@/base/runValues';
import { BusyMark } from '@/components/buttons/BusyMark';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { Color } from '@/theme/color';
import { row, rowApart } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { useAccount } from '../accountContext';
import { privacyPolicy } from '../infoPages';

interface LinkProps {
  title: string;
  onPress: () => void;
  /** The page that it leads to is on its way. */
  isBusy?: boolean;
}

/**
 * While busy the title turns transparent and is not removed, so the link keeps its width and its
 * neighbour does not jump. The press stays active meanwhile.
 */
const Link = ({ title, onPress, isBusy = false }: LinkProps) => (
  <Pressable accessibilityRole="button" aria-busy={isBusy} onPress={onPress} style={styles.link}>
    <Text style={[textStyle.mPrimaryGreenBold, styles.underlined, isBusy && styles.unseen]}>{title}</Text>
    {isBusy && <BusyMark color={Color.PRIMARY_GREEN} />}
  </Pressable>
);

export const Footer = ({ isLoggedIn }: { isLoggedIn: boolean }) => {
  const { sheets, info } = useAccount();
  // Compares the object and not its title, which works because the very same privacyPolicy is
  // handed to info.open below.
  const isBusy = useStore(info.store, ({ awaited }) => awaited === privacyPolicy);
  const hasContact = useFeature(({ showContactUs }) => showContactUs);
  const { appVersion } = runValues;
  // An empty appVersion leaves out the whole line, so that no label stands there without a number.
  return (
    <View style={styles.footer}>
      <View style={styles.links}>
        {hasContact && <Link title={String.contact_us} onPress={() => sheets.open('contact')} />}
        <Link title={privacyPolicy.title} isBusy={isBusy} onPress={() => info.open(privacyPolicy)} />
      </View>
      {isLoggedIn && (
        <Pressable
          accessibilityRole="button"
          onPress={() => sheets.open('logOut')}
          style={({ pressed }) => [styles.logOut, pressed && styles.pressed]}
        >
          <Text style={textStyle.lPrimaryBlackBold}>{String.LogOut}</Text>
          <MaterialIcons aria-hidden name="chevron-right" size={22} color={Color.GREY_8} />
        </Pressable>
      )}
      {appVersion !== '' && (
        <Text style={[textStyle.sGrey5, styles.version]}>{`App Version ${appVersion}`}</Text>
      )}
    </View>
  );
};

/**
 * The log-out row repeats the measures of a CardView: at least 56 high, with 16 at the start and
 * 10 at the end. Change both together, or its text and arrow no longer line up with the menu rows.
 */
const styles = StyleSheet.create({
  footer: { gap: 12 },
  links: { ...row, flexWrap: 'wrap', columnGap: 24 },
  link: { justifyContent: 'center', minHeight: 44 },
  underlined: { textDecorationLine: 'underline' },
  unseen: { opacity: 0 },
  logOut: {
    ...rowApart,
    minHeight: 56,
    paddingLeft: 16,
    paddingRight: 10,
    borderRadius: 16,
    backgroundColor: Color.WHITE,
  },
  pressed: { backgroundColor: Color.VLR_Light_Background },
  version: { textAlign: 'center' },
});
