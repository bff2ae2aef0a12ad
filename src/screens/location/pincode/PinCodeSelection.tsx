/*
 * Draws the field for a pincode or place name with the matches below it. Typing, clearing,
 * searching and choosing all go to one entry model, whose store feeds the text, both result lists
 * and the loader back into the view. A feature switch decides whether names may be typed as well
 * as digits.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { useStore } from 'zustand';
import { ErrorMsgStrip } from '@/components/texts/ErrorMsgStrip';
import { ProgressLoader } from '@/components/waiting/ProgressLoader';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { Color } from '@/theme/color';
import { row } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { FoundPlaces } from '../FoundPlaces';
import { PlaceField } from '../PlaceField';
import type { PinCodeSelectionProps } from './pincodeEntry';
import { isUnknown, matchesOf, PincodeEntryModel } from './pincodeEntryModel';
import { pincodeText } from './pincodes';

/** The field for a place in India, and what it finds. */
export const PinCodeSelection = (gate: PinCodeSelectionProps) => {
  // The initializer runs once, so the model keeps the `gate` props of the first render. The focus
  // handlers below are read from the current props instead.
  const [entry] = useState(() => new PincodeEntryModel(gate));
  // Opens the model after mounting, not while rendering. Whatever `open` returns becomes the
  // effect's cleanup.
  useEffect(() => entry.open(), [entry]);
  const state = useStore(entry.store);
  const isForNames = useFeature(({ mergePinAndLocation }) => mergePinAndLocation);
  // Worked out once so that the field's marking and the error strip cannot disagree.
  const isWrong = isUnknown(state);

  // The help link shows only for digit entry with an empty field. Pincodes and places are separate
  // lists, each with its own retry, so one can be asked for again without the other.
  return (
    <>
      <PlaceField
        value={state.text}
        onChangeText={entry.type}
        onClear={entry.clear}
        placeholder={isForNames ? String.enterReceiverPincodeArea : String.enter_pincode}
        keyboardType={isForNames ? 'default' : 'numeric'}
        textContentType="postalCode"
        selectTextOnFocus
        isWrong={isWrong}
        onFocus={gate.onFocus}
        onBlur={gate.onBlur}
      />
      {isWrong && <ErrorMsgStrip msg={String.Please_enter_valid_delivery_pincode} style={styles.below} />}
      {!isForNames && !state.text && (
        <Pressable role="button" onPress={entry.search} style={styles.help}>
          <MaterialIcons aria-hidden name="help-outline" size={18} color={Color.VLR_GREEN_NEW} />
          <Text style={[textStyle.mPrimaryBlack, styles.link]}>Don't know pincode?</Text>
        </Pressable>
      )}
      <FoundPlaces
        found={matchesOf(state)}
        part="The pincodes"
        textOf={pincodeText}
        onChoose={entry.choosePincode}
        onRetry={entry.findPincodes}
      />
      <FoundPlaces
        found={state.places}
        part="The places"
        textOf={({ placePrediction }) => placePrediction?.text?.text ?? ''}
        onChoose={entry.choosePlace}
        onRetry={entry.findPlaces}
      />
      <ProgressLoader isVisible={state.isLocating} />
    </>
  );
};

/**
 * `alignSelf` keeps the pressable area of the help link as wide as its content instead of the
 * whole row.
 */
const styles = StyleSheet.create({
  below: { marginTop: 8 },
  help: { ...row, columnGap: 6, alignSelf: 'flex-start', minHeight: 44 },
  link: { color: Color.VLR_GREEN_NEW, textDecorationLine: 'underline' },
});
