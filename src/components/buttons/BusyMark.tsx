import { ActivityIndicator, StyleSheet } from 'react-native';

/** Turns over the text of a button, which stays there unseen: the button keeps its width and its name. */
export const BusyMark = ({ color }: { color?: string }) => (
  <ActivityIndicator color={color} style={StyleSheet.absoluteFill} />
);
