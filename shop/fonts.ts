import { createReadStream } from 'node:fs';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';

const FOLDER = join(__dirname, '..', 'node_modules', '@expo-google-fonts', 'inter');

/** The faces with which the pages of the site are set, the same as the app's. */
export const registerFonts = (server: FastifyInstance): void => {
  for (const face of ['400Regular', '600SemiBold']) {
    const file = `Inter_${face}.ttf`;
    server.get(`/fonts/${file}`, (_request, reply) =>
      reply
        .type('font/ttf')
        .header('cache-control', 'max-age=3600')
        .send(createReadStream(join(FOLDER, face, file))),
    );
  }
};
