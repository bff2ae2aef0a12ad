import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { icons } from '@/assets/icons';
import { Image } from '@/platform/image';
import { centred } from '@/theme/layout';
import { NoDataFound } from './NoDataFound';

interface EmptyListProps {
  message: string;
  /** A button that leads on. */
  children?: ReactNode;
}

/** Fills the place of a list that has nothing yet. */
export const EmptyList = ({ message, children }: EmptyListProps) => (
  <View style={styles.page}>
    <Image source={icons.emptyList} contentFit="contain" style={styles.picture} />
    <NoDataFound message={message} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { ...centred, flex: 1, gap: 16, padding: 24 },
  picture: { width: 200, height: 150 },
});
