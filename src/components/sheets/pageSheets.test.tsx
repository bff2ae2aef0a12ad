/*
 * Checks `PageSheets` and `PageSheet` together at the moments when one sheet leaves while another,
 * or the same one, comes in. Motions are replaced by timers on the fake clock, so a test can stop
 * 50 ms into them and look at the state between. `openPage` starts each test with the gift sheet
 * fully open and returns the sheets with a list of those that have left the screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Animated, Pressable, Text } from 'react-native';
import { PageSheet } from './PageSheet';
import { PageSheets } from './pageSheets';

beforeEach(() => {
  jest.useFakeTimers();
  // Under Jest every motion is over at once; here it takes its time.
  jest.spyOn(Animated, 'timing').mockImplementation((_, { duration = 0 }) => {
    let timer: NodeJS.Timeout;
    return {
      start: (end) => {
        timer = setTimeout(() => end?.({ finished: true }), duration);
      },
      // A motion that is stopped never calls `end`, so an exit that is broken off reports nothing.
      stop: () => clearTimeout(timer),
      reset: () => undefined,
    };
  });
});
afterEach(() => jest.useRealTimers());

/** Until the sheets have moved in or out. */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));
const midway = () => act(() => jest.advanceTimersByTimeAsync(50));

/**
 * Counts mounts, not draws: the initializer in `Steps` runs once for each mount, so the number on
 * the screen changes only when the content is built anew.
 */
let openings = 0;
/** Remembers something from its beginning on, as a sheet of several steps does. */
const Steps = () => {
  const [opening] = useState(() => {
    openings += 1;
    return openings;
  });
  return <Text>{`Opening ${opening}`}</Text>;
};

const openPage = async () => {
  openings = 0;
  const sheets = new PageSheets<{ gift: { name: string }; place: undefined }>();
  const closed: string[] = [];
  render(
    <>
      <PageSheet sheets={sheets} name="gift" label="Gift" onClosed={() => closed.push('gift')}>
        {({ name }) => (
          <Pressable onPress={() => sheets.open('place')}>
            <Text>{name}</Text>
            <Steps />
          </Pressable>
        )}
      </PageSheet>
      <PageSheet sheets={sheets} name="place" label="Place" onClosed={() => closed.push('place')}>
        {() => <Text>Where to?</Text>}
      </PageSheet>
    </>,
  );
  await act(async () => sheets.open('gift', { name: 'Roses' }));
  await settle();
  return { sheets, closed };
};

test('a sheet opens another, keeps its content until it is gone, and its end does not close the other', async () => {
  const { sheets, closed } = await openPage();
  fireEvent.press(screen.getByText('Roses'));
  await midway();
  expect(screen.getByText('Roses')).toBeOnTheScreen();
  expect(screen.getByText('Where to?')).toBeOnTheScreen();
  await settle();
  expect(closed).toEqual(['gift']);
  expect(screen.queryByLabelText('Gift')).toBeNull();
  expect(screen.getByLabelText('Place')).toBeOnTheScreen();

  // A piece of the first sheet that still asks to be closed
  act(() => sheets.close('gift'));
  await settle();
  expect(screen.getByText('Where to?')).toBeOnTheScreen();
});

// `opened` is already empty midway, so opening the same name raises `opening` from 1 to 2. The new
// key mounts `Steps` afresh, and the empty `closed` shows that the interrupted exit was not
// reported as an end.
test('a sheet that is opened again while it is still on its way out begins anew', async () => {
  const { sheets, closed } = await openPage();
  fireEvent(screen.getByTestId('backdrop'), 'responderRelease');
  await midway();
  expect(sheets.opened).toBeUndefined();
  await act(async () => sheets.open('gift', { name: 'Tulips' }));
  await settle();
  expect(screen.getByText('Tulips')).toBeOnTheScreen();
  expect(screen.getByText('Opening 2')).toBeOnTheScreen();
  expect(closed).toEqual([]);
});
