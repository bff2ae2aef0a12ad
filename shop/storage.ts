import { extname } from 'node:path';
import type { FastifyInstance } from 'fastify';
import { spread } from './catalogue/making';
import type { Faults } from './faults';

const FOLDER = '/storage/';

const MEDIA_TYPES: Record<string, string> = {
  '.png': 'image/png',
  '.mp4': 'video/mp4',
  '.mov': 'video/quicktime',
  '.mp3': 'audio/mpeg',
  '.m4a': 'audio/mp4',
  '.pdf': 'application/pdf',
};

const signatureOf = (name: string): string => spread(`${name} may be written`, 2 ** 31).toString(36);

/** Where a file may be put; the same address without its query then serves it. */
export const uploadAddress = (origin: string, fileName: string, isForTicket: boolean): string => {
  const name = `${isForTicket ? 'tickets' : 'gifts'}/${fileName}`;
  return `${origin}${FOLDER}${encodeURI(name)}?signature=${signatureOf(name)}`;
};

/**
 * Cloud storage. A fault of the operation "upload" refuses or delays the next file. The answer finds what is stored at an
 * address.
 */
export const registerStorage = (server: FastifyInstance, faults: Faults) => {
  const files = new Map<string, Buffer>();

  server.put<{ Params: { '*': string }; Querystring: { signature?: string } }>(
    `${FOLDER}*`,
    async (request, reply) => {
      const name = request.params['*'];
      const fault = faults.take('upload');
      if (fault?.kind === 'hang') return reply.hijack();
      if (fault?.kind === 'late') await new Promise((resolve) => setTimeout(resolve, fault.ms ?? 1000));
      if (fault?.kind === 'fail' || request.query.signature !== signatureOf(name))
        return reply.code(403).send();
      // The app names every file a JPEG picture, so the body comes as raw bytes.
      files.set(name, Buffer.from(request.body as Buffer));
      return reply.send();
    },
  );

  server.get<{ Params: { '*': string } }>(`${FOLDER}*`, (request, reply) => {
    const name = request.params['*'];
    const file = files.get(name);
    if (!file) return reply.code(404).send();
    return reply.type(MEDIA_TYPES[extname(name).toLowerCase()] ?? 'image/jpeg').send(file);
  });

  return (address: string): Buffer | undefined =>
    files.get(decodeURIComponent(address.split(FOLDER)[1]?.split('?', 1)[0] ?? ''));
};
