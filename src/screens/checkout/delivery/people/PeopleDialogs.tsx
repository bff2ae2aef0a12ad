import { useIsFocused } from '@react-navigation/native';
import { useMemo } from 'react';
import { PageSheet } from '@/components/sheets/PageSheet';
import { CakeMshPopup } from '../../../cart/shared/CakeMshPopup';
import { SendersMobileNumberDailogBox } from '../../sender/SendersMobileNumberDailogBox';
import { useDelivery, useDeliveryState } from '../deliveryContext';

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
      <PageSheet sheets={sheets} name="cakeMessage" label="Message on Cake">
        {({ text }) => (
          <CakeMshPopup
            msg={text}
            placeHolder="Message on Cake"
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
