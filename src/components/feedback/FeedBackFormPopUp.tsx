import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { logError } from '@/base/errorLog';
import { asText } from '@/base/records';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { SelectionList } from '@/components/choices/SelectionList';
import { CustomAnimatedDropDown } from '@/components/fields/CustomAnimatedDropDown';
import BottomPopUp from '@/components/sheets/BottomPopUp';
import { Divider } from '@/components/texts/Divider';
import { String } from '@/config/texts';
import { submitFeedBackDetails } from '@/network/operations/support';
import { showAlert } from '@/platform/alert';
import { checkoutPromptEntries } from '@/theme/checkoutPromptEntries';
import { Color } from '@/theme/color';
import { commonComponentStyle } from '@/theme/commonComponentStyle';
import { textStyle } from '@/theme/textStyle';
import { FeedbackComment, GuestFields, INDIA } from './FeedbackFields';
import { FeedbackThanks } from './FeedbackThanks';
import {
  asGuest,
  asPhoneNumber,
  type FeedbackTexts,
  fetchPaymentProblems,
  findFault,
  getFeedBackDetails,
  noProblem,
  noTexts,
  readShopper,
} from './feedback';

interface FeedBackFormPopUpProps {
  /** 1 or true shows the sheet. */
  toValue: number | boolean;
  /** The shopper's details are known and not asked for. */
  isLogggedIn: boolean;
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
  const isUnpaidOrder = fromScreen === 'PNC ';
  const [texts, setTexts] = useState(noTexts);
  const [country, setCountry] = useState(INDIA);
  const [isCommentMissing, setCommentMissing] = useState(false);
  const [isSubmitting, setSubmitting] = useState(false);
  /** The number of the ticket, "" without one; nothing while there is still something to send. */
  const [ticketId, setTicketId] = useState<string>();
  const [problems, setProblems] = useState<Record<string, string[]>>({});
  const [problem, setProblem] = useState(noProblem);
  const [openList, setOpenList] = useState<'option' | 'subCategory'>();

  useEffect(() => {
    if (isUnpaidOrder) fetchPaymentProblems().then(setProblems);
  }, [isUnpaidOrder]);

  const changeText = (name: keyof FeedbackTexts, text: string) => {
    setTexts((held) => ({ ...held, [name]: name === 'mobileNumber' ? asPhoneNumber(text) : text }));
    if (name === 'comment') setCommentMissing(false);
  };

  const open = (list: 'option' | 'subCategory') => {
    Keyboard.dismiss();
    setOpenList(list);
  };

  const takeReply = (reply: ServerResponse) => {
    if (isSuccess(reply)) {
      setTexts(noTexts);
      setProblem(noProblem);
      setTicketId(asText(reply.seqId));
      return;
    }
    // Without a network the shopper has been told so already.
    if (Object.keys(reply).length) showAlert(String.some_thing_went_wrong);
  };

  const onSubmit = async () => {
    if (isSubmitting) return;
    if (!texts.comment.trim()) {
      setCommentMissing(true);
      return;
    }
    const fault = isLogggedIn ? '' : findFault(texts, country.code);
    if (fault) {
      showAlert(fault);
      return;
    }
    setSubmitting(true);
    try {
      const sender = isLogggedIn ? await readShopper() : asGuest(texts);
      takeReply(await submitFeedBackDetails(getFeedBackDetails(sender, texts.comment, fromScreen, problem)));
    } catch (error) {
      logError('feedbackSubmissionerror', error);
    }
    setSubmitting(false);
  };

  const onClosed = () => {
    handleClose();
    setCommentMissing(false);
    setTicketId(undefined);
    setProblem(noProblem);
  };

  const form = (
    <>
      <Text role="heading" style={textStyle.lBlackBold}>
        {String.Share_App_Feedback}
      </Text>
      <Divider />
      <Text style={textStyle.mBlackBold}>{String.feedbackHeadingStatus}</Text>
      {!isLogggedIn && (
        <GuestFields texts={texts} onChangeText={changeText} country={country} onChangeCountry={setCountry} />
      )}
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
      <FeedbackComment text={texts.comment} isMissing={isCommentMissing} onChangeText={changeText} />
      <View style={styles.buttons}>
        <ButtonVLR
          title="Ask Me Later"
          onPress={handleClose}
          fontSize={18}
          color={Color.VLR_GREEN_NEW}
          style={[checkoutPromptEntries.askLaterBtn, styles.button]}
        />
        <ButtonVLR
          title="Submit"
          onPress={onSubmit}
          fontSize={18}
          color={Color.WHITE}
          style={[checkoutPromptEntries.submitFeedbackBtn, styles.button, isSubmitting && styles.busy]}
        />
      </View>
    </>
  );

  return (
    <>
      <BottomPopUp isVisible={Number(toValue) === 1} closeModal={onClosed}>
        <View style={[commonComponentStyle.feedBackContainter, styles.content]}>
          {ticketId === undefined ? (
            form
          ) : (
            <FeedbackThanks
              ticketId={ticketId}
              onRetryPayment={isUnpaidOrder ? () => handlePressPay?.(orderId) : undefined}
            />
          )}
        </View>
      </BottomPopUp>
      <BottomPopUp isVisible={openList === 'option'} closeModal={() => setOpenList(undefined)}>
        <SelectionList
          heading="Select Payment Option"
          data={Object.keys(problems)}
          selectItem={(option) => {
            setProblem({ option, subCategory: '' });
            setOpenList(undefined);
          }}
        />
      </BottomPopUp>
      <BottomPopUp isVisible={openList === 'subCategory'} closeModal={() => setOpenList(undefined)}>
        <SelectionList
          heading="Select Payment Option"
          data={problems[problem.option] ?? []}
          selectItem={(subCategory) => {
            setProblem((held) => ({ ...held, subCategory }));
            setOpenList(undefined);
          }}
        />
      </BottomPopUp>
    </>
  );
};

const styles = StyleSheet.create({
  content: { gap: 16 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { justifyContent: 'center', width: '48%', minHeight: 48 },
  busy: { opacity: 0.5 },
});
