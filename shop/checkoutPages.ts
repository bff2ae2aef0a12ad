import type { FastifyInstance } from 'fastify';
import type { ShopClock } from './clock';
import type { Gateways } from './gateways';
import { inRupees } from './money';

const escaped = (text: string): string => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** Tells the app how it ended, in the words of `src/platform/checkouts.ts`. */
const SCRIPT = `
const tell = (end) => window.ReactNativeWebView.postMessage(JSON.stringify(end));
const pay = async () => (await fetch('/gateway/pay' + location.search, { method: 'POST' })).json();
const choices = {
  pay: async () => tell(await pay()),
  refuse: () => tell({ kind: 'refused', reason: 'The bank has declined the payment' }),
  lose: async () => { await pay(); tell({ kind: 'lost' }); },
  hang: () => { document.querySelector('main').innerHTML = '<p role="status">Waiting for your bank…</p>'; },
};
for (const button of document.querySelectorAll('button'))
  button.onclick = () => { for (const other of document.querySelectorAll('button')) other.disabled = true; choices[button.id](); };
`;

const STYLE = `
body { margin: 0; padding: 24px; font: 15px/1.45 Inter, system-ui, sans-serif; color: #191a0b; }
h1 { margin: 4px 0 24px; font-size: 32px; }
p { color: #555; margin: 0 0 16px; }
button { display: block; width: 100%; min-height: 48px; margin: 0 0 12px; border: 1px solid #d5d5d5; border-radius: 8px;
  background: #fff; font: inherit; color: inherit; cursor: pointer; }
#pay { border: 0; background: #23408e; color: #fff; font-weight: 600; }
button:disabled { opacity: 0.5; }`;

/**
 * The page on which a payment company takes the money. Whoever tries the app decides how it goes; the card is not asked
 * for again, since the app has handed it over.
 */
export const registerCheckouts = (server: FastifyInstance, gateways: Gateways, clock: ShopClock): void => {
  type Asked = { Querystring: Record<'service' | 'reference' | 'amount' | 'way', string> };

  server.get<Asked>('/gateway/checkout', ({ query: { service, amount, way } }, reply) =>
    reply.type('text/html; charset=utf-8').send(`<!doctype html><html lang="en"><head><meta charset="utf-8">
      <meta name="viewport" content="width=device-width, initial-scale=1"><title>${escaped(service)}</title>
      <style>${STYLE}</style></head><body><main><p>Velora asks for</p><h1>₹${inRupees(Number(amount))}</h1>
      <p>${escaped(way)}. This stands in for ${escaped(service)}: choose how the payment goes.</p>
      <button id="pay">Pay ₹${inRupees(Number(amount))}</button><button id="refuse">Let the bank decline it</button>
      <button id="lose">Pay, but lose the connection</button><button id="hang">Hear nothing from the bank</button>
      </main><script>${SCRIPT}</script></body></html>`),
  );

  server.post<Asked>('/gateway/pay', ({ query: { reference, amount } }) => {
    const charge = gateways.charge(reference, Number(amount), clock.now());
    return charge
      ? { kind: 'paid', paymentId: `pay_${reference}`, signature: `signed-${reference}` }
      : { kind: 'refused', reason: 'This bill is not open' };
  });
};
