/*
 * Checks which tab is marked and how far the bar has faded in at given scroll positions.
 */
import { getPDPHeaderStatus } from './productPage';

test.each([
  [390, '', 0],
  [425, 'DETAILS', 0.5],
  [999, 'DETAILS', 1],
  [1000, 'REVIEWS', 1],
  [1600, 'MORE', 1],
])('scrolled to %d, the tab bar marks %j', (lastPos, selectedTab, fedIn) => {
  // At 425 the bar is at 25 / 50 = 0.5; Reviews waits until 900 + 100 = 1000.
  const page = { detailsPos: 400, reviesPos: 900, morePos: 1500, moreHeight: 300 };
  expect(getPDPHeaderStatus({ ...page, lastPos })).toEqual({ selectedTab, fedIn });
});

test('the first section there is gets its tab at once', () => {
  const page = { detailsPos: 0, reviesPos: 0, morePos: 600, lastPos: 610 };
  expect(getPDPHeaderStatus({ ...page, moreHeight: 300 })).toEqual({ selectedTab: 'MORE', fedIn: 0.2 });
  // A height of 40 is not above 50, so the section counts as absent.
  expect(getPDPHeaderStatus({ ...page, moreHeight: 40 })).toEqual({ selectedTab: '', fedIn: 0 });
});
