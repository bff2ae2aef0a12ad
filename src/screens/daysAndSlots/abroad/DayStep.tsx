import { useEffect } from 'react';
import { AnalyticsTracker } from '@/analytics/facade';
import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import type { LooseRecord } from '@/base/records';
import { String } from '@/config/texts';
import { SurgeCalendar } from '../calendar/SurgeCalendar';
import { SheetTitle } from './SheetTitle';

interface DayStepProps {
  /** "DD-MM-YYYY" each, earliest first. */
  days: string[];
  /** On which days the gift costs more. */
  surgePriceDetails?: LooseRecord;
  onPick: (day: string) => void;
  onBack: () => void;
}

/** The days on which the tapped method is on offer. */
export const DayStep = ({ days, surgePriceDetails, onPick, onBack }: DayStepProps) => {
  useEffect(() => AnalyticsTracker.setUserScreen(FirebaseConstant.Screen_Calendar_Page), []);
  return (
    <>
      <SheetTitle title={String.Select_Delivery_Date} onBack={onBack} />
      <SurgeCalendar
        days={days}
        selectedDate={days[0] ?? ''}
        surgePriceDetails={surgePriceDetails}
        onDateChange={onPick}
      />
    </>
  );
};
