/*
 * Offers the first few occasions as chips, with a last chip that opens the full list. The list,
 * the loading flag and the mark of a missing choice come from the state of the model, the occasion
 * itself from its form. A press goes to `onSelectOption`, which changes the form and clears the
 * mark, and the chips are then drawn anew from both. While the lists load, the box holds its
 * height.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import type { CommonObject } from '@/base/options';
import { useFormState } from '@/components/form/useFormField';
import { AppConstant } from '@/config/constants';
import { String as Texts } from '@/config/texts';
import { Image } from '@/platform/image';
import { useModelState } from '@/screens/screenModel';
import { Color } from '@/theme/color';
import { outline, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import type { CardMessageTemplateModel } from '../cardMessageTemplateModel';
import { findOccasion } from '../cardModel';

/** So many are in view, and the chosen one wherever it stands in the list. */
const UP_FRONT = 4;

/**
 * Leaving `isChosen` out makes the chip a plain button, as for "More"; true or false makes it a
 * radio button, so false must not be dropped.
 */
interface ChipProps {
  text: string;
  logo?: string;
  isChosen?: boolean;
  onPress: () => void;
}

/**
 * The touch area reaches 4 beyond the chip on each side. With a gap of 8 between chips,
 * neighbouring areas meet without overlapping.
 */
const Chip = ({ text, logo, isChosen, onPress }: ChipProps) => (
  <Pressable
    role={isChosen === undefined ? 'button' : 'radio'}
    aria-checked={isChosen}
    hitSlop={4}
    onPress={onPress}
    style={({ pressed }) => [styles.chip, isChosen && styles.chosen, pressed && styles.pressed]}
  >
    {logo ? <Image source={logo} style={styles.logo} /> : null}
    <Text style={isChosen ? textStyle.sPrimaryGreenDarkMedium : textStyle.sPrimaryBlack}>{text}</Text>
  </Pressable>
);

/**
 * Keeps the order of the list. With six occasions and the last one chosen, positions 0 to 3 and 5
 * are shown; with the second one chosen, just the first four are.
 */
const renderUpFrontOccasions = (
  occasions: CommonObject[],
  chosen: string | undefined,
  choose: (entry: CommonObject) => void,
) =>
  occasions
    .filter(({ key }, position) => position < UP_FRONT || key === chosen)
    .map((entry) => (
      <Chip
        key={entry.key}
        text={entry.value ?? ''}
        logo={entry.logo}
        isChosen={entry.key === chosen}
        onPress={() => choose(entry)}
      />
    ));

/** The occasions that most cards are for; the others are in a sheet. */
export const OccasionBox = ({ card }: { card: CardMessageTemplateModel }) => {
  const occasions = useModelState(card, ({ occasionList }) => occasionList);
  const isLoading = useModelState(card, (state) => state.isLoading);
  const isMissing = useModelState(card, ({ selectOccasionError }) => selectOccasionError);
  const occasion = useFormState(card.form, ({ values }) => values.occasion);
  // The card may hold the name in the place of the key, while the chips compare keys. With an
  // entry of key "BD" and value "Birthday", a card that says "Birthday" gives "BD" here. Until the
  // list arrives this is undefined.
  const chosen = findOccasion(occasions, occasion)?.key;
  return (
    <View>
      <View style={[styles.box, isMissing && styles.wrong]}>
        <Text role="heading" style={[textStyle.mPrimaryBlackMedium, isMissing && styles.wrongText]}>
          Select Occasion
        </Text>
        <View
          role="radiogroup"
          aria-label="Select Occasion"
          style={[styles.chips, isLoading && styles.awaited]}
        >
          {renderUpFrontOccasions(occasions ?? [], chosen, (entry) => card.onSelectOption('occasion', entry))}
          <Chip text={Texts.More} onPress={card.openOccasions} />
        </View>
      </View>
      {isMissing && (
        <View role="alert" style={styles.hint}>
          <Image source={icons.infocircle} style={square(16)} />
          <Text style={textStyle.sPrimaryBlack}>{AppConstant.Please_select_an_occasion}</Text>
        </View>
      )}
    </View>
  );
};

/**
 * The 80 of `awaited` is two rows of chips with the gap between them: 36 + 8 + 36. The radius of a
 * chip is half its height, and that of a logo half its side, which makes the logo a circle.
 */
const styles = StyleSheet.create({
  box: { ...outline(Color.GREY_3), rowGap: 10, padding: 12, borderRadius: 8 },
  wrong: { borderColor: Color.ERROR_RED },
  wrongText: { color: Color.ERROR_RED },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  // Room for the lines that are about to arrive.
  awaited: { alignContent: 'flex-start', minHeight: 80 },
  chip: {
    ...outline(Color.GREY_3),
    ...row,
    columnGap: 4,
    height: 36,
    paddingHorizontal: 9,
    borderRadius: 18,
  },
  chosen: { borderColor: Color.VLR_GREEN_NEW, backgroundColor: Color.VLR_LIGHT_GREEN },
  pressed: { opacity: 0.6 },
  logo: { ...square(20), borderRadius: 10 },
  hint: { ...row, columnGap: 8, marginTop: 8, padding: 8, borderRadius: 4, backgroundColor: Color.INFO_BLUE },
});
