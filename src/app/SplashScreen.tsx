import { useEffect } from 'react';
import { View } from 'react-native';
import { resetToHome } from '@/base/navigation';
import { Color } from '@/theme/color';

export const SplashScreen = () => {
  useEffect(() => {
    // The navigator takes orders only once its first screen is up.
    const timer = setTimeout(resetToHome);
    return () => clearTimeout(timer);
  }, []);
  return <View style={{ flex: 1, backgroundColor: Color.PRIMARY_GREEN }} />;
};
