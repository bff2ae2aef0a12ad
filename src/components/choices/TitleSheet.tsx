/*
 * Puts the list of titles into a page sheet and ties the two together, so that the tap that
 * chooses a title also closes the sheet.
 */
import type { CommonObject } from '@/base/options';
import { PageSheet } from '../sheets/PageSheet';
import type { PageSheets } from '../sheets/pageSheets';
import { DaSalutationIdView } from './DaSalutationIdView';

interface TitleSheetProps<Sheets extends object> {
  sheets: PageSheets<Sheets>;
  name: keyof Sheets;
  titles: readonly CommonObject[];
  /** "Mr." */
  chosen?: string;
  /**
   * Runs before the sheet closes. The caller has to pass the new title back as chosen, because a
   * new render here builds a new sInfo and the mark then follows chosen again.
   */
  onChoose: (title: CommonObject) => void;
}

/** The sheet in which a person's title is chosen. */
export const TitleSheet = <Sheets extends object>({
  sheets,
  name,
  titles,
  chosen,
  onChoose,
}: TitleSheetProps<Sheets>) => (
  <PageSheet sheets={sheets} name={name} label="Title">
    {() => (
      <DaSalutationIdView
        salutationIds={titles}
        sInfo={{ salutationValue: chosen }}
        updateSalutation={onChoose}
        showSalutation
        showSalutationMenu={() => sheets.close(name)}
      />
    )}
  </PageSheet>
);
