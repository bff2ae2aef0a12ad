/*
 * Lets the shopper write the message card of a gift: occasion, ready-made text, own words and
 * names, with a live picture of the card below. Editor makes one CardMessageTemplateModel from the
 * route's params and hands it to every part, so they share its form, its loaded lists and its
 * sheets. Fields write to the form through the model, and Look and Sheets read the same values
 * back. The footer opens the preview or hands the card in.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { ButtonPage } from '@/components/buttons/ButtonPage';
import { CustomFloatingView } from '@/components/fields/CustomFloatingView';
import { FormScroll } from '@/components/form/FormScroll';
import { useFormState } from '@/components/form/useFormField';
import { Header } from '@/components/header/Header';
import { PageSheet } from '@/components/sheets/PageSheet';
import { useSheet } from '@/components/sheets/pageSheets';
import { useScreen } from '@/components/useScreen';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { String as Texts } from '@/config/texts';
import { Color } from '@/theme/color';
import { aboveBottomBar, outline, row } from '@/theme/layout';
import { topCorners } from '@/theme/shapes';
import { textStyle } from '@/theme/textStyle';
import { MembersOnly } from '../../account/MembersOnly';
import { useModelState, useScreenModel } from '../../screenModel';
import { CardMessageTemplateModel } from './cardMessageTemplateModel';
import { findOccasion, templatesFor } from './cardModel';
import { CardFace } from './views/CardFace';
import { CardTemplate } from './views/CardTemplate';
import { MessageTemplateView } from './views/MessageTemplateView';
import { OccasionBox } from './views/OccasionBox';
import { OccasionList } from './views/OccasionList';
import { TypeMessageView } from './views/TypeMessageView';

interface CardProps {
  card: CardMessageTemplateModel;
}

/**
 * Looks like a field but takes no typing: a press asks the model to open the list of texts. The
 * model may object first, as it does when no occasion has been chosen.
 */
const TemplateField = ({ card }: CardProps) => {
  const template = useFormState(card.form, ({ values }) => values.templateMessage);
  return (
    <CustomFloatingView
      label={Texts.Select_Message_Template}
      value={template}
      handlePress={card.openTemplates}
      imgSrc={icons.card}
      rightIcon="chevron-right"
      viewstyle={styles.template}
    />
  );
};

const Texting = ({ card }: CardProps) => {
  const emptyMessageError = useModelState(card, (state) => state.emptyMessageError);
  // The limit belongs to the model. The counter is capped at it, so with a limit of 100 a text of
  // 40 shows "40/ 100" and one of 120 still shows "100/ 100".
  const { textlength } = card;
  return (
    <TypeMessageView
      card={card}
      textlength={textlength}
      room={(length) => `${Math.min(length, textlength)}/ ${textlength}`}
      hideText="Don’t show my name on the card"
      emptyMessageError={emptyMessageError}
      onFocus={card.onFocusText}
    />
  );
};

/** The card while it is being written, and larger in its sheet. */
const Look = ({ card }: CardProps) => {
  // These four values are picked by name so that the occasion and the chosen template, which are
  // in the same form, are not passed to the card views.
  const { receipientsName, messagecard, sendersName, checked } = useFormState(
    card.form,
    ({ values }) => values,
  );
  const texts = { receipientsName, messagecard, sendersName, checked };
  // The larger card stays mounted and is only told whether it is visible. Its state is kept in the
  // model's sheets under 'preview', which the footer's button opens.
  const { isOpen, close } = useSheet(card.sheets, 'preview');
  return (
    <>
      <CardFace {...texts} />
      <CardTemplate {...texts} visible={isOpen} onTouchOutside={close} />
    </>
  );
};

interface SheetBoxProps extends CardProps {
  /** What the sheet lists. */
  list?: unknown[];
  /**
   * Names the missing content to LoadFailed, so it should read as a phrase, such as "The list of
   * occasions".
   */
  name: string;
  children: ReactNode;
}

/**
 * Shows exactly one of three things: the content once the list is there, a loader while it is on
 * its way, or a failure with a retry that calls load of the model. An empty array counts as
 * arrived, because it is truthy; only an undefined list leads to the loader or the failure. A list
 * that is there stays on show during a new load.
 */
const SheetBox = ({ card, list, name, children }: SheetBoxProps) => {
  const isLoading = useModelState(card, (state) => state.isLoading);
  return (
    <View style={styles.sheet}>
      {list && children}
      {!list && isLoading && <LoaderCenter />}
      {!list && !isLoading && <LoadFailed part={name} onRetry={card.load} />}
    </View>
  );
};

