/*
 * Shows the shopper's reminders as an endless list, or the form for adding and editing one. A
 * single model drives the page: its flags decide in Content which view is drawn, and the cards,
 * the tile and the menu only call its methods. The menu sheet lies outside Content and is opened
 * with the reminder that it is for. The same component serves two routes and tells them apart by
 * name.
 */
import { useRoute } from '@react-navigation/native';
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/assets/icons';
import { SelectionList } from '@/components/choices/SelectionList';
import { FormScroll } from '@/components/form/FormScroll';
import { Header } from '@/components/header/Header';
import { PageSheet } from '@/components/sheets/PageSheet';
import { useScreen } from '@/components/useScreen';
import { ErrorBoundary } from '@/components/waiting/ErrorBoundary';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoaderFooter } from '@/components/waiting/LoaderFooter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { ProgressLoader } from '@/components/waiting/ProgressLoader';
import { String } from '@/config/texts';
import { Image, ImageBackground } from '@/platform/image';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';
import { centred, row, square } from '@/theme/layout';
import { textStyle } from '@/theme/textStyle';
import { useModelState, useScreenModel } from '../../screenModel';
import { MembersOnly } from '../MembersOnly';
import { EditReminder } from './EditReminder';
import { MyReminderModel } from './myReminderModel';
import { ReminderCard } from './ReminderCard';

interface PageProps {
  page: MyReminderModel;
}

/**
 * Used both for editing and as the page of a shopper without reminders. Cancelling leads back to
 * the list, so it is offered only when there is a list to go back to.
 */
const ReminderPage = ({ page }: PageProps) => {
  const hasReminders = useModelState(page, ({ reminders }) => reminders.length > 0);
  return (
    <FormScroll style={styles.form}>
      <View style={styles.welcome}>
        <Text style={[textStyle.lPrimaryBlackBold, styles.centredText]}>
          {String.Save_Important_Occasion_With_Us}
        </Text>
        <Text style={[textStyle.mGrey6, styles.centredText]}>{String.Remind_A_Week_Prior}</Text>
        <View style={styles.quick}>
          <Text style={textStyle.mPrimaryBlackMedium}>{String.Add_A_Quick_Reminder.trim()}</Text>
          <Image source={icons.giftFinderTitleIcon} style={square(18)} />
        </View>
      </View>
      <EditReminder reminder={page.form} onCancel={hasReminders ? page.closeForm : undefined} />
    </FormScroll>
  );
};

/**
 * The header of the list, so it scrolls away with the cards and does not stay fixed on top.
 */
const AddTile = ({ onPress }: { onPress: () => void }) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={({ pressed }) => pressed && styles.pressed}>
    <ImageBackground source={icons.addNewReminderBg} style={styles.tile} imageStyle={styles.tilePicture}>
      <Image source={icons.addSquare} style={square(24)} />
      <Text style={textStyle.lPrimaryBlackBold}>{String.Add_New_Reminder}</Text>
    </ImageBackground>
  </Pressable>
);

const ReminderList = ({ page }: PageProps) => {
  const reminders = useModelState(page, (state) => state.reminders);
  const isLoading = useModelState(page, (state) => state.isLoading);
  const hasFailed = useModelState(page, (state) => state.hasFailed);
  // A failure after some reminders have come is told at the end of the list, with a retry for the
  // page that is missing; the cards already loaded stay usable.
  const end = hasFailed ? <LoadFailed part="The other reminders" onRetry={page.loadPage} /> : null;
  // More is asked for when the end is within a tenth of the visible height. Each card has its own
  // error boundary, so one record that cannot be drawn does not take the whole list down.
  return (
    <FlatList
      data={reminders}
      keyExtractor={({ occasionReminderId }) => occasionReminderId}
      ListHeaderComponent={<AddTile onPress={page.add} />}
      renderItem={({ item }) => (
        <ErrorBoundary name="ReminderCard">
          <ReminderCard
            reminder={item}
            onOpenMenu={() => page.sheets.open('menu', item)}
            onSendGifts={() => page.sendGifts(item)}
          />
        </ErrorBoundary>
      )}
      ListFooterComponent={isLoading ? <LoaderFooter /> : end}
      onEndReached={page.loadMore}
      onEndReachedThreshold={0.1}
      contentContainerStyle={styles.list}
    />
  );
};

/**
 * The order of the checks matters. Editing goes before the list, or the form could not open over
 * existing reminders. The list goes before loading and failure, so that fetching a further page
 * does not replace it with a spinner; the list's footer reports both. With no reminders, no
 * loading and no failure, the form is the answer to an empty account.
 */
const Content = ({ page }: PageProps) => {
  const hasReminders = useModelState(page, ({ reminders }) => reminders.length > 0);
  const isEditing = useModelState(page, (state) => state.isEditing);
  const isLoading = useModelState(page, (state) => state.isLoading);
  const isOpening = useModelState(page, (state) => state.isOpening);
  const hasFailed = useModelState(page, (state) => state.hasFailed);
  if (isOpening) return <LoaderCenter />;
  if (isEditing) return <ReminderPage page={page} />;
  if (hasReminders) return <ReminderList page={page} />;
  if (isLoading) return <LoaderCenter />;
  return hasFailed ? <LoadFailed onRetry={page.loadPage} /> : <ReminderPage page={page} />;
};

const MyReminder = () => {
  const { navigation, params } = useScreen<'MyReminder'>();
  // Read from the route and not from the params, since both routes draw this component. The model
  // gets it once, when it is made.
  const isForNew = useRoute().name === 'EditReminder';
  const page = useScreenModel(() => new MyReminderModel(params, navigation, isForNew));
  // Removing blocks the page with a loader of its own, apart from the flags by which Content
  // chooses its view.
  const isRemoving = useModelState(page, (state) => state.isRemoving);
  // The sheet hands its content the reminder it was opened with, so heading and actions concern
  // the same card. Whatever is not "Edit" removes the reminder, so a third entry would need a
  // branch of its own.
  return (
    <View style={styles.page}>
      <Header leftIcon="back" headerTitle="My Reminder" onPressBack={page.back} />
      <Content page={page} />
      <PageSheet sheets={page.sheets} name="menu" label="Reminder">
        {(reminder) => (
          <SelectionList
            heading={reminder.name}
            data={['Edit', 'Remove']}
            selectItem={(entry) => (entry === 'Edit' ? page.edit(reminder) : page.remove(reminder))}
          />
        )}
      </PageSheet>
      <ProgressLoader isVisible={isRemoving} />
    </View>
  );
};

/** The shopper's reminders; the route "EditReminder" begins with the form for a new one. */
export const MyReminderScreen = () => (
  <MembersOnly
    title="My Reminder"
    invitation="Log in to save the birthdays that matter. We remind you a week before."
  >
    <MyReminder />
  </MembersOnly>
);

/**
 * The form's own gap and padding are zero because EditReminder and the welcome text bring theirs,
 * which lets the picture reach the edges.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  list: { gap: 12, padding: 16, paddingBottom: 16 + appWindow.bottomBar },
  tile: { ...row, ...centred, gap: 10, height: 60 },
  tilePicture: { borderRadius: 12 },
  pressed: { opacity: 0.7 },
  form: { gap: 0, padding: 0 },
  welcome: { gap: 8, padding: 16 },
  centredText: { textAlign: 'center' },
  quick: { ...row, justifyContent: 'center', gap: 6, marginTop: 8 },
});
