import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { ActivityIndicator } from 'react-native';
import { Color } from '@/theme/color';
import { square } from '@/theme/layout';

/** The end of a row that leads to a page: an arrow, or that the page is on its way. */
export const RowEnd = ({ isBusy = false }: { isBusy?: boolean }) =>
  isBusy ? (
    <ActivityIndicator color={Color.PRIMARY_GREEN} style={square(22)} />
  ) : (
    <MaterialIcons aria-hidden name="chevron-right" size={22} color={Color.GREY_8} />
  );
