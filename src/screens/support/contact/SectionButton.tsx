import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, Text } from 'react-native';
import { BusyMark } from '@/components/buttons/BusyMark';
import { Color } from '@/theme/color';
import { centred, row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface SectionButtonProps {
  title: string;
  onPress: () => void;
  /** For a button that opens and closes what is below it. */
  isOpen?: boolean;
  /** Yellow instead of blue. */
  isYellow?: boolean;
  /** The page that it leads to is on its way. */
  isBusy?: boolean;
}

/** One of two wide buttons side by side. */
export const SectionButton = ({
  title,
  onPress,
  isOpen,
  isYellow = false,
  isBusy = false,
}: SectionButtonProps) => (
  <Pressable
    role="button"
    aria-expanded={isOpen}
    aria-busy={isBusy}
    onPress={onPress}
    style={({ pressed }) => [styles.button, isYellow && styles.yellow, pressed && styles.pressed]}
  >
    <Text
      style={[isYellow ? textStyle.sBlackBold : textStyle.sWhiteBold, styles.title, isBusy && styles.unseen]}
    >
      {title}
    </Text>
    {isBusy && <BusyMark color={Color.WHITE} />}
    {isOpen !== undefined && (
      <MaterialIcons
        aria-hidden
        name={isOpen ? 'expand-less' : 'expand-more'}
        size={20}
        color={Color.WHITE}
      />
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    ...row,
    ...centred,
    flex: 1,
    gap: 4,
    minHeight: 48,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: Color.NEW_BLUE,
  },
  yellow: { backgroundColor: Color.STAR_YELLOW },
  pressed: { opacity: 0.8 },
  title: { flexShrink: 1, textAlign: 'center' },
  unseen: { opacity: 0 },
});
