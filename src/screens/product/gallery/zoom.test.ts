/*
 * Checks the arithmetic of moveView with plain numbers, without gestures or animation.
 */
import { moveView } from './zoom';

const frame = { x: 0, y: 0, width: 400, height: 300 };
const whole = { scale: 1, x: 0, y: 0 };
const centre = { x: 0, y: 0 };

test('what lies under the fingers stays there, and the picture fills its frame', () => {
  // A point right of the centre stays where it is, so the centre moves left.
  expect(moveView(whole, frame, { x: 50, y: 0 }, { x: 50, y: 0 }, 2)).toEqual({ scale: 2, x: -50, y: 0 });
  expect(moveView(whole, frame, centre, { x: 30, y: 30 }, 1)).toEqual(whole);
  expect(moveView({ scale: 2, x: 0, y: 0 }, frame, centre, { x: 900, y: -900 }, 1)).toEqual({
    scale: 2,
    x: 200,
    y: -150,
  });
  // Scale 1 leaves no room to move, so both offsets are clamped to zero; y comes up from -75 and
  // stops at the lower bound -0, which toEqual tells from 0.
  expect(moveView({ scale: 2, x: 200, y: -150 }, frame, centre, centre, 0.1)).toEqual({
    ...whole,
    y: -0,
  });
  expect(moveView({ scale: 2, x: 0, y: 0 }, frame, centre, centre, 9).scale).toBe(3);
});
