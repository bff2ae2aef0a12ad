/*
 * Shows a bottom sheet of radio rows, which may be plain strings or option objects. The caller
 * holds the choice and passes it in; the sheet compares it with each row and draws the mark. A tap
 * reports the row and its position and does nothing else, so the caller decides whether to close.
 */
import { FlatList, Pressable, StyleSheet, Text } from 'react-native';
import type { DialogOption } from '@/components/choices/dialogOption';
import { appWindow } from '@/platform/window';
import { dialogStyle } from '@/theme/dialogStyle';
import { loginStyles } from '@/theme/loginStyles';
import { textStyle } from '@/theme/textStyle';
import { getCapitalizedItemName } from '@/utils/texts';
import { BottomDialog } from './BottomDialog';
import { DialogMark } from './DialogMark';
import { DialogTitle } from './DialogTitle';

/**
 * Strings serve as their own list keys and objects use their level, or else their value, so these
 * must differ from row to row.
 */
interface CustomDialogProps<Row extends string | DialogOption> {
  isVisible: boolean;
  selectedTitle?: string;
  data: readonly Row[];
  /** The very row of the list, not a copy of it. */
  selectedItem?: Row;
  /** Rows show their value as it stands, not their label in capitalised form. */
  isMsgCard?: boolean;
  /**
   * Also called when the row already chosen is tapped again.
   */
  onApply: (row: Row, position: number) => void;
  onCancel: () => void;
}

/**
 * An object without a value gives an empty text.
 */
const valueOf = (row: string | DialogOption): string => (typeof row === 'string' ? row : (row.value ?? ''));
/**
 * Objects show their label here, not their value; strings go through the same capitalising.
 */
const nameOf = (row: string | DialogOption): string =>
  getCapitalizedItemName(typeof row === 'string' ? row : (row.label ?? ''));

/** A high radio list. It stays open until the caller hides it. */
const CustomDialog = <Row extends string | DialogOption>({
  isVisible,
  selectedTitle = '',
  data,
  selectedItem,
  isMsgCard = false,
  onApply,
  onCancel,
}: CustomDialogProps<Row>) => (
  <BottomDialog isVisible={isVisible} onClose={onCancel} label={selectedTitle} style={styles.box}>
    <DialogTitle title={selectedTitle} onClose={onCancel} />
    <FlatList
      role="radiogroup"
      aria-label={selectedTitle}
      data={data}
      extraData={selectedItem}
      keyExtractor={(row) => (typeof row === 'string' ? row : (row.level ?? valueOf(row)))}
      renderItem={({ item, index }) => (
        <Pressable
          accessibilityRole="radio"
          aria-checked={item === selectedItem}
          onPress={() => onApply(item, index)}
          style={loginStyles.ListViewBox}
        >
          <Text style={[textStyle.lBlack, styles.name]}>{isMsgCard ? valueOf(item) : nameOf(item)}</Text>
          <DialogMark isChosen={item === selectedItem} size={20} />
        </Pressable>
      )}
      style={dialogStyle.quickSearchListContainer}
    />
  </BottomDialog>
);

export default CustomDialog;

/**
 * A fixed height, equal to the most BottomDialog allows: a window of 800 gives 640, even for two
 * rows.
 */
const styles = StyleSheet.create({ box: { height: appWindow.height * 0.8 }, name: { width: '85%' } });
