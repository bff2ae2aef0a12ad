/*
 * Fills the corporate gifting sheet with a picture, a short text and a button that opens an
 * address from AppConstant outside the app.
 */
import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { logError } from '@/base/errorLog';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { AppConstant } from '@/config/constants';
import { Image } from '@/platform/image';
import { openOutside } from '@/platform/links';
import { commonComponentStyle } from '@/theme/commonComponentStyle';
import { textStyle } from '@/theme/textStyle';

/**
 * Nobody awaits a press handler, so a failure to open the address is caught here and logged.
 * Without the catch it would end as an unhandled promise rejection.
 */
const openSite = (): void => {
  openOutside(AppConstant.Corporate_Gifts_URL).catch((error) => logError('Corporate_Gifts_URL', error));
};

/** Leads companies to a page of the shop's site. */
export const CorporatePopupScreen = () => (
  <View style={[commonComponentStyle.feedBackContainter, styles.box]}>
    <Text role="heading" style={textStyle.lPrimaryBlackBold}>
      Corporate Gifting
    </Text>
    <Image source={icons.corporatePage} contentFit="fill" style={styles.picture} />
    <Text numberOfLines={2} style={[textStyle.mGrey6, styles.text]}>
      Acknowledge your employees contributions by sending a memorable token of apppreciation
    </Text>
    <ButtonVLR look="main" title="Continue" onPress={openSite} />
  </View>
);

/**
 * The picture is stretched to its box, so its proportions vary with the width: 350 by 100 at most,
 * and 300 by 100 where only 300 are free.
 */
const styles = StyleSheet.create({
  box: { gap: 16 },
  picture: { alignSelf: 'center', width: '100%', maxWidth: 350, height: 100 },
  text: { lineHeight: 20 },
});
