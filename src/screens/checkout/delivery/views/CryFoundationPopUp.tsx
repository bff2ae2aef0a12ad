import { StyleSheet, Text, View } from 'react-native';
import { Divider } from '@/components/texts/Divider';
import { HtmlText } from '@/components/texts/HtmlText';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';

interface CryFoundationPopUpProps {
  /** May be formatted. */
  donationMessage: string;
  /** Heading; none without it. */
  carryBagWithAddText?: string;
}

/** Tells in a sheet what a carry bag or a donation is about. */
export const CryFoundationPopUp = ({ donationMessage, carryBagWithAddText }: CryFoundationPopUpProps) => (
  <View style={styles.whole}>
    {Boolean(carryBagWithAddText) && (
      <>
        <Text role="heading" style={textStyle.xlBlackBold}>
          {carryBagWithAddText}
        </Text>
        <Divider style={styles.rule} />
      </>
    )}
    <HtmlText html={donationMessage} />
  </View>
);

const styles = StyleSheet.create({
  whole: { padding: 16, backgroundColor: Color.WHITE },
  rule: { marginVertical: 12, backgroundColor: Color.GREY_3 },
});
