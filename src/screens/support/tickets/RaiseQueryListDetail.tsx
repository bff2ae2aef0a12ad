/*
 * Shows one ticket to a logged-in shopper: the form for adding to it, what was written so far, and
 * the details of the ticket. The ticket comes whole with the route's `params`, so the history is
 * drawn from them directly, while the model made from the same `params` serves the header and the
 * form.
 */
import { StyleSheet, View } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { Header } from '@/components/header/Header';
import { useScreen } from '@/components/useScreen';
import { ErrorBoundary } from '@/components/waiting/ErrorBoundary';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';
import { MembersOnly } from '../../account/MembersOnly';
import { useScreenModel } from '../../screenModel';
import { RaiseQueryCommunications } from './RaiseQueryCommunications';
import { RaiseQueryUpdateTicketComponents } from './RaiseQueryUpdateTicketComponents';
import { RaiseQueryUserDetail } from './RaiseQueryUserDetail';
import { TicketModel } from './ticketModel';

const TITLE = 'Ticket History';

/**
 * Kept apart from the exported screen so that the model is made when this is mounted inside
 * MembersOnly, not by the wrapper around it. The boundary holds only the history: a message that
 * cannot be drawn leaves the form and the details in place.
 */
const Ticket = () => {
  const { navigation, params } = useScreen<'RaiseQueryListDetail'>();
  const page = useScreenModel(() => new TicketModel(params, navigation));
  const { item } = params;
  return (
    <View style={styles.page}>
      <Header leftIcon="back" headerTitle={TITLE} onPressBack={page.back} />
      <FormScroll style={styles.content}>
        <RaiseQueryUpdateTicketComponents page={page} incidenceType={item.subject} />
        <ErrorBoundary name="RaiseQueryCommunications">
          <RaiseQueryCommunications communicationList={item.communications} />
        </ErrorBoundary>
        <RaiseQueryUserDetail ticket={item} />
      </FormScroll>
    </View>
  );
};

/** One ticket: what was written on it, and room for more. */
export const RaiseQueryListDetail = () => (
  <MembersOnly title={TITLE} invitation="Log in to add to your question.">
    <Ticket />
  </MembersOnly>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.GREY_1 },
  content: { gap: 8, padding: 0, paddingBottom: appWindow.bottomBar },
});
