/*
 * Sends the shop's messages as server-sent events to the app pages that are open, and puts the
 * script that receives them into the app's HTML pages on their way out.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import type { Codes } from './codes';

const isPageOfApp = (url: string, type: unknown): boolean =>
  `${type}`.startsWith('text/html') && !url.startsWith('/site/');

/** Gives the app's pages a phone on which the shop's messages arrive. They are written to the console as well. */
export const registerPhone = (server: FastifyInstance, codes: Codes): void => {
  const script = readFileSync(join(__dirname, 'phonePage.js'), 'utf8');
  const pages = new Set<{ write: (text: string) => unknown }>();

  codes.onMessage = (text, code) => {
    console.log(`Message: ${text}`);
    for (const page of pages) page.write(`data: ${JSON.stringify({ text, code })}\n\n`);
  };

  server.get('/shop/messages', (request, reply) => {
    // Fastify would finish the reply itself; hijacked, it stays open for later messages.
    reply.hijack();
    reply.raw.writeHead(200, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' });
    reply.raw.write(':\n\n');
    pages.add(reply.raw);
    request.raw.on('close', () => pages.delete(reply.raw));
  });

  server.addHook('onSend', async (request, reply, payload) => {
    if (!isPageOfApp(request.url, reply.getHeader('content-type'))) return payload;
    const html = await new Response(payload as BodyInit).text();
    // The added script makes the body longer than this length says.
    reply.removeHeader('content-length');
    // A function, because `$&` and the like inside the script would be expanded in a plain
    // replacement string.
    return html.replace('<head>', () => `<head><script>${script}</script>`);
  });
};
