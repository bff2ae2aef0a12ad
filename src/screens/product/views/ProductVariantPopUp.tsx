import { StyleSheet, Text, View } from 'react-native';
import { ChoiceRow } from '@/components/choices/ChoiceRow';
import { String } from '@/config/texts';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import { usePdp } from '../pdpContext';
import { capitalized } from '../variants';

/** All flavours of the gift, for its sheet. */
export const ProductVariantPopUp = () => {
  const { variants } = usePdp();
  const options = useAppSelector(({ pdp }) => pdp.productFlavourVariants);
  const chosen = useAppSelector(({ pdp }) => pdp.variantKey);
  return (
    <View style={styles.box}>
      <Text role="heading" style={[textStyle.lPrimaryBlackBold, styles.title]}>
        {`${String.flavour} (${options.length})`}
      </Text>
      <View role="radiogroup" aria-label={String.flavour}>
        {options.map(({ featureName, variantKey }) => (
          <ChoiceRow
            key={variantKey}
            text={capitalized(featureName)}
            isChosen={variantKey === chosen}
            onPress={() => variants.onFlavourPress(variantKey)}
          />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { paddingVertical: 8, backgroundColor: Color.WHITE },
  title: { padding: 16 },
});
