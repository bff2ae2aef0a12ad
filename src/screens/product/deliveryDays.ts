import { AppConstant } from '@/config/constants';
import { PdpAction } from '@/store/pdp/pdpAction';
import store from '@/store/store';
import type { DeliveryHost } from '../delivery/deliveryHost';
import type { PdpPage } from './pdpPage';

/** Day, method and slot on the page. */
export class DeliveryDays implements DeliveryHost {
  constructor(private readonly page: PdpPage) {}

  chooseDay = (day: string): void => {
    const { fromScreen } = this.page.state.getState().param;
    store.dispatch(PdpAction.getShippingAndDateSlotTomorrow(day, fromScreen));
  };

  openCalendar = (): void => this.page.sheets.open('calendar');
  openShippingAbroad = (): void => this.page.sheets.open('shippingAbroad');

  slotChosen = (): void => {
    this.page.state.setState({ dateTimeErrorIntl: false });
    this.page.say('sucessToast', AppConstant.Date_time_slot_successfully_selected);
  };

  noteNextDate = (days?: number): void => this.page.reports.noteNextDate(days);

  eventFacts = () => this.page.reports.giftWithDelivery();
}
