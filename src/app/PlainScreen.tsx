/*
 * Shows the name of whatever route it is registered for, so one component can serve many pages.
 */
import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';

/** Stands in for a screen that the app does not have yet: its name and a way back. */
export const PlainScreen = () => {
  const { name } = useRoute();
  const navigation = useNavigation();
  // True only in a stack with something beneath the page on show. As a tab it offers no way back
  // even at index 2, and as the first page of a stack, at index 0, it has none either. Selecting a
  // boolean spares a render for changes that leave it the same.
  const isOnTop = useNavigationState((state) => state.type === 'stack' && state.index > 0);
  return (
    <View style={styles.page}>
      <Text role="heading" style={textStyle.lPrimaryBlackBold}>
        {name}
      </Text>
      <Text style={textStyle.mGrey6}>This page is on its way.</Text>
      {isOnTop && (
        <Pressable accessibilityRole="button" onPress={navigation.goBack} style={styles.back}>
          <Text style={textStyle.mPrimaryGreenBold}>Back</Text>
        </Pressable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, backgroundColor: Color.WHITE },
  back: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 24 },
});
