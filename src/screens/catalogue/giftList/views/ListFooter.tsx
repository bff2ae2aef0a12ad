import { StyleSheet, Text, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { LoaderFooter } from '@/components/waiting/LoaderFooter';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { centred, outline } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { useGiftList, useGiftListState } from '../giftListContext';
import { hasMorePages } from '../giftListState';

/** The end of what has come: more is on its way, or can be asked for again. */
export const ListFooter = () => {
  const { pages } = useGiftList();
  const hasFailed = useGiftListState((state) => state.failedPage !== undefined);
  const hasMore = useGiftListState(hasMorePages);
  if (!hasFailed) return hasMore ? <LoaderFooter /> : null;
  return (
    <View style={styles.failed}>
      <Text style={textStyle.mGrey5}>The next gifts did not arrive</Text>
      <ButtonVLR
        title={String.Try_Again}
        onPress={pages.retry}
        fontFamily="Inter-SemiBold"
        color={Color.PRIMARY_GREEN}
        style={styles.retry}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  failed: { alignItems: 'center', gap: 12, padding: 16 },
  retry: { ...centred, ...outline(Color.PRIMARY_GREEN), minWidth: 140, minHeight: 44, borderRadius: 8 },
});
