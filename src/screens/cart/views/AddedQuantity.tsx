import { StyleSheet } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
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
export const AddedQuantity = ({ name, quantity, onAdd, onChange, hasBin = false }: AddedQuantityProps) =>
  quantity === 0 ? (
    <ButtonVLR
      look="second"
      title={String.ADD}
      label={`${String.ADD} ${name}`}
      fontSize={14}
      onPress={onAdd}
      style={styles.add}
    />
  ) : (
    <QuantityView
      name={name}
      quantity={quantity}
      onChange={onChange}
      onRemove={hasBin ? () => onChange(0) : undefined}
      least={0}
    />
  );

const styles = StyleSheet.create({ add: { width: 106, minHeight: 34 } });
