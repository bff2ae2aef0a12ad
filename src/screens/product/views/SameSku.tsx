/*
 * Offers the express and the courier form of a gift as two radio boxes, each with its price and
 * earliest day. A box reads its own form's part of the store and sends a press to the page's
 * twins, which carry out the change. A form asked for in the page state wins over the one that the
 * store shows. Beside the boxes, an effect has the shopper told when only the courier form is left
 * to show.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useToday } from '@/base/clock';
import { String } from '@/config/texts';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { outline } from '@/theme/layout';
import { pdpStyles } from '@/theme/pdpStyles';
import { textStyle } from '@/theme/textStyle';
import { usePdp, usePdpState } from '../pdpContext';
import { type Form, firstDayOf, priceOf, shownForm } from '../twins';

/**
 * The Record type makes a new form without a name fail to compile.
 */
const names: Record<Form, string> = { express: String.hand_delivery, courier: String.courier_delivery };

const Box = ({ form }: { form: Form }) => {
  const { twins } = usePdp();
  // The field name is built from the form: 'express' reads expressSkuEnabled and 'courier' reads
  // courierSkuEnabled. Renaming a form or a field breaks this link.
  const isOffered = useAppSelector(({ pdp }) => pdp[`${form}SkuEnabled`]);
  const askedFor = usePdpState((state) => state.formAskedFor);
  // With 'courier' asked for while the store still shows 'express', the courier box is marked.
  // When neither form is offered, no box is marked, whatever shownForm answers.
  const isShown = useAppSelector(
    ({ pdp }) => (askedFor ?? shownForm(pdp)) === form && (pdp.expressSkuEnabled || pdp.courierSkuEnabled),
  );
  const price = useAppSelector(({ pdp }) => priceOf(pdp, form));
  const today = useToday();
  // If this is an empty text, the blank before it is trimmed off and only the words for "earliest
  // by" remain.
  const firstDay = useAppSelector(({ pdp }) => firstDayOf(pdp, form, today));
  return (
    <Pressable
      role="radio"
      aria-checked={isShown}
      disabled={!isOffered}
      onPress={() => twins.choose(form)}
      style={[styles.box, isShown && styles.shown]}
    >
      <Text
        numberOfLines={1}
        style={
          isShown
            ? textStyle.mPrimaryGreenDarkMedium
            : isOffered
              ? textStyle.mPrimaryBlackMedium
              : textStyle.mGrey5Medium
        }
      >
        {names[form]}
      </Text>
      <Text style={isOffered ? textStyle.mPrimaryBlackBold : textStyle.mGrey5}>{price}</Text>
      <Text numberOfLines={1} style={isShown ? textStyle.sPrimaryGreenDark : textStyle.sGrey5}>
        {isOffered ? `${String.earliest_by} ${firstDay}`.trim() : String.not_available}
      </Text>
    </Pressable>
  );
};

/** A gift that is shown in its couriered form may have to stay so. */
const useNoteOfHandDelivery = (): void => {
  const { twins } = usePdp();
  // While days are on their way those of the last form are still known.
  const isToBeTold = useAppSelector(
    ({ pdp, loader }) =>
      !loader.isLoading && pdp.showSameSkuToast && !pdp.expressSkuEnabled && shownForm(pdp) === 'courier',
  );
  // The selector yields a plain boolean, so other changes in the store do not repeat the message.
  // It is told again if the condition lapses and returns, or if twins becomes another object while
  // it holds.
  useEffect(() => {
    if (isToBeTold) twins.tellNoHandDelivery();
  }, [isToBeTold, twins]);
};

/** The two ways of delivery of a gift that is sold by hand and by courier. */
export const SameSku = () => {
  const hasToolTip = usePdpState((state) => state.toolTipVisible);
  // The margin of 40 for the tooltip is added only while express is offered as well; otherwise the
  // style is false, which React Native ignores.
  const isFasterOnOffer = useAppSelector(({ pdp }) => pdp.expressSkuEnabled);
  useNoteOfHandDelivery();
  return (
    <View style={hasToolTip && isFasterOnOffer && styles.aboveToolTip}>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.title]}>
        Available Options
      </Text>
      <View role="radiogroup" aria-label="Available Options" style={pdpStyles.skuContainer}>
        <Box form="express" />
        <Box form="courier" />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  aboveToolTip: { marginBottom: 40 },
  title: { paddingHorizontal: 16 },
  box: {
    ...outline(Color.GREY_3),
    flex: 1,
    rowGap: 4,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Color.WHITE,
  },
  shown: { borderColor: Color.PRIMARY_GREEN_DARK, backgroundColor: Color.GREY_1 },
});
