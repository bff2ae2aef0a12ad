import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { useAnnouncedChange } from '@/components/texts/useAnnouncement';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { centred, outline, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

const MOST_PIECES = 9;

interface StepProps {
  name: string;
  isDisabled?: boolean;
  color: string;
  /** Rounds its outer corners. */
  side: 'left' | 'right';
  onPress: () => void;
  children: ReactNode;
}

const Step = ({ name, isDisabled = false, color, side, onPress, children }: StepProps) => (
  <Pressable
    role="button"
    aria-label={name}
    disabled={isDisabled}
    hitSlop={8}
    onPress={onPress}
    style={({ pressed }) => [
      styles.step,
      styles[side],
      { backgroundColor: color },
      pressed && styles.pressed,
    ]}
  >
    {children}
  </Pressable>
);

/** Has each change said. A gift that moves up to the place of another gets a count of its own. */
const Count = ({ name, quantity }: { name: string; quantity: number }) => {
  const counted = `${quantity} ${name}`;
  useAnnouncedChange(counted);
  return (
    <Text aria-label={counted} aria-live="polite" style={[textStyle.mPrimaryBlackBold, styles.quantity]}>
      {quantity}
    </Text>
  );
};

interface QuantityViewProps {
  /** What is counted, for screen readers. */
  name: string;
  quantity: number;
  onChange: (quantity: number) => void;
  /** Asked for in place of none. */
  onRemove?: () => void;
  /** How few they can be without `onRemove`. */
  least?: number;
}

/** Up to nine pieces of something in the cart, or on its way there. */
export const QuantityView = ({ name, quantity, onChange, onRemove, least = 1 }: QuantityViewProps) => {
  const isLast = onRemove !== undefined && quantity < 2;
  const isLeast = !onRemove && quantity <= least;
  const isFull = quantity >= MOST_PIECES;
  return (
    <View style={styles.whole}>
      <Step
        side="left"
        name={isLast ? `Remove ${name}` : `One ${name} less`}
        isDisabled={isLeast}
        color={isLeast ? Color.GREY_4 : isLast ? Color.WHITE : Color.PRIMARY_GREY_BG}
        onPress={() => (isLast ? onRemove() : onChange(quantity - 1))}
      >
        {isLast ? (
          <Image source={icons.trash} style={square(18)} />
        ) : (
          <MaterialIcons name="remove" size={18} color={isLeast ? Color.WHITE : Color.PRIMARY_GREEN} />
        )}
      </Step>
      <Count key={name} name={name} quantity={quantity} />
      <Step
        side="right"
        name={`One ${name} more`}
        isDisabled={isFull}
        color={isFull ? Color.GREY_4 : Color.PRIMARY_GREY_BG}
        onPress={() => onChange(quantity + 1)}
      >
        <MaterialIcons name="add" size={18} color={isFull ? Color.WHITE : Color.PRIMARY_GREEN} />
      </Step>
    </View>
  );
};

const styles = StyleSheet.create({
  // It clips nothing: the buttons take presses around it, too.
  whole: { ...outline(Color.DIVIDER), ...row, borderRadius: 8 },
  step: { ...centred, width: 36, height: 32 },
  left: { borderTopLeftRadius: 7, borderBottomLeftRadius: 7 },
  right: { borderTopRightRadius: 7, borderBottomRightRadius: 7 },
  pressed: { opacity: 0.6 },
  quantity: { width: 32, textAlign: 'center' },
});
