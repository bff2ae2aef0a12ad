import { existsSync, readFileSync } from 'node:fs';
import { extname, join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants } from 'node:zlib';
import type { FastifyReply, FastifyRequest } from 'fastify';

const MEDIA_TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.css': 'text/css',
};

/** These are as small as they can be. */
const PACKED_ALREADY = ['.png', '.ico', '.woff2'];

/** Another content gives such a file another name. */
const NAMED_BY_CONTENT = /[-.][0-9a-f]{32}\./;

const brotli = promisify(brotliCompress);
/** The very smallest form would take seconds. */
const pack = (content: Buffer): Promise<Buffer> =>
  brotli(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } });
const packed = new Map<string, Promise<Buffer>>();

const packOnce = (file: string): Promise<Buffer> => {
  const work = packed.get(file) ?? pack(readFileSync(file));
  packed.set(file, work);
  return work;
};

/** Sends a file of the app's web build; any path that is none opens the app. */
export const sendAppFile = async (
  webBuild: string,
  path: string,
  request: FastifyRequest,
  reply: FastifyReply,
) => {
  const wanted = join(webBuild, normalize(`/${path}`));
  const file = extname(path) && existsSync(wanted) ? wanted : join(webBuild, 'index.html');
  const isLasting = NAMED_BY_CONTENT.test(file);
  reply
    .type(MEDIA_TYPES[extname(file)] ?? 'application/octet-stream')
    .header('cache-control', isLasting ? 'max-age=31536000, immutable' : 'no-cache');
  const isPacked = isLasting && !PACKED_ALREADY.includes(extname(file));
  if (!isPacked || !request.headers['accept-encoding']?.includes('br')) return reply.send(readFileSync(file));
  return reply.headers({ 'content-encoding': 'br', vary: 'accept-encoding' }).send(await packOnce(file));
};
