/*
 * Draws a question from optional parts: a header, up to three texts, a row with the gift in
 * question, and one to three buttons. Parts without content are left out, except for the header's
 * text and the middle button. It opens and closes nothing and keeps no state, so each tap just
 * goes to the caller. Which button is filled depends on `showNoOption` alone.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { commonComponentStyle } from '@/theme/commonComponentStyle';
import { row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { priceText } from '@/utils/prices';

interface ActionConfirmationPopUpProps {
  /**
   * Its heading is drawn even without a text.
   */
  header?: string;
  title?: string;
  AddonsTitle?: string;
  description?: string;
  /** For the title, the add-ons' title and the description. */
  titleStyle?: StyleProp<TextStyle>;
  /**
   * A picture or a name is enough for the row with the gift; without both it is left out.
   */
  productImage?: string;
  productName?: string;
  /** Shown with a name only. */
  productPrice?: number | string;
  /**
   * Without a text there is no such button, and `onPressCancel` is never called.
   */
  cancelButtonText?: string;
  /**
   * "Yes, remove" when missing or empty, so a question about anything else needs its own text.
   */
  okayButtonText?: string;
  /** A last button, "NO", which then is the one that stands out. */
  showNoOption?: boolean;
  onPressOK: () => void;
  /**
   * Called by the cancel button only; leaving the sheet in another way is the caller's matter.
   */
  onPressCancel?: () => void;
  /**
   * Used only together with `showNoOption`.
   */
  onPressNo?: () => void;
}

interface ChoiceProps {
  title: string;
  onPress?: () => void;
  /**
   * White on green when true, green on white when false.
   */
  isFilled: boolean;
  fontFamily?: string;
}

/**
 * The text's colour is chosen here and the ground by `filled` or `plain`; the two have to change
 * together, or the text becomes unreadable.
 */
const Choice = ({ title, onPress, isFilled, fontFamily = 'Inter-SemiBold' }: ChoiceProps) => (
  <ButtonVLR
    title={title}
    onPress={onPress}
    fontSize={16}
    fontFamily={fontFamily}
    color={isFilled ? Color.WHITE : Color.PRIMARY_GREEN}
    style={[commonComponentStyle.actionConfirmButton1, isFilled ? styles.filled : styles.plain]}
  />
);

/** Asks whether to remove or give up something, inside the caller's sheet. */
export const ActionConfirmationPopUp = ({
  header,
  title,
  AddonsTitle,
  description,
  titleStyle,
  productImage,
  productName,
  productPrice = '',
  cancelButtonText,
  okayButtonText,
  showNoOption = false,
  onPressOK,
  onPressCancel,
  onPressNo,
}: ActionConfirmationPopUpProps) => {
  // Decides on the row with the gift and on the line above the buttons. With a picture alone the
  // row has no texts, so a price given without a name does not appear.
  const hasProduct = Boolean(productImage || productName);
  return (
    <View style={commonComponentStyle.actionConfirmPopUpConatiner}>
      <Text
        role="heading"
        style={[textStyle.lPrimaryBlackBold, commonComponentStyle.actionConfirmPopUpHeader]}
      >
        {header}
      </Text>
      <View style={styles.texts}>
        {Boolean(title) && <Text style={[textStyle.mPrimaryBlackBold, titleStyle]}>{title}</Text>}
        {Boolean(AddonsTitle) && <Text style={[textStyle.mPrimaryBlackBold, titleStyle]}>{AddonsTitle}</Text>}
        {Boolean(description) && (
          <Text style={[textStyle.sGrey5, titleStyle, styles.description]}>{description}</Text>
        )}
      </View>
      {hasProduct && (
        <View style={styles.product}>
          {Boolean(productImage) && <Image source={productImage} contentFit="fill" style={styles.picture} />}
          {Boolean(productName) && (
            <View style={styles.productTexts}>
              <Text numberOfLines={1} style={textStyle.sPrimaryBlack}>
                {productName}
              </Text>
              <Text style={textStyle.mPrimaryBlackBold}>{`${priceText(productPrice, ' ')} `}</Text>
            </View>
          )}
        </View>
      )}
      <View style={[commonComponentStyle.actionConfirmButtons, !hasProduct && styles.withoutRule]}>
        {Boolean(cancelButtonText) && (
          <Choice
            title={cancelButtonText ?? ''}
            onPress={onPressCancel}
            isFilled={false}
            fontFamily="Roboto-Regular"
          />
        )}
        <Choice title={okayButtonText || 'Yes, remove'} onPress={onPressOK} isFilled={!showNoOption} />
        {showNoOption && <Choice title={String.NO} onPress={onPressNo} isFilled />}
      </View>
    </View>
  );
};

/**
 * `description` comes after `titleStyle` in its text, so its margin of 5 holds whatever the caller
 * passes. `withoutRule` takes away the line above the buttons, which has nothing to divide when
 * there is no gift.
 */
const styles = StyleSheet.create({
  texts: { paddingTop: 16, paddingHorizontal: 16 },
  description: { marginTop: 5 },
  product: { ...row, gap: 12, padding: 16 },
  picture: { ...square(56), borderRadius: 8 },
  productTexts: { flex: 1, gap: 4 },
  withoutRule: { borderTopWidth: 0 },
  filled: { backgroundColor: Color.PRIMARY_GREEN },
  plain: { backgroundColor: Color.WHITE },
});
