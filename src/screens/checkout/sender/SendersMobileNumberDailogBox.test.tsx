/*
 * Drives the dialog through one full purchase-side story with fake timers: it opens after its
 * delay, refuses a number, takes another country code and then hands the number over. A helper
 * renders it around an empty record and gathers both callbacks in one list, so the test sees what
 * was reported and in which order. The record itself is checked apart from that list, since the
 * dialog changes it in place.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import type { SenderDetails, SenderInfo } from '@/base/routes/deliveryDetails';
import type { PickerPhoneApi } from '@/components/fields/PickerPhoneApi';
import type { Layer } from '@/components/sheets/Layer';
import { SendersMobileNumberDailogBox } from './SendersMobileNumberDailogBox';

jest.mock('expo-font', () => ({ isLoaded: () => true }));

// The dialog without its slow way in and out.
jest.mock('@/components/sheets/Layer', () => ({
  Layer: ({ isVisible, children }: ComponentProps<typeof Layer>) => (isVisible ? children : null),
}));

/**
 * Set again whenever the mocked picker renders, so a test calls the handlers of the latest render.
 */
let chooseCode: (value: string, code: string) => void;
jest.mock('@/components/fields/PickerPhoneApi', () => ({
  PickerPhoneApi: ({ onSelectOption, onSelectOptionpickerCode }: ComponentProps<typeof PickerPhoneApi>) => {
    chooseCode = (value, code) => {
      onSelectOption?.(value);
      onSelectOptionpickerCode?.(code);
    };
    return null;
  },
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const open = () => {
  const senderDetails = { primaryContactNumber: '', primaryCountryCode: '' } as SenderDetails;
  const calls: unknown[] = [];
  render(
    <SendersMobileNumberDailogBox
      visible
      senderDetails={senderDetails}
      senderInfo={{} as SenderInfo}
      updateSenderDetails={(_info, details, isFromPrompt) => calls.push(details, isFromPrompt)}
      onPressCancel={() => calls.push('closed')}
    />,
  );
  expect(screen.queryByText('SAVE')).toBeNull();
  act(() => jest.advanceTimersByTime(1000));
  const type = (text: string) =>
    fireEvent.changeText(screen.getByPlaceholderText('*Enter Mobile Number'), text);
  const save = () => fireEvent.press(screen.getByText('SAVE'));
  return { senderDetails, calls, type, save };
};

test('the dialog takes a number once it fits the country, and writes it into the record of the page', () => {
  const { senderDetails, calls, type, save } = open();
  type('987654321');
  save();
  // Nine digits do not fit the default "91 India", so the press reports nothing. Typing alone has
  // already written "+91" into the record.
  expect(calls).toEqual([]);
  expect(senderDetails.primaryCountryCode).toBe('+91');

  act(() => chooseCode('65 Singapore', '65'));
  expect(senderDetails).toMatchObject({ primaryCountryCode: '65', primaryCountryCodeValue: '65 Singapore' });
  expect(calls).toEqual([]);
  // A button takes no second press at once.
  act(() => jest.advanceTimersByTime(1000));
  save();
  // The record is handed over first, and the cancel callback follows even after a successful save.
  expect(calls).toEqual([senderDetails, true, 'closed']);
  expect(senderDetails.primaryContactNumber).toBe('987654321');
});
