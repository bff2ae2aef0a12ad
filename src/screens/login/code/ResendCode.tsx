/*
 * Shows either the running countdown or the link for another code, depending on isTimerRemove in
 * the store of the CodeCheck. When the Timer ends it calls endCountdown(), which sets that flag
 * and brings up the link. Presses only reach onPress, so the caller decides whether a code is
 * sent.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { Timer } from '@/components/texts/Timer';
import { row, rowApart } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { type CodeCheck, RESEND_AFTER } from './codeCheck';

interface ResendCodeProps {
  code: CodeCheck;
  /** Called by the link, and by the words before the countdown. */
  onPress: () => void;
}

/** How long a code is good for, and the way to another one once the countdown is over. */
export const ResendCode = ({ code, onPress }: ResendCodeProps) => {
  // Can turn true before the time is up: takeOver() sets it too, unless isCountdownStrict is set.
  const isOver = useStore(code.store, ({ isTimerRemove }) => isTimerRemove);
  // Goes up with each new countdown. As the key it remounts the Timer, which would otherwise not
  // begin again at RESEND_AFTER.
  const countdown = useStore(code.store, (state) => state.countdown);
  const isDisabled = useStore(code.store, ({ isUserStatus }) => isUserStatus === 'disabled');
  return (
    <View style={rowApart}>
      <Text style={textStyle.mGrey5}>Valid for 2 mins.</Text>
      {isOver ? (
        <Pressable accessibilityRole="button" onPress={onPress} hitSlop={8} style={styles.link}>
          <Text style={[textStyle.mPrimaryGreenBold, styles.underlined]}>Resend OTP</Text>
        </Pressable>
      ) : (
        <View style={styles.link}>
          {!isDisabled && (
            <Text onPress={onPress} style={textStyle.mGrey5}>
              Resend OTP in
            </Text>
          )}
          <Timer
            key={countdown}
            secondsRemaining={RESEND_AFTER}
            removeTimer={code.endCountdown}
            textStyle={textStyle.mPrimaryBlackMedium}
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  link: { ...row, minHeight: 32 },
  underlined: { textDecorationLine: 'underline' },
});
