import { render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { lateComponent } from './lateComponent';

/** Takes longer to draw than its neighbour rests. */
const Slow = ({ text }: { text: string }) => {
  const end = performance.now() + 8;
  while (performance.now() < end);
  return <Text>{text}</Text>;
};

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
