/*
 * Leads the shopper from the feedback fields to the thanks within one sheet. Typed text lives in
 * the form and the payment problem in state beside it, while ticketId decides which of the two
 * views is shown. Submitting finds out the sender, builds the details and sends them; the reply
 * then either empties the form and sets ticketId or leaves everything in place. For an unpaid
 * order two more sheets let the shopper pick a payment option and then a sub category of it.
 */
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { logError } from '@/base/errorLog';
import { asText } from '@/base/records';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { SelectionList } from '@/components/choices/SelectionList';
import { CustomAnimatedDropDown } from '@/components/fields/CustomAnimatedDropDown';
import { FormButton } from '@/components/form/FormButton';
import BottomPopUp from '@/components/sheets/BottomPopUp';
import { PageSheet } from '@/components/sheets/PageSheet';
import { PageSheets } from '@/components/sheets/pageSheets';
import { Divider } from '@/components/texts/Divider';
import { String } from '@/config/texts';
import { submitFeedBackDetails } from '@/network/operations/support';
import { showAlert } from '@/platform/alert';
import { commonComponentStyle } from '@/theme/commonComponentStyle';
import { textStyle } from '@/theme/textStyle';
import { FeedbackComment, GuestFields } from './FeedbackFields';
import { FeedbackThanks } from './FeedbackThanks';
import {
  asGuest,
  createFeedbackForm,
  fetchPaymentProblems,
  getFeedBackDetails,
  noProblem,
  readShopper,
} from './feedback';

interface FeedBackFormPopUpProps {
  /** 1 or true shows the sheet. */
  toValue: number | boolean;
  /** The shopper's details are known and not asked for. */
  isLogggedIn: boolean;
  /**
   * Called straight from "Ask Me Later" and also from onClosed, so a second call for the same
   * closing should do no harm.
   */
  handleClose: () => void;
  /** "PNC ": the feedback is about an order that was not paid. */
  fromScreen?: string;
  orderId?: string;
  handlePressPay?: (orderId: string) => void;
}

/** Asks for feedback on the app and sends it. What was typed stays until it has arrived. */
export const FeedBackFormPopUp = ({
  toValue,
  isLogggedIn,
  handleClose,
  fromScreen = '',
  orderId = '',
  handlePressPay,
}: FeedBackFormPopUpProps) => {
  // The space at the end counts: "PNC" without it is treated as ordinary feedback.
  const isUnpaidOrder = fromScreen === 'PNC ';
  // The function itself is passed, not its result, so later renders keep the same form and what
  // was typed in it.
  const [form] = useState(createFeedbackForm);
  /** The number of the ticket, "" without one; nothing while there is still something to send. */
  const [ticketId, setTicketId] = useState<string>();
  // Sub categories by payment option. It is empty until the fetch is done, and an option list
  // opened before then has no rows.
  const [problems, setProblems] = useState<Record<string, string[]>>({});
  // While option is "" the second drop-down stays hidden, so a sub category can't be picked before
  // its option.
  const [problem, setProblem] = useState(noProblem);
  const [lists] = useState(() => new PageSheets<{ option: undefined; subCategory: undefined }>());

  useEffect(() => {
    if (isUnpaidOrder) fetchPaymentProblems().then(setProblems);
  }, [isUnpaidOrder]);

  const open = (list: 'option' | 'subCategory') => {
    Keyboard.dismiss();
    lists.open(list);
  };

  // Success empties the form before the thanks appear. On failure neither the form nor ticketId is
  // touched, so the shopper can submit the same text again.
  const takeReply = (reply: ServerResponse) => {
    if (isSuccess(reply)) {
      // Carries the picked country over into the emptied form.
      form.reset({ country: form.values.country });
      setProblem(noProblem);
      // Any text, even "", replaces the fields with the thanks. A seqId of 4711 is shown as
      // "4711".
      setTicketId(asText(reply.seqId));
      return;
    }
    // Without a network the shopper has been told so already.
    if (Object.keys(reply).length) showAlert(String.some_thing_went_wrong);
  };

  const onSubmit = () =>
    form.submit(async (values) => {
      try {
        // Reading the shopper stands inside the try as well, so a failure there is logged like one
        // of the network and the fields stay on screen.
        const sender = isLogggedIn ? await readShopper() : asGuest(values);
        const details = getFeedBackDetails(sender, values.comment, fromScreen, problem);
        takeReply(await submitFeedBackDetails(details));
      } catch (error) {
        logError('feedbackSubmissionerror', error);
      }
    });

  // Clears ticketId so that the next opening starts with the fields and not with the old thanks.
  // The form is not reset here, which keeps a comment that was never sent.
  const onClosed = () => {
    handleClose();
    form.forgive();
    setTicketId(undefined);
    setProblem(noProblem);
  };

  // Until something is picked, a drop-down has an empty label and shows the prompt as its value.
  // With UPI picked, the prompt moves to the label and the value is "UPI".
  const fields = (
    <>
      <Text role="heading" style={textStyle.lBlackBold}>
        {String.Share_App_Feedback}
      </Text>
      <Divider />
      <Text style={textStyle.mBlackBold}>{String.feedbackHeadingStatus}</Text>
      {!isLogggedIn && <GuestFields form={form} />}
      {isUnpaidOrder && (
        <CustomAnimatedDropDown
          label={problem.option && String.paymentOption}
          value={problem.option || String.paymentOption}
          handlePress={() => open('option')}
        />
      )}
      {isUnpaidOrder && problem.option !== '' && (
        <CustomAnimatedDropDown
          label={problem.subCategory && 'Select'}
          value={problem.subCategory || 'Select'}
          handlePress={() => open('subCategory')}
        />
      )}
      <FeedbackComment form={form} />
      <View style={styles.buttons}>
        <ButtonVLR
          look="second"
          title="Ask Me Later"
          onPress={handleClose}
          fontSize={18}
          style={styles.button}
        />
        <FormButton form={form} title="Submit" onPress={onSubmit} fontSize={18} style={styles.button} />
      </View>
    </>
  );

  return (
    <>
      <BottomPopUp isVisible={Number(toValue) === 1} label={String.Share_App_Feedback} closeModal={onClosed}>
        <View style={[commonComponentStyle.feedBackContainter, styles.content]}>
          {ticketId === undefined ? (
            fields
          ) : (
            <FeedbackThanks
              ticketId={ticketId}
              onRetryPayment={isUnpaidOrder ? () => handlePressPay?.(orderId) : undefined}
            />
          )}
        </View>
      </BottomPopUp>
      <PageSheet sheets={lists} name="option" label="Select Payment Option">
        {() => (
          <SelectionList
            heading="Select Payment Option"
            data={Object.keys(problems)}
            selectItem={(option) => {
              // Sets both parts at once, since a sub category belongs to one option: going from
              // UPI to Wallets must drop the text picked under UPI.
              setProblem({ option, subCategory: '' });
              lists.close('option');
            }}
          />
        )}
      </PageSheet>
      <PageSheet sheets={lists} name="subCategory" label="Select Payment Option">
        {() => (
          <SelectionList
            heading="Select Payment Option"
            data={problems[problem.option] ?? []}
            selectItem={(subCategory) => {
              // Builds on the held problem so that the option picked before is kept.
              setProblem((held) => ({ ...held, subCategory }));
              lists.close('subCategory');
            }}
          />
        )}
      </PageSheet>
    </>
  );
};

const styles = StyleSheet.create({
  content: { gap: 16 },
  buttons: { flexDirection: 'row', gap: 16 },
  button: { flex: 1 },
});
