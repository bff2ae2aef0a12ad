import { ActivityIndicator, View } from 'react-native';
import { Color } from '@/theme/color';
import { commonComponentStyle } from '@/theme/commonComponentStyle';

/** The end of a list whose next page is on its way. */
export const LoaderFooter = () => (
  <View style={commonComponentStyle.loaderFooterContainer}>
    <ActivityIndicator size="large" color={Color.VLR_GREEN} accessibilityLabel="Loading more" />
  </View>
);
