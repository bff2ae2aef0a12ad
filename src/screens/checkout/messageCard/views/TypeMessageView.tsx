/*
 * Lays out the fields of a message card for any editor built on `CardModel`. Typing goes to
 * `handleChangeText` of the model, which updates the form and the draft; the counter and the tick
 * box read the form back. Limits, wording and the mark of an empty message come from the editor
 * around it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ChoiceRow } from '@/components/choices/ChoiceRow';
import { CustomFloatingInput } from '@/components/fields/CustomFloatingInput';
import { useFormField, useFormState } from '@/components/form/useFormField';
import { useModelState } from '@/screens/screenModel';
import { textStyle } from '@/theme/textStyle';
import type { CardModel, CardText } from '../cardModel';

interface CardFieldProps {
  card: CardModel;
  name: CardText;
  label: string;
  maxLength?: number;
  hasError?: boolean;
  onFocus?: () => void;
}

/**
 * The form decides which field has several lines, and that field gets the taller look. Props of
 * the caller come after those of the form and win over them.
 */
const CardField = ({ card, name, hasError = false, ...input }: CardFieldProps) => {
  const { box, boxProps } = useFormField(card.form, name);
  return (
    <CustomFloatingInput
      {...boxProps}
      {...input}
      aria-invalid={hasError}
      autoCapitalize="sentences"
      name={name}
      inputRef={box}
      from={boxProps.multiline ? 'messageTemplate' : undefined}
      handleChangeText={card.handleChangeText}
      viewstyle={styles.field}
      style={boxProps.multiline && styles.message}
    />
  );
};

/** Leads back to words that an occasion or a ready-made text has taken the place of. */
const OwnWords = ({ card }: { card: CardModel }) => {
  // Pressing the link may leave it in place: when the message on the card is also the shopper's
  // own, `bringBackWords` swaps the two. When a ready-made text was there, the link goes away.
  const hasOwnWords = useModelState(card, ({ ownWords }) => ownWords !== undefined);
  return (
    hasOwnWords && (
      <Text role="button" onPress={card.bringBackWords} style={styles.link}>
        Bring back my own words
      </Text>
    )
  );
};

interface TypeMessageViewProps {
  card: CardModel;
  /** How long the message may be. */
  textlength: number;
  /** Says how much room is left. */
  room: (length: number) => string;
  /**
   * Stands beside the tick box that leaves the sender's name off the card.
   */
  hideText: string;
  emptyMessageError?: boolean;
  onFocus?: () => void;
}

/** What is written on the card. */
export const TypeMessageView = ({
  card,
  textlength,
  room,
  hideText,
  emptyMessageError = false,
  onFocus,
}: TypeMessageViewProps) => {
  // The error also needs this to be 0, so the red mark goes with the first letter, even if the
  // flag is still set. The counter stands out once the limit is reached: at 250 of 250, not at
  // 249.
  const length = useFormState(card.form, ({ values }) => values.messagecard.length);
  // True hides the "From" field, but the name stays in the form and is back when the tick is taken
  // away.
  const checked = useFormState(card.form, ({ values }) => values.checked);
  return (
    <View style={styles.texts}>
      <CardField card={card} name="receipientsName" label="Dear" onFocus={onFocus} />
      <View>
        <CardField
          card={card}
          name="messagecard"
          label="Message"
          maxLength={textlength}
          hasError={emptyMessageError && length === 0}
          onFocus={onFocus}
        />
        <View style={styles.below}>
          <OwnWords card={card} />
          <Text style={[length < textlength ? textStyle.sGrey5 : textStyle.sPrimaryBlackMedium, styles.room]}>
            {room(length)}
          </Text>
        </View>
      </View>
      {!checked && <CardField card={card} name="sendersName" label="From" onFocus={onFocus} />}
      <ChoiceRow
        kind="checkbox"
        text={hideText}
        isChosen={checked}
        onPress={card.toggleSender}
        style={styles.hide}
      />
    </View>
  );
};

/**
 * The message box is 88 high, room for about five lines of 17. The link has a padding of 12 for
 * easier pressing and takes some of that height back with a negative margin. `room` pushes itself
 * to the right, with or without the link beside it.
 */
const styles = StyleSheet.create({
  texts: { rowGap: 12 },
  field: { margin: 0 },
  // A long text scrolls below the label, not behind it.
  message: { ...textStyle.mPrimaryBlack, height: 88, marginTop: 10, paddingTop: 0, lineHeight: 17 },
  below: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
  link: { ...textStyle.mNewGreen, marginVertical: -4, paddingVertical: 12 },
  room: { marginLeft: 'auto' },
  hide: { marginVertical: -8, paddingHorizontal: 0 },
});
