/*
 * Shows the page on which a shopper ticks reasons, may add a comment, and deletes the account. The
 * model loads the reasons and keeps the ticked ones, while the comment lives in the model's form.
 * Until the reasons are there, a loader or a failure with a retry takes their place. The button in
 * the footer watches both the model and the form, so it knows when a reason is ticked and when a
 * request is running.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { ChoiceRow } from '@/components/choices/ChoiceRow';
import { FormField } from '@/components/form/FormField';
import { FormScroll } from '@/components/form/FormScroll';
import { useFormState } from '@/components/form/useFormField';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { String } from '@/config/texts';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';
import { loginStyles } from '@/theme/loginStyles';
import { textStyle } from '@/theme/textStyle';
import { useModelState, useScreenModel } from '../../../screenModel';
import { MembersOnly } from '../../MembersOnly';
import { DeleteAccountModel } from './deleteAccountModel';

/**
 * Limits the field and feeds the counter, so the two agree: after 200 characters the counter says
 * 50 left.
 */
const LONGEST_COMMENT = 250;

const Comment = ({ page }: { page: DeleteAccountModel }) => {
  // Only the length is selected from the form, as the counter needs nothing else.
  const length = useFormState(page.form, ({ values }) => values.comment.length);
  return (
    <View>
      <FormField
        form={page.form}
        name="comment"
        label="Comment"
        maxLength={LONGEST_COMMENT}
        viewstyle={styles.comment}
      />
      <Text style={[textStyle.sGrey5, styles.counter]}>{`${LONGEST_COMMENT - length} left`}</Text>
    </View>
  );
};

const DeleteButton = ({ page }: { page: DeleteAccountModel }) => {
  // One ticked reason is enough, and a comment alone is not.
  const hasReason = useModelState(page, ({ chosen }) => chosen.length > 0);
  // Stays true after the request has ended, so the button keeps looking busy while the logout runs
  // and does not come back to life in between.
  const isDeleted = useModelState(page, (state) => state.isDeleted);
  // Covers the time of the request itself; after a refusal it ends and the shopper can press
  // again.
  const isSending = useFormState(page.form, ({ isBusy }) => isBusy);
  return (
    <View style={[loginStyles.bottomButton, styles.footer]}>
      <ButtonVLR
        look="main"
        title="DELETE ACCOUNT"
        disable={!hasReason}
        isBusy={isSending || isDeleted}
        onPress={page.deleteAccount}
      />
    </View>
  );
};

const Deletion = () => {
  const { navigation, params } = useScreen<'DeleteVlrAccount'>();
  const page = useScreenModel(() => new DeleteAccountModel(params, navigation));
  // Missing reasons and an empty list differ: the empty list counts as loaded and shows the form
  // without rows.
  const { reasons, chosen, hasFailed } = useModelState(page, (state) => state);
  // A retry clears the failure first, so the loader is back while the reasons are asked for again.
  const instead = hasFailed ? <LoadFailed onRetry={page.load} /> : <LoaderCenter />;
  return (
    <View style={styles.page}>
      <Header leftIcon="back" headerTitle={String.Delete_VLR_Account} onPressBack={page.back} />
      {reasons ? (
        <FormScroll footer={<DeleteButton page={page} />}>
          <View role="group" aria-label="Reasons">
            <Text style={textStyle.lPrimaryBlackBold}>Please tell us why</Text>
            {reasons.map((reason) => (
              <ChoiceRow
                key={reason}
                kind="checkbox"
                text={reason}
                isChosen={chosen.includes(reason)}
                onPress={() => page.tick(reason)}
                textStyle={textStyle.mPrimaryBlack}
                style={styles.reason}
              />
            ))}
          </View>
          <Comment page={page} />
        </FormScroll>
      ) : (
        instead
      )}
    </View>
  );
};

/** Asks a shopper who wants to leave for the reasons. */
export const DeleteVlrAccountScreen = () => (
  <MembersOnly title={String.Delete_VLR_Account} invitation="Log in to delete your account.">
    <Deletion />
  </MembersOnly>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  reason: { paddingHorizontal: 0 },
  comment: { height: 120 },
  counter: { marginTop: 4, textAlign: 'right' },
  footer: { paddingBottom: 8 + appWindow.bottomBar },
});
