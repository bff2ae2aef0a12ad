import { StyleSheet, Text } from 'react-native';
import { String } from '@/config/texts';
import { textStyle } from '@/theme/textStyle';
import type { InfoPage } from './loginState';

interface InfoLinksProps {
  onPress: (page: InfoPage) => void;
}

/** What the shopper agrees to by logging in. */
export const InfoLinks = ({ onPress }: InfoLinksProps) => {
  const link = (page: InfoPage, text: string) => (
    <Text role="link" onPress={() => onPress(page)} style={[textStyle.sPrimaryBlackMedium, styles.link]}>
      {text}
    </Text>
  );
  return (
    <Text style={[textStyle.sGrey5, styles.line]}>
      By continuing you agree to VLR’s {link('terms', 'Terms & Conditions')} &{' '}
      {link('privacy', String.privacy_policy)}
    </Text>
  );
};

const styles = StyleSheet.create({
  line: { lineHeight: 22, textAlign: 'center' },
  // Within a line, padding makes room for a finger without moving anything.
  link: { paddingVertical: 12, textDecorationLine: 'underline' },
});
