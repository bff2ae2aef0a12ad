/*
 * Puts the login page together: back button, banner, the sheet with the current step, two text
 * dialogs and the loader. `LoginPage` creates one `LoginModel` and draws its state; fields and
 * buttons call the model's methods, and the changed state comes back through `useModelState`.
 * `LoginScreen` merely feeds it from the route, while another page can draw `LoginPage` directly
 * and add `getCartDetails`. The e-mail step and the registration form take turns in the same
 * scroll view.
 */
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { Animated, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { icons } from '@/assets/icons';
import type { LoginScreenParams } from '@/base/routes/loginAndPlace';
import { HeaderButton } from '@/components/header/HeaderButton';
import TermsDialog from '@/components/sheets/TermsDialog';
import { type ScreenNavigation, useScreen } from '@/components/useScreen';
import { ProgressLoader } from '@/components/waiting/ProgressLoader';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { AboveKeyboard } from '@/platform/aboveKeyboard';
import { Image } from '@/platform/image';
import { keepFocus } from '@/platform/keepFocus';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';
import { centred, square } from '@/theme/layout';
import { loginStyles } from '@/theme/loginStyles';
import { scaled } from '@/theme/scaling';
import { useModelState, useScreenModel } from '../screenModel';
import { InfoLinks } from './InfoLinks';
import { Login } from './Login';
import { LoginOption } from './LoginOption';
import { LoginModel } from './loginModel';
import { RegistrationForm } from './registration/RegistrationForm';

interface LoginPageProps {
  navigation: ScreenNavigation;
  /** Of the route "LoginScreen"; a page that draws the login on itself has none. */
  params?: LoginScreenParams;
  /** For the delivery details: called after a login. */
  getCartDetails?: () => void;
}

/**
 * Kept outside the component, so that a page without params gets the same object at every render.
 */
const NO_PARAMS: LoginScreenParams = {};

/** A picture that makes room while somebody types. */
const Banner = ({ height }: { height: number }) => {
  // An empty address leaves the picture out, but the space for it stays.
  const uri = useFeature(({ bannerOnLoginScreen }) => bannerOnLoginScreen);
  // Created once, with the first height as its value, so the banner opens at its full size without
  // a visible animation.
  const [part] = useState(() => new Animated.Value(height));
  // Runs whenever `height` changes and takes 200 ms to get there. The native driver can't animate
  // a layout property such as height, so it has to stay off.
  useEffect(() => {
    Animated.timing(part, { toValue: height, duration: 200, useNativeDriver: false }).start();
  }, [part, height]);
  // `height` is a share from 0 to 1 and becomes a percentage of the parent: 0.4 is drawn as 40%.
  return (
    <Animated.View style={{ height: part.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] }) }}>
      {uri !== '' && (
        <Image source={{ uri }} contentFit="cover" contentPosition="left" style={StyleSheet.absoluteFill} />
      )}
    </Animated.View>
  );
};

/** The login itself, for a page that draws it in its own place; the route is `LoginScreen`. */
export const LoginPage = ({ navigation, params = NO_PARAMS, getCartDetails }: LoginPageProps) => {
  // The model gets what it needs to lead on after a login: the navigation, the opener's params
  // and, for a page that embeds the login, its callback.
  const login = useScreenModel(() => new LoginModel({ navigation, params, getCartDetails }));
  // Selects the whole state, so any change in the model's state draws this page again.
  const { pageName, email, isLoading, socialLoginStatus, countryList, infoTexts, openInfo, height } =
    useModelState(login, (state) => state);

  // Shared by both steps: it stands below the e-mail form, and goes into `RegistrationForm` as its
  // children.
  const options = (
    <View style={styles.options}>
      <LoginOption login={login} socialLoginStatus={socialLoginStatus} />
      <InfoLinks onPress={login.showInfo} />
    </View>
  );

  // The keyboard is handled in two ways: `AboveKeyboard` works on Android, while
  // `automaticallyAdjustKeyboardInsets` is a setting for iOS. Despite its name, the page
  // "password" is the e-mail step; any other `pageName` shows the registration form. `openInfo`
  // holds a single value, so at most one of the two dialogs is visible, and a text that has not
  // arrived is passed on as an empty string.
  return (
    <AboveKeyboard enabled={Platform.OS === 'android'} style={loginStyles.Logincontainer}>
      <StatusBar style="light" />
      <View style={{ height: appWindow.statusBar }} />
      <HeaderButton name="Back" onPress={login.back} style={[loginStyles.backIcon, styles.back]}>
        <Image source={icons.arrowBack} style={square(20)} />
      </HeaderButton>
      <Banner height={height} />
      <View style={[loginStyles.subContainer, styles.sheet]} {...keepFocus}>
        <View style={loginStyles.logoContainer}>
          <Image source={icons.vlrLogo} contentFit="contain" style={square(scaled(44))} />
        </View>
        <ScrollView
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          {pageName === 'password' ? (
            <>
              <Login login={login} />
              {options}
            </>
          ) : (
            <RegistrationForm
              form={login.registration}
              email={email}
              getLogintoken={login.getLogintoken}
              navigation={navigation}
              countryList={countryList}
              checkLoginNavigation={login.checkLoginNavigation}
              isLoginView={login.isLoginView}
              findAccount={login.findAccount}
              onTyping={login.setTyping}
              adobePdpTacking={login.reportToProduct}
            >
              {options}
            </RegistrationForm>
          )}
        </ScrollView>
      </View>
      <TermsDialog
        visible={openInfo === 'terms'}
        title={String.Terms_and_Condition}
        url={infoTexts.terms?.text ?? ''}
        isHTML={infoTexts.terms?.isHtml}
        onTouchOutside={login.closeInfo}
      />
      <TermsDialog
        visible={openInfo === 'privacy'}
        title={String.privacy_policy}
        url={infoTexts.privacy?.text ?? ''}
        isHTML={infoTexts.privacy?.isHtml}
        onTouchOutside={login.closeInfo}
      />
      <ProgressLoader isVisible={isLoading} />
    </AboveKeyboard>
  );
};

/**
 * Passes no `getCartDetails`: an opener that comes by the route has to put its callbacks into the
 * params.
 */
export const LoginScreen = () => {
  const { navigation, params } = useScreen<'LoginScreen'>();
  return <LoginPage navigation={navigation} params={params} />;
};

/**
 * The negative margin draws the sheet up over the lower edge of the banner. The bottom padding
 * includes the phone's own bar, so the last links can be scrolled clear of it.
 */
const styles = StyleSheet.create({
  // A banner may be as light or dark as it likes.
  back: { ...centred, top: appWindow.statusBar, borderRadius: 22, backgroundColor: Color.WHITE },
  sheet: { marginTop: -scaled(24) },
  content: { paddingBottom: 24 + appWindow.bottomBar },
  options: { gap: 16 },
});
