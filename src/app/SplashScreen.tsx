import { useEffect } from 'react';
import { View } from 'react-native';
import { resetToHome } from '@/base/navigation';
import { Color } from '@/theme/color';

export const SplashScreen = () => {
  useEffect(() => resetToHome(), []);
  return <View style={{ flex: 1, backgroundColor: Color.PRIMARY_GREEN }} />;
};
