import { Text } from 'react-native';
import { commonStyle } from '@/theme/commonStyle';
import { textStyle } from '@/theme/textStyle';

/** The line under a field that says what is wrong with it; nothing while all is well. */
export const FieldError = ({ children }: { children?: string | null }) =>
  children ? (
    <Text role="alert" style={[textStyle.mRed, commonStyle.customerror]}>
      {children}
    </Text>
  ) : null;
