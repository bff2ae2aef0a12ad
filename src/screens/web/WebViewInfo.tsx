import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { asText } from '@/base/records';
import { Header } from '@/components/Header';
import { LoaderCenter } from '@/components/LoaderCenter';
import { useScreen } from '@/components/useScreen';
import { WebPage } from '@/platform/webPage';
import { giftStyle } from '@/theme/giftStyle';

/** Any page of the web, to be read: its links stay in it. */
export const WebViewInfo = () => {
  const { navigation, params } = useScreen();
  const [isLoading, setLoading] = useState(true);
  return (
    <View style={giftStyle.rootContainer}>
      <Header leftIcon="back" onPressBack={navigation.goBack} />
      <View style={styles.page}>
        <WebPage
          url={asText(params.uri)}
          onLoadStart={() => setLoading(true)}
          onLoadEnd={() => setLoading(false)}
        />
        {isLoading && (
          <View pointerEvents="none" style={StyleSheet.absoluteFill}>
            <LoaderCenter />
          </View>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, marginTop: 10 } });
