/*
 * Tests the country code picker through what a shopper sees and what the caller is handed. The
 * first test follows the shown code before, with and without a loaded list, then lets the request
 * fail and tries again. The second picks a country in each of the two kinds of list and compares
 * the texts handed back.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { testShop } from '@/../scripts/testShop';
import type { Layer } from '@/components/sheets/Layer';
import { showNotice } from '@/platform/alert';
import { PickerPhoneApi } from './PickerPhoneApi';

// Glyphs draw themselves again when their font has come.
jest.mock('expo-font', () => ({ isLoaded: () => true }));

jest.mock('@/platform/alert', () => ({ showNotice: jest.fn() }));

// The dialog without its slow way in and out.
jest.mock('@/components/sheets/Layer', () => ({
  Layer: ({ isVisible, children }: ComponentProps<typeof Layer>) => (isVisible ? children : null),
}));

const shop = testShop();

/**
 * Matches the start of the name only, since the code now shown follows it.
 */
const press = () => fireEvent.press(screen.getByRole('button', { name: /^Country code/ }));
const isDialogOpen = () => screen.queryByText('Select country code') !== null;
const findRow = (name: string) => screen.findByRole('radio', { name });

test('the code that the caller holds shows before the list has come, with it, and without it', async () => {
  const field = <PickerPhoneApi PickerValueHolder="44" />;
  render(field);
  expect(screen.getByText('+44')).toBeOnTheScreen();
  expect(await screen.findByText('+44 United Kingdom')).toBeOnTheScreen();
  // With nothing held by the caller, the loaded list falls back to India.
  screen.rerender(<PickerPhoneApi />);
  expect(screen.getByText('+91 India')).toBeOnTheScreen();
  screen.unmount();

  // Set after the unmount: the list lives in the component's state, so the next mount has to ask
  // for it anew and meets the failure.
  shop.faults.add({ operation: 'getAllCountryCodes', kind: 'fail', reply: { status: 404 } });
  render(field);
  press();
  // The dialog closes when there is nothing to choose from, and says why.
  await waitFor(() => expect(isDialogOpen()).toBe(false));
  // The press came before the failed reply, so the dialog was open; a failure behind a closed
  // dialog gives no notice.
  expect(showNotice).toHaveBeenCalledTimes(1);
  expect(screen.getByText('+44')).toBeOnTheScreen();

  // The next tap asks again.
  press();
  expect(await findRow('+ 91 India')).not.toBeChecked();
});

// The columns are the screen, the row to tap, and the value and code expected back. The city list
// keeps its leading blank in ' 971 UAE' and gives 'ARE' instead of digits.
test.each([
  [undefined, '+ 61 Australia', '61 Australia', '61'],
  ['citySelection', '+ 971 UAE', ' 971 UAE', 'ARE'],
])(
  'the chosen country is handed back once the dialog has closed: %s',
  async (screenName, row, value, code) => {
    // Both callbacks write to one list, so the test also fixes their order: value first, then
    // code.
    const calls: string[] = [];
    render(
      <PickerPhoneApi
        screenName={screenName}
        onSelectOption={(text) => calls.push(text)}
        onSelectOptionpickerCode={(text) => calls.push(text)}
      />,
    );
    press();
    expect(await findRow('+ 91 India')).toBeChecked();
    fireEvent.press(await findRow(row));
    expect(calls).toEqual([value, code]);
    expect(isDialogOpen()).toBe(false);
  },
);
