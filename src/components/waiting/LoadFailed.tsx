import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { String } from '@/config/texts';
import { Color } from '@/theme/color';
import { centred, outline } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

/** Fills the place of a page that could not be loaded. */
export const LoadFailed = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.page}>
    <Image source={icons.offline} contentFit="contain" style={styles.picture} />
    <Text role="heading" style={textStyle.lPrimaryBlackBold}>
      This page did not arrive
    </Text>
    <Text style={[textStyle.mGrey5, styles.hint]}>{String.Please_check_your_network}</Text>
    <ButtonVLR
      title={String.Try_Again}
      onPress={onRetry}
      fontFamily="Inter-SemiBold"
      color={Color.PRIMARY_GREEN}
      style={styles.retry}
    />
  </View>
);

const styles = StyleSheet.create({
  page: { ...centred, flex: 1, padding: 24, backgroundColor: Color.WHITE },
  picture: { width: 200, height: 150, marginBottom: 16 },
  hint: { marginTop: 8, textAlign: 'center' },
  retry: {
    ...centred,
    ...outline(Color.PRIMARY_GREEN),
    minWidth: 160,
    minHeight: 44,
    marginTop: 24,
    borderRadius: 8,
  },
});
