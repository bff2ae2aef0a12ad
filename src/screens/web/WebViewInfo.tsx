import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { WebPage } from '@/components/web/WebPage';
import { giftStyle } from '@/theme/giftStyle';

/** Any page of the web, to be read: its links stay in it. */
export const WebViewInfo = () => {
  const { navigation, params } = useScreen<'WebViewInfo'>();
  return (
    <View style={giftStyle.rootContainer}>
      <Header leftIcon="back" onPressBack={navigation.goBack} />
      <View style={styles.page}>
        <WebPage source={{ uri: params.uri }} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, marginTop: 10 } });
