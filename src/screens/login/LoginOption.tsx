/*
 * Draws a button for each sign-in provider on offer, under a dividing line with a heading. The
 * shop's switches come in as `socialLoginStatus`, and Apple also needs the support of the phone. A
 * press goes to `login.signInWith` with the provider's name in small letters; what follows is up
 * to the model.
 */
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { icons } from '@/assets/icons';
import { HrLine } from '@/components/texts/HrLine';
import { String } from '@/config/texts';
import { appleSignIn } from '@/platform/appleSignIn';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { centred, outline, row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import type { LoginModel } from './loginModel';
import type { SocialLoginStatus } from './loginState';

/**
 * Looks and action of one button; the provider's name serves both as its text and, after "Continue
 * with", as its accessibility label.
 */
interface ProviderButtonProps {
  name: string;
  icon: number;
  /**
   * Tints the icon. Just the Facebook button sets it.
   */
  iconColor?: string;
  onPress: () => void;
  /**
   * Applied last, so it wins over the common and the dark style; Apple uses it to take a full row.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Switches background and text together, as black text would vanish on the black button.
   */
  isDark?: boolean;
}

const ProviderButton = ({ name, icon, iconColor, onPress, style, isDark }: ProviderButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={`Continue with ${name}`}
    onPress={onPress}
    style={[styles.button, isDark && styles.dark, style]}
  >
    <Image source={icon} tintColor={iconColor} contentFit="contain" style={styles.icon} />
    <Text style={isDark ? textStyle.mWhiteMedium : textStyle.mPrimaryBlackMedium}>{name}</Text>
  </TouchableOpacity>
);

interface LoginOptionProps {
  login: LoginModel;
  socialLoginStatus: SocialLoginStatus;
}

/** The sign-in providers that the shop has switched on and this phone knows. */
export const LoginOption = ({ login, socialLoginStatus }: LoginOptionProps) => {
  const { enableFacebookLogIn, enableGoogleLogIn } = socialLoginStatus;
  // Both must hold: a shop that has Apple switched on still shows no such button on a phone
  // without support for it.
  const hasApple = socialLoginStatus.enableAppleLogIn && appleSignIn.isSupported;
  // Without this, the heading line would stand above an empty row.
  if (!hasApple && !enableFacebookLogIn && !enableGoogleLogIn) return null;
  return (
    <View>
      <HrLine status={String.OR_LOGIN_USING} />
      <View style={styles.providers}>
        {hasApple && (
          <ProviderButton
            name="Apple"
            icon={icons.apple}
            isDark
            style={styles.wide}
            onPress={() => login.signInWith('apple')}
          />
        )}
        {enableFacebookLogIn && (
          <ProviderButton
            name="Facebook"
            icon={icons.facebook}
            iconColor={Color.FB_BLUE}
            onPress={() => login.signInWith('facebook')}
          />
        )}
        {enableGoogleLogIn && (
          <ProviderButton name="Google" icon={icons.google} onPress={() => login.signInWith('google')} />
        )}
      </View>
    </View>
  );
};

/**
 * In a row 300 wide, two buttons start at 120 each; with the gap of 12 that is 252, and `flexGrow`
 * stretches both to 144. A third would not fit and wraps. The basis of 100% in `wide` leaves no
 * room beside Apple's button, so the others begin below it.
 */
const styles = StyleSheet.create({
  providers: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  // Two stand side by side, one takes the row.
  button: {
    ...row,
    ...centred,
    ...outline(Color.GREY_2),
    flexGrow: 1,
    flexBasis: '40%',
    columnGap: 8,
    minHeight: 48,
    borderRadius: 8,
  },
  wide: { flexBasis: '100%' },
  dark: { backgroundColor: Color.BLACK },
  icon: { width: 20, height: 20 },
});
