import type { ScreenNavigation } from '@/components/useScreen';
import { ScreenModel } from '../../screenModel';
import { EmptyList } from './emptyList';
import { ListFilters } from './filters';
import { ListGate } from './gate';
import { type GiftListState, newGiftListState } from './giftListState';
import { HandOffs } from './handOffs';
import { ListPages } from './loading';
import { QuickAdd } from './quickAdd';
import type { GiftListParams } from './records';

/** The gifts of a category or a search. Each topic is a class of its own beside this file; they share the one state. */
export class GiftListModel extends ScreenModel<GiftListState> {
  readonly pages: ListPages;
  readonly filters: ListFilters;
  readonly gate: ListGate;
  readonly handOffs: HandOffs;
  readonly emptyList: EmptyList;
  readonly quickAdd: QuickAdd;

  constructor(
    readonly params: GiftListParams,
    navigation: ScreenNavigation,
  ) {
    super(newGiftListState(params));
    this.pages = new ListPages(this.store, params);
    this.filters = new ListFilters(this.store, this.pages, navigation);
    this.gate = new ListGate(this.store, this.pages, navigation, params);
    this.handOffs = new HandOffs(this.store, this.gate, navigation, params);
    this.emptyList = new EmptyList(this.store, this.pages, this.gate);
    this.quickAdd = new QuickAdd(this.store, this.handOffs);
  }
}
