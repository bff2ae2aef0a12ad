import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import type { FastifyInstance } from 'fastify';

const pack = promisify<string | Buffer, Buffer>(gzip);

const PACKABLE = /json|text|svg|icon|ttf/;
/** Bytes that fit into the first packet either way. */
const LITTLE = 1000;

/** Answers are sent as small as those of any real server. */
export const packAnswers = (server: FastifyInstance): void => {
  server.addHook('onSend', async (request, reply, payload) => {
    const isText = typeof payload === 'string' || Buffer.isBuffer(payload);
    if (!isText || payload.length < LITTLE || reply.hasHeader('content-encoding')) return payload;
    if (!PACKABLE.test(`${reply.getHeader('content-type')}`)) return payload;
    if (!request.headers['accept-encoding']?.includes('gzip')) return payload;
    reply.removeHeader('content-length').headers({ 'content-encoding': 'gzip', vary: 'accept-encoding' });
    return pack(payload);
  });
};
