import { StyleSheet, View } from 'react-native';
import { icons } from '@/assets/icons';
import { CustomFloatingView } from '@/components/fields/CustomFloatingView';
import { ShimmerStarComponent } from '@/components/texts/ShimmerStarComponent';
import { AppConstant } from '@/config/constants';
import { String } from '@/config/texts';
import { useAppSelector } from '@/store/store';
import { square } from '@/theme/layout';
import { usePdp, usePdpState } from '../pdpContext';
import { Band } from './Band';

/** The row that opens the free card; nothing for a gift that takes none. Texts on the gift may have a title already. */
export const FreeCard = ({ hasTitle = true }: { hasTitle?: boolean }) => {
  const { card } = usePdp();
  const message = usePdpState((state) => state.messagecardDetails?.cardMsg);
  const takesCard = useAppSelector(
    ({ pdp: { productDetails: gift } }) =>
      Number(gift?.cardMessageLength) > 10 && gift?.productTypeId !== AppConstant.DIGITAL_GOOD,
  );
  // The band closes the section, also one of texts alone.
  if (!takesCard) return hasTitle ? null : <Band />;
  return (
    <>
      <View style={[styles.row, !hasTitle && styles.below]}>
        {hasTitle && <ShimmerStarComponent text={String.add_message_on_cake} />}
        <CustomFloatingView
          label="Add Free Message Card"
          value={message}
          handlePress={card.messageCardPress}
          viewstyle={styles.field}
          imgSrc={icons.card}
          imgStyle={square(20)}
          rightIcon="chevron-right"
        />
      </View>
      <Band />
    </>
  );
};

const styles = StyleSheet.create({
  row: { rowGap: 12, paddingHorizontal: 16 },
  below: { marginTop: 12 },
  // In line with the other fields of the page.
  field: { marginHorizontal: 0, borderRadius: 8 },
});
