/*
 * Lets the shopper enter a code that was sent to an address and a phone number, and hands the
 * server's answer to the page around it. The screen creates its own CodeCheck and draws the field,
 * hint, countdown and button from that store; presses go back to it as confirm() and resend().
 * Opening the screen sends no code, it only starts waiting for the message with it. Leaving the
 * screen ends that wait and drops any check under way.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, Keyboard, Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import type { ServerResponse } from '@/base/serverResponse';
import { ButtonPage } from '@/components/buttons/ButtonPage';
import { Timer } from '@/components/texts/Timer';
import { String } from '@/config/texts';
import { getSalesChannel } from '@/network/forms/salesChannel';
import { checkLoginOtpUserExists, validatingOtpExists } from '@/network/operations/account';
import { Color } from '@/theme/color';
import { row, tapRoom } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { CODE_LENGTH, CodeCheck, type CodeState, RESEND_AFTER } from './codeCheck';
import { OneTimeCodeField } from './OneTimeCodeField';

interface OtpScreenProps {
  email: string;
  /** The number that the code went to as well. */
  phoneNum: string;
  /** Called once, with the server's whole answer to the accepted code. */
  setNewPassword: (reply: ServerResponse) => void;
}

/** Hides how an address begins: "XXXXXXamit@example.com". */
export const maskEmail = (email: string): string =>
  email && `XXXXXX${email.slice(Math.max(0, email.indexOf('@') - 4))}`;

/**
 * Turns the state into the line shown below the field. As a selector it returns plain text, which
 * the store can compare by value.
 */
const faultOf = ({ fault, errorMessage }: CodeState): string | undefined => {
  if (fault === 'empty') return String.Please_Enter_OTP;
  if (fault === 'notDigits') return 'Enter only numerics.';
  // An empty errorMessage falls back to the general text.
  if (fault === 'refused') return errorMessage || String.incorrect_otp;
  // Only "lost" and undefined get this far; undefined passes through and means that there is
  // nothing to show.
  return fault && String.Something_Went_Wrong_Please_try_Again;
};

/**
 * Keyed by the type of message, so a new state without a hint does not compile.
 */
const HINTS: Record<CodeState['message'], string> = {
  awaited: 'Waiting for OTP',
  read: 'Detecting OTP',
  missed: 'Could not detect OTP',
  unread: String.Please_Enter_OTP,
};

/** The entry of a one-time code inside the sheet of another page. It logs nobody in. */
export const OtpScreen = ({ email, phoneNum, setNewPassword }: OtpScreenProps) => {
  // The initialiser runs once, so one CodeCheck, with its timers and its running check, lasts
  // through all renders. Its service keeps the email and setNewPassword of the first render.
  const [code] = useState(
    () =>
      new CodeCheck({
        check: (OTP) => validatingOtpExists({ OTP, USERNAME: email }),
        send: () => checkLoginOtpUserExists({ USERNAME: email, vlrSalesChannelEnumId: getSalesChannel() }),
        onAccepted: setNewPassword,
      }),
  );
  useEffect(() => {
    AnalyticsTracker.setUserScreen(FirebaseConstant.OTP_SCREEN);
    code.readMessage();
    // Called without an argument, close() makes a late answer count for nothing, so setNewPassword
    // is not called after the screen has gone.
    return () => code.close();
  }, [code]);
  // Takes the whole state, so each change in the store renders the screen. As the key of the
  // Timer, countdown makes it start afresh from RESEND_AFTER.
  const { otpCode, isTimerRemove, countdown, isUserStatus, isValidating, isVerified, message } = useStore(
    code.store,
  );
  const error = useStore(code.store, faultOf);
  // Comes from the last refusal. It locks the field and takes away the button and the resend link,
  // while the error stays in view.
  const isDisabled = isUserStatus === 'disabled';

  // Fewer than CODE_LENGTH digits only dim the button. confirm() itself holds back just an empty
  // or non-numeric code, so "12" does go to the server.
  const confirm = () => {
    Keyboard.dismiss();
    code.confirm();
  };

  return (
    <View style={styles.box}>
      <Text style={[textStyle.mGrey5, styles.centred]}>
        {'One time password has been sent to: \n'}
        <Text style={textStyle.mPrimaryBlackMedium}>{`${maskEmail(email)} and ${phoneNum}`}</Text>
      </Text>
      <OneTimeCodeField code={code} error={error} editable={!isDisabled} />
      {!isDisabled && (
        <>
          <View style={styles.status}>
            {message === 'awaited' && Platform.OS !== 'ios' && (
              <ActivityIndicator size="small" color={Color.PRIMARY_GREEN} />
            )}
            {!error && <Text style={textStyle.mGrey5}>{HINTS[message]}</Text>}
            {!isTimerRemove && (
              <Timer
                key={countdown}
                secondsRemaining={RESEND_AFTER}
                removeTimer={code.endCountdown}
                textStyle={textStyle.mPrimaryBlackMedium}
              />
            )}
            {isTimerRemove && (
              <>
                <Text style={textStyle.mGrey5}>{"Didn't receive OTP? "}</Text>
                <Pressable accessibilityRole="button" onPress={code.resend} style={tapRoom}>
                  <Text style={[textStyle.mPrimaryGreenBold, styles.underlined]}>Resend</Text>
                </Pressable>
              </>
            )}
          </View>
          <ButtonPage
            look="main"
            status={String.CONTINUE}
            isBusy={isValidating || isVerified}
            handlePress={confirm}
            style={otpCode.length < CODE_LENGTH && styles.light}
          />
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { gap: 20, padding: 16, backgroundColor: Color.WHITE },
  centred: { textAlign: 'center', lineHeight: 22 },
  status: { ...row, justifyContent: 'center', gap: 6, minHeight: 24 },
  underlined: { textDecorationLine: 'underline' },
  light: { opacity: 0.5 },
});
