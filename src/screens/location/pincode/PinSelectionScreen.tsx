/*
 * Lets the shopper pick a pincode either for an address form or for gifts, with the opening
 * parameters deciding titles and hints. The page model holds the text and the known pincodes and
 * carries out each action; the screen derives the matches and the error from that state on every
 * render. A prefilled text is shown read-only and confirmed with a button, while a typed one is
 * completed by choosing from the matches.
 */
import { useRef } from 'react';
import { Pressable, StyleSheet, Text, type TextInput, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { FormScroll } from '@/components/form/FormScroll';
import { Header } from '@/components/header/Header';
import { ErrorMsgStrip } from '@/components/texts/ErrorMsgStrip';
import { useScreen } from '@/components/useScreen';
import { String } from '@/config/texts';
import { keepFocus } from '@/platform/keepFocus';
import { Color } from '@/theme/color';
import { textStyle } from '@/theme/textStyle';
import { useModelState, useScreenModel } from '../../screenModel';
import { FoundPlaces } from '../FoundPlaces';
import { isNothingFound } from '../found';
import { PlaceField } from '../PlaceField';
import { HELP, isForAddress } from './pincodeForAddress';
import { matchPincodes, PINCODE_LENGTH, pincodeText } from './pincodes';
import { PinSelectionModel } from './pinSelectionModel';

/**
 * Below this many characters only the first help question is offered: '5' shows one, '56' shows
 * all of `HELP`.
 */
const MIN_DIGITS = 2;

const Help = ({
  questions,
  onPress,
}: {
  /**
   * Each question serves as its own React key, so the texts must differ from one another.
   */
  questions: readonly string[];
  /**
   * Receives the question's text itself, so whoever handles it tells the questions apart by their
   * wording.
   */
  onPress: (question: string) => void;
}) => (
  <View {...keepFocus}>
    {questions.map((question) => (
      <Pressable key={question} role="button" onPress={() => onPress(question)} style={styles.help}>
        <Text style={[textStyle.mPrimaryBlackMedium, styles.link]}>{question}</Text>
      </Pressable>
    ))}
  </View>
);

/** Asks for a pincode in India. */
export const PinSelectionScreen = () => {
  const { navigation, params } = useScreen<'PinSelectionScreen'>();
  const page = useScreenModel(() => new PinSelectionModel(params, navigation));
  // The selector returns the whole state, so any change in the model draws the page again.
  const { text, isPrefilled, pincodes } = useModelState(page, (state) => state);
  const field = useRef<TextInput>(null);

  const isForForm = isForAddress(params);
  // `isForForm` is tested first because `isFromGate` belongs to the parameters for gifts.
  const titleForList = !isForForm && params.isFromGate ? 'Select Delivery Pincode' : String.same_day_delivery;
  const matches = matchPincodes(pincodes, text);
  // A pincode still being typed is not marked as wrong; the error waits for the full length with
  // no match.
  const isWrong = text.length === PINCODE_LENGTH && isNothingFound(matches);
  const clear = () => {
    page.clear();
    // Returns the cursor after the clear button was pressed, so that typing can go on at once. The
    // ref is null while no field is mounted.
    field.current?.focus();
  };

  // A prefilled text may be longer than a pincode, hence its larger `maxLength`. Once it is
  // emptied, CONTINUE disappears, so an empty text cannot be confirmed there.
  return (
    <View style={styles.page}>
      <Header
        leftIcon="back"
        headerTitle={isForForm ? String.select_delivery_location : titleForList}
        onPressBack={page.back}
      />
      <FormScroll
        style={styles.content}
        footer={
          isPrefilled &&
          text !== '' && <ButtonVLR look="main" title="CONTINUE" onPress={page.goOn} style={styles.button} />
        }
      >
        {!isForForm && !isPrefilled && <Text style={textStyle.mGrey5}>{String.same_day_delivery_note}</Text>}
        <View>
          <PlaceField
            ref={field}
            value={text}
            onChangeText={page.type}
            onClear={clear}
            placeholder={isForForm ? '* Enter Pincode' : 'Enter Delivery Pincode'}
            keyboardType="numeric"
            textContentType="postalCode"
            maxLength={isPrefilled ? 40 : PINCODE_LENGTH}
            autoFocus={!isPrefilled}
            editable={!isPrefilled}
            isWrong={isWrong}
          />
          {isWrong && <ErrorMsgStrip msg={String.Please_enter_valid_delivery_pincode} style={styles.below} />}
          {!isPrefilled && (
            <>
              <FoundPlaces
                found={matches}
                part="The pincodes"
                textOf={pincodeText}
                onChoose={page.choose}
                onRetry={page.findPincodes}
              />
              <Help questions={text.length < MIN_DIGITS ? HELP.slice(0, 1) : HELP} onPress={page.help} />
            </>
          )}
        </View>
      </FormScroll>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  content: { gap: 16 },
  below: { marginTop: 8 },
  help: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44, paddingHorizontal: 4 },
  link: { color: Color.VLR_GREEN_NEW, textDecorationLine: 'underline' },
  button: { margin: 16 },
});
