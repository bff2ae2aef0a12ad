/*
 * Crosses a scale of sizes and faces with the palette to make the named text styles. `tsParent`
 * holds the scale, `inColor` copies chosen entries of it, adds a colour and builds their names,
 * and `textStyle` spreads the results into one sheet. `inColor` reads the scale while the module
 * loads, so `tsParent` has to be defined before `textStyle`. Names that do not fit the pattern are
 * written out by hand. When two spreads or entries yield the same name, the later one wins.
 */
import { StyleSheet } from 'react-native';
import { Color } from './color';

/** The type scale. The face carries the weight, so no entry has a `fontWeight`. */
export const tsParent = StyleSheet.create({
  xs: { fontSize: 10, fontFamily: 'Inter-Regular' },
  xsMedium: { fontSize: 10, fontFamily: 'Inter-Medium' },
  xsBold: { fontSize: 10, fontFamily: 'Inter-SemiBold' },
  s: { fontSize: 12, fontFamily: 'Inter-Regular' },
  sserif: { fontSize: 12, fontFamily: 'Courgette-Regular' },
  sMedium: { fontSize: 12, fontFamily: 'Inter-Medium' },
  sBold: { fontSize: 12, fontFamily: 'Inter-SemiBold' },
  m: { fontSize: 14, fontFamily: 'Inter-Regular' },
  mMedium: { fontSize: 14, fontFamily: 'Inter-Medium' },
  mBold: { fontSize: 14, fontFamily: 'Inter-SemiBold' },
  l: { fontSize: 16, fontFamily: 'Inter-Regular' },
  lMedium: { fontSize: 16, fontFamily: 'Inter-Medium' },
  lBold: { fontSize: 16, fontFamily: 'Inter-SemiBold' },
  xl: { fontSize: 18, fontFamily: 'Inter-Regular' },
  xlMedium: { fontSize: 18, fontFamily: 'Inter-Medium' },
  xlBold: { fontSize: 18, fontFamily: 'Inter-SemiBold' },
  xxl: { fontSize: 20, fontFamily: 'Inter-Regular' },
  xxlMedium: { fontSize: 20, fontFamily: 'Inter-Medium' },
  xxlBold: { fontSize: 20, fontFamily: 'Inter-SemiBold' },
  xxxl: { fontSize: 22, fontFamily: 'Inter-Regular' },
  xxxlMedium: { fontSize: 22, fontFamily: 'Inter-Medium' },
  xxxlBold: { fontSize: 22, fontFamily: 'Inter-SemiBold' },
  xxxxlMedium: { fontSize: 24, fontFamily: 'Inter-Medium' },
  xxxxlBold: { fontSize: 24, fontFamily: 'Inter-SemiBold' },
  xxxxxLargeBold: { fontSize: 32, fontFamily: 'Inter-SemiBold' },
  xxxxxLarge: { fontSize: 36, fontFamily: 'Inter-Medium' },
  xxxxxxLarge: { fontSize: 48, fontFamily: 'Inter-Medium' },
});

/** A size and face of the scale with a colour. */
interface NamedText {
  /**
   * Taken over from the scale entry, where sizes run from 10 to 48. The type says only `number`,
   * so the size has to be looked up in `tsParent`.
   */
  fontSize: number;
  /**
   * Must match a font the app has loaded, since the weight comes from this name alone. Entries
   * ending in "Bold" use the SemiBold face, and `sserif` is the one entry outside the Inter
   * family.
   */
  fontFamily: string;
  /**
   * The one field the scale lacks. `inColor` writes it after the spread, so it would also win over
   * a colour that was added to a scale entry later.
   */
  color: string;
}

/**
 * The names of the scale entries, derived from `tsParent` rather than listed again. A new entry
 * can be passed to `inColor` at once, and renaming or removing one makes the calls that still use
 * it fail to compile.
 */
type Size = keyof typeof tsParent;

