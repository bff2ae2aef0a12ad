/** How a card is kept, by the page's `saveCardRBIGuidelines`. */
export const SavedCardGuidelines = () => null;
