/*
 * Draws one reminder as a card with a date badge, its texts, a link for sending gifts and a menu
 * button. It keeps no state: the record comes in through the props, and both presses are handed to
 * the list.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { String } from '@/config/texts';
import { Image, ImageBackground } from '@/platform/image';
import { Color } from '@/theme/color';
import { centred, outline, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { writeDay } from '../serverDates';
import type { OccasionReminder } from './reminderRecords';

interface ReminderCardProps {
  reminder: OccasionReminder;
  onOpenMenu: () => void;
  onSendGifts: () => void;
}

export const ReminderCard = ({ reminder, onOpenMenu, onSendGifts }: ReminderCardProps) => {
  // The date is written twice, as day and as month, to fill the two lines of the badge. The note
  // is compared with the empty string so that the condition yields a boolean; React Native does
  // not accept a bare string directly inside a View.
  const { name, occasion, occasionDate, note } = reminder;
  return (
    <View style={styles.card}>
      <ImageBackground source={icons.dateBg} style={styles.badge} imageStyle={styles.badgePicture}>
        <Text style={textStyle.xxxlBlackBold}>{writeDay(occasionDate, 'D')}</Text>
        <Text style={textStyle.sPrimaryGreenDarkMedium}>{writeDay(occasionDate, 'MMM').toUpperCase()}</Text>
      </ImageBackground>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[textStyle.mPrimaryBlackBold, styles.name]}>
          {name.toUpperCase()}
        </Text>
        <Text numberOfLines={1} style={textStyle.mGrey6}>
          {occasion}
        </Text>
        {note !== '' && (
          <Text numberOfLines={2} style={textStyle.sGrey5}>
            {note}
          </Text>
        )}
        <Pressable
          accessibilityRole="link"
          accessibilityLabel={`${String.Send_Gifts} to ${name}`}
          hitSlop={8}
          onPress={onSendGifts}
          style={styles.link}
        >
          <Text style={textStyle.mNewGreenBold}>{String.Send_Gifts}</Text>
        </Pressable>
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`Edit or remove the reminder for ${name}`}
        onPress={onOpenMenu}
        style={({ pressed }) => [styles.menu, pressed && styles.pressed]}
      >
        <Image source={icons.editReminder} style={square(16)} />
      </Pressable>
    </View>
  );
};

/**
 * The menu button lies over the corner, outside the flow, so the name has to make room for it. The
 * button is 44 wide and the card's padding already covers 12 of that, which leaves the margin of
 * 32. A change to any of these three numbers affects the others.
 */
const styles = StyleSheet.create({
  card: {
    ...outline(Color.GREY_2),
    flexDirection: 'row',
    gap: 14,
    padding: 12,
    borderRadius: 12,
    backgroundColor: Color.WHITE,
  },
  badge: { ...square(84), ...centred, paddingTop: 10 },
  badgePicture: { borderRadius: 8 },
  texts: { flex: 1, gap: 4 },
  name: { marginRight: 32 },
  link: { alignSelf: 'flex-start', paddingVertical: 4 },
  menu: { ...centred, ...square(44), position: 'absolute', top: 0, right: 0, borderRadius: 22 },
  pressed: { backgroundColor: Color.GREY_1 },
});
