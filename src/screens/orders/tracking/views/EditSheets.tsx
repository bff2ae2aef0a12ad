import type { PersonalizedOption } from '@/base/product';
import { DaSalutationIdView } from '@/components/choices/DaSalutationIdView';
import { PageSheet } from '@/components/sheets/PageSheet';
import { String } from '@/config/texts';
import { DigitalProductTextInput } from '@/screens/product/views/DigitalProductTextInput';
import { useTrackOrder, useTrackOrderState } from '../trackOrderContext';
import type { Side } from '../trackOrderState';
import { RecipientInfoPopUp } from './RecipientInfoPopUp';
import { SenderDetailPopUp } from './SenderDetailPopUp';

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

const GiftText = ({ option }: { option: PersonalizedOption }) => {
  const { edits } = useTrackOrder();
  const message = useTrackOrderState((state) => state.message);
  return (
    <DigitalProductTextInput
      screenName="Order Details"
      personalizedDetails={option}
      personalisedMessage={message}
      onChangeText={edits.onChangeText}
      onPressSaveBtn={edits.updateCakeMsg}
      isError={false}
    />
  );
};

/** All that changes a placed order, over its page. */
export const EditSheets = () => {
  const { sheets } = useTrackOrder();
  return (
    <>
      <PageSheet sheets={sheets} name="recipient" label={String.Receiver_Detail}>
        {() => <RecipientInfoPopUp />}
      </PageSheet>
      <PageSheet sheets={sheets} name="sender" label={String.Sender_Details}>
        {() => <SenderDetailPopUp />}
      </PageSheet>
      <PageSheet sheets={sheets} name="salutation" label="Title">
        {(side) => <SalutationChoice side={side} />}
      </PageSheet>
      <PageSheet sheets={sheets} name="message" label={String.Gift_Messages}>
        {(option) => <GiftText option={option} />}
      </PageSheet>
    </>
  );
};
