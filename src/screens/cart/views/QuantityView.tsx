import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { Color } from '@/theme/color';
import { centred, outline, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

const MOST_PIECES = 9;

interface StepProps {
  name: string;
  isDisabled?: boolean;
  color: string;
  onPress: () => void;
  children: ReactNode;
}

const Step = ({ name, isDisabled = false, color, onPress, children }: StepProps) => (
  <Pressable
    role="button"
    aria-label={name}
    disabled={isDisabled}
    hitSlop={{ top: 8, bottom: 8 }}
    onPress={onPress}
    style={({ pressed }) => [styles.step, { backgroundColor: color }, pressed && styles.pressed]}
  >
    {children}
  </Pressable>
);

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
      <Text aria-label={`${quantity} ${name}`} style={[textStyle.mPrimaryBlackBold, styles.quantity]}>
        {quantity}
      </Text>
      <Step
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
  whole: { ...outline(Color.DIVIDER), ...row, borderRadius: 8, overflow: 'hidden' },
  step: { ...centred, width: 36, height: 32 },
  pressed: { opacity: 0.6 },
  quantity: { width: 32, textAlign: 'center' },
});
