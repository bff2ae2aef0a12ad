import { type Shop, startShop } from './server';

let shop: Shop;
beforeAll(async () => {
  shop = await startShop();
});
afterAll(() => shop.close());

const send = async (comment: string) => {
  const headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
  const body = `userName=Asha&comment=${encodeURIComponent(comment)}`;
  const reply = await fetch(`${shop.origin}/api/v1.3/appFeedbackSubmit`, { method: 'POST', headers, body });
  return reply.json();
};

test('each feedback gets a ticket of its own, and some are refused', async () => {
  const tickets = [await send('Lovely cakes'), await send('More roses')].map(({ seqId }) => seqId);
  expect(tickets).toEqual(['100234', '100235']);
  expect(await send('fail')).toMatchObject({ status: 500 });
});
