/*
 * Builds the order page around one `MyOrdersModel`, which it hands down through the context to the
 * list and the deletion dialog. The screen itself listens only to `isWaiting`, for the loader on
 * top, and to the app's store, for the login. The login page is drawn last and fills the page,
 * header included, so the list stays mounted beneath it.
 */
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { ProgressLoader } from '@/components/waiting/ProgressLoader';
import { AppConstant } from '@/config/constants';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { LoginPage } from '../../login/LoginScreen';
import { useModelState, useScreenModel } from '../../screenModel';
import { DeleteOrder } from './DeleteOrder';
import { MyOrderPage } from './MyOrderPage';
import { MyOrdersContext } from './myOrdersContext';
import { MyOrdersModel } from './myOrdersModel';

/** All that the shopper has ordered. A guest is asked to log in on the page itself. */
export const MyOrdersScreen = () => {
  const { navigation, params } = useScreen<'MyOrderPage'>();
  const orders = useScreenModel(() => new MyOrdersModel(params, navigation));
  // The model raises this in `payNow` while it asks whether the order can be paid again; a
  // deletion has its own `isDeleting`.
  const isWaiting = useModelState(orders, (state) => state.isWaiting);
  // Both parts are needed: `toValue` tells that a login is open, and `flag` that it was opened for
  // this page. The model's `askForLogin` dispatches exactly this pair.
  const isLoginOpen = useAppSelector(
    ({ login }) => login.toValue === 1 && login.flag === AppConstant.MyOrderPage,
  );
  return (
    <MyOrdersContext value={orders}>
      <View style={styles.page}>
        <Header leftIcon="back" headerTitle="My Orders" onPressBack={orders.back} />
        <MyOrderPage />
        <DeleteOrder />
        <ProgressLoader isVisible={isWaiting} />
        {isLoginOpen && (
          <View style={[StyleSheet.absoluteFill, styles.login]}>
            <LoginPage navigation={navigation} />
          </View>
        )}
      </View>
    </MyOrdersContext>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  login: { backgroundColor: Color.WHITE },
});
