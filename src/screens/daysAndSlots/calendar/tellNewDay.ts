import { showToast } from '@/components/toasts/toasts';
import { AppConstant } from '@/config/constants';

const { Delivery_date_time_added, Delivery_date_time_changed } = AppConstant;

/** The choice has gone to the page that asked for it, which then tells whether the shop agrees. */
export const tellNewDay = (isFirst: boolean): void =>
  showToast({ type: 'infoToast', text1: isFirst ? Delivery_date_time_added : Delivery_date_time_changed });
