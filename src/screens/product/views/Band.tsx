import { StyleSheet, View } from 'react-native';
import { Color } from '@/theme/color';

/** Parts two sections of the page. */
export const Band = () => <View style={styles.band} />;

const styles = StyleSheet.create({ band: { height: 5, marginVertical: 10, backgroundColor: Color.GREY_1 } });
