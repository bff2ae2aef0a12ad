/*
 * Draws the page for a start without a network: logo, picture, advice and a button to try again.
 * It holds no state of its own; `SplashScreen` passes in `isTrying` and the `retry` of its
 * `Splash`, and may mount the page hidden before it is needed.
 */
import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { Divider } from '@/components/texts/Divider';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { scaled } from '@/theme/scaling';
import { splashStyles } from '@/theme/splashStyles';
import { textStyle } from '@/theme/textStyle';

interface NetworkErrorProps {
  /**
   * Changes the title of the button and disables it, so that a second press does not start another
   * try meanwhile.
   */
  isTrying: boolean;
  onRetry: () => void;
}

/** Stands in for the app's first screen while there is no network. */
export const NetworkError = ({ isTrying, onRetry }: NetworkErrorProps) => (
  <View style={splashStyles.container}>
    <View style={splashStyles.logoContainer}>
      <Image source={icons.vlrLogo} style={splashStyles.vlrLogo} />
    </View>
    <Divider />
    <View style={splashStyles.contentWrapper}>
      <Image source={icons.offline} contentFit="contain" style={styles.picture} />
      <Text role="heading" style={textStyle.xlBlackBold}>
        {String.no_internet}
      </Text>
      <Text style={[textStyle.mGrey6, splashStyles.subText]}>{String.Please_check_your_network}</Text>
      <View style={splashStyles.buttonWrapper}>
        <ButtonVLR
          title={isTrying ? 'Looking for a network …' : String.Try_Again}
          disable={isTrying}
          onPress={onRetry}
          fontSize={scaled(16)}
          style={splashStyles.retryButton}
        />
      </View>
    </View>
  </View>
);

/**
 * Before scaling, 220 by 165 is a frame of 4:3; `contain` fits the whole picture into it.
 */
const styles = StyleSheet.create({
  picture: { width: scaled(220), height: scaled(165), marginBottom: scaled(16) },
});
