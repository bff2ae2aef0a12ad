/*
 * Shows a list of options as radio rows in a bottom sheet and reports the one tapped. Which row is
 * marked comes from the rows themselves, so the caller must pass new data to move the mark. A tap
 * first calls the closing callback and then hands over the row. Rows can be blocked by key, and
 * then show a message below them instead of reacting.
 */
import { FlatList, Pressable, StyleSheet, Text } from 'react-native';
import type { DialogOption } from '@/components/choices/dialogOption';
import { Color } from '@/theme/color';
import { dialogStyle } from '@/theme/dialogStyle';
import { loginStyles } from '@/theme/loginStyles';
import { textStyle } from '@/theme/textStyle';
import { BottomDialog } from './BottomDialog';
import { DialogMark } from './DialogMark';
import { DialogTitle } from './DialogTitle';
import { useHiddenKeyboard } from './useHiddenKeyboard';

interface CustomDailogProps<Row extends DialogOption> {
  visible: boolean;
  statusHeader?: string;
  /**
   * Each row carries its own isSelected; nothing here makes sure that just one has it.
   */
  data: readonly Row[];
  onSelectOption: (row: Row) => void;
  /** Every way out, and the first half of a choice. */
  onTouchOutside: () => void;
  /** Stands before each value. */
  symbol?: string;
  /** The mark comes first, and no symbol. */
  leftSelection?: boolean;
  /** By row key; a row of 0 cannot be chosen and says why. */
  errorItems?: Record<string, number>;
  /**
   * Follows the blocked row's value: "Red" with "is sold out" reads "Red is sold out".
   */
  errorMessage?: string;
}

/** A radio list that slides up from the bottom: countries, options of a field. */
const CustomDailog = <Row extends DialogOption>({
  visible,
  statusHeader = '',
  data,
  onSelectOption,
  onTouchOutside,
  symbol = '',
  leftSelection = false,
  errorItems,
  errorMessage = '',
}: CustomDailogProps<Row>) => {
  useHiddenKeyboard(visible);

  // The order matters to callers: whatever onTouchOutside resets is reset before onSelectOption
  // runs, so the choice has the last word.
  const choose = (row: Row) => {
    onTouchOutside();
    onSelectOption(row);
  };

  const drawRow = (row: Row) => {
    // A row without isSelected counts as not chosen.
    const isChosen = Boolean(row.isSelected);
    // Only an exact 0 blocks. With errorItems { a: 0, b: 2 } row "a" is blocked, while "b" and a
    // row "c" that is not listed stay open. A row without a key is looked up under the empty text.
    const isBlocked = errorItems?.[row.key ?? ''] === 0;
    return (
      <>
        <Pressable
          accessibilityRole="radio"
          aria-checked={isChosen}
          disabled={isBlocked}
          onPress={() => choose(row)}
          style={({ pressed }) => [
            loginStyles.ListViewBox,
            leftSelection && styles.markFirst,
            pressed && styles.pressed,
            isBlocked && styles.blocked,
          ]}
        >
          {leftSelection && <DialogMark isChosen={isChosen} size={18} style={styles.leftMark} />}
          <Text style={[textStyle.lBlack, styles.value]}>
            {leftSelection ? row.value : `${symbol} ${row.value ?? ''}`}
          </Text>
          {!leftSelection && <DialogMark isChosen={isChosen} size={18} />}
        </Pressable>
        {isBlocked && <Text style={styles.error}>{`${row.value ?? ''} ${errorMessage}`}</Text>}
      </>
    );
  };

  // The cross, the backdrop and the back key share one callback, so the caller cannot tell them
  // apart, nor from the first half of a choice. Rows without a key use their position as list key.
  return (
    <BottomDialog isVisible={visible} onClose={onTouchOutside} label={statusHeader}>
      <DialogTitle title={statusHeader} titleStyle={textStyle.lBlackBold} onClose={onTouchOutside} />
      <FlatList
        role="radiogroup"
        aria-label={statusHeader}
        data={data}
        keyExtractor={(row, position) => row.key ?? `${position}`}
        renderItem={({ item }) => drawRow(item)}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={dialogStyle.quickSearchListContainer}
      />
    </BottomDialog>
  );
};

export default CustomDailog;

const styles = StyleSheet.create({
  markFirst: { justifyContent: 'flex-start', paddingHorizontal: 0 },
  leftMark: { padding: 15 },
  value: { flexShrink: 1 },
  pressed: { opacity: 0.4 },
  blocked: { opacity: 0.3 },
  error: { ...textStyle.sBlack, paddingHorizontal: 16, paddingBottom: 8, color: Color.ERROR_RED },
});
