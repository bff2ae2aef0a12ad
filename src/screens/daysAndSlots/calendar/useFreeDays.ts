import { useAppSelector } from '@/store/store';
import { freeDays } from '@/utils/deliveryDays';

/** The days on which the gift of the product page can come. */
export const useFreeDays = (): string[] => {
  const days = useAppSelector(({ pdp }) => pdp.calenderList);
  const blocked = useAppSelector(({ pdp }) => pdp.blockedDates.deliveryBlockDates);
  return freeDays(days, blocked);
};
