/*
 * Lays out the frame shared by the steps of linking a wallet: header, logo, the step's own
 * content, and a foot with the payment marks. It holds no state; the calling screen supplies the
 * name, the way back, the button and the content.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { icons } from '@/assets/icons';
import { FormScroll } from '@/components/form/FormScroll';
import { Header } from '@/components/header/Header';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { aboveBottomBar } from '@/theme/layout';
import { loginStyles } from '@/theme/loginStyles';
import { SafeAndSecureText } from '../../views/SafeAndSecureText';
import { WalletLogo } from '../WalletLogo';

interface LinkingPageProps {
  /**
   * Has to be spelled as in `WalletLogo`, "Paytm" or "Mobikwik"; another name leaves the logo out.
   */
  wallet: string;
  onBack: () => void;
  /** Leads on; it stays above the keyboard. */
  button: ReactNode;
  /**
   * Drawn between the logo and the foot, while `button` goes into the footer of `FormScroll`.
   */
  children: ReactNode;
}

/** Both steps of linking a wallet look like this. */
export const LinkingPage = ({ wallet, onBack, button, children }: LinkingPageProps) => (
  <View style={styles.page}>
    <Header leftIcon="back" headerTitle={String.linkwallet} onPressBack={onBack} />
    <FormScroll style={styles.content} footer={<View style={loginStyles.bottomButton}>{button}</View>}>
      <WalletLogo wallet={wallet} />
      {children}
      <View style={styles.foot}>
        <SafeAndSecureText />
        <Image source={icons.acceptedCards} contentFit="contain" style={styles.brands} />
      </View>
    </FormScroll>
  </View>
);

const styles = StyleSheet.create({
  page: { ...aboveBottomBar, flex: 1, backgroundColor: Color.WHITE },
  content: { paddingTop: 24 },
  foot: { alignItems: 'center', gap: 12, paddingVertical: 24 },
  brands: { width: 250, height: 25 },
});
