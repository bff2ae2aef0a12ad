import { StyleSheet } from 'react-native';
import { Color } from './color';
import { centred, outline, square } from './layout';
import { scaled } from './scaling';

/** The splash picture and the offline view. */
export const splashStyles = StyleSheet.create({
  backgroundImage: { flex: 1, flexGrow: 1 },

  container: { flex: 1, backgroundColor: Color.WHITE },
  logoContainer: { ...centred, padding: scaled(8) },
  vlrLogo: square(scaled(60)),
  contentWrapper: { ...centred, flex: 1, paddingHorizontal: 24 },
  subText: { marginTop: scaled(12), textAlign: 'center' },
  buttonWrapper: { flexDirection: 'row', alignSelf: 'stretch', marginTop: scaled(16), padding: scaled(16) },
  retryButton: {
    ...centred,
    ...outline(Color.PRIMARY_GREEN),
    flex: 1,
    padding: scaled(16),
    backgroundColor: Color.PRIMARY_GREEN,
    borderRadius: scaled(8),
  },
});
