/*
 * Lists the ready-made texts as radio buttons and hands the pressed entry to its owner. Nothing is
 * remembered here: the mark moves when the owner passes another `chosen`. An empty list puts a
 * line of encouragement below the heading.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { CommonObject } from '@/base/options';
import { String as Texts } from '@/config/texts';
import { Color } from '@/theme/color';
import { outline } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';

interface MessageTemplateViewProps {
  /** Name of the occasion; nothing is shown without it. */
  occasionValue?: string;
  /**
   * Shown as they come, so they must already be narrowed down to the occasion. Their texts serve
   * as React keys and must differ from one another.
   */
  dialogItems: CommonObject[];
  /** The text that was taken. */
  chosen: string;
  /**
   * Gets the whole entry, with "message" to tell it from a choice of occasion.
   */
  onSelectOption: (kind: 'message', entry: CommonObject) => void;
}

/** Ready-made texts for an occasion. */
export const MessageTemplateView = ({
  occasionValue,
  dialogItems,
  chosen,
  onSelectOption,
}: MessageTemplateViewProps) =>
  occasionValue && (
    <View role="radiogroup" aria-label="Templates" style={styles.list}>
      <Text role="heading" style={textStyle.lPrimaryBlackBold}>
        {`${occasionValue} ${Texts.Templates}`}
      </Text>
      {!dialogItems.length && (
        <Text style={textStyle.mGrey5}>There are none yet: your own words are the best anyway.</Text>
      )}
      {dialogItems.map((entry) => (
        <Pressable
          key={entry.value}
          role="radio"
          aria-checked={entry.value === chosen}
          onPress={() => onSelectOption('message', entry)}
          style={({ pressed }) => [styles.text, (pressed || entry.value === chosen) && styles.chosen]}
        >
          <Text style={[textStyle.mPrimaryBlack, styles.words]}>{entry.value}</Text>
        </Pressable>
      ))}
    </View>
  );

/**
 * `chosen` is laid over `text` in the style list, so its border colour wins. A pressed text takes
 * the same look before it is chosen.
 */
const styles = StyleSheet.create({
  list: { rowGap: 12, padding: 16, paddingBottom: 24 },
  text: { ...outline(Color.GREY_3), padding: 12, borderRadius: 8 },
  chosen: { borderColor: Color.VLR_GREEN_NEW, backgroundColor: Color.VLR_LIGHT_GREEN },
  words: { lineHeight: 20 },
});
