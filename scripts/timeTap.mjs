// Taps a gift in the product list, and takes the time until its page shows the picture.
import { openGifts } from './scrollGifts.mjs';
import { median } from './timeStart.mjs';

const RUNS = 5;
/** Until the list rests, and the code of the next page is there. */
const REST = 4000;

/** In the page: resolves to the milliseconds from the next tap to the frame after the one with the large picture. */
const timePicture = () =>
  new Promise((resolve) => {
    const isThere = () =>
      [...document.images].some(
        ({ naturalWidth, width, height }) => naturalWidth && width > 300 && height > 300,
      );
    const watch = ({ timeStamp }) => {
      const look = () => {
        if (isThere()) requestAnimationFrame(() => resolve(performance.now() - timeStamp));
        else requestAnimationFrame(look);
      };
      look();
    };
    document.addEventListener('pointerup', watch, { once: true, capture: true });
  });

/** Resolves to the median in milliseconds, at the machine's own speed. */
export const timeTap = async (browser, shop) => {
  const times = [];
  for (let run = 0; run < RUNS; run += 1) {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true });
    await openGifts(page, shop);
    await page.waitForTimeout(REST);
    const [time] = await Promise.all([
      page.evaluate(timePicture),
      page.getByText('Chocolate Truffle Cake').first().click(),
    ]);
    times.push(time);
    await page.close();
  }
  return median(times);
};
