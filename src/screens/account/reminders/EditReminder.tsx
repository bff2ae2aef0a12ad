/*
 * Draws the reminder form with its two option sheets, for use on a page or inside a sheet. All
 * values, options and actions live in the ReminderForm passed in, and the components subscribe to
 * its parts. Pressing a choice opens a sheet, choosing there goes through the reminder's choose,
 * and the new value comes back to the form as text. The host decides on the wording and on whether
 * there is a way to cancel.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { icons } from '@/assets/icons';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { FormButton } from '@/components/form/FormButton';
import { FormChoice } from '@/components/form/FormChoice';
import { FormField } from '@/components/form/FormField';
import { useFormState } from '@/components/form/useFormField';
import { PageSheet } from '@/components/sheets/PageSheet';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { Color } from '@/theme/color';
import { scaled } from '@/theme/scaling';
import { topCorners } from '@/theme/shapes';
import { writeDay } from '../serverDates';
import type { ReminderForm } from './reminderForm';
import { SelectOccasionList } from './SelectOccasionList';

/**
 * The defaults for a page. Their keys also set the type of the texts prop, so a host with its own
 * wording has to give all three.
 */
const TEXTS = { save: String.Save, occasion: 'Select Occasion', relation: 'Select Relation' };

interface EditReminderProps {
  reminder: ReminderForm;
  /** On the button, and over the lists of occasions and relations. */
  texts?: Record<keyof typeof TEXTS, string>;
  /**
   * Without it no cancel button is drawn, and the save button takes the whole row.
   */
  onCancel?: () => void;
}

interface OptionSheetProps {
  reminder: ReminderForm;
  name: 'occasion' | 'relation';
  heading: string;
}

/**
 * One component for both lists: the name picks the options, the form value and the sheet alike, so
 * these have to use the same two names.
 */
const OptionSheet = ({ reminder, name, heading }: OptionSheetProps) => {
  const options = useStore(reminder.options, (state) => state[name]);
  const isLoading = useStore(reminder.options, (state) => state.isLoading);
  const selected = useFormState(reminder.fields, ({ values }) => values[name]);
  // Takes the place of a list that is not there: a spinner while loading, otherwise a failure with
  // a retry. An empty list is still a list, so it is shown as such and does not lead here.
  const instead = (
    <View style={styles.waiting}>
      {isLoading ? <LoaderCenter /> : <LoadFailed part="The list" onRetry={reminder.loadOptions} />}
    </View>
  );
  return (
    <PageSheet sheets={reminder.sheets} name={name} label={heading}>
      {() =>
        options ? (
          <SelectOccasionList
            heading={heading}
            options={options}
            selected={selected}
            onSelect={(option) => reminder.choose(name, option)}
          />
        ) : (
          instead
        )
      }
    </PageSheet>
  );
};

/** The form of a reminder. Inside a sheet, its host hides that while the calendar's page is open. */
export const EditReminder = ({ reminder, texts = TEXTS, onCancel }: EditReminderProps) => {
  const { fields, sheets } = reminder;
  // Follows all the values, so typing a name redraws this component too.
  const { relation, occasion, occasionDate } = useFormState(fields, ({ values }) => values);
  const isBusy = useFormState(fields, (state) => state.isBusy);
  // Day and month only, without the year. While this is empty, the field's label shows the
  // expected pattern instead.
  const day = writeDay(occasionDate, 'D MMM');
  // Runs after the first drawing, and again if the host passes another reminder. Anything that
  // show returns is used by React as the clean-up.
  useEffect(() => reminder.show(), [reminder]);

  return (
    <View>
      <Image
        source={icons.reminderBg}
        contentFit="cover"
        contentPosition="top"
        style={[StyleSheet.absoluteFill, styles.picture]}
      />
      <View style={styles.fields}>
        <FormField form={fields} name="name" label="Gift Receiver's Name" autoComplete="off" />
        <View style={styles.row}>
          <FormChoice
            form={fields}
            name="relation"
            label="Relation"
            text={relation}
            onPress={() => sheets.open('relation')}
            style={styles.filling}
          />
          <FormChoice
            form={fields}
            name="occasion"
            label={String.occasion}
            text={occasion}
            onPress={() => sheets.open('occasion')}
            style={styles.filling}
          />
        </View>
        <FormChoice
          form={fields}
          name="occasionDate"
          label={day ? 'Date' : 'Date (DD-MM)'}
          text={day}
          onPress={reminder.openCalendar}
        />
        <View style={styles.row}>
          {onCancel && (
            <ButtonVLR
              look="second"
              title={String.cancel}
              disable={isBusy}
              onPress={onCancel}
              style={styles.filling}
            />
          )}
          <FormButton form={fields} title={texts.save} onPress={reminder.save} style={styles.filling} />
        </View>
      </View>
      <OptionSheet reminder={reminder} name="occasion" heading={texts.occasion} />
      <OptionSheet reminder={reminder} name="relation" heading={texts.relation} />
    </View>
  );
};

/**
 * The picture lies behind the fields, and their top margin leaves its upper part in view. Both
 * measures go through scaled, so they keep their proportion on other screen sizes; changing one
 * alone would shift the fields against the picture.
 */
const styles = StyleSheet.create({
  picture: { height: scaled(460) },
  fields: { gap: 16, marginTop: scaled(180), padding: 16 },
  row: { flexDirection: 'row', gap: 12 },
  filling: { flex: 1 },
  waiting: { ...topCorners(16), height: 160, backgroundColor: Color.WHITE },
});
