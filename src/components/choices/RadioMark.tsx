import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { StyleProp, TextStyle } from 'react-native';
import { Color } from '@/theme/color';

interface RadioMarkProps {
  isChosen: boolean;
  size: number;
  style?: StyleProp<TextStyle>;
}

export const RadioMark = ({ isChosen, size, style }: RadioMarkProps) => (
  <MaterialIcons
    aria-hidden
    name={isChosen ? 'radio-button-checked' : 'radio-button-unchecked'}
    size={size}
    color={isChosen ? Color.ORANGE : Color.BLACK}
    style={style}
  />
);
