import { FirebaseConstant } from '@/analytics/firebaseAnalytics';
import { parseJson } from '@/base/json';
import { asNumber, asRecord, asRecords, asText } from '@/base/records';
import type {
  RaiseQueryListScreenParams,
  SupportTicket,
  TicketMessage,
} from '@/base/routes/ordersAndAccount';
import { isSuccess } from '@/base/serverResponse';
import { createTurns } from '@/base/turns';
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

/** What the shopper has asked customer care. */
export class TicketHistoryModel extends ScreenModel<TicketHistoryState> {
  private readonly takeTurn = createTurns();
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
    const { data, pages } = asRecord(parseJson(reply.data, 'fetchRaisedQueryList'));
    this.pageno += 1;
    this.set({
      queryList: [...(isFirst ? [] : this.state.queryList), ...asRecords(data).map(readTicket)],
      pages: asNumber(pages, -1),
      isLoading: false,
    });
  };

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
