/*
 * Sets a fixed heading over the terms of an offer, which arrive as HTML and are drawn by
 * `HtmlText`; opening and closing are left to the caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import { HtmlText } from '@/components/texts/HtmlText';
import { Color } from '@/theme/color';
import { pdpStyles } from '@/theme/pdpStyles';
import { textStyle } from '@/theme/textStyle';

interface OffersModulePopUpProps {
  /** HTML. */
  offersText: string;
}

/** The terms of an offer, inside the caller's sheet. */
export const OffersModulePopUp = ({ offersText }: OffersModulePopUpProps) => (
  <View style={pdpStyles.offersTCView}>
    <View style={[pdpStyles.offersShadowChildView, styles.title]}>
      <Text role="heading" style={textStyle.xlBlackBold}>
        {'Terms & Conditions'}
      </Text>
    </View>
    <View style={pdpStyles.offersContainer}>
      <HtmlText html={offersText} />
    </View>
  </View>
);

/**
 * Adds only the line under the heading; the remaining layout comes from the shared `pdpStyles`.
 */
const styles = StyleSheet.create({ title: { borderBottomWidth: 1, borderBottomColor: Color.DIVIDER } });
