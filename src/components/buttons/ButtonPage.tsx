import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { LoopedMotion } from '@/platform/loopedMotion';
import { Color } from '@/theme/color';
import { row } from '@/theme/layout';
import { loginStyles } from '@/theme/loginStyles';
import { pdpProductEntries } from '@/theme/pdpProductEntries';
import { BusyMark } from './BusyMark';
import { type ButtonLook, dress, lookText } from './looks';
import { TouchableOpacityAMC } from './TouchableOpacityAMC';

interface ButtonPageProps {
  status?: string;
  textstyle?: StyleProp<TextStyle>;
  handlePress?: () => void;
  /** Box, colours and type, as wide as the page lets it; without it the caller brings them. */
  look?: ButtonLook;
  disableButton?: boolean;
  /** What the last press began still runs: the button shows it, and takes no press. */
  isBusy?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The main line stands in a row that can hold the light strip. */
  showAnimation?: boolean;
  showAnimationStrip?: boolean;
  /** Draws the second line. */
  show?: boolean;
  secondStatus?: string;
  secondTextStyle?: StyleProp<TextStyle>;
}

/** In points from its own place: out of sight on both sides. */
const BEFORE_BUTTON = { translateX: -200 };
const BEHIND_BUTTON = { translateX: 400 };

/** Two wedges side by side make one slanted band of light, which runs over the button again and again. */
const LightStrip = () => (
  <LoopedMotion from={BEFORE_BUTTON} to={BEHIND_BUTTON} duration={5500} style={styles.strip}>
    <View style={[pdpProductEntries.animatedStyle, styles.wedge, styles.turned]} />
    <View style={[pdpProductEntries.animatedStyle, styles.wedge]} />
  </LoopedMotion>
);

/** The wide call-to-action button of a page. */
export const ButtonPage = ({
  status,
  textstyle,
  handlePress,
  look,
  disableButton = false,
  isBusy = false,
  style,
  showAnimation,
  showAnimationStrip,
  show,
  secondStatus,
  secondTextStyle,
}: ButtonPageProps) => {
  const { box, color } = dress(look, disableButton);
  const mainLine = (
    <Text style={[look && [lookText, { color }], textstyle, isBusy && styles.unseen]}>{status}</Text>
  );
  return (
    <View style={loginStyles.ButtonContainer}>
      <TouchableOpacityAMC
        onPress={handlePress}
        disabled={disableButton}
        isBusy={isBusy}
        style={[box, look && styles.wide, style, showAnimation && showAnimationStrip && styles.clipped]}
      >
        {showAnimation ? (
          <View style={pdpProductEntries.animatedContainer}>
            {showAnimationStrip && <LightStrip />}
            {mainLine}
          </View>
        ) : (
          mainLine
        )}
        {show && <Text style={secondTextStyle}>{secondStatus}</Text>}
        {isBusy && <BusyMark color={color} />}
      </TouchableOpacityAMC>
    </View>
  );
};

const styles = StyleSheet.create({
  wedge: { borderTopColor: Color.WHITE },
  turned: { transform: [{ rotate: '180deg' }] },
  /** Takes no room from the line. */
  strip: { ...row, position: 'absolute', left: 0 },
  wide: { width: '100%' },
  unseen: { opacity: 0 },
  clipped: { overflow: 'hidden' },
});
