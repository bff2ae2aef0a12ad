/*
 * Checks the quantity control through its accessible names, and what it says to screen readers.
 * The first test walks from "ADD" up to three and back to none, with and without a bin; the second
 * swaps the product under a mounted `QuantityView`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { AddedQuantity } from './AddedQuantity';
import { QuantityView } from './QuantityView';

// Lets the vector icons take their font as loaded, so no font has to load in a test.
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
])('"ADD" turns into steps, and the last one out brings it back (%s)', (hasBin, less) => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockReset();
  render(<Candles hasBin={hasBin} />);
  const tap = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  tap('ADD Candles');
  tap('One Candles more');
  tap('One Candles more');
  tap('One Candles less');
  tap('One Candles less');
  screen.getByLabelText('1 Candles');
  // The 1 that follows "ADD" is not among them: the count has only just appeared then, and changes
  // alone are said.
  expect(announce.mock.calls.flat()).toEqual(['2 Candles', '3 Candles', '2 Candles', '1 Candles']);
  // Both names stand for the same left button at one piece, and both paths end in `onChange(0)`.
  tap(less);
  screen.getByRole('button', { name: 'ADD Candles' });
});

test('a gift that moves up to the place of another is not said', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockReset();
  const { rerender } = render(<QuantityView name="Candles" quantity={2} onChange={jest.fn()} />);
  // `QuantityView` keys its count by name, so another name mounts a new count instead of changing
  // the old one.
  rerender(<QuantityView name="Balloons" quantity={1} onChange={jest.fn()} />);
  screen.getByLabelText('1 Balloons');
  expect(announce).not.toHaveBeenCalled();
});
