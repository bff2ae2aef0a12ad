/*
 * Connects the page's "place" sheet with the gate that asks for a delivery place. The sheet's
 * subject is the question itself: its fields are spread into the pop-up, and closing hands the
 * same question back to the gate.
 */
import { useState } from 'react';
import BottomPopUp from '@/components/sheets/BottomPopUp';
import { useSheet } from '@/components/sheets/pageSheets';
import { GatePopUp } from '@/screens/location/gate/GatePopUp';
import { useGiftList, useGiftListState } from '../giftListContext';

/** The question where gifts go, which comes up by itself. */
export const PlaceSheet = () => {
  const { gate, sheets } = useGiftList();
  // Without a question the sheet has no content, and closing it tells the gate nothing.
  const { isOpen, about: question } = useSheet(sheets, 'place');
  const catalogId = useGiftListState((state) => state.catalogId);
  const pinCode = useGiftListState((state) => state.pinCode);
  const categoryName = useGiftListState((state) => state.categoryName);
  // Kept here because two components need it: the sheet and the pop-up inside it can both set it,
  // and the pop-up shows the error.
  const [isPlaceMissing, setPlaceMissing] = useState(false);
  return (
    <BottomPopUp
      isVisible={isOpen}
      label="Where the gift goes"
      onClosing={() => question && gate.closeModal(question)}
      closeModal={() => undefined}
      isGatePopup
      mendatory={question?.mendatory}
      togglePincodeError={setPlaceMissing}
      catalogId={catalogId}
      pinCode={pinCode}
      categoryName={categoryName}
    >
      {question && (
        <GatePopUp
          {...question}
          showPincodeError={isPlaceMissing}
          togglePincodeError={setPlaceMissing}
          togglePlpGatePopUp={gate.togglePlpGatePopUp}
        />
      )}
    </BottomPopUp>
  );
};
