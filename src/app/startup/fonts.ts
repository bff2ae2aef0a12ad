/*
 * Loads the fonts that the app brings along and settles when the platform's loader has. Each
 * weight is registered as a family of its own, so a style has to ask for exactly the key given
 * here; renaming one leaves its texts without the font.
 */
import Courgette from '@expo-google-fonts/courgette/400Regular/Courgette_400Regular.ttf';
import InterRegular from '@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf';
import InterMedium from '@expo-google-fonts/inter/500Medium/Inter_500Medium.ttf';
import InterSemiBold from '@expo-google-fonts/inter/600SemiBold/Inter_600SemiBold.ttf';
import RobotoRegular from '@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf';
import RobotoMedium from '@expo-google-fonts/roboto/500Medium/Roboto_500Medium.ttf';
import RobotoBold from '@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf';
import { loadFonts } from '@/platform/fonts';

export const loadAppFonts = (): Promise<void> =>
  loadFonts({
    'Inter-Regular': InterRegular,
    'Inter-Medium': InterMedium,
    'Inter-SemiBold': InterSemiBold,
    'Courgette-Regular': Courgette,
    'Roboto-Regular': RobotoRegular,
    'Roboto-Medium': RobotoMedium,
    'Roboto-Bold': RobotoBold,
  });
