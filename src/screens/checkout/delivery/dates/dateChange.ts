import type { DeliveryPage } from '../deliveryPage';

/** Another day, method and slot for a gift. */
export class DateChange {
  constructor(protected readonly page: DeliveryPage) {}

  /** Opens the calendar, or the sheet for gifts abroad. */
  changeDeliveryDate = async (_cartIndex: number, _isNewDate = false): Promise<void> => undefined;
}
