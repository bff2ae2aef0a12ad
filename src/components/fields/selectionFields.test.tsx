/*
 * Tests fields whose value is picked rather than typed: from a list, from a calendar, by a tap on
 * a row or its chevron, and from a group of titles. The components are drawn for real, and mock
 * functions or plain arrays record what they report. Each test runs on a fake clock set to the
 * same noon, so that dates counted from today come out the same on every run.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DaSalutationIdView } from '@/components/choices/DaSalutationIdView';
import { SelectionInput } from '@/unplaced/components/fields/SelectionInput';
import { CustomFloatingView } from './CustomFloatingView';

// Glyphs draw themselves again when their font has come.
jest.mock('expo-font', () => ({ isLoaded: () => true }));

/**
 * Without a zone the text is read as local time, and noon lies far from both midnights, so the day
 * is the same wherever the tests run.
 */
const NOON = new Date('2027-02-28T12:00:00').getTime();
beforeEach(() => jest.useFakeTimers({ now: NOON }));
afterEach(() => jest.useRealTimers());

const relations = [
  { key: 'friend', value: 'Friend' },
  { key: 'mother', value: 'Mother' },
];
/**
 * Finds a button by its spoken name, which for a filled field is label and value together, as in
 * "Message, Hi".
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a selection row closes its own list and hands back the very row that was chosen', () => {
  const onSelectOption = jest.fn();
  const field = { message: 'Relation', items: relations, onSelectOption };
  render(<SelectionInput {...field} disable />);
  press('Relation');
  // A disabled field still answers to its name but opens nothing.
  expect(screen.queryAllByRole('radio')).toEqual([]);

  screen.rerender(<SelectionInput {...field} />);
  press('Relation');
  fireEvent.press(screen.getByRole('radio', { name: 'Mother' }));
  // Lets whatever the choice has put on a timer finish before the list is looked for again.
  act(() => jest.runAllTimers());
  expect(screen.queryAllByRole('radio')).toEqual([]);
  expect(onSelectOption.mock.calls).toEqual([[relations[1]]]);
});

test('a selection row of a day opens the calendar of the last year and writes the day out', () => {
  const push = jest.fn();
  const onSelectOption = jest.fn();
  render(
    <SelectionInput
      onClickType="calender"
      message="Day"
      navigation={{ push }}
      onSelectOption={onSelectOption}
    />,
  );
  press('Day');
  // The field passes its callback along with the route, so the test can play the calendar's part
  // and answer through `returnData`.
  const [route, { data, returnData }] = push.mock.calls[0];
  // The range starts on the same day one year back, and today is selected because no value was
  // given.
  expect([route, data.startDate, data.selectedDate]).toEqual(['Calender', '2026-02-28', '2027-02-28']);
  // The calendar answers with day, month and year in figures; the field's caller gets weekday and
  // month written out.
  returnData('17-12-2026');
  expect(onSelectOption).toHaveBeenCalledWith('Thu, 17 Dec, 2026');
});

test('the chevron of a tapped field does what the field does, unless it has a press of its own', () => {
  const presses: string[] = [];
  const field = {
    label: 'Message',
    value: 'Hi',
    rightIcon: 'chevron-right',
    handlePress: () => presses.push('row'),
  } as const;
  // The chevron is looked up by its test id, even where it is hidden from screen readers.
  const pressChevron = () => fireEvent.press(screen.getByTestId('chevron', { includeHiddenElements: true }));
  render(<CustomFloatingView {...field} />);
  press('Message, Hi');
  pressChevron();
  screen.rerender(<CustomFloatingView {...field} onPressRightIcon={() => presses.push('chevron')} />);
  pressChevron();
  // The field's own press gives the first "row" and the bare chevron the second. With a handler of
  // its own the chevron adds "chevron" alone, so the row is not pressed along with it.
  expect(presses).toEqual(['row', 'row', 'chevron']);
});

test('a chosen title is marked at once, and a new record of the person brings its own', () => {
  const titles = ['Mr.', 'Mrs.', 'Dr.'].map((value) => ({ key: value, value, isSelected: false, logo: '' }));
  const calls: unknown[] = [];
  const chooser = (sInfo: { salutationValue: string }, showSalutation = true) => (
    <DaSalutationIdView
      salutationIds={titles}
      sInfo={sInfo}
      updateSalutation={(title) => calls.push(title)}
      showSalutationMenu={(isShown) => calls.push(isShown)}
      showSalutation={showSalutation}
    />
  );

  // Kept in a variable because the last step passes this same record again.
  const person = { salutationValue: 'Mr.' };
  render(chooser(person));
  fireEvent.press(screen.getByRole('radio', { name: 'Dr.' }));
  expect(screen.getByRole('radio', { checked: true, name: 'Dr.' })).toBeOnTheScreen();
  // The title goes out first, then `false` to close the menu. The mark above is there although
  // `sInfo` still says "Mr.".
  expect(calls).toEqual([titles[2], false]);

  // A new object with another title replaces the mark that the tap had left on "Dr.".
  screen.rerender(chooser({ salutationValue: 'Mrs.' }));
  expect(screen.getByRole('radio', { checked: true, name: 'Mrs.' })).toBeOnTheScreen();
  screen.rerender(chooser(person, false));
  expect(screen.queryAllByRole('radio')).toEqual([]);
});
