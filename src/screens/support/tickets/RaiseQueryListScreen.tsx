/*
 * Lists a shopper's tickets, a page at a time. TicketHistoryModel holds the tickets loaded so far
 * together with the loading and failure marks; reaching the end of the list asks it for more, and
 * pressing a card lets it open that ticket. The header stays in place whatever the list shows.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { EmptyList } from '@/components/waiting/EmptyList';
import { ErrorBoundary } from '@/components/waiting/ErrorBoundary';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoaderFooter } from '@/components/waiting/LoaderFooter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';
import { MembersOnly } from '../../account/MembersOnly';
import { useModelState, useScreenModel } from '../../screenModel';
import { TicketCard } from './TicketCard';
import { TicketHistoryModel } from './ticketHistoryModel';

const TITLE = 'Ticket History';

/**
 * With no tickets yet, the order of the checks matters: loading wins over failure, and "No tickets
 * available" is said only when neither holds. Once there are tickets they stay on screen, and
 * loading or failure moves to the foot of the list.
 */
const Tickets = ({ page }: { page: TicketHistoryModel }) => {
  const queryList = useModelState(page, (state) => state.queryList);
  const isLoading = useModelState(page, (state) => state.isLoading);
  const hasFailed = useModelState(page, (state) => state.hasFailed);
  if (!queryList.length) {
    if (isLoading) return <LoaderCenter />;
    if (hasFailed) return <LoadFailed onRetry={page.loadPage} />;
    return <EmptyList message="No tickets available" />;
  }
  // Drawn only while nothing is loading. The threshold of 0.1 asks for more within a tenth of the
  // list's visible height from the end: 60 points for a height of 600.
  const end = hasFailed ? <LoadFailed part="The other tickets" onRetry={page.loadPage} /> : null;
  return (
    <FlatList
      data={queryList}
      keyExtractor={({ seqId }) => seqId}
      renderItem={({ item }) => (
        <ErrorBoundary name="TicketCard">
          <TicketCard ticket={item} onPress={() => page.open(item)} />
        </ErrorBoundary>
      )}
      ListFooterComponent={isLoading ? <LoaderFooter /> : end}
      onEndReached={page.makeQueryListApiCall}
      onEndReachedThreshold={0.1}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
    />
  );
};

const TicketHistory = () => {
  const { navigation, params } = useScreen<'RaiseQueryListScreen'>();
  const page = useScreenModel(() => new TicketHistoryModel(params, navigation));
  return (
    <View style={styles.page}>
      <Header leftIcon="back" headerTitle={TITLE} onPressBack={page.back} />
      <Tickets page={page} />
    </View>
  );
};

/**
 * The list and its model are mounted as a child of MembersOnly, which has the title for its own
 * use, too.
 */
export const RaiseQueryListScreen = () => (
  <MembersOnly
    title={TITLE}
    invitation="Log in to read what we have answered to your questions, and to add to them."
  >
    <TicketHistory />
  </MembersOnly>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.LL_GRAY },
  list: { gap: 12, padding: 16, paddingBottom: 16 + appWindow.bottomBar },
});
