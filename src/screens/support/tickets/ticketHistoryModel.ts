import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { parseJson } from '@/base/json';
import { latestOnly } from '@/base/latestOnly';
import { asNumber, asRecord, asRecords, asText } from '@/base/records';
import type {
  RaiseQueryListScreenParams,
  SupportTicket,
  TicketMessage,
} from '@/base/routes/ordersAndAccount';
import { isSuccess, type ServerResponse } from '@/base/serverResponse';
import type { ScreenNavigation } from '@/components/useScreen';
import { AppConstant } from '@/config/constants';
import { getParamForRaisedQueryList } from '@/network/forms/support';
import { fetchRaisedQueryList } from '@/network/operations/support';
import { ScreenModel } from '../../screenModel';

interface TicketHistoryState {
  queryList: SupportTicket[];
  /** As the server counts them; -1 when it does not tell. */
  pages: number;
  isLoading: boolean;
  /** The last page did not arrive. */
  hasFailed: boolean;
}

const readMessage = (message: Record<string, unknown>): TicketMessage => ({
  from_type: asText(message.from_type),
  commSourceValue: asText(message.commSourceValue),
  createdAt: asText(message.createdAt),
  comMsg: asText(message.comMsg),
  attachments: asRecords(message.attachments).map(({ path }) => ({ path: asText(path) })),
});

const readTicket = (ticket: Record<string, unknown>): SupportTicket => ({
  seqId: asText(ticket.seqId),
  subject: asText(ticket.subject),
  status: asText(ticket.status),
  customerEmailId: asText(ticket.customerEmailId),
  order_no: asText(ticket.order_no),
  sub_order_no: asText(ticket.sub_order_no),
  created_at: asText(ticket.created_at),
  last_modified_date: asText(ticket.last_modified_date),
  communications: asRecords(ticket.communications).map(readMessage),
});

const readPage = (reply: ServerResponse) => {
  const { data, pages } = asRecord(parseJson(reply.data, 'fetchRaisedQueryList'));
  return { tickets: asRecords(data).map(readTicket), pages: asNumber(pages, -1) };
};

/** The tickets that others do not have. */
const besides = (others: SupportTicket[], tickets: SupportTicket[]): SupportTicket[] => {
  const known = new Set(others.map(({ seqId }) => seqId));
  return tickets.filter(({ seqId }) => !known.has(seqId));
};

/** What the shopper has asked customer care. */
export class TicketHistoryModel extends ScreenModel<TicketHistoryState> {
  private readonly takeTurn = latestOnly();
  /** The page to ask for next; page 0 replaces the list. */
  private pageno = 0;

  constructor(
    private readonly params: RaiseQueryListScreenParams,
    navigation: ScreenNavigation,
  ) {
    super({ queryList: [], pages: -1, isLoading: true, hasFailed: false }, navigation);
  }

  protected override get pageName(): string {
    return AppConstant.TICKETLIST;
  }

  protected override get analyticsScreen(): string {
    return FirebaseConstant.Screen_Raise_Query_List;
  }

  protected override onOpen(): void {
    this.loadPage();
  }

  protected override onBack(): void {
    this.markLeft();
    this.navigation.pop(this.params.isFromRaiseQuery ? 2 : 1);
  }

  /** Asks for the next page; for the same one again when it did not arrive. */
  readonly loadPage = async (): Promise<void> => {
    const isLatest = this.takeTurn();
    const isFirst = this.pageno === 0;
    this.set({ isLoading: true, hasFailed: false });
    const reply = await fetchRaisedQueryList(getParamForRaisedQueryList(this.pageno));
    if (!isLatest()) return;
    if (!isSuccess(reply)) {
      this.set({ isLoading: false, hasFailed: true });
      return;
    }
    const { tickets, pages } = readPage(reply);
    const before = isFirst ? [] : this.state.queryList;
    this.pageno += 1;
    this.set({ queryList: [...before, ...besides(before, tickets)], pages, isLoading: false });
  };

  /** Customer care may have answered. After an update the list is loaded anyway. */
  protected override async renew(): Promise<boolean> {
    if (this.state.isLoading) return true;
    const isLatest = this.takeTurn();
    const reply = await fetchRaisedQueryList(getParamForRaisedQueryList(0));
    if (!isLatest() || !isSuccess(reply)) return false;
    const { tickets, pages } = readPage(reply);
    const { queryList, hasFailed } = this.state;
    this.pageno = Math.max(1, this.pageno);
    this.set({
      queryList: [...tickets, ...besides(tickets, queryList)],
      pages,
      hasFailed: hasFailed && queryList.length > 0,
    });
    return true;
  }

  /** The shopper has come to the end of the list. The server's count of pages may be one short. */
  readonly makeQueryListApiCall = (): void => {
    const { pages, isLoading, hasFailed } = this.state;
    if (this.pageno <= pages + 1 && !isLoading && !hasFailed) this.loadPage();
  };

  /** Begins the list anew. A page that is still under way belongs to the old one. */
  readonly updateList = (): void => {
    this.pageno = 0;
    this.loadPage();
  };

  readonly open = (item: SupportTicket): void =>
    this.navigation.navigate('RaiseQueryListDetail', { item, listUpdate: this.updateList });
}
