import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { RadioMark } from '@/components/choices/RadioMark';
import { Image, type ImageProps } from '@/platform/image';
import { Color } from '@/theme/color';
import { row } from '@/theme/layout';
import { scaled } from '@/theme/scaling';
import { textStyle } from '@/theme/textStyle';
import { DownTimeNote } from './DownTimeNote';

interface ListItemWithIconProps {
  title: string;
  subTitle?: string;
  /** An address or a picture of our own. */
  logo?: ImageProps['source'];
  logoStyle?: ImageProps['style'];
  selected: boolean;
  disabled?: boolean;
  /** Says of a disabled bank why it cannot be chosen. */
  showDownTimeStatus?: boolean;
  onPress: () => void;
  /** Under the row, where it can be pressed by itself. */
  children?: ReactNode;
}

/** A bank, a wallet, an app or a UPI id to choose. Several stand in a view with the role "radiogroup". */
export const ListItemWithIcon = ({
  title,
  subTitle = '',
  logo,
  logoStyle,
  selected,
  disabled = false,
  showDownTimeStatus = false,
  onPress,
  children,
}: ListItemWithIconProps) => (
  <View>
    <Pressable
      role="radio"
      aria-checked={selected}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <RadioMark isChosen={selected} />
      <View style={styles.text}>
        <Text numberOfLines={1} style={disabled ? textStyle.mGrey5 : textStyle.mPrimaryBlackMedium}>
          {title}
        </Text>
        {subTitle !== '' && <Text style={textStyle.sGrey5}>{subTitle}</Text>}
      </View>
      {Boolean(logo) && (
        <Image
          source={logo}
          contentFit="contain"
          contentPosition="right"
          style={[styles.logo, disabled && styles.dimmed, logoStyle]}
        />
      )}
    </Pressable>
    {disabled && showDownTimeStatus && <DownTimeNote banks={title} />}
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { ...row, gap: 12, minHeight: 52, paddingHorizontal: 16, paddingVertical: 8 },
  pressed: { backgroundColor: Color.VLR_LIGHT_GREEN },
  text: { flex: 1, gap: 2 },
  logo: { width: scaled(67), height: scaled(27) },
  dimmed: { opacity: 0.4 },
});
