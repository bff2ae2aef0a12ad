/*
 * Two views of who the shopper is: Profile for somebody logged in, and LoginInvitation with a
 * banner and a button. The data of Profile pass through useShopper, which chooses between the
 * loaded customer details and what the login told, and the name then goes through initialsOf for
 * the portrait. An empty text drops its part: without initials a user icon stands in, and without
 * a phone number or email that line is missing.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { asRecord, asText } from '@/base/records';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { String } from '@/config/texts';
import { useFeature } from '@/config/useFeature';
import { Image } from '@/platform/image';
import { useAppSelector } from '@/store/store';
import { Color } from '@/theme/color';
import { centred, row, square } from '@/theme/layout';
import { scaled } from '@/theme/scaling';
import { textStyle } from '@/theme/textStyle';
import type { Shopper } from '../../login/storedLogin';
import { useAccount, useAccountState } from '../accountContext';

/** The server has written this for what it does not know. */
const known = (value: unknown): string => (value === 'undefined' ? '' : asText(value));

/** The profile as last loaded; before, and when it did not come, what the login has told. */
const useShopper = (): Shopper => {
  const data = useAppSelector(
    ({ CustomerAccountDetails }) => CustomerAccountDetails.customerAccountResponse?.data,
  );
  const loggedInAs = useAccountState((state) => state.loggedInAs);
  // Either source is taken whole. Once data is there its fields are used, even where the login
  // knew more.
  if (!data) return loggedInAs;
  const { customerName, phoneNum, emailAddress } = asRecord(data);
  // Phone number and email also pass through known, so that the word "undefined" does not appear
  // as if it were one of them. The name goes through asText alone.
  return { name: asText(customerName), phoneNum: known(phoneNum), email: known(emailAddress) };
};

/** "AR" for Asha Rao, "A" for Asha. */
const initialsOf = (name: string): string => {
  // Trimming comes first, since a leading space would otherwise yield an empty first word. Names
  // in the middle are passed over: "Asha Devi Rao" gives "AR". A blank name gives "", for which
  // Profile shows the icon.
  const [first = '', ...others] = name.trim().split(/\s+/);
  // Spreading the word takes its first whole code point, where word[0] would cut an emoji, or
  // another character stored as two units, in half.
  return [first, others.at(-1) ?? '']
    .map((word) => [...word][0] ?? '')
    .join('')
    .toUpperCase();
};

/**
 * Keeps to one line: the text may shrink beside its icon, and a long email is cut off and does not
 * wrap.
 */
const Contact = ({ icon, text }: { icon: number; text: string }) => (
  <View style={styles.contact}>
    <Image source={icon} tintColor={Color.GREY_9} style={square(16)} />
    <Text numberOfLines={1} style={[textStyle.sGrey5, styles.shrinking]}>
      {text}
    </Text>
  </View>
);

export const Profile = () => {
  const account = useAccount();
  const { name, email, phoneNum } = useShopper();
  const initials = initialsOf(name);
  return (
    <View style={styles.profile}>
      <View aria-hidden style={styles.portrait}>
        {initials ? (
          <Text style={textStyle.xxlWhiteBold}>{initials}</Text>
        ) : (
          <Image source={icons.user} tintColor={Color.WHITE} style={square(26)} />
        )}
      </View>
      <View style={styles.texts}>
        <Text role="heading" numberOfLines={2} style={textStyle.xlBlackBold}>
          {name}
        </Text>
        {phoneNum !== '' && <Contact icon={icons.call} text={phoneNum} />}
        {email !== '' && <Contact icon={icons.email} text={email} />}
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Edit profile"
        onPress={account.openProfile}
        style={({ pressed }) => [styles.pencil, pressed && styles.pressed]}
      >
        <Image source={icons.edit} tintColor={Color.PRIMARY_GREEN_DARK} style={square(20)} />
      </Pressable>
    </View>
  );
};

/** For somebody who has not logged in. */
export const LoginInvitation = () => {
  const account = useAccount();
  // An empty address leaves out the banner, and the login button then stands alone on the sheet.
  const uri = useFeature(({ myAccountHeaderImage }) => myAccountHeaderImage);
  return (
    <View style={styles.invitation}>
      {uri !== '' && <Image source={{ uri }} contentFit="cover" style={styles.banner} />}
      <View style={styles.offer}>
        <ButtonVLR look="main" title={String.Sign_Up_Login} onPress={account.logIn} />
      </View>
    </View>
  );
};

/**
 * Portrait and pencil are circles because each radius is half the side, 30 of 60 and 22 of 44.
 * Change the two together.
 */
const styles = StyleSheet.create({
  profile: {
    ...row,
    gap: 14,
    padding: 16,
    paddingRight: 8,
    borderRadius: 16,
    backgroundColor: Color.WHITE,
  },
  portrait: { ...centred, ...square(60), borderRadius: 30, backgroundColor: Color.PRIMARY_GREEN },
  texts: { flex: 1, gap: 5 },
  contact: { ...row, gap: 6 },
  shrinking: { flexShrink: 1 },
  pencil: { ...centred, ...square(44), alignSelf: 'flex-start', borderRadius: 22 },
  pressed: { backgroundColor: Color.VLR_Light_Background },
  invitation: { borderRadius: 16, overflow: 'hidden', backgroundColor: Color.WHITE },
  banner: { width: '100%', height: scaled(130) },
  offer: { padding: 16 },
});
