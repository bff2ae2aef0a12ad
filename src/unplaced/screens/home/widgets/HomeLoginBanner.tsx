/*
 * Draws a strip with a discount icon, two lines of text and a LOGIN label. It keeps no state and
 * does not check whether somebody is logged in: whoever renders it decides that, and also what a
 * press on the label does.
 */
import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { Image } from '@/platform/image';
import { Label } from '@/screens/home/widgets/Label';
import { Color } from '@/theme/color';
import { homeStyles } from '@/theme/homeStyles';
import { row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

/** Invites those who are not logged in. */
export const HomeLoginBanner = ({ onClickLogin }: { onClickLogin: () => void }) => (
  <View style={[homeStyles.homeBannersSeparator, styles.strip]}>
    <Image source={icons.discount} style={styles.icon} />
    <View style={styles.texts}>
      <Text style={textStyle.mBlackBold}>You Could Pay less !</Text>
      <Text style={textStyle.sGrey6}>These gift's have a secret deal, login to reveal it</Text>
    </View>
    <Label value="LOGIN" rightIcon="chevron-right" onPress={onClickLogin} />
  </View>
);

/**
 * Flex 1 gives the texts the width that the icon and the label leave over.
 */
const styles = StyleSheet.create({
  strip: { ...row, columnGap: 12, padding: 16, backgroundColor: Color.PRIMARY_GREY_BG },
  icon: square(32),
  texts: { flex: 1 },
});
