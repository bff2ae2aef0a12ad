import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { StyleProp, TextStyle } from 'react-native';
import { Color } from '@/theme/color';

interface DialogMarkProps {
  isChosen: boolean;
  size: number;
  style?: StyleProp<TextStyle>;
}

/** The radio mark of the older dialogs; elsewhere it is `RadioMark`. */
export const DialogMark = ({ isChosen, size, style }: DialogMarkProps) => (
  <MaterialIcons
    aria-hidden
    name={isChosen ? 'radio-button-checked' : 'radio-button-unchecked'}
    size={size}
    color={isChosen ? Color.ORANGE : Color.BLACK}
    style={style}
  />
);
