/*
 * Draws one day as a radio button and turns its flags into a look and a spoken name. A disabled
 * day loses its marks for price and free delivery, but keeps the one for being included. In a
 * browser only the entry day can be reached with the Tab key.
 */
import type { Ref } from 'react';
import { Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import { type ClockTime, writeTime } from '@/base/clockTime';
import { calenderStyle } from '@/theme/calenderStyle';
import { Color } from '@/theme/color';
import { square } from '@/theme/layout';
import { tsParent } from '@/theme/textStyle';

interface DayProps {
  ref?: Ref<View>;
  day: ClockTime;
  /** The Tab key leads here. */
  isEntry: boolean;
  isEnabled: boolean;
  /**
   * Sets the checked state. The further days of a gift on several days are only included, not
   * checked.
   */
  isChosen: boolean;
  /** Chosen, or one of those that come with the chosen one. */
  isIncluded: boolean;
  /** It costs more. */
  isEvent: boolean;
  isFreeDelivery: boolean;
  isFromDACalender: boolean;
  onPress: () => void;
}

/** A day of the month: what can be chosen, what is, and what is special about it. */
export const Day = ({
  ref,
  day,
  isEntry,
  isEnabled,
  isChosen,
  isIncluded,
  isEvent,
  isFreeDelivery,
  isFromDACalender,
  onPress,
}: DayProps) => {
  const isDearer = isEnabled && isEvent;
  // On a dearer day the free delivery is left out, unless the day is included.
  const isFree = isEnabled && isFreeDelivery && (!isEvent || isIncluded);
  // Parts that do not apply are false and are filtered out before joining, as in "Wednesday, 6
  // January 2027, included".
  const name = [
    writeTime(day, 'dddd, D MMMM YYYY'),
    isIncluded && !isChosen && 'included',
    isDearer && 'costs more',
    isFree && 'free delivery',
  ];
  const isBold = isIncluded || (isEnabled && isFromDACalender);
  return (
    <Pressable
      ref={ref}
      role="radio"
      aria-checked={isChosen}
      aria-label={name.filter(Boolean).join(', ')}
      disabled={!isEnabled}
      hitSlop={5}
      {...(Platform.OS === 'web' && { tabIndex: isEntry ? 0 : -1 })}
      onPress={onPress}
      style={({ pressed }) => [
        calenderStyle.enabledDate,
        pressed && styles.pressed,
        isDearer && calenderStyle.occasionalDate,
        isIncluded && styles.chosen,
      ]}
    >
      <Text
        style={[
          isBold ? tsParent.mBold : tsParent.m,
          isEnabled ? calenderStyle.enabledDateText : calenderStyle.disabledDateText,
          !isEnabled && isFromDACalender && styles.blocked,
          (isDearer || isIncluded) && calenderStyle.occasionalDateText,
        ]}
      >
        {writeTime(day, 'D')}
      </Text>
      {isFree && <View style={styles.free} />}
    </Pressable>
  );
};

/**
 * Later styles win: `chosen` follows `pressed`, so an included day keeps its green under the
 * finger.
 */
const styles = StyleSheet.create({
  pressed: { backgroundColor: Color.GREEN_2 },
  chosen: { backgroundColor: Color.PRIMARY_GREEN },
  blocked: { ...tsParent.mMedium, textDecorationLine: 'line-through' },
  free: { ...square(5), position: 'absolute', bottom: 3, borderRadius: 3, backgroundColor: Color.GREEN },
});
