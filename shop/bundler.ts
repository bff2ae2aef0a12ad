import { connect } from 'node:net';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';

/** Loaded at once and without checks: three times as fast, for pages that need not follow changes. */
const asReleased = (page: string): string =>
  page.replace(/\bdev=true\b/, 'dev=false&minify=false').replace(/\blazy=true\b/, 'lazy=false');

/**
 * While the app is being developed its files come from a bundler. The shop hands them on, so that several people can
 * share one bundler, each with a shop of their own in front of it.
 */
export const fetchFromBundler = async (
  bundler: string,
  isLive: boolean,
  request: FastifyRequest,
  reply: FastifyReply,
) => {
  const answer = await fetch(bundler + request.url);
  const type = answer.headers.get('content-type') ?? '';
  reply.code(answer.status).type(type || 'application/octet-stream');
  if (!isLive && type.startsWith('text/html')) return reply.send(asReleased(await answer.text()));
  return reply.send(answer.body ?? '');
};

/** Lets pages hear from the bundler which files have changed. */
export const hearOfChanges = (server: FastifyInstance, bundler: string): void => {
  const { hostname, port } = new URL(bundler);
  server.server.on('upgrade', ({ method, url, rawHeaders }, page, head) => {
    const socket = connect(Number(port), hostname);
    const pairs = rawHeaders.flatMap((name, index) =>
      index % 2 ? [] : [`${name}: ${name.toLowerCase() === 'origin' ? bundler : rawHeaders[index + 1]}`],
    );
    socket.write(`${[`${method} ${url} HTTP/1.1`, ...pairs].join('\r\n')}\r\n\r\n`);
    socket.write(head);
    socket.pipe(page).pipe(socket);
    for (const [one, other] of [
      [socket, page],
      [page, socket],
    ] as const)
      one.on('error', () => other.destroy()).on('close', () => other.destroy());
  });
};
