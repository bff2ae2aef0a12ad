/*
 * Two layouts for a cart without gifts, chosen by `fromScreen`. Both show the same message and the
 * same button, which leaves for the home screen. The usual one fills the page and adds recently
 * viewed gifts, whose taps go through `moveToPDP` with the cart named as their origin. The other
 * leaves the gifts out, as orders follow below it.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { leaveToHome } from '@/base/navigation';
import { asText } from '@/base/records';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { RecentlyViewed } from '@/components/gifts/RecentlyViewed';
import { Divider } from '@/components/texts/Divider';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { aboveBottomBar, centred, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { moveToPDP } from '@/utils/openProduct';

interface EmptyCartProps {
  navigation: ScreenNavigation;
  /** "CartPnc": orders that wait for their payment follow. */
  fromScreen?: string;
}

const Message = () => (
  <View style={styles.message}>
    <Image source={icons.emptyCart} contentFit="contain" style={square(120)} />
    <Text role="heading" style={textStyle.lPrimaryBlackBold}>
      {String.Your_cart_is_empty}
    </Text>
    <Text style={textStyle.sGrey5}>{String.Let_fill_it_up_shall_we}</Text>
  </View>
);

const ContinueGifting = ({ navigation }: EmptyCartProps) => (
  <View style={styles.foot}>
    <ButtonVLR
      look="main"
      title="Continue Gifting"
      icon={icons.cart}
      onPress={() => leaveToHome(navigation)}
    />
  </View>
);

/** Nothing is in the cart: leads back to the gifts, and to those that were looked at. */
export const EmptyCart = ({ navigation, fromScreen }: EmptyCartProps) => {
  // A fragment without the page's `flex: 1` and bottom spacing, so the message and button take
  // just their own height and leave room for what the parent puts after them. A missing
  // `fromScreen` falls through to the full page.
  if (fromScreen === 'CartPnc')
    return (
      <>
        <Message />
        <ContinueGifting navigation={navigation} />
      </>
    );
  // The button stands outside the scroll view, so it stays in sight however long the list of
  // viewed gifts gets.
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Message />
        <RecentlyViewed
          from={AppConstant.CART}
          widgetPosition={1}
          pageName="Other"
          onClick={({ productId, url }, pos) =>
            moveToPDP(
              { productId: asText(productId), url: asText(url), pos },
              AppConstant.CART,
              navigation,
              true,
            )
          }
        />
      </ScrollView>
      <Divider style={styles.rule} />
      <ContinueGifting navigation={navigation} />
    </View>
  );
};

/**
 * `flexGrow: 1` stretches short content to the height of the scroll view, which gives
 * `justifyContent` room to centre it; taller content still grows and scrolls.
 */
const styles = StyleSheet.create({
  page: { ...aboveBottomBar, flex: 1 },
  content: { flexGrow: 1, justifyContent: 'center', paddingBottom: 16 },
  message: { ...centred, rowGap: 8, paddingVertical: 32, paddingHorizontal: 16 },
  rule: { backgroundColor: Color.GREY_2 },
  foot: { paddingHorizontal: 16, paddingVertical: 8 },
});
