/*
 * Checks how sheets, dialogs and a loader behave over a page and over each other: which layer the
 * back key reaches, which ways out of a bottom sheet its flags hold shut, and what becomes of an
 * open sheet when its page stops or goes behind another. The real components are rendered under
 * fake timers, and `settle` runs their motions out before a test looks at the screen. Closing is
 * observed through callbacks, and what was told to analytics is read back from the journal.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';
import { journal } from '@/platform/journal';
import { renderScreen } from '../../../scripts/renderScreen';
import { type ScreenNavigation, useScreen } from '../useScreen';
import { ProgressLoader } from '../waiting/ProgressLoader';
import BottomPopUp from './BottomPopUp';
import CustomDailog from './CustomDailog';
import DialogPopUp from './DialogPopUp';
import { PagesStopped } from './Layer';

// Glyphs draw themselves again when their font has come.
jest.mock('expo-font', () => ({ isLoaded: () => true }));
beforeEach(() => {
  // The journal is shared by the tests, so it is emptied each time: an action tracked by one row
  // of a table would otherwise turn up in the `told` of the next.
  jest.useFakeTimers();
  journal.clear();
});
afterEach(() => jest.useRealTimers());

/** Until the layers have moved in or out. */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));
const open = async (page: ReactElement) => {
  render(page);
  await settle();
};
/** The system tells the layer that was opened last. */
const pressBack = async () => {
  // Open layers share the test id `backdrop`, so the last match stands for the topmost one. With
  // no layer open the event goes to the root instead.
  fireEvent(screen.getAllByTestId('backdrop').at(-1) ?? screen.root, 'requestClose');
  await settle();
};

/**
 * The dialog stands beside the sheet, not inside it, and each has its own state. Closing one
 * therefore leaves the other open unless the layers themselves pass the event on.
 */
const SheetWithDialog = () => {
  const [isSheetOpen, setSheetOpen] = useState(true);
  const [isDialogOpen, setDialogOpen] = useState(false);
  return (
    <>
      <BottomPopUp isVisible={isSheetOpen} label="Photo" closeModal={() => setSheetOpen(false)}>
        <Pressable onPress={() => setDialogOpen(true)}>
          <Text>Remove photo</Text>
        </Pressable>
      </BottomPopUp>
      <DialogPopUp visible={isDialogOpen} onTouchOutside={() => setDialogOpen(false)}>
        <Text>Really?</Text>
      </DialogPopUp>
    </>
  );
};

test('the back key closes the dialog over a sheet, and only then the sheet', async () => {
  await open(<SheetWithDialog />);
  fireEvent.press(screen.getByText('Remove photo'));
  await pressBack();
  expect(screen.queryByText('Really?')).toBeNull();
  expect(screen.getByText('Remove photo')).toBeOnTheScreen();
  await pressBack();
  expect(screen.queryByText('Remove photo')).toBeNull();
});

// Both callbacks are mocks and `isVisible` stays true. After the back key the counts are [1, 0]
// and the sheet is still there, so its backdrop can be touched next; that leads to [1, 1], which
// shows that `onBackKey` replaces the back key alone.
test('where the back key has a meaning of its own, the open sheet leaves it to the page', async () => {
  const onBackKey = jest.fn();
  const closeModal = jest.fn();
  await open(
    <BottomPopUp isVisible label="Leave?" closeModal={closeModal} onBackKey={onBackKey}>
      <Text>Leave?</Text>
    </BottomPopUp>,
  );
  await pressBack();
  expect([onBackKey.mock.calls.length, closeModal.mock.calls.length]).toEqual([1, 0]);
  fireEvent(screen.getByTestId('backdrop'), 'responderRelease');
  await settle();
  expect([onBackKey.mock.calls.length, closeModal.mock.calls.length]).toEqual([1, 1]);
});

const gate = { isGatePopup: true, catalogId: 'india', pinCode: '560038', categoryName: 'cakes' };
/**
 * Props to spread over the sheet in the table below. The keys also appear in the names of the
 * tests.
 */
const sheets = {
  plain: {},
  mandatory: { mendatory: true },
  gate,
  'mandatory gate': { ...gate, mendatory: true },
};

/**
 * `back` settles by itself and returns a promise, while the others return at once; the test awaits
 * whichever it gets and then settles for all of them.
 */
const waysOut = {
  back: pressBack,
  backdrop: () => fireEvent(screen.getByTestId('backdrop'), 'responderRelease'),
  'area above': () => fireEvent(screen.getByTestId('areaAboveSheet'), 'responderRelease'),
  button: () => fireEvent.press(screen.getByRole('button', { name: 'Close' })),
};

