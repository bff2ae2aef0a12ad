/*
 * Draws one checkout at a time as a web page in a modal. While mounted it receives what
 * `openCheckout` asks for and keeps it in state. A message from the page, a failed load, the
 * cancel button and the system's request to close all go through `end`, which clears the state and
 * answers the caller.
 */
import { useEffect, useState } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { type CheckoutEnd, type OpenCheckout, takeCheckouts } from './checkouts';
import { mayPaymentLoad } from './paymentLinks';
import { WebFrame } from './webFrame';
import { COLUMN_WIDTH } from './window';

/** Draws the page that `openCheckout` asks for; `host` is where the companies are. It stands once, on the payment page. */
export const CheckoutWindow = ({ host }: { host: string }) => {
  const [checkout, setCheckout] = useState<OpenCheckout>();
  // The returned function runs on unmount, after which new checkouts end at once as lost. If a
  // second checkout arrives while one is open, the effect below ends the first as lost.
  useEffect(() => takeCheckouts(setCheckout), []);
  // It closes with the page around it.
  useEffect(() => () => checkout?.end({ kind: 'lost' }), [checkout]);
  if (!checkout) return null;

  const { bill } = checkout;
  // Clearing the state also sets off the cleanup above with 'lost'. The promise of `openCheckout`
  // keeps its first answer, so `how` stands.
  const end = (how: CheckoutEnd) => {
    setCheckout(undefined);
    checkout.end(how);
  };
  // The amount becomes text and stays in paise: a bill of 499 rupees gives "amount=49900".
  const query = new URLSearchParams({ ...bill, amount: `${bill.amount}` });
  return (
    <Modal onRequestClose={() => end({ kind: 'left' })}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <SafeAreaView style={styles.page}>
          <View style={styles.bar}>
            <Text style={styles.title}>{bill.service}</Text>
            <Pressable accessibilityRole="button" style={styles.close} onPress={() => end({ kind: 'left' })}>
              <Text style={styles.closeText}>Cancel payment</Text>
            </Pressable>
          </View>
          <WebFrame
            source={{ uri: `${host}/checkout?${query}` }}
            mayLoad={mayPaymentLoad}
            onMessage={(message) => end(JSON.parse(message) as CheckoutEnd)}
            onFail={() => end({ kind: 'lost' })}
          />
        </SafeAreaView>
      </SafeAreaProvider>
    </Modal>
  );
};

/**
 * The bar pads only its left side, since the cancel button brings its own 24 on the right.
 */
const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', maxWidth: COLUMN_WIDTH, alignSelf: 'center', backgroundColor: '#FFFFFF' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 24,
    backgroundColor: '#23408E',
  },
  title: { color: '#FFFFFF', fontSize: 16, fontFamily: 'Inter-SemiBold' },
  close: { minHeight: 52, paddingHorizontal: 24, justifyContent: 'center' },
  closeText: { color: '#FFFFFF', fontSize: 14, fontFamily: 'Inter-Regular' },
});
