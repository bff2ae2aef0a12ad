import { createReadStream, readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';

const FOLDER = join(__dirname, '..', 'public', 'fonts');

/** Those of the app in a browser, with which the pages of the site are set, too. Another content has another name. */
export const registerFonts = (server: FastifyInstance): void => {
  for (const file of readdirSync(FOLDER))
    server.get(`/fonts/${file}`, (_request, reply) =>
      reply
        .type('font/woff2')
        .header('cache-control', 'max-age=31536000, immutable')
        .send(createReadStream(join(FOLDER, file))),
    );
};
