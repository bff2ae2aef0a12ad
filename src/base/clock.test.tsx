/*
 * Renders a date label under fake timers and checks that it follows the phone's day, both when
 * midnight passes and when the app returns to the front.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AppState, Text } from 'react-native';
import { useToday } from './clock';
import { writeTime } from './clockTime';
import { describeInZones } from './testInZones';

const Today = () => <Text>{writeTime(useToday(), 'D MMMM')}</Text>;

describeInZones(() => {
  test('a page follows the day where the phone is, also when the app has slept through midnight', () => {
    jest.useFakeTimers({ now: new Date('2027-03-01T23:58:40') });
    const listen = jest.spyOn(AppState, 'addEventListener');
    render(<Today />);
    // From 23:58:40 these 79 seconds lead to 23:59:59, still the old day.
    act(() => jest.advanceTimersByTime(79_000));
    screen.getByText('1 March');
    act(() => jest.advanceTimersByTime(1000));
    screen.getByText('2 March');

    // Moving the system time fires no timer, so only the "active" call can bring the new day.
    jest.setSystemTime(new Date('2027-03-04T09:00'));
    for (const [, hear] of listen.mock.calls) act(() => hear('active'));
    screen.getByText('4 March');
    screen.unmount();
    expect(jest.getTimerCount()).toBe(0);
    jest.useRealTimers();
  });
});
