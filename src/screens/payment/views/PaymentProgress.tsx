/*
 * Covers a page while a payment is under way and says how far it has come. `PaymentProgress` reads
 * the step and the amount from the payment page's state; a page with a store of its own passes
 * them to `ProgressOf` directly. The step decides between nothing, a bare cover and a full panel,
 * and the panel runs its own timer to change the hint when the wait grows long.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { useAnnouncement } from '@/components/texts/useAnnouncement';
import { Color } from '@/theme/color';
import { centred } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import type { PaymentStep } from '../paying/processor';
import { usePaymentState } from '../paymentContext';
import { amountText } from './amountText';

/**
 * Milliseconds before the hint admits that it takes long.
 */
const PATIENCE = 8000;

const Work = ({ title, amount }: { title: string; amount: number }) => {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), PATIENCE);
    // Without this, the timer of a panel that has gone would still fire.
    return () => clearTimeout(timer);
  }, []);
  const hint = isLong
    ? 'This takes longer than usual. Please stay here: you will not pay twice.'
    : 'Please stay on this page.';
  useAnnouncement(`${title}. ${hint}`);
  return (
    <View role="status" style={[styles.whole, styles.work]}>
      <ActivityIndicator size="large" color={Color.PRIMARY_GREEN} />
      <Text style={[textStyle.lPrimaryBlackBold, styles.title]}>{title}</Text>
      {amount > 0 && <Text style={textStyle.lPrimaryBlack}>{amountText(amount)}</Text>}
      <Text style={[textStyle.sGrey5, styles.hint]}>{hint}</Text>
    </View>
  );
};

interface ProgressOfProps {
  /**
   * Undefined while no payment is under way; then nothing is drawn.
   */
  step?: PaymentStep;
  /** What is being paid. */
  amount: number;
}

/** Lies over a page from the press to the outcome: nothing that is being paid can be changed any more. */
export const ProgressOf = ({ step, amount }: ProgressOfProps) => {
  if (!step) return null;
  // This cover has no background: the page stays visible, but touches land on the cover.
  if (step === 'checking') return <View style={styles.whole} />;
  const title = step === 'confirming' ? 'Confirming your payment' : 'Placing your order';
  // The key makes a new `Work` when the title changes, so its timer starts afresh: 7 seconds of
  // placing do not count towards the 8 of confirming. Steps with the same title share one timer.
  return <Work key={title} title={title} amount={amount} />;
};

/** The progress of the payment page. */
export const PaymentProgress = () => (
  <ProgressOf
    step={usePaymentState(({ step }) => step)}
    amount={usePaymentState(({ payingAmount }) => payingAmount)}
  />
);

const styles = StyleSheet.create({
  whole: StyleSheet.absoluteFill,
  work: { ...centred, gap: 8, padding: 32, backgroundColor: Color.WHITE },
  title: { marginTop: 16 },
  hint: { textAlign: 'center' },
});
