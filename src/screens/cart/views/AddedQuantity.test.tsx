import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AddedQuantity } from './AddedQuantity';

jest.mock('expo-font', () => ({ isLoaded: () => true }));

const Candles = ({ hasBin }: { hasBin: boolean }) => {
  const [quantity, setQuantity] = useState(0);
  const add = () => setQuantity(1);
  return (
    <AddedQuantity name="Candles" quantity={quantity} onAdd={add} onChange={setQuantity} hasBin={hasBin} />
  );
};

test.each([
  [true, 'Remove Candles'],
  [false, 'One Candles less'],
])(
  'the second of two quick taps does not undo the first; the steps between take each tap (%s)',
  (hasBin, less) => {
    jest.useFakeTimers();
    render(<Candles hasBin={hasBin} />);
    const tap = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
    tap('ADD Candles');
    tap(less);
    tap('One Candles more');
    tap('One Candles more');
    tap('One Candles less');
    tap('One Candles less');
    screen.getByLabelText('1 Candles');

    jest.advanceTimersByTime(500);
    tap(less);
    tap('ADD Candles');
    expect(screen.queryByLabelText('1 Candles')).toBeNull();
    jest.advanceTimersByTime(500);
    tap('ADD Candles');
    screen.getByLabelText('1 Candles');
    jest.useRealTimers();
  },
);
