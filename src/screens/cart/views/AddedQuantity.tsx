import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { createPressGap } from '@/components/buttons/pressGap';
import { String } from '@/config/texts';
import { QuantityView } from './QuantityView';

interface AddedQuantityProps {
  /** What is counted, for screen readers. */
  name: string;
  quantity: number;
  onAdd: () => void;
  onChange: (quantity: number) => void;
  /** A bin takes the last one out. */
  hasBin?: boolean;
}

/** "ADD", and in its place how many there are once there is one. */
export const AddedQuantity = ({ name, quantity, onAdd, onChange, hasBin = false }: AddedQuantityProps) => {
  // The second of two quick taps hits what has taken the place of the first one's button.
  const [isMeant] = useState(createPressGap);
  const change = (next: number) => {
    if (next > 0 || isMeant()) onChange(next);
  };
  if (quantity === 0)
    return (
      <ButtonVLR
        look="second"
        title={String.ADD}
        label={`${String.ADD} ${name}`}
        fontSize={14}
        onPress={() => isMeant() && onAdd()}
        style={styles.add}
      />
    );
  return (
    <QuantityView
      name={name}
      quantity={quantity}
      onChange={change}
      onRemove={hasBin ? () => change(0) : undefined}
      least={0}
    />
  );
};

const styles = StyleSheet.create({ add: { width: 106, minHeight: 34 } });
