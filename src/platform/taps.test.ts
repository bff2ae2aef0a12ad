/*
 * Sends rows of taps through `isSlip` and compares which of them are dropped. The last tap is kept
 * between calls, so each row has to forget it first.
 */
import { forgetTap, isSlip } from './taps';

const proceed = { view: {}, name: 'Proceed' };
const pay = { view: {}, name: 'Pay' };
const plus = { view: {}, name: 'One more' };

test.each([
  { what: 'another button in its place', taps: [proceed, pay], dropped: [false, true] },
  { what: 'going on tapping', taps: [proceed, pay, pay, pay, pay], dropped: [false, true, true, true, true] },
  { what: 'the same button', taps: [plus, plus, plus], dropped: [false, false, false] },
  {
    what: 'a button that was turned into another',
    taps: [proceed, { ...proceed, name: 'Pay' }],
    dropped: [false, true],
  },
  {
    what: 'whoever has seen the first one fail',
    taps: [proceed, pay, pay],
    pause: 440,
    dropped: [false, true, false],
  },
  { what: 'after a moment', taps: [proceed, pay], pause: 600, dropped: [false, false] },
  { what: 'elsewhere', taps: [proceed, pay], step: 24, dropped: [false, false] },
])('quick taps on $what', ({ taps, dropped, pause = 300, step = 0 }) => {
  forgetTap();
  // At 300 ms apart, the slip at 300 holds until 650, so the tap at 600 is dropped too. At 440 ms
  // apart it holds until 790, and the tap at 880 counts.
  const answers = taps.map((tap, index) =>
    isSlip({ ...tap, x: 200 + index * step, y: 800, time: index * pause }),
  );
  expect(answers).toEqual(dropped);
});
