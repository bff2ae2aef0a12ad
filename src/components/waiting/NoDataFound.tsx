/*
 * Shows a message as text; placing it is the caller's part.
 */
import { Text } from 'react-native';
import { textStyle } from '@/theme/textStyle';

export const NoDataFound = ({ message }: { message: string }) => (
  <Text style={textStyle.mPrimaryBlackMedium}>{message}</Text>
);
