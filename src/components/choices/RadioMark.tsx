import Ionicons from '@expo/vector-icons/Ionicons';
import type { StyleProp, TextStyle } from 'react-native';
import { Color } from '@/theme/color';

interface RadioMarkProps {
  isChosen: boolean;
  size: number;
  style?: StyleProp<TextStyle>;
}

/** The mark of one choice of several, in a row that says more than a `ChoiceRow` can. */
export const RadioMark = ({ isChosen, size, style }: RadioMarkProps) => (
  <Ionicons
    aria-hidden
    name={isChosen ? 'radio-button-on' : 'radio-button-off'}
    size={size}
    color={isChosen ? Color.VLR_GREEN_NEW : Color.GREY_8}
    style={style}
  />
);