// The backdrop is held shut only by `isGatePopup` and `mendatory` together: the rows with one of
// them alone expect it to close. The back key closes even the sheet with both. A row names
// `isAskingForPlace` or `told` only where it expects that effect, and leaving the key out means
// that it must not happen.
test.each([
  { way: 'back', sheet: 'mandatory gate', isClosing: true },
  { way: 'backdrop', sheet: 'mandatory gate', isClosing: false },
  { way: 'area above', sheet: 'mandatory gate', isClosing: false, isAskingForPlace: true },
  { way: 'backdrop', sheet: 'gate', isClosing: true },
  { way: 'area above', sheet: 'gate', isClosing: true, told: 'Auto Grey area' },
  { way: 'button', sheet: 'gate', isClosing: true, told: 'Auto gate close' },
  { way: 'backdrop', sheet: 'mandatory', isClosing: true },
  { way: 'button', sheet: 'plain', isClosing: true },
] as const)('the $way of a $sheet sheet', async ({ way, sheet, isClosing, ...also }) => {
  const closeModal = jest.fn();
  const togglePincodeError = jest.fn();
  await open(
    <BottomPopUp
      isVisible
      label="Place"
      closeModal={closeModal}
      togglePincodeError={togglePincodeError}
      {...sheets[sheet]}
    >
      <Text>Where to?</Text>
    </BottomPopUp>,
  );
  await waysOut[way]();
  await settle();
  expect(closeModal).toHaveBeenCalledTimes(isClosing ? 1 : 0);
  // `isVisible` is still true here, so a missing text proves that the sheet took itself off the
  // screen without waiting for the prop to change.
  expect(screen.queryAllByText('Where to?')).toHaveLength(isClosing ? 0 : 1);
  expect(togglePincodeError.mock.calls).toEqual('isAskingForPlace' in also ? [[true]] : []);
  const told = journal.of('webAnalytics', 'trackAction').map(({ details }) => details[1]);
  // The whole list is compared, so an action tracked twice fails as well as a missing one. A row
  // without `told` expects an empty list.
  expect(told).toEqual('told' in also ? [expect.objectContaining({ 'app.linkname': also.told })] : []);
});

test.each([
  { screenName: 'gate', grow: 1 },
  { screenName: undefined, grow: 0 },
])(
  'the content of a sheet fills it only when its height is fixed: $screenName',
  async ({ screenName, grow }) => {
    await open(
      <BottomPopUp isVisible label="Place" closeModal={jest.fn()} screenName={screenName}>
        <Text>Where to?</Text>
      </BottomPopUp>,
    );
    // This lookup throws unless there is exactly one `ScrollView`, so a second one in the sheet
    // would break the test. The style may be nested arrays, hence the flattening before `flexGrow`
    // is read.
    const { style } = screen.UNSAFE_getByType(ScrollView).props;
    expect(StyleSheet.flatten(style).flexGrow).toBe(grow);
  },
);

// Both callbacks write to one list, which makes their order visible: 'closed' has to stand before
// 'IND'. The press on GBR comes first and must leave no entry, although its value in `errorItems`
// is 0.
test('a list dialog closes before it hands over the choice, and holds back what cannot be chosen', async () => {
  const calls: string[] = [];
  await open(
    <CustomDailog
      visible
      data={[
        { key: 'IND', value: '91 India' },
        { key: 'GBR', value: '44 United Kingdom' },
      ]}
      symbol="+"
      errorItems={{ GBR: 0 }}
      errorMessage="is not served"
      onTouchOutside={() => calls.push('closed')}
      onSelectOption={({ key }) => calls.push(key)}
    />,
  );
  expect(screen.getByText('44 United Kingdom is not served')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('radio', { name: '+ 44 United Kingdom' }));
  fireEvent.press(screen.getByRole('radio', { name: '+ 91 India' }));
  expect(calls).toEqual(['closed', 'IND']);
});

/**
 * The state lies outside the page so that the test can change it while another page is in front.
 * `dismissed` collects one entry for each call of `closeModal`, and `page` is filled when the page
 * draws.
 */
const opened = createStore(() => ({ sheet: false, loader: false, isStopped: false }));
const dismissed: string[] = [];
let page: ScreenNavigation | undefined;
const PageThatWaits = () => {
  page = useScreen<'WalletStatementScreen'>().navigation;
  const { sheet, loader, isStopped } = useStore(opened);
  return (
    <PagesStopped value={isStopped}>
      <BottomPopUp isVisible={sheet} label="Thanks" closeModal={() => dismissed.push('Thanks')}>
        <Text>Thank you</Text>
      </BottomPopUp>
      <ProgressLoader isVisible={loader} />
    </PagesStopped>
  );
};

// Each step returns whether the sheet is there, whether the loader is there, and then the names
// dismissed so far. Hiding the sheet, by a stopped page or by CartScreen, adds no name: it is only
// put aside and comes back by itself. The loader is seen in front of CartScreen and stays through
// both moves between the pages.
test('a sheet waits while another page is in front, also to be closed; a loader holds every page', async () => {
  renderScreen(PageThatWaits, 'WalletStatementScreen');
  // What lies over everything counts, whatever becomes of the page that it stands in.
  const sees = (text: string) => screen.queryByLabelText(text, { includeHiddenElements: true }) !== null;
  const show = async (change: () => unknown) => {
    await act(async () => change());
    await settle();
    return [sees('Thanks'), sees('Please wait'), ...dismissed];
  };
  expect(await show(() => opened.setState({ sheet: true }))).toEqual([true, false]);
  expect(await show(() => opened.setState({ isStopped: true }))).toEqual([false, false]);
  expect(await show(() => opened.setState({ isStopped: false }))).toEqual([true, false]);
  expect(await show(() => page?.navigate('CartScreen'))).toEqual([false, false]);
  expect(await show(() => opened.setState({ loader: true }))).toEqual([false, true]);
  expect(await show(() => page?.goBack())).toEqual([true, true]);
  expect(await show(() => page?.navigate('CartScreen'))).toEqual([false, true]);
  // The sheet is closed while its page is behind CartScreen and nothing of it is on the screen.
  // `closeModal` must still be called, and just once, or a page waiting for it would never go on.
  expect(await show(() => opened.setState({ sheet: false }))).toEqual([false, true, 'Thanks']);
});
