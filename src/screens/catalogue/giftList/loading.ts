import { plp } from '@/analytics/engagement/browsing';
import { latestOnly } from '@/base/latestOnly';
import { showToast } from '@/components/toasts/toasts';
import { AppConstant } from '@/config/constants';
import { getR2GiftList } from '@/network/forms/listing';
import { fetchProductList } from '@/network/operations/catalogue';
import { readFacets } from './facets';
import { type GiftListState, type GiftListStore, hasMorePages, isListedByPlatform } from './giftListState';
import { chosenCountry, isAbroad } from './places';
import type { GiftListItem, GiftListParams } from './records';
import { type ListReply, readReply } from './replies';
import type { ListReports } from './reports';
import { buildRows } from './rows';
import type { Surroundings } from './surroundings';

/** How often a category may send the app on to another one. */
const MOST_MOVES = 3;

type GiftsReply = Extract<ListReply, { kind: 'gifts' }>;

/** A gift can slip from one page to the next while the shop sells: it is not shown again. */
const withoutKnown = (known: GiftListItem[], page: GiftListItem[]): GiftListItem[] => {
  const ids = new Set(known.map(({ productId }) => productId));
  return page.filter(({ productId }) => !productId || !ids.has(productId));
};

/** Brings the gifts, page by page. */
export class ListPages {
  /**
   * The list begins anew with each other sort, filter, place or category. A reply to an earlier beginning changes
   * nothing, so gifts of two lists never mix.
   */
  private readonly begin = latestOnly();
  private isLatest = this.begin();
  private isClosed = false;

  constructor(
    private readonly list: GiftListStore,
    private readonly params: GiftListParams,
    private readonly reports: ListReports,
    private readonly surroundings: Surroundings,
  ) {}

  /** Begins the list anew with the changes; what is on its way for the old one is dropped. */
  startOver = async (changes: Partial<GiftListState> = {}, movesLeft = MOST_MOVES): Promise<void> => {
    // A gift's page that is closed with the list still tells it of a new place.
    if (this.isClosed) return;
    this.isLatest = this.begin();
    const { catalogId } = { ...this.list.getState(), ...changes };
    const anew = { viewIndex: 0, giftList: [], rows: [], selectedCountry: chosenCountry(catalogId) };
    await this.load(0, { ...changes, ...anew }, movesLeft);
  };

  /** For the end of the list coming near; does nothing while a page is on its way or when there is none left. */
  loadMore = (): void => {
    const state = this.list.getState();
    if (state.loading || !hasMorePages(state)) return;
    const { viewIndex, categoryId } = state;
    plp.pageScrolled({ page_name: categoryId, page_type: AppConstant.CDP_PLP, page_number: viewIndex });
    this.load(viewIndex + 1);
  };

  /** Asks again for the page that did not arrive. */
  retry = (): void => {
    const { failedPage } = this.list.getState();
    if (failedPage !== undefined) this.load(failedPage);
  };

  /** Nothing that is still on its way will change the list. */
  end = (): void => {
    this.isClosed = true;
    this.begin();
  };

  private async load(
    page: number,
    changes: Partial<GiftListState> = {},
    movesLeft = MOST_MOVES,
  ): Promise<void> {
    const { isLatest } = this;
    this.list.setState({ ...changes, showProgress: page === 0, loading: page > 0, failedPage: undefined });
    if (page === 0) this.surroundings.loadBanners();
    const reply = await fetchProductList(getR2GiftList({ ...this.list.getState(), viewIndex: page }));
    if (isLatest()) this.take(readReply(reply), page, movesLeft);
  }

  private take(reply: ListReply, page: number, movesLeft: number): void {
    const arrived = { showProgress: false, loading: false };
    switch (reply.kind) {
      case 'gifts':
        this.takeGifts(reply, page);
        break;
      case 'microsite':
        this.list.setState({ ...arrived, ...reply.about });
        this.reports.micrositeArrived();
        break;
      case 'moved':
        if (movesLeft) this.startOver({ categoryId: reply.categoryId, searchString: '' }, movesLeft - 1);
        else this.list.setState({ ...arrived, failedPage: page });
        break;
      case 'nothing':
        this.list.setState({ ...arrived, showPinCodeSelection: false, serviceable: reply.serviceable });
        if (!reply.serviceable) this.reports.nothingArrived();
        break;
      case 'failed':
        this.list.setState({ ...arrived, failedPage: page });
    }
  }

  private takeGifts({ gifts, isCategory, facets, about }: GiftsReply, page: number): void {
    const { giftList, plpPromotionalBanners, categoryId, searchString } = this.list.getState();
    const isPlpListR2 = isListedByPlatform();
    const isMiss = about.noResultsFound || gifts.length === 0;
    if (page === 0 && isMiss && (this.showTodaysOfIndia() || this.fallBack())) return;

    const added = withoutKnown(giftList, gifts).map((gift, place) => ({
      ...gift,
      index: giftList.length + place,
    }));
    const known = [...giftList, ...added];
    this.list.setState({
      ...about,
      showProgress: false,
      loading: false,
      viewIndex: page,
      giftList: known,
      rows: buildRows(known, plpPromotionalBanners),
      isPlpListR2,
      filterOptions: readFacets(facets, isPlpListR2),
      // The next page is asked for by category alone, so one has to be there.
      searchString: isCategory && categoryId ? '' : searchString,
      showPinCodeSelection: gifts.length > 0,
      // Whoever narrows the list to nothing later on wants to know that.
      mayFallBack: false,
    });
    if (about.categoryRatingValue && about.categoryTotalReview) this.surroundings.loadReviews();
    if (page === 0 && gifts.length) this.explainSubstitutes();
    this.reports.giftsArrived(gifts);
  }

  /** The gifts for today are those of the country that was looked at last; it may have none, but India has. */
  private showTodaysOfIndia(): boolean {
    const { isSame, productCategoryId = '' } = this.params;
    const { catalogId, categoryId } = this.list.getState();
    const isOfAnotherCountry = categoryId.endsWith(`/${productCategoryId}`);
    if (!isSame || isAbroad(catalogId) || !isOfAnotherCountry) return false;
    this.startOver({ categoryId: productCategoryId });
    return true;
  }

  private fallBack(): boolean {
    if (!this.list.getState().mayFallBack) return false;
    this.startOver({
      mayFallBack: false,
      categoryId: 'gifts-lp',
      filterApplied: false,
      allFilters: [],
      pageType: '',
      searchString: '',
    });
    return true;
  }

  private explainSubstitutes(): void {
    const { searchString, noResultsFound } = this.list.getState();
    if (!searchString || !noResultsFound) return;
    showToast({
      type: 'infoToast',
      text1: `No results found with '${searchString}'`,
      text2: 'Showing these products instead',
    });
  }
}