const Sheets = ({ card }: CardProps) => {
  const occasions = useModelState(card, ({ occasionList }) => occasionList);
  const templates = useModelState(card, (state) => state.templates);
  const { occasion, templateMessage } = useFormState(card.form, ({ values }) => values);
  // The form's occasion is looked up in the loaded list, so there is no match before the list
  // arrives. Both sheets then work with an undefined key or value. The templates sheet waits for
  // both lists, since its texts are picked by the key found here.
  const chosen = findOccasion(occasions, occasion);
  return (
    <>
      <PageSheet sheets={card.sheets} name="occasions" label={Texts.SELECT_OCCASION}>
        {() => (
          <SheetBox card={card} list={occasions} name="The list of occasions">
            <OccasionList
              occasionList={occasions ?? []}
              occasion={chosen?.key}
              onSelectOption={card.onSelectOption}
            />
          </SheetBox>
        )}
      </PageSheet>
      <PageSheet sheets={card.sheets} name="templates" label={Texts.Select_Message_Template}>
        {() => (
          <SheetBox card={card} list={occasions && templates} name="The ready-made texts">
            <MessageTemplateView
              occasionValue={chosen?.value}
              dialogItems={templatesFor(templates, chosen?.key)}
              chosen={templateMessage}
              onSelectOption={card.onSelectOption}
            />
          </SheetBox>
        )}
      </PageSheet>
    </>
  );
};

const Footer = ({ card }: CardProps) => {
  // Taken from the form and passed only to Continue; Preview can still be pressed while the card
  // is being saved.
  const isBusy = useFormState(card.form, (state) => state.isBusy);
  return (
    <View style={styles.footer}>
      <Pressable
        role="button"
        onPress={card.openPreview}
        style={({ pressed }) => [styles.preview, pressed && styles.pressed]}
      >
        <MaterialIcons aria-hidden name="visibility" size={20} color={Color.VLR_GREEN_NEW} />
        <Text style={textStyle.mNewGreenBold}>Preview</Text>
      </Pressable>
      <View style={styles.half}>
        <ButtonPage
          look="main"
          status="Continue"
          isBusy={isBusy}
          handlePress={card.updateMessageCardDetails}
        />
      </View>
    </View>
  );
};

const Editor = () => {
  const { navigation, params } = useScreen<'CardMessageTemplate'>();
  // Header, fields, footer and sheets must all get this same instance. A second model would have a
  // form and sheets of its own, and what is typed would not reach the preview or the save.
  const card = useScreenModel(() => new CardMessageTemplateModel(params, navigation));
  return (
    <View style={styles.page}>
      <Header leftIcon="back" headerTitle={Texts.Free_Message_Card} onPressBack={card.cancel} />
      <FormScroll footer={<Footer card={card} />} style={styles.content}>
        <OccasionBox card={card} />
        <TemplateField card={card} />
        <Texting card={card} />
        <Look card={card} />
      </FormScroll>
      <Sheets card={card} />
    </View>
  );
};

/** Where the card of a gift is written. That of a gift in the cart is saved there, for which one has to be logged in. */
export const CardMessageTemplate = () => {
  const { params } = useScreen<'CardMessageTemplate'>();
  // With from set, the card goes back to the page that asked for it and is not stored in the cart,
  // so no login is needed. Without it the editor is wrapped in MembersOnly.
  if (params.from) return <Editor />;
  return (
    <MembersOnly title={Texts.Free_Message_Card} invitation="Log in to go on with the card.">
      <Editor />
    </MembersOnly>
  );
};

/**
 * The sheet has a minimum height so that it does not collapse around the loader or the failure
 * notice. The preview button and the half beside it both have a flex of 1 and share the row
 * evenly.
 */
const styles = StyleSheet.create({
  page: { ...aboveBottomBar, flex: 1, backgroundColor: Color.WHITE },
  content: { gap: 16 },
  template: { marginHorizontal: 0 },
  sheet: { ...topCorners(16), minHeight: 160, backgroundColor: Color.WHITE },
  footer: {
    ...row,
    columnGap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: Color.GREY_2,
    backgroundColor: Color.WHITE,
  },
  preview: {
    ...outline(Color.VLR_GREEN_NEW),
    ...row,
    flex: 1,
    justifyContent: 'center',
    columnGap: 8,
    minHeight: 48,
    borderRadius: 8,
  },
  half: { flex: 1 },
  pressed: { opacity: 0.6 },
});
