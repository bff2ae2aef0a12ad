/*
 * Draws the sheets for flavours and for second-level variants as radio lists, both through one
 * shared list component. The two wrappers pick the options from the store, the wording of the
 * names and the handler. A press only passes the variant's key to that handler, so the mark moves
 * when the variant key in the store does.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { VariantButton } from '@/base/product';
import { ChoiceRow } from '@/components/choices/ChoiceRow';
import { String } from '@/config/texts';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import { usePdp } from '../pdpContext';
import { capitalized } from '../variants';

/**
 * Holds what differs between the two sheets. The chosen key is not among it, since both lists
 * compare with the same store field.
 */
interface VariantListProps {
  title: string;
  /** What a screen reader calls the list. */
  label: string;
  options: readonly VariantButton[];
  /**
   * Changes only the text of a row; the press still sends the untouched variantKey.
   */
  nameOf: (featureName: string) => string;
  onPress: (variantKey: string) => void;
}

const VariantList = ({ title, label, options, nameOf, onPress }: VariantListProps) => {
  const chosen = useAppSelector(({ pdp }) => pdp.variantKey);
  return (
    <View style={styles.box}>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.title]}>
        {title}
      </Text>
      <View role="radiogroup" aria-label={label}>
        {options.map(({ featureName, variantKey }) => (
          <ChoiceRow
            key={variantKey}
            text={nameOf(featureName)}
            isChosen={variantKey === chosen}
            onPress={() => onPress(variantKey)}
          />
        ))}
      </View>
    </View>
  );
};

/** All flavours of the gift, for its sheet. */
export const ProductVariantPopUp = () => {
  const { variants } = usePdp();
  // The heading counts these, so three flavours end it with "(3)", while the label for screen
  // readers goes without the number.
  const options = useAppSelector(({ pdp }) => pdp.productFlavourVariants);
  return (
    <VariantList
      title={`${String.flavour} (${options.length})`}
      label={String.flavour}
      options={options}
      nameOf={capitalized}
      onPress={variants.onFlavourPress}
    />
  );
};

/** The variants of the second level as a list, for its sheet. */
export const SecondLevelVariantPopUp = () => {
  const { variants } = usePdp();
  // The same options as the chips in SecondLevelVariant, but a press here goes to onKindPress and
  // there to onSecondVarientPress.
  const options = useAppSelector(({ pdp }) => pdp.productSubVariants);
  return (
    <VariantList
      title={String.selectAType}
      label={String.selectAType}
      options={options}
      nameOf={(featureName) => featureName}
      onPress={variants.onKindPress}
    />
  );
};

const styles = StyleSheet.create({
  box: { paddingVertical: 8, backgroundColor: Color.WHITE },
  title: { padding: 16 },
});
