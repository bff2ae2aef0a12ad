import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { Header } from '@/components/header/Header';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { centred } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { openLogin } from '../login/openLogin';

interface MembersOnlyProps {
  title: string;
  /** What a login is good for here. */
  invitation: string;
  children: ReactNode;
}

/**
 * A page that only a shopper with an account has. A guest reads what it is for, and can log in; so does the shopper whose
 * login has ended, and the page then begins anew.
 */
export const MembersOnly = ({ title, invitation, children }: MembersOnlyProps) => {
  const navigation = useNavigation();
  const isLoggedIn = useAppSelector(({ userReducer }) => userReducer.isLoggedIn);
  const [wasLoggedIn] = useState(isLoggedIn);
  if (isLoggedIn) return children;

  return (
    <View style={styles.page}>
      <Header leftIcon="back" headerTitle={title} onPressBack={() => navigation.goBack()} />
      <View style={styles.content}>
        <Image source={icons.emptyList} contentFit="contain" style={styles.picture} />
        <Text style={[textStyle.mGrey6, styles.text]}>
          {wasLoggedIn ? 'Your login has ended. Log in again to go on where you were.' : invitation}
        </Text>
        <ButtonVLR
          look="main"
          title={String.Sign_Up_Login}
          onPress={() => openLogin()}
          style={styles.button}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  content: { ...centred, flex: 1, gap: 16, padding: 32 },
  picture: { width: 200, height: 150 },
  text: { lineHeight: 21, textAlign: 'center' },
  button: { minWidth: 220 },
});
