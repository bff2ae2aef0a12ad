import { useIsFocused } from '@react-navigation/native';
import { useMemo } from 'react';
import { PageSheet } from '@/components/sheets/PageSheet';
import { String } from '@/config/texts';
import { SendersMobileNumberDailogBox } from '../../sender/SendersMobileNumberDailogBox';
import { useDelivery, useDeliveryState } from '../deliveryContext';
import { CakeMshPopup } from './CakeMshPopup';

const CAKE_LETTERS = 25;

const SendersNumber = () => {
  const { people } = useDelivery();
  // An address screen may be on its way out.
  const isInFront = useIsFocused();
  const visibleMobileNumber = useDeliveryState((state) => state.visibleMobileNumber);
  const senderDetails = useDeliveryState((state) => state.senderDetails);
  const senderInfo = useDeliveryState((state) => state.senderInfo);
  // The dialog writes into what it is given, also when the shopper then thinks better of it.
  const copies = useMemo(
    () => ({ senderDetails: { ...senderDetails }, senderInfo: { ...senderInfo } }),
    [senderDetails, senderInfo],
  );
  return (
    <SendersMobileNumberDailogBox
      {...copies}
      visible={visibleMobileNumber && isInFront}
      updateSenderDetails={people.saveMobileNumber}
      onPressCancel={people.handleMobilePopUp}
    />
  );
};

/** Asks for the sender's number and for the message on a cake. */
export const PeopleDialogs = () => {
  const { sheets, people } = useDelivery();
  return (
    <>
      <SendersNumber />
      <PageSheet sheets={sheets} name="cakeMessage" label={String.message_on_cake}>
        {({ text }) => (
          <CakeMshPopup
            msg={text}
            placeHolder={String.message_on_cake}
            maxLength={CAKE_LETTERS}
            isLengthOnSameLine
            onChangeText={people.typeCakeMessage}
            saveCakeMSg={people.saveCakeMessage}
          />
        )}
      </PageSheet>
    </>
  );
};
