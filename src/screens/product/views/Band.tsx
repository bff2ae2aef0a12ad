import { StyleSheet, View } from 'react-native';
import { Color } from '@/theme/color';

/** Parts two sections of the page. Sections have no room of their own above and below, so all stand alike. */
export const Band = () => <View style={styles.band} />;

const styles = StyleSheet.create({ band: { height: 5, marginVertical: 16, backgroundColor: Color.GREY_1 } });
