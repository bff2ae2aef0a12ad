/*
 * Offers a plainer editor for message cards, built around one MessageCardModel that the screen
 * creates and passes down. MessageCard holds the fields and the Discard and Preview buttons, while
 * Dialogs holds the lists, the question before discarding and the preview. The two never talk
 * directly: a press calls the model, and Dialogs follows the model's sheets and form. Continue is
 * in the footer and is marked busy from the form's state.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonPage } from '@/components/buttons/ButtonPage';
import { ButtonVLR } from '@/components/buttons/ButtonVLR';
import { CustomAnimatedDropDown } from '@/components/fields/CustomAnimatedDropDown';
import { FormScroll } from '@/components/form/FormScroll';
import { useFormState } from '@/components/form/useFormField';
import { Header } from '@/components/header/Header';
import CustomDialog from '@/components/sheets/CustomDialog';
import DailogBox from '@/components/sheets/DailogBox';
import { useSheet } from '@/components/sheets/pageSheets';
import { useScreen } from '@/components/useScreen';
import { String as Texts } from '@/config/texts';
import { Color } from '@/theme/color';
import { aboveBottomBar } from '@/theme/layout';
import { useModelState, useScreenModel } from '../../screenModel';
import { findOccasion, templatesFor } from './cardModel';
import { MessageCardModel } from './messageCardModel';
import { CardTemplate } from './views/CardTemplate';
import { TypeMessageView } from './views/TypeMessageView';

interface MessageCardProps {
  card: MessageCardModel;
}

/** From this length on there is room for a ready-made text. */
const ROOM_FOR_TEMPLATE = 250;

/**
 * Both dropdowns only display a choice; pressing them calls the model, and the choosing is done in
 * Dialogs. A label is given only once something is chosen, and until then the placeholder says
 * what the field is for.
 */
const MessageCard = ({ card }: MessageCardProps) => {
  const occasions = useModelState(card, ({ occasionList }) => occasionList);
  const { occasion, templateMessage } = useFormState(card.form, ({ values }) => values);
  // Decides two things. At 250 or more the template dropdown is shown, at 249 it is not. It also
  // feeds the countdown: with 250 allowed and 240 typed, 10 characters are left, and a longer text
  // shows 0 and no negative number.
  const { MaxLength } = card;
  return (
    <>
      <CustomAnimatedDropDown
        label={occasion && 'Select Occasion'}
        value={findOccasion(occasions, occasion)?.value}
        placeholder="Select Occasion"
        handlePress={card.handlePressOccasion}
      />
      {MaxLength >= ROOM_FOR_TEMPLATE && (
        <CustomAnimatedDropDown
          label={templateMessage && Texts.Select_Message_Template}
          value={templateMessage}
          placeholder="Message Template"
          handlePress={card.handlePressMsg}
        />
      )}
      <TypeMessageView
        card={card}
        textlength={MaxLength}
        room={(length) => `Limit: ${Math.max(0, MaxLength - length)}  characters`}
        hideText={Texts.Dont_show_my_name_on_card}
      />
      <View style={styles.pair}>
        <ButtonVLR look="second" title="DISCARD" onPress={card.discard} style={styles.half} />
        <ButtonVLR look="second" title="PREVIEW" onPress={card.showPreview} style={styles.half} />
      </View>
    </>
  );
};

const Dialogs = ({ card }: MessageCardProps) => {
  // The occasions default to an empty list, so the dialog has data to show before they have
  // loaded. The templates have no default here; templatesFor is given undefined until they arrive.
  const { occasionList = [], templates } = useModelState(card, (state) => state);
  // All form values but these two go on to CardTemplate through the rest object, so a field added
  // to the form will reach the preview as well.
  const { occasion, templateMessage, ...texts } = useFormState(card.form, ({ values }) => values);
  // Each useSheet call, including the two written inside the props below, runs on every render.
  // None of them may be moved into a condition.
  const preview = useSheet(card.sheets, 'preview');
  const discard = useSheet(card.sheets, 'discard');
  // Only the texts of the chosen occasion are offered. The current one is found again by comparing
  // its value with the form's templateMessage, so nothing is selected when no text equals it.
  const messages = templatesFor(templates, findOccasion(occasionList, occasion)?.key);
  return (
    <>
      <CustomDialog
        isVisible={useSheet(card.sheets, 'occasion').isOpen}
        selectedTitle="Select Occasion"
        data={occasionList}
        selectedItem={findOccasion(occasionList, occasion)}
        isMsgCard
        onApply={card.onOptionSelection}
        onCancel={card.closeList}
      />
      <CustomDialog
        isVisible={useSheet(card.sheets, 'msg').isOpen}
        selectedTitle="Select Message"
        data={messages}
        selectedItem={messages.find(({ value }) => value === templateMessage)}
        isMsgCard
        onApply={card.onOptionSelection}
        onCancel={card.closeList}
      />
      <DailogBox
        visible={discard.isOpen}
        status="Do you want to discard? All the changes you have made will not be saved."
        handleonCancel={discard.close}
        handleonOk={card.discardAll}
        onTouchOutside={discard.close}
      />
      <CardTemplate {...texts} visible={preview.isOpen} onTouchOutside={preview.close} />
    </>
  );
};

/** The older editor of message cards. */
export const MessageCardScreen = () => {
  const { navigation, params } = useScreen<'MessageCard'>();
  // The screen itself needs the model for the header and the footer, which is why it is made here
  // and not in MessageCard.
  const card = useScreenModel(() => new MessageCardModel(params, navigation));
  const isBusy = useFormState(card.form, (state) => state.isBusy);
  return (
    <View style={styles.page}>
      <Header leftIcon="back" headerTitle={Texts.messageCard} onPressBack={card.back} />
      <FormScroll
        footer={
          <View style={styles.footer}>
            <ButtonPage
              look="main"
              status="CONTINUE"
              isBusy={isBusy}
              handlePress={card.updateMessageCardDetails}
            />
          </View>
        }
      >
        <MessageCard card={card} />
      </FormScroll>
      <Dialogs card={card} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { ...aboveBottomBar, flex: 1, backgroundColor: Color.WHITE },
  pair: { flexDirection: 'row', columnGap: 12 },
  half: { flex: 1 },
  footer: { paddingHorizontal: 16, paddingVertical: 8 },
});
