import Ionicons from '@expo/vector-icons/Ionicons';
import { Color } from '@/theme/color';

/** The ring of a way to pay, filled while it is chosen. */
export const ChoiceMark = ({ isChosen }: { isChosen: boolean }) => (
  <Ionicons
    aria-hidden
    name={isChosen ? 'radio-button-on' : 'radio-button-off'}
    size={20}
    color={isChosen ? Color.VLR_GREEN_NEW : Color.GREY_8}
  />
);
