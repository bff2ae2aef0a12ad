import type { DeliveryPage } from '../deliveryPage';

/** Who sends a gift, who receives it, and what is written for them. */
export class People {
  constructor(protected readonly page: DeliveryPage) {}

  /** Asks for the sender's number when there is none. */
  isMobileNumber = (): void => {
    if (this.page.read().senderDetails.primaryContactNumber) return;
    this.page.set({ visibleMobileNumber: true, updateCleverTapMobile: true });
  };

  showSenderPopUp = (): void => undefined;
  changeAddress = (_cartIndex: number, _isDigital: boolean): void => undefined;
  changeMessageCard = (_cartIndex: number): void => undefined;
  changeCakeMessage = (_cartIndex: number, _text: string): void => undefined;
}
