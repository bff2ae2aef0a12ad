import { Fragment, type ReactNode } from 'react';
import BottomPopUp, { type BottomPopUpProps } from './BottomPopUp';
import { type PageSheets, useSheet } from './pageSheets';

interface PageSheetProps<Sheets extends object, Name extends keyof Sheets>
  extends Omit<BottomPopUpProps, 'isVisible' | 'onClosing' | 'closeModal' | 'children'> {
  sheets: PageSheets<Sheets>;
  name: Name;
  /** Called when the sheet has left the screen, whoever closed it. */
  onClosed?: () => void;
  /** Draws the content for what the sheet was opened with. */
  children: (about: Sheets[Name]) => ReactNode;
}

/** A bottom sheet that is open while `sheets` says so. */
export const PageSheet = <Sheets extends object, Name extends keyof Sheets>({
  sheets,
  name,
  onClosed = () => undefined,
  children,
  ...sheet
}: PageSheetProps<Sheets, Name>) => {
  const { isOpen, about, opening, close } = useSheet(sheets, name);
  return (
    <BottomPopUp {...sheet} isVisible={isOpen} onClosing={close} closeModal={onClosed}>
      {/* Opened again on its way out, it does not go on where it was. */}
      {isOpen && <Fragment key={opening}>{children(about as Sheets[Name])}</Fragment>}
    </BottomPopUp>
  );
};
