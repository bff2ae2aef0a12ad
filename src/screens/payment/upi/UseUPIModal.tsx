/*
 * Fills the help sheet from the store of the UPI way: steps app by app once help is there, a
 * loader until then, or a notice with a retry after a failure. Nothing is fetched by the sheet on
 * opening; showHelp opens it and starts loadHelp, and the retry calls loadHelp again.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { asList, asText, type LooseRecord } from '@/base/records';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { AppConstant } from '@/config/constants';
import { Image } from '@/platform/image';
import { perSystem } from '@/platform/system';
import { row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { TitledSheet } from '../cards/TitledSheet';
import { usePayment } from '../paymentContext';
import { knownApp } from './upiApps';

/**
 * An app that knownApp does not find loses its heading with icon and name, but its steps are still
 * listed.
 */
const Steps = ({ appName, stepsAndroid, stepsIos }: LooseRecord) => {
  const app = knownApp(appName);
  // Takes the list for the running system. The texts also serve as React keys, so two equal steps
  // of one app would clash.
  const steps = asList(perSystem({ android: stepsAndroid, ios: stepsIos })).map(asText);
  return (
    <View style={styles.app}>
      {app && (
        <View style={styles.name}>
          <Image source={app.icon} style={square(24)} />
          <Text style={textStyle.mPrimaryBlackBold}>{app.name}</Text>
        </View>
      )}
      {steps.map((step, index) => (
        <Text key={step} style={textStyle.mGrey5}>{`${index + 1}. ${step}`}</Text>
      ))}
    </View>
  );
};

/** How to find one's UPI id. */
export const UseUPIModal = () => {
  const upi = usePayment().ways.UPI;
  const help = useStore(upi.store, (state) => state.help);
  // Counts only while help is missing; loadHelp clears it, which brings the loader back during a
  // retry.
  const hasFailed = useStore(upi.store, ({ hasHelpFailed }) => hasHelpFailed);
  return (
    <TitledSheet title={AppConstant.How_to_find_UPI}>
      {help?.map((app) => (
        <Steps key={asText(app.appName)} {...app} />
      ))}
      {!help && !hasFailed && (
        <View style={styles.wait}>
          <LoaderCenter />
        </View>
      )}
      {!help && hasFailed && <LoadFailed part="This help" onRetry={upi.loadHelp} />}
    </TitledSheet>
  );
};

const styles = StyleSheet.create({
  app: { gap: 6 },
  name: { ...row, gap: 8 },
  wait: { height: 120 },
});
