/*
 * Checks that a late component appears on a page that keeps drawing, and that a failed load is
 * told once and tried again by the next component.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { lateComponent } from './lateComponent';

/** Takes longer to draw than its neighbour rests. */
const Slow = ({ text }: { text: string }) => {
  // Blocks for 8 ms, twice the pause of `Restless`, so a new change is due before a drawing is
  // done.
  const end = performance.now() + 8;
  while (performance.now() < end);
  return <Text>{text}</Text>;
};

/**
 * Each count sets the timer for the next, so the changes never end while it is mounted.
 */
const Restless = () => {
  const [count, setCount] = useState(0);
  useEffect(() => {
    const timer = setTimeout(() => setCount(count + 1), 4);
    return () => clearTimeout(timer);
  }, [count]);
  return <Text>{count}</Text>;
};

test('what has arrived is drawn although the page never rests', async () => {
  const Late = lateComponent(async () => Slow);
  render(
    <>
      <Restless />
      {['One', 'Two', 'Three', 'Four'].map((text) => (
        <Late key={text} text={text} />
      ))}
    </>,
  );
  await screen.findByText('Four');
});

test('code that does not arrive is reported, and asked for again with the next drawing', async () => {
  // Only the first call fails; later ones bring `Slow`.
  const load = jest.fn(async () => Slow).mockRejectedValueOnce(new Error('no network'));
  const onFail = jest.fn();
  const Late = lateComponent(load, onFail);
  const { unmount } = render(<Late text="One" />);
  await waitFor(() => expect(onFail).toHaveBeenCalledWith({ text: 'One' }));
  // A mounted component does not ask again by itself; a new one does.
  unmount();
  render(<Late text="Two" />);
  await screen.findByText('Two');
  expect(onFail).toHaveBeenCalledTimes(1);
});