/** The colour word stands before the weight: "sMedium" in "Grey5" is "sGrey5Medium". */
type NameOf<Word extends string, Entry extends Size> = Entry extends `${infer Start}Medium`
  ? `${Start}${Word}Medium`
  : Entry extends `${infer Start}Bold`
    ? `${Start}${Word}Bold`
    : Entry extends `${infer Start}serif`
      ? `${Start}${Word}serif`
      : `${Entry}${Word}`;

/**
 * Builds the styles for one colour word. The pattern finds an ending of "Medium", "Bold" or
 * "serif", or else the empty end of the name, and puts the word before it: with "Grey5", "sMedium"
 * becomes "sGrey5Medium" and "m" becomes "mGrey5". `NameOf` spells out the same rule for the
 * compiler, and the cast is not checked against the real keys, so a new ending has to be added in
 * both places. Pass the word and the entries as literals, or the exact names are lost. The spread
 * copies each entry, which leaves `tsParent` unchanged.
 */
const inColor = <Word extends string, Entry extends Size>(word: Word, color: string, entries: Entry[]) =>
  Object.fromEntries(
    entries.map((entry) => [
      entry.replace(/(Medium|Bold|serif)?$/, (weight) => word + weight),
      { ...tsParent[entry], color },
    ]),
  ) as Record<NameOf<Word, Entry>, NamedText>;

