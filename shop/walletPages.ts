import type { FastifyInstance } from 'fastify';
import { STYLE } from './checkoutPages';
import type { Mobikwik } from './mobikwik';
import { inRupees } from './money';

/** Where adding money begins, and where it is over. */
export const TOP_UP = '/gateway/wallet/add-money';
export const TOPPED_UP = '/gateway/wallet/money-added';

const page = (body: string): string => `<!doctype html><html lang="en"><head><meta charset="utf-8">
  <meta name="viewport" content="width=device-width, initial-scale=1"><title>Mobikwik</title>
  <style>${STYLE}</style></head><body><main>${body}</main></body></html>`;

/** The wallet's own pages for adding money. Whoever tries the app decides whether the bank pays. */
export const registerWalletPages = (server: FastifyInstance, mobikwik: Mobikwik): void => {
  type Asked = { Querystring: { topUp: string } };

  server.get<Asked>(TOP_UP, ({ query: { topUp } }, reply) => {
    const amount = `₹${inRupees(mobikwik.plannedAmount(topUp))}`;
    const go = (query: string) => `onclick="location.href='${TOPPED_UP}${query}'"`;
    return reply.type('text/html; charset=utf-8').send(
      page(`<p>Add money to your Mobikwik wallet</p><h1>${amount}</h1>
        <button id="pay" ${go(`?topUp=${Number(topUp)}`)}>Add ${amount}</button>
        <button ${go('')}>Let the bank decline it</button>`),
    );
  });

  server.get<Asked>(TOPPED_UP, ({ query: { topUp } }, reply) => {
    mobikwik.topUp(topUp);
    return reply.type('text/html; charset=utf-8').send(page('<p role="status">Back to Velora…</p>'));
  });
};
