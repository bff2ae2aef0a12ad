/*
 * Shows the current choice as a tappable row and sends the tap to one of five places, picked by
 * `onClickType`: a plain callback, the calendar screen, one of two sheets owned by the caller, or
 * the row's own dialog. The choice itself is not kept here. It goes out through `onSelectOption`,
 * and the caller has to pass a new `message` for the row to show it. The only state is whether the
 * own dialog is open.
 */
import EvilIcons from '@expo/vector-icons/EvilIcons';
import { type ComponentProps, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import type { LooseRecord } from '@/base/records';
import type { DialogOption } from '@/components/choices/dialogOption';
import CustomDailog from '@/components/sheets/CustomDailog';
import { commonStyle } from '@/theme/commonStyle';
import { rowApart } from '@/theme/layout';
import { loginStyles } from '@/theme/loginStyles';
import { textStyle } from '@/theme/textStyle';
import { DD_MM_YYYY_FORMAT } from '@/utils/dateFormats';
import { getMeCurrentDate, getMeDateRange, rewriteDate } from '@/utils/days';

type ShowSheet<Row> = (items: readonly Row[], title: string) => void;

interface SelectionInputProps<Row extends DialogOption> {
  /** What a tap does; the row's own list opens without it. */
  onClickType?: 'onClick' | 'calender' | 'popUpRemainder' | 'relationPopup';
  /** The current choice, or what to choose. */
  message: string;
  messageStyleText?: StyleProp<TextStyle>;
  iconName?: ComponentProps<typeof EvilIcons>['name'];
  /**
   * Used by the own dialog and handed to both of the caller's sheets; the calendar ignores it.
   */
  items?: readonly Row[];
  dialogTitle?: string;
  /** Gets the chosen row, or the text of the chosen day. */
  onSelectOption?: (choice: Row | string) => void;
  onClick?: () => void;
  showOccasionPopUp?: ShowSheet<Row>;
  showRelationPopUp?: ShowSheet<Row>;
  /**
   * Needed for 'calender' alone; without it that tap does nothing.
   */
  navigation?: { push: (screen: 'Calender', params: LooseRecord) => void };
  disable?: boolean;
  leftSelection?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A row that shows a choice and opens whatever it is made in. */
export const SelectionInput = <Row extends DialogOption>({
  onClickType,
  message,
  messageStyleText,
  iconName,
  items = [],
  dialogTitle = '',
  onSelectOption,
  onClick,
  showOccasionPopUp,
  showRelationPopUp,
  navigation,
  disable = false,
  leftSelection = false,
  style,
}: SelectionInputProps<Row>) => {
  // Set by the default case of `open` and cleared in `onTouchOutside`; choosing a row does not
  // change it here.
  const [showDialog, setShowDialog] = useState(false);

  // Rewrites the day before handing it on, so the caller gets a text to show, not one in the
  // calendar's format: 12 January 2027 arrives as "Tue, 12 Jan, 2027".
  const getSelectedDate = (day: string) =>
    onSelectOption?.(rewriteDate(day, DD_MM_YYYY_FORMAT, 'ddd, DD MMM, YYYY'));

  // The row stays mounted under the pushed screen, and `getSelectedDate` travels along as
  // `returnData` so that the chosen day can find its way back.
  const onClickCalendar = () =>
    navigation?.push('Calender', {
      data: {
        pageTitle: 'Select Date',
        startDate: getMeDateRange(),
        endDate: {},
        selectedDate: getMeCurrentDate(),
        from: 'reminder',
      },
      returnData: getSelectedDate,
    });

  // A kind whose handler is not passed makes the tap silent; it does not fall back to the dialog.
  // Only an unset `onClickType` reaches the default case.
  const open = () => {
    switch (onClickType) {
      case 'onClick':
        return onClick?.();
      case 'calender':
        return onClickCalendar();
      case 'popUpRemainder':
        return showOccasionPopUp?.(items, dialogTitle);
      case 'relationPopup':
        return showRelationPopUp?.(items, dialogTitle);
      default:
        return setShowDialog(true);
    }
  };

  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        disabled={disable}
        onPress={open}
        style={[styles.row, style]}
      >
        <Text numberOfLines={1} style={[textStyle.lBlackMedium, styles.message, messageStyleText]}>
          {message}
        </Text>
        {iconName && <EvilIcons aria-hidden name={iconName} size={30} style={loginStyles.RightArrowStyle} />}
      </TouchableOpacity>
      <CustomDailog
        visible={showDialog}
        data={items}
        statusHeader={dialogTitle}
        leftSelection={leftSelection}
        onSelectOption={(row) => onSelectOption?.(row)}
        onTouchOutside={() => setShowDialog(false)}
      />
    </>
  );
};

const styles = StyleSheet.create({
  row: { ...rowApart, minHeight: commonStyle.customtextinput.height, paddingHorizontal: 8 },
  message: { flex: 1 },
});
