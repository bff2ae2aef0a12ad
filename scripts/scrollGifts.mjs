// Scrolls the product list from its first gift to its thousandth.
const GIFTS = 1000;
/** Points between two frames: a brisk flick of the thumb. */
const STEP = 100;

/** The shop has a few hundred gifts: here they come again and again, each time under another id. */
const repeatGifts = async (route) => {
  const address = new URL(route.request().url());
  const number = Number(address.searchParams.get('page'));
  address.searchParams.set('page', `${number % 10}`);
  const reply = await (await route.fetch({ url: address.href })).json();
  const data = reply.data.map((gift) => ({ ...gift, productId: `${gift.productId}-${number}` }));
  await route.fulfill({ json: { ...reply, data, total: GIFTS } });
};

/** In the page: resolves to the longest time between two frames on the way to the list's end. */
const scrollToEnd = async (step) => {
  // The home page lies beneath and comes before it.
  const list = [...document.querySelectorAll('div')].findLast(
    (element) => element.scrollHeight > 2000 && getComputedStyle(element).overflowY === 'auto',
  );
  const nextFrame = () => new Promise(requestAnimationFrame);
  let longest = 0;
  let last = await nextFrame();
  for (let still = 0; still < 60; ) {
    const place = list.scrollTop;
    list.scrollTop += step;
    still = list.scrollTop === place ? still + 1 : 0;
    const now = await nextFrame();
    longest = Math.max(longest, now - last);
    last = now;
  }
  return longest;
};

export const openGifts = async (page, shop) => {
  await page.route('**/productList?*', repeatGifts);
  // Otherwise the shop soon asks where the gifts go.
  await page.route('**/location-lock-config/**', (route) => route.fulfill({ json: {} }));
  await page.goto(`${shop.origin}/?link=${encodeURIComponent(`${shop.origin}/site/gifts`)}`);
  await page.getByText('Chocolate Truffle Cake').first().waitFor();
};

/** Opens all gifts on a fresh page; resolves to the longest frame in milliseconds and the memory in megabytes. */
export const scrollGifts = async (page, shop) => {
  await openGifts(page, shop);
  const inspector = await page.context().newCDPSession(page);
  const memory = async () => {
    await inspector.send('HeapProfiler.collectGarbage');
    return (await inspector.send('Runtime.getHeapUsage')).usedSize / 1e6;
  };
  const before = await memory();
  const longestFrame = await page.evaluate(scrollToEnd, STEP);
  await page.getByText(`${GIFTS} / ${GIFTS}`).waitFor();
  return { longestFrame, before, after: await memory() };
};
