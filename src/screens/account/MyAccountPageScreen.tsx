/*
 * Lays out the account page around one `AccountModel`. The model is built from the route's params
 * and navigation and put into `AccountContext`, through which the views below can reach it.
 * Whether the visitor is logged in comes from the app's store instead, and is passed down to the
 * parts that differ for a guest.
 */
import { useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { ProgressLoader } from '@/components/waiting/ProgressLoader';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { useModelState, useScreenModel } from '../screenModel';
import { AccountContext } from './accountContext';
import { AccountModel } from './accountModel';
import { AccountCards } from './views/AccountCards';
import { AccountSheets } from './views/AccountSheets';
import { Enquiries } from './views/Enquiries';
import { Footer } from './views/Footer';
import { LoginInvitation, Profile } from './views/Profile';
import { QuickTiles } from './views/QuickTiles';

/** The account tab; links open the same page above the tabs. */
export const MyAccountPageScreen = () => {
  const { navigation, params } = useScreen<'MyAccountPage'>();
  // The same component serves two routes. As the tab `Account` it has nothing to go back to, so
  // the header gets no back icon.
  const isTab = useRoute().name === 'Account';
  const account = useScreenModel(() => new AccountModel(params, navigation));
  // Two flags share one loader, so a password code on its way and a logout look alike.
  const isLoading = useModelState(account, (state) => state.isLoading || state.isLoggingOut);
  // Read through the selector hook, so a login that ends while the page is open swaps `Profile`
  // for `LoginInvitation` at once.
  const isLoggedIn = useAppSelector(({ userReducer }) => userReducer.isLoggedIn);
  return (
    <AccountContext value={account}>
      <View style={styles.page}>
        <Header
          leftIcon={isTab ? '' : 'back'}
          headerTitle="My Account"
          color={Color.PRIMARY_GREY_BG}
          headerContainerStyle={styles.header}
          onPressBack={account.back}
        />
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.menu}>
          {isLoggedIn ? <Profile /> : <LoginInvitation />}
          <QuickTiles />
          <AccountCards isLoggedIn={isLoggedIn} />
          <Enquiries />
          <Footer isLoggedIn={isLoggedIn} />
        </ScrollView>
        <AccountSheets isLoggedIn={isLoggedIn} />
        <ProgressLoader isVisible={isLoading} />
      </View>
    </AccountContext>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.PRIMARY_GREY_BG },
  header: { borderBottomWidth: 0 },
  menu: { gap: 16, padding: 16, paddingTop: 8, paddingBottom: 32 },
});