/** The named text styles. Screens draw nearly every text in one of them. */
export const textStyle = StyleSheet.create({
  ...inColor('Black', Color.BLACK, ['xs', 'xsMedium', 's', 'sserif', 'sMedium', 'sBold']),
  ...inColor('Black', Color.BLACK, ['m', 'mMedium', 'mBold', 'l', 'lMedium', 'lBold']),
  ...inColor('Black', Color.BLACK, ['xl', 'xlMedium', 'xlBold', 'xxl', 'xxlMedium', 'xxlBold']),
  ...inColor('Black', Color.BLACK, ['xxxl', 'xxxlMedium', 'xxxlBold', 'xxxxlMedium']),
  ...inColor('LightBlack', Color.LIGHT_BLACK, ['xs', 's', 'sMedium', 'm', 'mMedium']),
  ...inColor('LightBlack', Color.LIGHT_BLACK, ['l', 'lMedium', 'xl', 'xlMedium']),
  ...inColor('DBlack', Color.D_BLACK, ['lBold']),
  ...inColor('DarkBlack', Color.D_BLACK, ['xxxxlBold']),
  ...inColor('PrimaryBlack', Color.PRIMARY_BLACK, ['s', 'sMedium', 'm', 'mMedium', 'mBold', 'l', 'lBold']),
  ...inColor('PrimaryBalck', Color.PRIMARY_BLACK, ['xsMedium', 'sMedium']),
  sPrimaryBlack2Regular: { ...tsParent.s, color: Color.PRIMARY_BLACK_2 },

  ...inColor('White', Color.WHITE, ['xsMedium', 's', 'sMedium', 'sBold', 'm', 'mMedium', 'mBold']),
  ...inColor('White', Color.WHITE, ['l', 'lBold', 'xlBold', 'xxlBold']),
  xsWhiteSemiBold: { ...tsParent.xsBold, color: Color.WHITE },
  xxxxlWhiteBold: { ...tsParent.xxxxxLarge, color: Color.WHITE },

  ...inColor('Grey4', Color.GREY_4, ['s', 'mBold']),
  sGrey4Medium: { ...tsParent.s, color: Color.GREY_5 },
  ...inColor('Grey5', Color.GREY_5, [
    'xs',
    'xsMedium',
    's',
    'sMedium',
    'm',
    'mMedium',
    'mBold',
    'l',
    'lMedium',
  ]),
  sGrey5Regular: { ...tsParent.s, color: Color.GREY_5 },
  ...inColor('Grey6', Color.GREY_6, ['xsMedium', 's', 'sMedium', 'm', 'mMedium', 'mBold']),
  sBoldGrey6Medium: { ...tsParent.sBold, color: Color.GREY_6 },
  ...inColor('Grey7', Color.GREY_7, ['s', 'sMedium', 'm', 'mMedium']),
  mGrey7Regular: { ...tsParent.m, color: Color.GREY_7 },
  ...inColor('Grey8', Color.GREY_8, ['s']),
  ...inColor('Grey9', Color.GREY_9, ['xsMedium', 'sMedium']),
  ...inColor('GreyBase', Color.GREY_BASE, ['sMedium']),
  ...inColor('LightGray', Color.VLR_GRAY, ['sMedium']),

  ...inColor('PrimaryGreen', Color.PRIMARY_GREEN, ['xsMedium', 'sMedium', 'mBold', 'lBold']),
  sBoldPrimaryGreenMedium: { ...tsParent.sBold, color: Color.PRIMARY_GREEN },
  xxxxxLightGreenLargeBold: { ...tsParent.xxxxxLargeBold, color: 'rgba(115, 117, 48, 0.32)' },
  ...inColor('PrimaryGreenDark', Color.PRIMARY_GREEN_DARK, ['xsMedium', 's', 'sMedium', 'mMedium', 'mBold']),
  ...inColor('PrimaryGreenDark2', Color.PRIMARY_GREEN_DARK_2, ['lBold']),
  sBlodPrimaryGreenDark2: { ...tsParent.sBold, color: Color.PRIMARY_GREEN_DARK_2 },
  ...inColor('DarkGreen', Color.DARK_GREEN, ['s', 'mMedium']),
  xxxxxlDarkGreenBold: { ...tsParent.xxxxxLargeBold, color: Color.DARK_GREEN },
  xxxxxxlDarkGreenMedium: { ...tsParent.xxxxxxLarge, color: Color.DARK_GREEN },
  ...inColor('NewGreen', Color.VLR_GREEN_NEW, ['sMedium', 'm', 'mBold', 'xxlBold']),
  ...inColor('LightGreenNew', Color.LIGHT_GREEN_NEW, ['sMedium']),

  ...inColor('Green', Color.GREEN, ['xsMedium', 's', 'sMedium', 'm', 'mMedium', 'mBold', 'l', 'lBold']),
  ...inColor('LightGreen', Color.P_GREEN, ['lMedium', 'xlBold']),
  ...inColor('GreenOffer', Color.GREEN_OFFER, ['sMedium', 'mBold', 'lBold']),
  lBoldGreenOffer: { ...tsParent.lBold, color: Color.GREEN_OFFER },
  xlGreenOfferBold: { ...tsParent.lBold, color: Color.GREEN_OFFER },
  sMediumGreenRating: { ...tsParent.sMedium, color: Color.GREEN_RATING },

  ...inColor('Red', Color.PRICE_RED, ['xs', 'xsBold', 's', 'sMedium', 'm', 'mMedium', 'mBold', 'l', 'lBold']),
  ...inColor('RedGr', Color.RED_GRADIENT, ['sMedium']),
  lBoldErrorRed: { ...tsParent.lBold, color: Color.FAIL_RED },
  ...inColor('Orange', Color.ORANGE, ['mMedium', 'xlBold']),
  xxlOrangeBold: { ...tsParent.xxlMedium, color: Color.ORANGE },

  ...inColor('Blue', Color.PDP_BLUE, ['xsBold', 'sMedium', 'm', 'mMedium']),
  ...inColor('Blue', Color.PDP_BLUE, ['lMedium', 'lBold', 'xl', 'xlMedium']),
  ...inColor('NewBlue', Color.NEW_BLUE, ['s', 'mBold', 'lBold']),
  sMediumNewBlue: { ...tsParent.sMedium, color: Color.NEW_BLUE },
  mAlertBlueBold: { ...tsParent.m, color: Color.ALERT_BLUE },
});
