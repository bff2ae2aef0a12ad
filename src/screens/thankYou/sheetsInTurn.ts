import { PageSheets } from '@/components/sheets/pageSheets';

type SheetName = 'rating' | 'reminder' | 'coupon';

/** Sheets that open by themselves: one after the other, and only over their own page. */
export class SheetsInTurn {
  readonly sheets = new PageSheets<Record<SheetName, undefined>>();
  private waiting: SheetName[] = [];
  private isPageInFront = false;

  show(name: SheetName): void {
    this.waiting.push(name);
    this.goOn();
  }

  /** It has done its work: it closes, and does not come back with the page either. */
  end(name: SheetName): void {
    this.waiting = this.waiting.filter((other) => other !== name);
    this.sheets.close(name);
  }

  /** A sheet has gone, or the page is back. */
  readonly goOn = (): void => {
    if (!this.isPageInFront || this.sheets.opened) return;
    const next = this.waiting.shift();
    if (next) this.sheets.open(next);
  };

  onFocus(): void {
    this.isPageInFront = true;
    this.goOn();
  }

  /** What is open comes back with the page: the reminder's calendar is a page of its own. */
  onBlur(): void {
    this.isPageInFront = false;
    const { opened } = this.sheets;
    if (!opened) return;
    this.waiting.unshift(opened.name);
    this.sheets.close(opened.name);
  }
}
