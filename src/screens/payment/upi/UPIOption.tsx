/*
 * Draws the panel for paying by UPI: a radio group of the apps in the way's store, then a field
 * for an id when the feature is on. The state lives in the UPI way and not here, so the rows, the
 * field and the box read its store and call its methods. Pressing an app empties the field, and
 * focusing the field drops the app, so one takes the place of the other.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { ChoiceRow } from '@/components/choices/ChoiceRow';
import { FormField } from '@/components/form/FormField';
import { HrLine } from '@/components/texts/HrLine';
import { AppConstant } from '@/config/constants';
import { useFeature } from '@/config/useFeature';
import { textStyle } from '@/theme/textStyle';
import { ListItemWithIcon } from '../options/ListItemWithIcon';
import { usePayment } from '../paymentContext';

/**
 * The save box appears once the store has saving, which the way loads for Razorpay alone; its tick
 * is kept in isToSave.
 */
const AnyUPIOptionCell = () => {
  const upi = usePayment().ways.UPI;
  const saving = useStore(upi.store, (state) => state.saving);
  const isToSave = useStore(upi.store, (state) => state.isToSave);
  return (
    <View style={styles.typed}>
      <FormField
        form={upi.form}
        name="upiId"
        label="Enter UPI ID: (Ex. 9876543210@okbank)"
        keyboardType="email-address"
        maxLength={50}
        onFocus={upi.dropApp}
      />
      <Pressable role="button" onPress={upi.showHelp} style={styles.link}>
        <Text style={textStyle.mPrimaryGreenDarkMedium}>{AppConstant.How_to_find_UPI}</Text>
      </Pressable>
      {saving && (
        <ChoiceRow
          kind="checkbox"
          text={saving.title}
          isChosen={isToSave}
          onPress={upi.updateSaveVPA}
          style={styles.save}
        />
      )}
    </View>
  );
};

/** The UPI apps on the phone, and a field for a UPI id. */
export const UPIOption = () => {
  const upi = usePayment().ways.UPI;
  const apps = useStore(upi.store, (state) => state.apps);
  const chosen = useStore(upi.store, ({ app }) => app);
  // With the feature off, the field and the "Or" line both go; with no apps, the field stands
  // without the line.
  const canType = useFeature(({ enableEnterUPIPaymentOption }) => enableEnterUPIPaymentOption);
  // On mounting, opened() ticks the save box again, however the shopper left it.
  useEffect(() => upi.opened(), [upi]);
  return (
    <View>
      <View role="radiogroup" aria-label="UPI apps">
        {apps.map((app) => (
          <ListItemWithIcon
            key={app.id}
            title={app.name}
            logo={app.icon}
            logoStyle={styles.icon}
            selected={app === chosen}
            onPress={() => upi.selectApp(app)}
          />
        ))}
      </View>
      {canType && apps.length > 0 && <HrLine status="Or" marginStyle={styles.or} />}
      {canType && <AnyUPIOptionCell />}
    </View>
  );
};

const styles = StyleSheet.create({
  icon: { width: 27 },
  or: { marginVertical: 8 },
  typed: { paddingHorizontal: 16, paddingVertical: 8 },
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44 },
  save: { paddingHorizontal: 0 },
});
