/*
 * Shows a payment under way, either as the gateway's web page or as a plain wait for a UPI app.
 * The screen holds no payment logic: the header's back button, each new address and a failed load
 * go to PaymentWVModel, which decides when the payment is over. The same isUPIIntentPayment flag
 * picks the view here and the course of the model, so the two agree.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import type { PaymentWVParams } from '@/base/routes/payment';
import { Header } from '@/components/header/Header';
import { useAnnouncement } from '@/components/texts/useAnnouncement';
import { useScreen } from '@/components/useScreen';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { String } from '@/config/texts';
import { mayPaymentLoad } from '@/platform/paymentLinks';
import { WebFrame } from '@/platform/webFrame';
import { Color } from '@/theme/color';
import { aboveBottomBar } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { useScreenModel } from '../../screenModel';
import { PaymentWVModel } from './paymentWVModel';

const Waiting = () => {
  // Spoken as one message, though it is shown as two texts.
  useAnnouncement(`${String.Validating_your_payment} ${String.Please_wait}`);
  return (
    <View role="status" style={styles.waiting}>
      <Text style={textStyle.xlBlackBold}>{String.Validating_your_payment}</Text>
      <Text style={textStyle.lPrimaryBlack}>{String.Please_wait}</Text>
      <ActivityIndicator size="large" color={Color.PRIMARY_GREEN} />
    </View>
  );
};

const GatewayPage = ({ payment, uri }: { payment: PaymentWVModel; uri: string }) => {
  // Turns true at the first load and is never set back, so the cover hides only the start and not
  // the later pages that the gateway leads through.
  const [isShown, setShown] = useState(false);
  return (
    <View style={styles.filling}>
      <WebFrame
        source={{ uri }}
        opensWindows
        mayLoad={mayPaymentLoad}
        onAddress={payment.takeAddress}
        onLoad={() => setShown(true)}
        failsFrom={400}
        onFail={payment.end}
      />
      {!isShown && (
        <View style={[StyleSheet.absoluteFill, styles.cover]}>
          <LoaderCenter />
        </View>
      )}
    </View>
  );
};

/** The gateway's page, or the wait for a UPI app. */
export const PaymentWV = () => {
  const { navigation, params } = useScreen<'PaymentWV'>();
  const payment = useScreenModel(() => new PaymentWVModel(params, navigation));
  // A UPI payment needs no page address; the empty default only satisfies GatewayPage, which is
  // not drawn then.
  const { isUPIIntentPayment, webViewUrl = '' }: PaymentWVParams = params;
  return (
    <View style={styles.page}>
      <Header leftIcon="back" headerTitle={String.Payment} onPressBack={payment.back} />
      {isUPIIntentPayment ? <Waiting /> : <GatewayPage payment={payment} uri={webViewUrl} />}
    </View>
  );
};

/**
 * The cover is opaque but lets touches through to the page beneath it.
 */
const styles = StyleSheet.create({
  page: { ...aboveBottomBar, flex: 1, backgroundColor: Color.WHITE },
  filling: { flex: 1 },
  cover: { pointerEvents: 'none', backgroundColor: Color.WHITE },
  waiting: { height: '50%', alignItems: 'center', justifyContent: 'center', gap: 16 },
});
