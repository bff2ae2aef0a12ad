/*
 * Holds the four sheets that lie over the page of a placed order: recipient, sender, titles and
 * gift text. Which one is open is kept in `sheets`, and what is typed is kept in the forms of
 * `edits`, so a sheet can close and come back without losing it. The titles are a side step: they
 * carry the `side` they were opened for and lead back to that person's sheet.
 */
import type { PersonalizedOption } from '@/base/product';
import { DaSalutationIdView } from '@/components/choices/DaSalutationIdView';
import { useFormState } from '@/components/form/useFormField';
import BottomPopUp from '@/components/sheets/BottomPopUp';
import { PageSheet } from '@/components/sheets/PageSheet';
import { useSheet } from '@/components/sheets/pageSheets';
import { String } from '@/config/texts';
import { DigitalProductTextInput } from '@/screens/product/views/DigitalProductTextInput';
import { useTrackOrder, useTrackOrderState } from '../trackOrderContext';
import type { Side } from '../trackOrderState';
import { RecipientInfoPopUp } from './RecipientInfoPopUp';
import { SenderDetailPopUp } from './SenderDetailPopUp';

/**
 * The same list of titles serves both people; `side` settles whose title is marked, whose is
 * changed and which sheet opens afterwards.
 */
const SalutationChoice = ({ side }: { side: Side }) => {
  const { sheets, edits } = useTrackOrder();
  const salutationIds = useTrackOrderState((state) => state.salutationIds);
  const chosen = useTrackOrderState((state) =>
    side === 'recipient' ? state.recipientSalutation : state.senderSalutation,
  );
  return (
    <DaSalutationIdView
      salutationIds={salutationIds}
      sInfo={chosen}
      showSalutation
      updateSalutation={(salutation) => edits.updateSalutation(side, salutation)}
      showSalutationMenu={() => sheets.open(side)}
    />
  );
};

/** Chosen or not, it leads back to the person, with all that was typed. */
const Titles = () => {
  const { sheets } = useTrackOrder();
  // While the sheet has never been opened there is no side to read, and the default keeps the
  // content drawable.
  const { isOpen, about: side = 'recipient' } = useSheet(sheets, 'salutation');
  // The way back hangs on `onClosing`, which opens the person's sheet; `closeModal` therefore has
  // nothing left to do.
  return (
    <BottomPopUp
      isVisible={isOpen}
      label="Title"
      onClosing={() => sheets.open(side)}
      closeModal={() => undefined}
    >
      <SalutationChoice side={side} />
    </BottomPopUp>
  );
};

const GiftText = ({ option }: { option: PersonalizedOption }) => {
  const { edits } = useTrackOrder();
  // Picks out the message alone and follows it in the form, so the field shows what `onChangeText`
  // has just put there.
  const message = useFormState(edits.messageForm, ({ values }) => values.message);
  return (
    <DigitalProductTextInput
      screenName="Order Details"
      personalizedDetails={option}
      personalisedMessage={message}
      onChangeText={(text) => edits.messageForm.set({ message: text })}
      onPressSaveBtn={edits.updateCakeMsg}
      isError={false}
    />
  );
};

/** All that changes a placed order, over its page. */
export const EditSheets = () => {
  // The message sheet is the one here that passes its subject on: the option it was opened with
  // tells which text is being written.
  const { sheets } = useTrackOrder();
  return (
    <>
      <PageSheet sheets={sheets} name="recipient" label={String.Receiver_Detail}>
        {() => <RecipientInfoPopUp />}
      </PageSheet>
      <PageSheet sheets={sheets} name="sender" label={String.Sender_Details}>
        {() => <SenderDetailPopUp />}
      </PageSheet>
      <Titles />
      <PageSheet sheets={sheets} name="message" label={String.Gift_Messages}>
        {(option) => <GiftText option={option} />}
      </PageSheet>
    </>
  );
};
