import { useFonts } from 'expo-font';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Color } from '@/theme/color';
import { AppNavigator } from './AppNavigator';
import { fontFiles } from './fontFiles';

export const AppRoot = () => {
  const [areFontsReady, fontError] = useFonts(fontFiles);
  if (!areFontsReady && !fontError) return null;
  return (
    <SafeAreaProvider>
      <SafeAreaView style={styles.app}>
        <AppNavigator />
      </SafeAreaView>
    </SafeAreaProvider>
  );
};

const styles = StyleSheet.create({ app: { flex: 1, backgroundColor: Color.WHITE } });
