/*
 * Serves a simulated payment page and the calls that its buttons make. Two addresses return the
 * same page, and its script tells by the path whether to report the end to the app's web view or
 * to lead the browser on. The buttons post the page's own query string back, so reference and
 * amount reach `gateways` as they came in the address. Button ids must match the keys of `choices`
 * in the script.
 */
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import type { ShopClock } from './clock';
import type { Gateways } from './gateways';
import { inRupees } from './money';

/** The words of the payment companies. */
const WAYS: Record<string, string> = {
  upi: 'UPI',
  netbanking: 'Net banking',
  nb: 'Net banking',
  card: 'Card',
};

/**
 * Writes numeric references, so `<` becomes `&#60;`. One pass is enough, and the `&` it adds is
 * not replaced again.
 */
const escaped = (text: string): string => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/**
 * Tells the app how it ended, in the words of `src/platform/checkouts.ts`. A page that the shop itself has opened tells
 * nothing, and leads back to the shop.
 */
const SCRIPT = `
const isOfShop = location.pathname === '/gateway/page';
const tell = (end) => {
  if (!isOfShop) window.ReactNativeWebView.postMessage(JSON.stringify(end));
  else location.replace(end.kind === 'lost' ? '/gateway/lost' : '/gateway/checkout/payment-status');
};
const ask = (what, more = '') => fetch('/gateway/' + what + location.search + more, { method: 'POST' });
const pay = async (more) => (await ask('pay', more)).json();
const choices = {
  pay: async () => tell(await pay()),
  refuse: async () => { await ask('refuse'); tell({ kind: 'refused', reason: 'The bank has declined the payment' }); },
  lose: async () => { await pay(); tell({ kind: 'lost' }); },
  later: async () => { await pay('&isLate=Y'); tell({ kind: 'left' }); },
  hang: () => { document.querySelector('main').innerHTML = '<p role="status">Waiting for your bank…</p>'; },
};
for (const button of document.querySelectorAll('button'))
  button.onclick = () => { for (const other of document.querySelectorAll('button')) other.disabled = true; choices[button.id](); };
`;

/**
 * `#pay` and `button:disabled` rely on the ids in the markup and on the script, which disables the
 * buttons after the first click.
 */
export const STYLE = `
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
  // Query values arrive as text, hence the `Number` and the comparison with 'Y' below. Only the
  // choice `later` adds `isLate`.
  type Asked = { Querystring: Record<'service' | 'reference' | 'amount' | 'way' | 'isLate', string> };

  // Escapes the title but inserts `body` as it is, so callers escape what they put into it.
  const page = (title: string, body: string) => `<!doctype html><html lang="en"><head><meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1"><title>${escaped(title)}</title>
    <style>${STYLE}</style></head><body>${body}</body></html>`;

  // A way without an entry in `WAYS` is shown by its own name. Only ways that contain "upi", in
  // either case, offer the late confirmation.
  const askForMoney = ({ query: { service, amount, way } }: FastifyRequest<Asked>, reply: FastifyReply) =>
    reply.type('text/html; charset=utf-8').send(
      page(
        service,
        `<main><p>Velora asks for</p><h1>₹${inRupees(Number(amount))}</h1>
      <p>${escaped(WAYS[way] ?? way)}. This stands in for ${escaped(service)}: choose how the payment goes.</p>
      <button id="pay">Pay ₹${inRupees(Number(amount))}</button><button id="refuse">Let the bank decline it</button>
      <button id="lose">Pay, but lose the connection</button><button id="hang">Hear nothing from the bank</button>
      ${/upi/i.test(way) ? '<button id="later">Pay, but let the bank confirm it later</button>' : ''}
      </main><script>${SCRIPT}</script>`,
      ),
    );
  server.get<Asked>('/gateway/checkout', askForMoney);
  server.get<Asked>('/gateway/page', askForMoney);
  // The script leads here after each end but `lost`, when the shop opened the page itself.
  server.get('/gateway/checkout/payment-status', (_request, reply) =>
    reply.type('text/html; charset=utf-8').send(page('Velora', '<p role="status">Back to Velora…</p>')),
  );
  server.get('/gateway/lost', (_request, reply) => reply.code(502).send());

  server.post<Asked>('/gateway/refuse', ({ query: { reference } }) => {
    gateways.refuse(reference);
    return {};
  });

  // The script awaits this call before it reports a lost connection too, so there the charge has
  // been tried although the app is not told its result.
  server.post<Asked>('/gateway/pay', ({ query: { reference, amount, isLate } }) => {
    const charge = gateways.charge(reference, Number(amount), clock.now(), isLate === 'Y');
    // Without a charge the answer is a refusal in the body, not an HTTP error, so the script can
    // pass either one on unchanged.
    return charge
      ? { kind: 'paid', paymentId: `pay_${reference}`, signature: `signed-${reference}` }
      : { kind: 'refused', reason: 'This bill is not open' };
  });
};
