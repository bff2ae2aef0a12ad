import { Text, View } from 'react-native';
import { pdpPersonalisationEntries as entries } from '@/theme/pdpPersonalisationEntries';
import { textStyle } from '@/theme/textStyle';
import { PhotoSourceButtons, type PhotoSourceProps } from './PhotoSourceButtons';

/** Asks where a photo comes from, inside the caller's sheet. */
export const ImageSelectionBottomPopUp = (props: PhotoSourceProps) => (
  <View style={entries.imageSelectionOptionContainer}>
    <View style={entries.imageSelectionOptionTitle}>
      <Text role="heading" style={textStyle.lPrimaryBlackBold}>
        Add Photo!
      </Text>
    </View>
    <PhotoSourceButtons {...props} />
  </View>
);
