import { CustomFloatingInput } from '@/components/fields/CustomFloatingInput';

interface CustomFloatingTextProps {
  label: string;
  value: string;
  /** Draws a cross that empties the field. */
  onClear?: () => void;
}

/** A field that can be read, not typed into. */
export const CustomFloatingText = ({ label, value, onClear }: CustomFloatingTextProps) => (
  <CustomFloatingInput
    name={label}
    label={label}
    value={value}
    editable={false}
    handleChangeText={() => undefined}
    rightIcon={onClear && 'clear'}
    onPressClear={onClear}
    viewstyle={{ margin: 0 }}
  />
);
