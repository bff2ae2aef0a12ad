/*
 * Offers the first nine of the given days as rows, in the order they come in, with none marked as
 * chosen.
 */
import { View } from 'react-native';
import type { LooseRecord } from '@/base/records';
import { ChoiceRow } from '@/components/choices/ChoiceRow';
import { String } from '@/config/texts';
import { shortDay } from '../dayTexts';
import { SheetTitle } from './SheetTitle';

interface DayStepProps {
  /** "DD-MM-YYYY", earliest first. */
  days: string[];
  surgePriceDetails?: LooseRecord;
  /**
   * Gets the day as it stands in the list, not the shortened text of its row.
   */
  onPick: (day: string) => void;
  onBack: () => void;
}

/** The days on which the tapped method is on offer. */
export const DayStep = ({ days, onPick, onBack }: DayStepProps) => (
  <>
    <SheetTitle title={String.Select_Delivery_Date} onBack={onBack} />
    <View role="radiogroup">
      {days.slice(0, 9).map((day) => (
        <ChoiceRow key={day} text={shortDay(day)} isChosen={false} onPress={() => onPick(day)} />
      ))}
    </View>
  </>
);
