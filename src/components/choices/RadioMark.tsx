import Ionicons from '@expo/vector-icons/Ionicons';
import { Color } from '@/theme/color';

/** The mark of one choice of several, in a row that says more than a `ChoiceRow` can. */
export const RadioMark = ({ isChosen }: { isChosen: boolean }) => (
  <Ionicons
    aria-hidden
    name={isChosen ? 'radio-button-on' : 'radio-button-off'}
    size={20}
    color={isChosen ? Color.VLR_GREEN_NEW : Color.GREY_8}
  />
);
