/*
 * Runs the countdown and the repeated question to the server on fake timers, with a small page
 * that keeps the record in state and hands it back as a property. `records` collects what each
 * drawing of that page was given.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { getCartExpiryDetails } from '@/network/operations/cart';
import { clearTimerDetails } from '@/utils/systemCalls';
import { CartExpiry, type CartExpiryDetails } from './CartExpiry';

jest.mock('@/network/operations/cart', () => ({ getCartExpiryDetails: jest.fn() }));

let records: CartExpiryDetails[] = [];
/** Hands the records back, as the delivery page does. */
const Page = ({ first }: { first: CartExpiryDetails }) => {
  const [record, setRecord] = useState(first);
  records.push(record);
  return <CartExpiry cartExpiryDetails={record} changeExpiryDetails={setRecord} />;
};

/**
 * The async variant lets promises settle between timers, which the mocked answer needs.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

beforeEach(() => {
  records = [];
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('the time runs down, also while the phone sleeps, and its end is told once', async () => {
  render(<Page first={{ nearToExpiry: true, expiryInSec: 3725, cartItemIndex: 2 }} />);
  screen.getByText('1:02:05');
  await pass(1);
  screen.getByText('1:02:04');
  // Moves the clock without firing timers, as sleep does. From 3725 seconds, 1 + 3600 + 1 are gone
  // after the next tick: 123 are left, or 0:02:03.
  jest.setSystemTime(Date.now() + 3600_000);
  await pass(1);
  screen.getByText('0:02:03');
  await pass(200);
  expect(screen.queryByText(/Time left/)).toBeNull();
  // Ticks stay inside the countdown, so the page is drawn just twice: at the start and at the end.
  expect(records).toHaveLength(2);
  expect(records[1]).toEqual({ nearToExpiry: true, expiryInSec: 0, cartItemIndex: 2 });
});

test('while there is time the server is asked when it said, until the order is made', async () => {
  const later = { nearToExpiry: false, hitAfterInMs: 300_000 };
  jest.mocked(getCartExpiryDetails).mockResolvedValueOnce({ status: 200, cartExpiryDetails: later });
  render(<Page first={{ nearToExpiry: false, hitAfterInMs: 600_000 }} />);
  await pass(599);
  expect(getCartExpiryDetails).not.toHaveBeenCalled();
  await pass(1);
  expect(records.at(-1)).toEqual(later);
  // The answer has set a new timer of 300 seconds. Clearing it keeps the count of questions at
  // one.
  await act(clearTimerDetails);
  await pass(300);
  expect(getCartExpiryDetails).toHaveBeenCalledTimes(1);
});
